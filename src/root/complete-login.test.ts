import AsyncStorage from '@react-native-async-storage/async-storage';
import { waitFor } from '@testing-library/react-native';
import { ntvtE241t5i2 } from '@/core/cipher';
import { GlobalData } from '@/core/global-data';
import { settings } from '@/core/settings';
import { removeValueFromAsyncStorage } from '@/core/stored-values';
import { useAuthStore } from '@/session/auth-store';
import { ObserverContracts } from '@/session/observer-contracts';
import { useAlertStore } from '@/shell/alert-store';
import { PASSWORD } from '../../sandbox/people';
import { phone } from '../../test/device';
import { holdBack, requestsTo, signIn, steer, useSandbox } from '../../test/sandbox';
import { completeLogin, logIn } from './complete-login';
import { exitUserfromApp } from './logout';
import { endRefusedSessions } from './session-end';

useSandbox();

const elena = { documentType: 'CC', documentNumber: '10100001', password: PASSWORD };
const andres = { documentType: 'CC', documentNumber: '10100002', password: PASSWORD };

test('a member whose phone has no room for his session reads so', async () => {
  phone.isFull = true;
  await expect(logIn({ data: andres })).rejects.toThrow();
  expect(useAlertStore.getState()).toMatchObject({
    show: true,
    message: 'No pudimos guardar tu ingreso en el teléfono. Revisa si tiene espacio libre.',
  });
});

const move = (constants: object) => () => GlobalData.addStringConstants({ ...constants });

test.each([
  ['the login has moved', move({ MC_URL_LIFERAY_PUT: `${settings.gatewayUrl}/before/` })],
  ['the token service has moved', move({ URL_PRIVATE_TOKEN: 'before/token' })],
  ["the cipher's key has changed", () => GlobalData.setItem('SERVICES_EN', 'x'.repeat(32))],
])('a login that fails because %s succeeds soon after', async (_, change) => {
  endRefusedSessions();
  await exitUserfromApp();
  const login = async () => {
    await logIn({ data: { ...elena, password: await ntvtE241t5i2(PASSWORD) } });
    await completeLogin();
  };
  const { URL_PRIVATE_TOKEN } = GlobalData.StringConstants;
  await steer({ set: { parameters: { URL_PRIVATE_TOKEN } } });
  // The sandbox warns of the old address.
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  change();
  await expect(login()).rejects.toThrow();
  await waitFor(login);
});

test('a login that is finished late opens nothing for who is logging in by then', async () => {
  await signIn(elena.documentNumber);
  await removeValueFromAsyncStorage('access_token');
  const answer = await holdBack('ticketcas/token');
  const late = completeLogin();
  await waitFor(async () => expect(await requestsTo('ticketcas/token')).toHaveLength(1));
  const his = logIn({ data: andres });
  await answer();
  await expect(late).rejects.toThrow('La sesión terminó');
  await his;
  await completeLogin();
  expect(useAuthStore.getState().userLoggin).toBe(true);
});

const held = () => [ObserverContracts.contracts, ObserverContracts.contractSelected];

test.each([
  ['another member goes on with none', andres, false, false],
  ['the same member goes on with his', elena, false, true],
  ['a login that fails changes nothing', andres, true, true],
])('where contracts can not be read, %s', async (_, data, isFull, keepsThem) => {
  await signIn(elena.documentNumber);
  const before = held();
  const read = jest.mocked(AsyncStorage.getItem);
  const really = read.getMockImplementation();
  read.mockImplementation(async (key) => {
    if (key === 'contratosLogin') throw new Error('Row too big');
    return really?.(key) ?? null;
  });
  phone.isFull = isFull;
  const login = logIn({ data }).then(completeLogin);
  await login.catch(() => {});
  read.mockImplementation(really);
  expect(held()).toEqual(keepsThem ? before : [[], {}]);
});
