import { device } from '@/platform/device';
import { phone } from '../../test/device';
import { useSandbox } from '../../test/sandbox';
import { deletePass, getPass, getUuidApp, inKeychain, savePass } from './keychain';

jest.mock('@/platform/credentials', () => jest.requireActual('@/platform/credentials.android'));

useSandbox();
beforeEach(() => jest.replaceProperty(device, 'platform', 'android'));

const elena = { documentType: 'CC', documentNumber: '10100001', password: 'Sandbox.2026' };
const user = 'CC10100001';

test('a finger that was enrolled later opens nothing: the member types his password again', async () => {
  await savePass(elena);
  expect(await getPass(user)).toBe(elena.password);

  phone.fingers += 1;
  await expect(getPass(user)).rejects.toThrow('Biometrics authentication failed');
  expect(await inKeychain(user)).toBe(false);
  expect(await getPass(user)).toBe(false);

  await savePass(elena);
  expect(await getPass(user)).toBe(elena.password);
});

test('five fingers that do not fit lock the sensor, not the member out', async () => {
  await savePass(elena);
  phone.finger = 'refused';
  await expect(getPass(user)).rejects.toEqual({
    code: '7',
    msg: 'Demasiados intentos. Vuelve a intentarlo más tarde.',
  });
  phone.finger = 'cancelled';
  await expect(getPass(user)).rejects.toEqual({ code: '10', msg: 'Cancelar' });
  phone.finger = 'accepted';
  expect(await getPass(user)).toBe(elena.password);
});

test('who does not show his finger has kept nothing', async () => {
  phone.finger = 'cancelled';
  await expect(savePass(elena)).rejects.toThrow('code: 10');
  expect(await inKeychain(user)).toBe(false);
});

test.each([
  ['saved anew', () => savePass(elena)],
  ['removed', async () => deletePass(await getUuidApp(user))],
])('what an earlier version has kept goes when a password is %s', async (_, change) => {
  phone.credentials.set(await getUuidApp(user), elena.password);
  await change();
  expect([...phone.credentials.values()]).not.toContain(elena.password);
});
