import AsyncStorage from '@react-native-async-storage/async-storage';
import { waitFor } from '@testing-library/react-native';
import { removeValueFromAsyncStorage } from '@/core/stored-values';
import { useAuthStore } from '@/session/auth-store';
import { ObserverContracts } from '@/session/observer-contracts';
import { useAlertStore } from '@/shell/alert-store';
import { PASSWORD } from '../../sandbox/people';
import { phone } from '../../test/device';
import { holdBack, requestsTo, signIn, useSandbox } from '../../test/sandbox';
import { completeLogin, logIn } from './complete-login';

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
