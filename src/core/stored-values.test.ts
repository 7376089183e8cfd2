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
  await setValueFromAsyncStorage('rateApp', written);
  expect(await getValueFromAsyncStorage('rateApp')).toEqual(read);
});

test('an absent value is refused and changes nothing', async () => {
  await setValueFromAsyncStorage('rateApp', 'old');
  await expect(setValueFromAsyncStorage('rateApp', undefined)).rejects.toThrow(/rateApp$/);
  await expect(setValueFromAsyncStorage('rateApp', 'undefined')).rejects.toThrow(/rateApp$/);
  await expect(removeValueFromAsyncStorage('' as never)).rejects.toThrow('debe ser un string');
  expect(await getValueFromAsyncStorage('rateApp')).toBe('old');
});

test('credentials never lie in the plain store; an old entry there is read until the next write', async () => {
  await AsyncStorage.setItem('ticket_tgt', 'TGT-old');
  expect(await getValueFromAsyncStorage('ticket_tgt')).toBe('TGT-old');

  await setMultiValuesFromAsyncStorage({ ticket_tgt: 'TGT-new', user_id: 'CC1' });
  expect(await getAllAsyncStorage()).toEqual([['user_id', 'CC1']]);
  expect(await getMultipleValuesInAsyncStorage(['ticket_tgt', 'user_id', 'ip'])).toEqual({
    ticket_tgt: 'TGT-new',
    user_id: 'CC1',
    ip: null,
  });

  await removeValueFromAsyncStorage('ticket_tgt');
  expect(await getValueFromAsyncStorage('ticket_tgt')).toBeNull();
});
