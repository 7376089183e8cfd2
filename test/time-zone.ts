import { runInThisContext } from 'node:vm';

const HOME = 'America/Bogota';

/**
 * Takes the phone to another part of the world for the rest of the test, whose own `process` is a copy
 * that no clock looks at.
 */
export const travelTo = (zone: string) => runInThisContext(`process.env.TZ = '${zone}'`);

afterEach(() => travelTo(HOME));
