import { act, fireEvent, screen } from '@testing-library/react-native';
import { leaveSession } from '@/core/current-session';
import { setValueFromAsyncStorage } from '@/core/stored-values';
import { ObserverContracts } from '@/session/observer-contracts';
import type { ContractRecord } from '@/session/records';
import { MicrofrontEvents } from '@/web-apps/bridge';
import { openRoutes, openScreens } from '../../../test/screen';
import { Container } from '../container/container';
import { changeContractAndNavigate } from '../contract-change';
import { LayoutActions } from '../layout-actions';
import { goBackAndReload, navigationRef } from '../navigation';

const contract = (famUsr: string, namePlan: string) =>
  ({ numContrato: '200100', famUsr, namePlan }) as ContractRecord;

const CONTRACTS = [contract('1', 'BRIMORA PLENO'), contract('2', 'OVELIA INTEGRAL')];

const Screen = () => <Container />;
const later = (ms: number) => act(async () => jest.advanceTimersByTime(ms));
const press = (name: string | RegExp, role = 'button') =>
  act(async () => void fireEvent.press(screen.getByRole(role as 'button', { name })));

async function openSelector() {
  await press(/Brimora Pleno/);
  await later(1300);
}

beforeEach(async () => {
  // Marks a notice as read that would open first.
  await setValueFromAsyncStorage('showNewMethodPay-null', true);
  jest.useFakeTimers();
  ObserverContracts.onNativeChange(changeContractAndNavigate);
  ObserverContracts.contracts = CONTRACTS;
  ObserverContracts.contractSelected = CONTRACTS[0];
});
afterEach(() => jest.useRealTimers());

test('another contract rebuilds the screens, shows in the header and is confirmed', async () => {
  openScreens({ Microfront: Screen, InicioPago: Screen, PagarFactura: Screen });
  await openSelector();
  await press(/Ovelia Integral/, 'radio');
  await press('Aceptar');
  expect(openRoutes()).toEqual(['InicioPago']);
  expect(screen.getByText('Contrato: 200100 - 2')).toBeOnTheScreen();

  await later(3200);
  expect(screen.queryByText('Cambio de contrato exitoso')).toBeNull();
  await later(100);
  expect(screen.getByText('Cambio de contrato exitoso')).toBeOnTheScreen();
});

test('a change is not confirmed to whoever comes after the logout', async () => {
  openScreens({ Microfront: Screen, InicioPago: Screen });
  await openSelector();
  await press(/Ovelia Integral/, 'radio');
  await press('Aceptar');
  act(leaveSession);
  await later(4000);
  expect(screen.queryByText('Cambio de contrato exitoso')).toBeNull();
});

test('whoever presses "Aceptar" once more changes nothing, and the notice stays closed', async () => {
  openScreens({ Microfront: Screen, InicioPago: Screen });
  await openSelector();
  await press(/Ovelia Integral/, 'radio');
  await press('Aceptar');
  await later(2100);
  await press('Aceptar');
  await later(1300);
  await press('Continuar');
  await later(4000);
  expect(screen.queryByText('Cambio de contrato exitoso')).toBeNull();
});

test.each([
  ['the payer form', ['Microfront', 'DatosPagador']],
  ["the bank's page", ['pagoPse']],
])('a payment that %s was open for is not made for another contract', async (_, routes) => {
  const params = { pagoInfo: { navigationActions: { onClose: 'InicioVales' } } };
  const screens = Object.fromEntries(routes.map((name) => [name, Screen]));
  openScreens(screens, { others: ['InicioVales'], params });
  await act(() => ObserverContracts.notify(CONTRACTS[1]));
  expect(openRoutes()).toEqual(['InicioVales']);
});

test.each([navigationRef.goBack, goBackAndReload])(
  'back from a screen that the change has left alone is the home (%p)',
  async (goBack) => {
    openScreens({ Microfront: Screen, MetodosPago: Screen });
    await act(() => ObserverContracts.notify(CONTRACTS[1]));
    expect(openRoutes()).toEqual(['MetodosPago']);
    act(goBack);
    expect(openRoutes()).toEqual(['Microfront']);
    const moved = jest.spyOn(MicrofrontEvents, 'postMessageToWebApp').mockClear();
    act(goBack);
    expect(openRoutes()).toEqual(['Microfront']);
    expect(moved).not.toHaveBeenCalled();
  },
);

test("what the rebuilt screen has to say stays, the change's success doesn't cover it", async () => {
  openScreens({ Microfront: Screen });
  await openSelector();
  await press(/Ovelia Integral/, 'radio');
  await press('Aceptar');
  LayoutActions.notifyModal({ title: 'Ya tienes pago automático' });
  await later(3300);
  expect(screen.getByText('Ya tienes pago automático')).toBeOnTheScreen();
  expect(screen.queryByText('Cambio de contrato exitoso')).toBeNull();
});

test('without another choice nothing changes', async () => {
  openScreens({ Microfront: Screen, InicioPago: Screen });
  await openSelector();
  await press('Aceptar');
  await press(/Brimora Pleno/, 'radio');
  await press('Aceptar');
  await later(3300);
  expect(openRoutes()).toEqual(['Microfront', 'InicioPago']);
  expect(screen.getByText('Selecciona un contrato')).toBeOnTheScreen();
});

test('a change that could not be kept is not called a success', async () => {
  openScreens({ Microfront: Screen });
  await openSelector();
  await press(/Ovelia Integral/, 'radio');
  jest.spyOn(ObserverContracts, 'notify').mockResolvedValueOnce();
  await press('Aceptar');
  await later(3300);
  expect(screen.queryByText('Cambio de contrato exitoso')).toBeNull();
  expect(screen.getAllByText('Algo salió mal')).not.toHaveLength(0);
});

test('a member with one contract has nothing to choose', () => {
  ObserverContracts.contracts = CONTRACTS.slice(0, 1);
  openScreens({ Microfront: Screen });
  expect(screen.getByText('Brimora Pleno')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: /Brimora Pleno/ })).toBeNull();
});

test('a contract without a number shows as well, with the way back to the others', async () => {
  ObserverContracts.contractSelected = { ...CONTRACTS[0], numContrato: '' };
  openScreens({ Microfront: Screen });
  expect(screen.getByText('Contrato sin número')).toBeOnTheScreen();
  await openSelector();
  expect(screen.getByText('Selecciona un contrato')).toBeOnTheScreen();
});
