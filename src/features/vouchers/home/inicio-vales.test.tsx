import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getValueFromAsyncStorage, setValueFromAsyncStorage } from '@/core/stored-values';
import { ObserverContracts } from '@/session/observer-contracts';
import { menu } from '../../../../sandbox/menu';
import { useQuickTime } from '../../../../test/quick-time';
import { signIn, steer, useSandbox } from '../../../../test/sandbox';
import { openRoutes, openScreens, pressAndGoOn, pressOnTop, shows } from '../../../../test/screen';
import { InicioVales } from './inicio-vales';

useSandbox();
useQuickTime();
afterEach(() => jest.restoreAllMocks());

const open = () => openScreens({ InicioVales }, { others: ['Microfront', 'ValesDisponibles'] });

test('the remote menu says what shows, and an abandoned payment is forgotten', async () => {
  const option = (title: string, view: string, visible = true) => ({
    title,
    visible,
    action: { type: 'navigateToApp', view },
  });
  const group = menu.menuLeft.find(({ title }) => title === 'Vales');
  jest.replaceProperty(
    group as never,
    'submenu' as never,
    [
      option('VALES POR USAR', 'ValesDisponibles'),
      option('Comprar vales', 'ComprarVales', false),
    ] as never,
  );
  await signIn('10100001');
  await setValueFromAsyncStorage('idMetodoPago', 55);
  open();
  await pressAndGoOn('Vales por usar');
  expect(screen.queryByRole('button', { name: 'Comprar vales' })).toBeNull();
  expect(openRoutes()).toEqual(['InicioVales', 'ValesDisponibles']);
  expect(await getValueFromAsyncStorage('idMetodoPago')).toBeNull();
});

test('a menu that the company has hidden says nothing about the need of vouchers', async () => {
  const group = menu.menuLeft.find(({ title }) => title === 'Vales');
  jest.replaceProperty(group as never, 'submenu' as never, [] as never);
  await signIn('10100001');
  open();
  await shows('En este momento no hay opciones de vales disponibles.');
});

test('a contract that uses no vouchers is told so', async () => {
  await signIn('0045678', 'CE');
  open();
  const { length } = await screen.findAllByText(/^No requieres vales/);
  expect(length).toBeGreaterThan(0);
  await pressOnTop('Cerrar');
  await waitFor(() => expect(openRoutes()).toEqual(['Microfront']));
});

test.each([
  ['without the option', { menu: {} }, /Este plan no tiene habilitada/],
  ['of a beneficiary without it', { menu: {}, nameRol: 'Beneficiario' }, 'Sin Permisos'],
  ['in arrears', { suspendedForNonPayment: true }, 'Saldo en mora'],
  ['that the cover does not know', { famUsr: '9' }, 'Contrato Inactivo'],
])('a contract %s', async (_, different, expected) => {
  await signIn('10100001');
  await ObserverContracts.notify({ ...ObserverContracts.contractSelected, ...different });
  open();
  await shows(expected);
});

test.each(['validate-access', 'consulta/concepto', 'home/menu'])(
  'a failure of %s leads home',
  async (match) => {
    await signIn('10100001');
    await steer({ rule: { match, do: 'status', status: 500, times: 0 } });
    open();
    await shows('Algo salió mal');
    fireEvent.press(screen.getByRole('button', { name: 'Cerrar' }));
    expect(openRoutes()).toEqual(['Microfront']);
  },
);
