import AsyncStorage from '@react-native-async-storage/async-storage';
import {
  getMultipleValuesInAsyncStorage,
  getValueFromAsyncStorage,
  setValueFromAsyncStorage,
} from '@/core/stored-values';
import { PASSWORD } from '../../sandbox/people';
import { eventsNamed, requestsTo, steer, useSandbox } from '../../test/sandbox';
import { cambiarFoto } from './account-services';
import { postLogin, queryIsValidPerson, querySendOtp } from './public-requests';

useSandbox();

const elena = { documentType: 'CC', documentNumber: '10100001' };
const logIn = (documentNumber = '10100001', password = PASSWORD) =>
  postLogin({ data: { documentType: 'CC', documentNumber, password } });

/** All that is stored in the open. */
const everything = async () =>
  Object.fromEntries(await AsyncStorage.multiGet(await AsyncStorage.getAllKeys()));

test('a login stores the session, with the first contract that may be navigated', async () => {
  await setValueFromAsyncStorage('ticket_st', 'ST-of-another-session');
  const { data } = await logIn();
  expect(data[0].contratos[0]).toMatchObject({ numContrato: '100100', idRol: '5' });
  const stored = await getMultipleValuesInAsyncStorage([
    'ticket_tgt',
    'ticket_st',
    'numContrato',
    'tipoDocumento',
    'isSessionActive',
    'contratosLogin',
  ]);
  expect(stored).toMatchObject({
    ticket_tgt: expect.stringMatching(/^TGT/),
    ticket_st: null,
    tipoDocumento: 'CC',
    isSessionActive: 'active',
  });
  expect(String(stored.numContrato)).toBe('200100');
  expect(stored.contratosLogin).toHaveLength(3);
  expect(await eventsNamed('Login_Usuario')).toHaveLength(1);
});

const answer = (record: object) => ({ response: { responseCode: 200 }, data: [record] });

test.each([
  ['a wrong password', { response: { responseCode: 402 } }, '402'],
  ['no record', answer({}), 'response.data[0] is empty'],
  ['a ticket of another kind', answer({ ticket: 'ST-1' }), 'TGT invalid'],
])('%s logs nobody in and leaves the phone as it was', async (_, json, message) => {
  await logIn();
  const before = await everything();
  await steer({ rule: { match: 'validate-authentication', do: 'body', json } });
  await expect(logIn('10100002')).rejects.toThrow(message);
  expect(await everything()).toEqual(before);
});

test('a phone that is full keeps the session that it had', async () => {
  await logIn();
  const before = await everything();
  const write = jest.mocked(AsyncStorage.setItem);
  const really = write.getMockImplementation();
  write.mockImplementation(async (key, value) => {
    if (key === 'persona') throw new Error('The disk is full');
    await really?.(key, value);
  });
  await expect(logIn('10100002')).rejects.toThrow('The disk is full');
  write.mockImplementation(really);
  expect(await everything()).toEqual(before);
});

test('a large portrait is kept small: an Android phone could not read it again', async () => {
  await logIn();
  const portrait = 'A'.repeat(2_000_000);
  await cambiarFoto({ portrait, userId: 'CC10100001' });
  await logIn();
  const kept = await getValueFromAsyncStorage<string>('foto_user');
  expect(kept).toMatch(/^data:image\/jpg;base64,.{1,1000}$/);
});

test('somebody without a contract of his own is not let in', async () => {
  await expect(logIn('10100021')).rejects.toThrow('not_valid_contracts');
});

test('an answer without a person is passed on and opens no session', async () => {
  const json = answer({ ticket: 'TGT-1' });
  await steer({ rule: { match: 'validate-authentication', do: 'body', json } });
  expect(await logIn()).toEqual(json);
  expect(await AsyncStorage.getItem('isSessionActive')).toBeNull();
});

test('a person is looked up once, a password is checked each time, a code is sent each time', async () => {
  for (const pass of ['', '', PASSWORD, PASSWORD]) {
    await queryIsValidPerson({ data: { ...elena, pass } });
  }
  expect(await requestsTo('is-valid-person')).toHaveLength(3);
  const request = { ...elena, methodContactMail: true, methodContactMovil: false, messageKey: 'x' };
  for (let sending = 0; sending < 2; sending += 1) {
    expect((await querySendOtp({ data: request })).response.responseCode).toBe(200);
  }
  expect(await requestsTo('get-verification-code')).toHaveLength(2);
});
