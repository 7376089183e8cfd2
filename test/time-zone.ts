import { runInThisContext } from 'node:vm';

const HOME = 'America/Bogota';

/**
 * Moves the phone to another time zone for the rest of the test. The test's own `process` is a copy:
 * clocks ignore it.
 */
export const travelTo = (zone: string) => runInThisContext(`process.env.TZ = '${zone}'`);

afterEach(() => travelTo(HOME));
