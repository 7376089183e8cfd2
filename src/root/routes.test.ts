/*
 * Keeps the route tables in step with what depends on them: each entry must load a function, and
 * the phone tool and the sandbox's home must know exactly the private names.
 */
import '../../test/web-view';
import { navigateStackPublic } from './public-routes';
import { navigateStackPrivate } from './routes';

test('each route has a screen: they are loaded by names that no type checks', () => {
  const routes = Object.entries({ ...navigateStackPublic, ...navigateStackPrivate });
  const empty = routes.filter(([, load]) => typeof load() !== 'function').map(([name]) => name);
  expect(empty).toEqual([]);
});

test('the stand-in phone knows the way to each private route', () => {
  const ways = Object.keys(require('../../tools/phone/ways').SCREENS);
  expect(ways.sort()).toEqual(Object.keys(navigateStackPrivate).sort());
});

test("the sandbox's home has a button for each private route", () => {
  const { SUBJECTS } = require('../../sandbox/pages/static/routes');
  // Both sides are sorted, so order is free, but a route listed under two subjects fails.
  const buttons = SUBJECTS.flatMap(({ routes }: { routes: string[] }) => routes);
  expect(buttons.sort()).toEqual(Object.keys(navigateStackPrivate).sort());
});
