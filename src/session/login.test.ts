import AsyncStorage from '@react-native-async-storage/async-storage';
import { readAt } from '@/core/read';
import {
  getMultipleValuesInAsyncStorage,
  getValueFromAsyncStorage,
  setValueFromAsyncStorage,
} from '@/core/stored-values';
import { onSessionEnd } from '@/services/session-end';
import { getToken } from '@/services/tokens';
import { ONE_TIME_CODE } from '../../sandbox/members';
import { PASSWORD } from '../../sandbox/people';
import { eventsNamed, requestsTo, steer, useSandbox } from '../../test/sandbox';
import { cambiarFoto } from './account-services';
import {
  postLogin,
  postRegisterUser,
  postUpdatePassword,
  queryContactMethods,
  queryIsValidPerson,
  querySendOtp,
} from './public-requests';

useSandbox();

const elena = { documentType: 'CC', documentNumber: '10100001' };
const logIn = (documentNumber = '10100001', password = PASSWORD) =>
  postLogin({ data: { documentType: 'CC', documentNumber, password } });

/** All that is stored in the open. */
const everything = async () =>
  Object.fromEntries(await AsyncStorage.multiGet(await AsyncStorage.getAllKeys()));

test('a login stores the session, with the first contract that may be navigated', async () => {
  await setValueFromAsyncStorage('ticket_st', 'ST-of-another-session');
  const answer = await logIn();
  expect(readAt(answer, 'data', 0, 'contratos', 0)).toMatchObject({
    numContrato: '100100',
    idRol: '5',
  });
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

const otp = { ...elena, methodContactMail: true, methodContactMovil: false, messageKey: 'x' };
const newPassword = { ...elena, verificationCode: ONE_TIME_CODE, password: 'Otra.2027' };

test.each<[string, () => Promise<unknown>]>([
  ['a login', () => logIn()],
  ['sending a code', () => querySendOtp({ data: otp })],
  ['signing up', async () => (await postRegisterUser({ data: newPassword })).data],
  ['a forgotten password', async () => (await postUpdatePassword({ data: newPassword })).data],
])('%s succeeds at once over a session that has lapsed unseen', async (_, ask) => {
  await logIn();
  await getToken();
  const onEnd = jest.fn(async () => {});
  onSessionEnd(onEnd);
  await steer({ set: { expireTokens: true, forgetTickets: true } });
  expect(await ask()).toMatchObject({ response: { responseCode: 200 } });
  expect(onEnd).not.toHaveBeenCalled();
});

const serviceError = { response: { responseCode: 500 }, data: [] };

test.each([
  ['a web page', { do: 'html' }],
  ['an empty record', { do: 'body', json: {} }],
  ['null', { do: 'body', json: null }],
  ["the service's own error", { do: 'body', json: serviceError }],
])('%s in place of the document types costs a login one press', async (_, fault) => {
  await steer({ rule: { match: 'TiposDocumento', times: 1, ...fault } });
  await expect(logIn()).rejects.toThrow();
  expect(await logIn()).toMatchObject({ response: { responseCode: 200 } });
});

test('a refusal of the contact methods reaches the page, and is asked about anew', async () => {
  const rule = { match: 'contact-verification-code', do: 'body', json: serviceError, times: 1 };
  await steer({ rule });
  expect(await queryContactMethods({ data: elena })).toEqual(serviceError);
  for (let time = 0; time < 2; time += 1) {
    expect(await queryContactMethods({ data: elena })).toMatchObject({ data: [{}] });
  }
  expect(await requestsTo('contact-verification-code')).toHaveLength(2);
});

test('a person is looked up once, a password is checked each time, a code is sent each time', async () => {
  for (const pass of ['', '', PASSWORD, PASSWORD]) {
    await queryIsValidPerson({ data: { ...elena, pass } });
  }
  expect(await requestsTo('is-valid-person')).toHaveLength(3);
  for (let sending = 0; sending < 2; sending += 1) {
    expect(await querySendOtp({ data: otp })).toMatchObject({ response: { responseCode: 200 } });
  }
  expect(await requestsTo('get-verification-code')).toHaveLength(2);
});
