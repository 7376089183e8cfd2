import AsyncStorage from '@react-native-async-storage/async-storage';
import {
  getAllAsyncStorage,
  getMultipleValuesInAsyncStorage,
  getValueFromAsyncStorage,
  removeValueFromAsyncStorage,
  setMultiValuesFromAsyncStorage,
  setValueFromAsyncStorage,
} from './stored-values';

test.each([
  ['123', 123],
  ['12E5', '12E5'],
  ['0123', '0123'],
  ['12345678901234567890', '12345678901234567890'],
  ['true', true],
  ['[1]', [1]],
  ['abc', 'abc'],
  [null, null],
  [{ a: { b: 1 } }, { a: { b: 1 } }],
])('%p is read back as %p', async (written, read) => {
  await setValueFromAsyncStorage('k', written);
  expect(await getValueFromAsyncStorage('k')).toEqual(read);
});

test('an absent value is refused and changes nothing', async () => {
  await setValueFromAsyncStorage('k', 'old');
  await expect(setValueFromAsyncStorage('k', undefined)).rejects.toThrow(/k$/);
  await expect(setValueFromAsyncStorage('k', 'undefined')).rejects.toThrow(/k$/);
  await expect(removeValueFromAsyncStorage('')).rejects.toThrow('debe ser un string');
  expect(await getValueFromAsyncStorage('k')).toBe('old');
});

test('credentials never lie in the plain store; an old entry there is read until the next write', async () => {
  await AsyncStorage.setItem('ticket_tgt', 'TGT-old');
  expect(await getValueFromAsyncStorage('ticket_tgt')).toBe('TGT-old');

  await setMultiValuesFromAsyncStorage({ ticket_tgt: 'TGT-new', user_id: 'CC1' });
  expect(await getAllAsyncStorage()).toEqual([['user_id', 'CC1']]);
  expect(await getMultipleValuesInAsyncStorage(['ticket_tgt', 'user_id', 'none'])).toEqual({
    ticket_tgt: 'TGT-new',
    user_id: 'CC1',
    none: null,
  });

  await removeValueFromAsyncStorage('ticket_tgt');
  expect(await getValueFromAsyncStorage('ticket_tgt')).toBeNull();
});
