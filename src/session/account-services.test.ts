import { getValueFromAsyncStorage, setValueFromAsyncStorage } from '@/core/stored-values';
import { requestsTo, signIn, steer, useSandbox } from '../../test/sandbox';
import {
  cambiarFoto,
  getSecureDevices,
  RegisterSecureDevice,
  sendVerificationCode,
  updatePassword,
  validate_pass_policies,
} from './account-services';

useSandbox();

const elena = { documentType: 'CC', documentNumber: '10100001' };

test('the trusted devices are asked for by document, and come under the names of the back end', async () => {
  await signIn('10100001');
  const { devices } = await getSecureDevices(elena);
  expect(devices[0]).toMatchObject({ Plataforma: 'APP', nombre: 'Pixel 7' });
  const [{ path }] = await requestsTo('get-secure-device');
  expect(path).toMatch(/get-secure-device\?documentType=CC&documentNumber=10100001$/);
});

test('the check after a password change renews what it was refused with, and no more', async () => {
  await signIn('10100001');
  const session = await getValueFromAsyncStorage('ticket_tgt');
  await setValueFromAsyncStorage('ticket_st', 'ST-old');
  await steer({ rule: { match: 'is-valid-person', do: 'status', status: 401, times: 1 } });
  await validate_pass_policies({ ...elena, pass: '' });
  expect(await getValueFromAsyncStorage('ticket_st')).not.toBe('ST-old');
  expect(await getValueFromAsyncStorage('ticket_tgt')).toBe(session);
});

test('a refused portrait tells the callback once what was answered, and fails', async () => {
  await signIn('10100001');
  const photo = { portrait: 'AAAA', userId: 'CC10100001' };
  const callback = jest.fn();
  expect((await cambiarFoto(photo, callback)).data[0].urlImg).toBe('AAAA');
  await steer({
    rule: { match: 'update-portrait', do: 'status', status: 500, times: 1 },
  });
  await expect(cambiarFoto(photo, callback)).rejects.toThrow('Invalid status code');
  expect(callback.mock.calls.map(([, isError]) => isError)).toEqual([false, true]);
  expect(callback.mock.calls[1][0]).not.toBeInstanceOf(Error);
});

test('a refusal names its status, and an answer that refuses by its own code is none', async () => {
  await signIn('10100001');
  const change = { ...elena, userId: 'CC10100001', cPassword: 'x', password: 'y' };
  expect((await updatePassword(change)).response.responseCode).toBe(405);
  await steer({ rule: { match: 'security/', do: 'status', status: 503, times: 0 } });
  await expect(updatePassword(change)).rejects.toThrow('Invalid status code: 503');
  await expect(getSecureDevices(elena)).rejects.toThrow('Unexpected status code: 503');
  const request = { ...elena, methodContactMail: true, methodContactMovil: false, messageKey: 'x' };
  await expect(sendVerificationCode(request)).rejects.toThrow('Invalid status code');
});

test.each([
  ['123456', 200],
  ['654321', 301],
])('a phone registered with the code %s is answered with %s', async (verificationCode, code) => {
  await signIn('10100001');
  const { response } = await RegisterSecureDevice({
    ...elena,
    device: 'iPhone de Elena',
    operativeSystem: 'ios-18.1',
    plataform: 'APP',
    ipDevice: '10.0.0.7',
    macDevice: 'CC10100001',
    verificationCode,
  });
  expect(response.responseCode).toBe(code);
  const [{ headers }] = await requestsTo('update-secure-device');
  expect(headers).toMatchObject({ idusuario: 'rezado', ippeticion: '10.0.0.7' });
});
