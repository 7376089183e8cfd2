import { GlobalData, transformDataParams } from './global-data';

test('the constants change only through a merge, which tells its subscribers once', () => {
  const before = GlobalData.StringConstants;
  const onChange = jest.fn();
  GlobalData.suscribeToStringConstants(onChange);

  expect(() => {
    GlobalData.StringConstants = {} as never;
  }).toThrow('Las StringConstants no se pueden modificar de esta manera. revisar docs');
  expect(Object.isFrozen(before)).toBe(true);
  expect(GlobalData.StringConstants).toBe(before);

  GlobalData.addStringConstants({ TIME_INACTIVITY: '120000' });
  expect(GlobalData.StringConstants.TIME_INACTIVITY).toBe('120000');
  expect(GlobalData.StringConstants.KEY_PERSONA).toBe(before.KEY_PERSONA);
  expect(onChange).toHaveBeenCalledTimes(1);
});

test('of two entries with one name the later wins, and no name is special', () => {
  const record = transformDataParams([
    { name: 'A', value: '1' },
    { name: '__proto__', value: 'x' },
    { name: 'A', value: '2' },
  ]);
  expect(Object.entries(record)).toEqual([
    ['A', '2'],
    ['__proto__', 'x'],
  ]);
  expect('toString' in record).toBe(false);
});

test('items keep their order, and clearing them leaves the constants', () => {
  GlobalData.clear();
  GlobalData.setItem('a', 1);
  GlobalData.setItem('b', 2);
  GlobalData.setItem('a', 3);
  expect([GlobalData.key(0), GlobalData.getItem('a'), GlobalData.length]).toEqual(['a', 3, 2]);
  GlobalData.clear();
  expect(GlobalData.length).toBe(0);
  expect(GlobalData.StringConstants.KEY_PERSONA).toBe('persona');
});
