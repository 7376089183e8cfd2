import { GlobalData } from '@/core/global-data';
import { device } from '@/platform/device';
import { ONE_TIME_CODE } from '../../sandbox/members';
import { phone } from '../../test/device';
import { steer, useSandbox } from '../../test/sandbox';
import {
  deletePass,
  getPass,
  getUuidApp,
  inKeychain,
  savePass,
  validateBiometricType,
} from './keychain';
import { postLogin, postUpdatePassword } from './public-requests';

useSandbox();
afterEach(() => jest.restoreAllMocks());

const elena = { documentType: 'CC', documentNumber: '10100001', password: 'Sandbox.2026' };
const user = 'CC10100001';

test('a password comes back for a finger, until it is removed', async () => {
  expect(await getPass(user)).toBe(false);
  await savePass(elena);
  expect(await getPass(user)).toBe(elena.password);
  expect([...GlobalData.getStorage().values()]).not.toContain(elena.password);
  expect(await inKeychain('CC10100002')).toBe(false);
  await deletePass(await getUuidApp(user));
  expect(await inKeychain(user)).toBe(false);
});

const logIn = async (password: string | false) =>
  postLogin({ data: { ...elena, password } }).catch(({ message }) => message);

test('a finger sends no password that was replaced on the login page', async () => {
  await savePass(elena);
  const data = { ...elena, verificationCode: ONE_TIME_CODE, password: 'Otra.Clave.2027' };
  await steer({ rule: { match: 'update-password', do: 'status', status: 500, times: 1 } });
  await postUpdatePassword({ data }).catch(() => {});
  expect(await getPass(user)).toBe(elena.password);
  await postUpdatePassword({ data });
  expect(await getPass(user)).toBe(false);
});

test('a finger sends a password that was replaced elsewhere once; a typed one says nothing about it', async () => {
  await savePass({ ...elena, password: 'La.De.Antes.2025' });
  expect(await logIn('Mal.Escrita.1')).toBe('402');
  expect(await logIn(await getPass(user))).toBe('402');
  expect(await getPass(user)).toBe(false);
});

test('the name of a member on this phone stays the same, and does not tell who he is', async () => {
  const [name, same] = await Promise.all([getUuidApp(user), getUuidApp(user)]);
  expect(same).toBe(name);
  expect(name).toMatch(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}\/.+/);
  expect(name).not.toContain('10100001');
  expect(await getUuidApp(user)).toBe(name);
});

test('an iPhone tells a second wrong passphrase from the first', async () => {
  await savePass(elena);
  phone.finger = 'refused';
  const codes = [];
  for (let attempt = 0; attempt < 3; attempt += 1) {
    codes.push(await getPass(user).catch(({ code }) => code));
  }
  expect(codes).toEqual(['7', '9', '7']);
  phone.finger = 'cancelled';
  await expect(getPass(user)).rejects.toEqual({
    code: '7',
    msg: 'iOS: User canceled the operation.',
  });
});

test.each([
  ['code: 10, msg: Cancelled', { code: '10', msg: 'Cancelled' }],
  ['code: 99, msg: Cancelled', new Error('code: 99, msg: Cancelled')],
  ['Key permanently invalidated', new Error('Key permanently invalidated')],
])('an Android phone that fails with "%s"', async (message, failure) => {
  await savePass(elena);
  jest.replaceProperty(device, 'platform', 'android');
  const keychain = jest.requireMock('react-native-keychain');
  jest.spyOn(keychain, 'getGenericPassword').mockRejectedValue(new Error(message));
  await expect(getPass(user)).rejects.toEqual(failure);
});

test.each([
  ['Fingerprint', /huella/],
  ['Iris', /reconocimiento facial/],
  [null, undefined],
] as const)('the words for a phone that reads %s', async (biometry, words) => {
  phone.biometry = biometry;
  const text = await validateBiometricType();
  if (words) expect(text).toMatch(words);
  else expect(text).toBeUndefined();
});
