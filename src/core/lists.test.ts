import { filterAndOrder, sortByKey } from './lists';

const list = () => [{ n: 2 }, { n: 3 }, { n: 1 }];

it('sorts the very list that it was given when nothing is to be left out', () => {
  const given = list();
  expect(filterAndOrder(given, undefined, undefined, sortByKey('n', 'Lt'))).toBe(given);
  expect(given).toEqual([{ n: 3 }, { n: 2 }, { n: 1 }]);
});

it('keeps the first entry of each key, and the order of character codes', () => {
  const rows = ['b', 'Ávila', 'a', 'Z', 'a'].map((name, place) => ({ name, place }));
  const sorted = filterAndOrder(rows, undefined, 'name', sortByKey('name'));
  expect(sorted.map(({ name, place }) => `${name}${place}`)).toEqual(['Z3', 'a2', 'b0', 'Ávila1']);
});
