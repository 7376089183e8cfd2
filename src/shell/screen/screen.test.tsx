import { act, fireEvent, screen } from '@testing-library/react-native';
import { GlobalData } from '@/core/global-data';
import { Text } from '@/kit/text/text';
import { ObserverContracts } from '@/session/observer-contracts';
import type { ContractRecord } from '@/session/records';
import { setOnline } from '../../../test/device';
import { openRoutes, openScreens } from '../../../test/screen';
import { isWorking } from '../loader';
import { navigationRef, resetStackAndNavigate } from '../navigation';
import { ObserverConnection } from '../observer-connection';
import { type AccessCheck, menuCheck, Refusal } from './access';
import { DataScreen } from './data-screen';
import { run } from './press';
import { useScreenData } from './use-screen-data';

let checks: AccessCheck[];
const load = jest.fn();

function Plans() {
  const plans = useScreenData<string[]>({
    checks,
    load,
    leave: () => resetStackAndNavigate('Microfront'),
    everyFocus: true,
  });
  return (
    <DataScreen from={plans} empty="No tienes planes">
      {(names) => names.map((name) => <Text key={name}>{name}</Text>)}
    </DataScreen>
  );
}

const open = () => openScreens({ Plans }, { others: ['Microfront', 'MisDatos'] });

/** What the member sees once the loader has gone. */
async function settled(text: string) {
  expect(await screen.findByText(text)).toBeOnTheScreen();
  expect(screen.queryByRole('progressbar')).toBeNull();
}

beforeEach(async () => {
  checks = [[async () => true, 'inMora']];
  load.mockReset().mockResolvedValue(['Pleno', 'Integral']);
  ObserverConnection.isConnected = true;
  ObserverContracts.contractSelected = { numContrato: '1', menu: {} } as ContractRecord;
});

test('a screen shows its loader, then what it loaded, and again when the member comes back', async () => {
  open();
  expect(screen.getByRole('progressbar')).toBeOnTheScreen();
  await settled('Integral');

  load.mockResolvedValue([]);
  act(() => navigationRef.navigate('MisDatos'));
  act(() => navigationRef.goBack());
  await settled('No tienes planes');
});

test('the first refusal in order decides, and nothing is loaded', async () => {
  checks.push([() => false, 'inActivo'], [() => false, 'sinPermisos']);
  open();
  await settled('Contrato Inactivo');
  expect(load).not.toHaveBeenCalled();
});

test.each([
  ['Titular', {}, 'Este plan no tiene habilitada la funcionalidad seleccionada.'],
  ['Beneficiario', {}, 'Sin Permisos'],
  ['Cancelado Titular', {}, 'Contrato Inactivo'],
  ['Titular', { retringido: 'inMora' as const }, 'Saldo en mora'],
  ['Titular', { retringido: 'opens' as const }, 'Pleno'],
])('a menu without the option, for the role "%s" and %o', async (nameRol, states, expected) => {
  ObserverContracts.contractSelected = {
    nameRol,
    menu: {},
    fechaFinVigencia: '2020-01-01',
  } as unknown as ContractRecord;
  checks = [menuCheck('vales', states)];
  open();
  await settled(expected);
});

test('a refusal may be a notice, from a check or from the loading', async () => {
  load.mockRejectedValue(new Refusal({ title: 'No tienes facturas', textoBtn: 'Cerrar' }));
  open();
  await settled('No tienes planes');
  expect(await screen.findByText('No tienes facturas')).toBeOnTheScreen();
});

test('after a failure the loader is gone, and closing the alert leads away', async () => {
  checks = [[() => Promise.reject(new Error('500')), 'notAccess']];
  open();
  await settled('No pudimos cargar esta información.');
  fireEvent.press(screen.getByRole('button', { name: 'Cerrar' }));
  expect(openRoutes()).toEqual(['Microfront']);
});

test('without a connection the screen waits for it', async () => {
  setOnline(false);
  ObserverConnection.isConnected = false;
  open();
  await settled(GlobalData.StringConstants.MSG_NO_INTERNET_CONNECTION_TITLE);
  expect(load).not.toHaveBeenCalled();
  act(() => setOnline(true));
  await settled('Pleno');
});

test('whatever a press sets off ends without a loader', async () => {
  open();
  await settled('Pleno');
  const seen: boolean[] = [];
  const task = (end: () => Promise<void>) => () => {
    seen.push(isWorking());
    return end();
  };
  await act(() => run(task(async () => {})));
  await act(() => run(task(() => Promise.reject(new Error('500')))));
  expect(screen.getByText('Algo salió mal')).toBeOnTheScreen();
  expect(seen).toEqual([true, true]);
  expect(isWorking()).toBe(false);
});
