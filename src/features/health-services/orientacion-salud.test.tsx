import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { setValueFromAsyncStorage } from '@/core/stored-values';
import { ObserverContracts } from '@/session/observer-contracts';
import type { ContractRecord } from '@/session/records';
import { storedPerson } from '@/session/signed-in-person';
import { navigationRef, openRoute } from '@/shell/navigation';
import { useQuickTime } from '../../../test/quick-time';
import { requestsTo, signIn, steer, useSandbox } from '../../../test/sandbox';
import { openRoutes, openScreens } from '../../../test/screen';
import { OrientacionSalud } from './orientacion-salud';

useSandbox();
useQuickTime();
const openURL = jest.spyOn(Linking, 'openURL');
beforeEach(() => {
  openURL.mockReset().mockResolvedValue(true);
});

async function open(different: Partial<ContractRecord> = {}) {
  await signIn('10100001');
  await ObserverContracts.notify({ ...ObserverContracts.contractSelected, ...different });
  openScreens({ OrientacionSalud }, { others: ['Microfront'] });
}

async function accept() {
  const button = await screen.findByRole('button', { name: 'ACEPTAR' });
  fireEvent.press(button);
  fireEvent.press(button);
}

test('the assistant writes to the member once, however often he presses, and the chat opens', async () => {
  await open();
  await accept();
  await waitFor(() => expect(openURL).toHaveBeenCalledWith(expect.stringMatching(/whatsapp$/)));
  const sent = await requestsTo('sendhsm');
  expect(sent.map(({ payload }) => payload)).toEqual([
    {
      type: 'sendHSM',
      numbers: ['573000100001'],
      parameters: ['Elena'],
      hsm: 'anulada_med_brimora1',
    },
  ]);
});

test('the assistant writes to the mobile that the member has just changed', async () => {
  await open();
  await screen.findByRole('button', { name: 'ACEPTAR' });
  act(() => openRoute('Microfront'));
  const persona = await storedPerson();
  if (persona) persona.personaNatural.datosBasicos.celular = '3001112233';
  await setValueFromAsyncStorage('persona', persona);
  act(() => navigationRef.goBack());
  await accept();
  await waitFor(async () => expect(await requestsTo('sendhsm')).toHaveLength(1));
  expect((await requestsTo('sendhsm'))[0].payload.numbers).toEqual(['573001112233']);
});

test.each(['createtoken', 'sendhsm', 'a number'])('without %s no chat opens', async (missing) => {
  await steer({ rule: { match: missing, do: 'status', status: 500 } });
  await open();
  if (missing === 'a number') {
    const persona = await storedPerson();
    if (persona) persona.personaNatural.datosBasicos.celular = '';
    await setValueFromAsyncStorage('persona', persona);
  }
  await accept();
  expect(await screen.findByText('Algo salió mal')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Cerrar' }));
  expect(openRoutes()).toContain('Microfront');
  expect(openURL).not.toHaveBeenCalled();
});

const OVER = { nameStateContract: 'CANCELADO', fechaFinVigencia: '2020-01-01' };

test.each<[string, Partial<ContractRecord>, string | RegExp]>([
  ['in arrears', { suspendedForNonPayment: true }, 'Saldo en mora'],
  ['in arrears, of another role', { suspendedForNonPayment: true, idRol: '4' }, /Este plan no/],
  ['that is over', { ...OVER, suspendedForNonPayment: true, idRol: '4' }, 'Contrato Inactivo'],
])('a contract %s', async (_, different, expected) => {
  await open(different);
  expect(await screen.findByText(expected)).toBeOnTheScreen();
});

test('who may make no appointments gets no orientation', async () => {
  await steer({ set: { denyAccess: ['citasMedicas'] } });
  await open();
  expect(await screen.findByText(/Este plan no/)).toBeOnTheScreen();
});
