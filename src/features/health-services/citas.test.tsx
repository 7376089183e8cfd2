import { act, fireEvent, screen } from '@testing-library/react-native';
import { ObserverContracts } from '@/session/observer-contracts';
import type { ContractRecord } from '@/session/records';
import { useQuickTime } from '../../../test/quick-time';
import { eventsNamed, requestsTo, signIn, steer, useSandbox } from '../../../test/sandbox';
import { openRoutes, openScreens } from '../../../test/screen';
import { shownPage } from '../../../test/web-view';
import { Citas, CitasOld } from './citas';

useSandbox();
useQuickTime();

const SCREENS = { Citas, CitasOld };
type Route = keyof typeof SCREENS;

const open = (route: Route) => openScreens({ [route]: SCREENS[route] }, { others: ['Microfront'] });

test.each<[Route, string]>([
  ['Citas', '/brimora/findCustomer/external/1/10100001/10'],
  ['CitasOld', '/brimora/findCustomer/external/1/10100001/10'],
])('%s shows the page on which the member books, wherever that leads', async (route, path) => {
  await signIn('10100001');
  open(route);
  const { source, onShouldStartLoadWithRequest } = await shownPage();
  expect(source.uri).toMatch(new RegExp(`${path}$`));
  const next = { url: 'https://elsewhere.example' } as never;
  expect(onShouldStartLoadWithRequest?.(next)).toBe(true);
  expect(await requestsTo('get-customer-url-bukeala')).toHaveLength(route === 'Citas' ? 1 : 0);
  expect(await eventsNamed('abrir_citas')).toHaveLength(route === 'Citas' ? 1 : 0);
});

const CANCELLED = {
  nameRol: 'Cancelado Titular',
  nameStateContract: 'CANCELADO',
  menu: {},
} as const;

test.each<[string, Partial<ContractRecord>, string | RegExp, string | RegExp]>([
  ['in arrears', { suspendedForNonPayment: true }, 'Saldo en mora', 'Saldo en mora'],
  ['without the option', { menu: {} }, /Este plan no tiene/, /Este plan no tiene/],
  [
    "of a beneficiary who hasn't the option",
    { menu: {}, nameRol: 'Beneficiario' },
    'Sin Permisos',
    'Sin Permisos',
  ],
  ['cancelled, valid, without it', CANCELLED, /Este plan no tiene/, 'Contrato Inactivo'],
  ['that is over', { ...CANCELLED, fechaFinVigencia: '2020-01-01' }, /Inactivo/, /Inactivo/],
])('a contract %s', async (_, different, current, old) => {
  await signIn('10100001');
  await ObserverContracts.notify({ ...ObserverContracts.contractSelected, ...different });
  open('Citas');
  expect(await screen.findByText(current)).toBeOnTheScreen();
  screen.unmount();
  open('CitasOld');
  expect(await screen.findByText(old)).toBeOnTheScreen();
});

test('a family without covers makes no appointments', async () => {
  await signIn('10100001');
  await ObserverContracts.notify({ ...ObserverContracts.contractSelected, famUsr: '9' });
  open('Citas');
  expect(await screen.findByText('Contrato Inactivo')).toBeOnTheScreen();
});

test.each(['the address', 'the page'])('without %s the member goes home', async (missing) => {
  await signIn('10100001');
  if (missing === 'the address') {
    const json = { data: [{ respBody: { customerUrl: 'javascript:alert(1)' } }] };
    await steer({ rule: { match: 'get-customer-url', do: 'body', json } });
  }
  open('Citas');
  if (missing === 'the page') {
    const { onError } = await shownPage();
    act(() => onError?.({ nativeEvent: { url: '', description: '' } } as never));
  }
  expect(await screen.findByText('Algo salió mal')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Cerrar' }));
  expect(openRoutes()).toEqual(['Microfront']);
});
