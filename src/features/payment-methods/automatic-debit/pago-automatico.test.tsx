import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { ObserverContracts } from '@/session/observer-contracts';
import { useQuickTime } from '../../../../test/quick-time';
import { requestsTo, signIn, steer, useSandbox } from '../../../../test/sandbox';
import { openRoutes, openScreens, shows } from '../../../../test/screen';
import { PagoAutomatico } from './pago-automatico';

useSandbox();
useQuickTime();

const BEGUN = 'domiciliacion/inscribe';
const ENDED = 'domiciliacion/deshabilita';
const Payments = () => null;

async function open(member = '10100001', numContrato?: string) {
  await signIn(member);
  if (numContrato) await ObserverContracts.notifyWithIdContract(numContrato, '1');
  openScreens(
    { Payments, pagoAutomatico: PagoAutomatico },
    { others: ['InicioPago', 'EditarContacto', 'AgregarMetodoPago'] },
  );
}

const find = (name: string) => screen.findByRole('button', { name });
async function pressTwice(name: string) {
  const button = await find(name);
  fireEvent.press(button);
  fireEvent.press(button);
}
const choose = async (row: number) => fireEvent.press((await screen.findAllByRole('radio'))[row]);

test('a contract gets a card, another one, and none', async () => {
  await open();
  // There is no debit to end yet, and the service may fail at it.
  await steer({ rule: { match: ENDED, do: 'status', status: 500, times: 1 } });
  expect(await find('Guardar')).toBeDisabled();
  expect(screen.queryByRole('button', { name: 'Eliminar el pago automático' })).toBeNull();
  // Both cards end in the same digits.
  await choose(1);
  fireEvent.press(await find('Aumentar las cuotas'));
  await pressTwice('Guardar');
  await shows('Tu información ha sido guardada correctamente');
  fireEvent.press(screen.getByText('Cerrar'));
  await waitFor(() => expect(openRoutes()).toEqual(['Payments']));
  const [{ payload }] = await requestsTo(BEGUN);
  expect(payload).toEqual({
    requestCabecera: { codPlan: '20', codProducto: '10', numContrato: '200100', numFamilia: '1' },
    requestInscribeDomiciliacion: {
      correoElectronico: 'elena.morales@correo.test',
      idAceptaTerminos: '1',
      idMetodoPago: '56',
      numCuotas: 2,
      numDoc: '10100001',
      tipoDoc: 'CC',
    },
  });

  screen.unmount();
  await open();
  await choose(0);
  expect(await screen.findByText('1')).toBeOnTheScreen();
  await pressTwice('Eliminar el pago automático');
  await shows('Tu información ha sido actualizada correctamente');
  fireEvent.press(screen.getByText('Cerrar'));
  await waitFor(() => expect(openRoutes()).toEqual(['InicioPago']));
  const ended = (await requestsTo(ENDED)).map((one) => one.payload.requestDeshabilitaDomiciliacion);
  expect(ended.map(({ idDomicMetPago }) => idDomicMetPago)).toEqual([undefined, 902]);
  expect(await requestsTo(BEGUN)).toHaveLength(1);
});

test('a first debit that fails can be tried again', async () => {
  await open();
  await steer({ rule: { match: BEGUN, do: 'status', status: 500, times: 1 } });
  await choose(0);
  await pressTwice('Guardar');
  await shows('Algo salió mal');
  expect(await requestsTo(BEGUN)).toHaveLength(1);
  fireEvent.press(await find('Cerrar'));
  await choose(0);
  await pressTwice('Guardar');
  await shows('Tu información ha sido guardada correctamente');
});

test('the instalments that show are the ones that are saved', async () => {
  await open('10100001', '200300');
  fireEvent.press(await find('Aumentar las cuotas'));
  await choose(0);
  expect(screen.getByText('4')).toBeOnTheScreen();
  await pressTwice('Guardar');
  await shows('Tu información ha sido actualizada correctamente');
  const [{ payload }] = await requestsTo(BEGUN);
  expect(payload.requestInscribeDomiciliacion).toMatchObject({ idMetodoPago: '57', numCuotas: 4 });
  const [{ path, payload: question }] = await requestsTo('metodospago');
  expect(path).toMatch(/pago\/consulta$/);
  expect(question.requestMetodoPago).toEqual({ numDocCliente: '10100001', tipoDocCliente: 1 });
});

test('whose company pays has no automatic debit', async () => {
  await open('10100015');
  await waitFor(() => expect(screen.queryByText(/Contrato No/)).toBeNull());
  await shows(/Verifica el plan elegido/);
  expect(await requestsTo('omiciliacion')).toEqual([]);
});

test('a member whom nobody can reach is sent to his data', async () => {
  await open('10100020');
  fireEvent.press(await find('Ir Mis Datos'));
  await waitFor(() => expect(openRoutes()).toContain('EditarContacto'));
});
