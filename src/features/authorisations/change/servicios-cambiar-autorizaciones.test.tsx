import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { useMicroFront } from '@/web-apps/hosts-store';
import { slashDay } from '../../../../sandbox/clock';
import { useQuickTime } from '../../../../test/quick-time';
import { requestsTo, signIn, steer, useSandbox } from '../../../../test/sandbox';
import { openRoutes, openScreens, press, pressAndGoOn, shows } from '../../../../test/screen';
import { travelTo } from '../../../../test/time-zone';
import { ServiciosCambiarAutorizaciones } from './servicios-cambiar-autorizaciones';

useSandbox();
useQuickTime();

async function open(documentNumber = '10100001', patient: object = {}) {
  await signIn(documentNumber);
  const userSel = {
    userName: 'MORALES_PEÑA,ELENA',
    documentType: 'CC',
    documentNumber,
    userRelation: 'Titular',
    lengthPatient: '2',
    ...patient,
  };
  openScreens(
    { ServiciosCambiarAutorizaciones },
    { others: ['Microfront', 'FormAuthorization'], params: { userSel, totalAceptados: 2 } },
  );
}

const choose = (name: string) => press(name, 'radio');
const numbers = () =>
  screen.queryAllByText(/^No\. /).map(({ props }) => props.children.replace('No. ', ''));
const lists = (expected: string[]) => waitFor(() => expect(numbers()).toEqual(expected));
const offers = (number: string) =>
  screen
    .queryAllByRole('button', { name: new RegExp(`de la solicitud ${number}`) })
    .map(({ props }) => props.accessibilityLabel.split(' de ')[0])
    .filter((name) => name !== 'Detalles');

test('each authorisation offers the changes that it still allows', async () => {
  await open();
  await lists(['80003', '80002', '80001']);
  expect(offers('80003')).toEqual(['Cambiar prestador', 'Otro cambio']);
  expect(offers('80002')).toEqual([]);
  await pressAndGoOn('Detalles de la solicitud 80002');
  await pressAndGoOn('Detalles de la solicitud 80001');
  expect(offers('80002')).toEqual(['Cambiar prestador', 'Otro cambio']);
  expect(offers('80001')).toEqual(['Ampliar vigencia']);
  await choose('Medicamentos');
  await lists(['80005', '80004']);
  expect(offers('80005')).toEqual(['Otro cambio']);
  await pressAndGoOn('Otro cambio de la solicitud 80005');
  expect(openRoutes()).toEqual(['ServiciosCambiarAutorizaciones', 'FormAuthorization']);
});

test('a longer validity is asked for once, and the list knows of it', async () => {
  await open();
  await pressAndGoOn('Detalles de la solicitud 80001');
  const extend = screen.getByRole('button', { name: /^Ampliar vigencia/ });
  fireEvent.press(extend);
  fireEvent.press(extend);
  await shows(/La autorización TERAPIA FISICA INTEGRAL fue renovada .* No\.80001/);
  expect(await requestsTo('consultAuthorization')).toHaveLength(1);
  const formerEnd = dayjs().subtract(2, 'day').format('DD/MM/YYYY');
  await pressAndGoOn('Aceptar');
  await waitFor(() => expect(screen.queryAllByText(formerEnd).length).toBe(0));
  await pressAndGoOn('Detalles de la solicitud 80001');
  expect(offers('80001')).toEqual(['Cambiar prestador', 'Otro cambio']);
  expect(await requestsTo('renewAuthorization')).toHaveLength(1);
});

test.each([
  ['a failure', { do: 'status', status: 500 }],
  ['a code alone', { do: 'body', json: { code: 'RAU05' } }],
])('an extension that is answered with %s is not told as a success', async (_, rule) => {
  await open();
  await pressAndGoOn('Detalles de la solicitud 80001');
  await steer({ rule: { match: 'renewAuthorization', ...rule } });
  await pressAndGoOn(/^Ampliar vigencia/);
  await shows('Algo salió mal');
  await pressAndGoOn('Cerrar');
  await lists(['80003', '80002', '80001']);
  expect(screen.queryByText(/renovada/)).toBeNull();
  expect(await requestsTo('consultAuthorization')).toHaveLength(2);
});

test('abroad, too, the last day is the one in Colombia', async () => {
  travelTo('Asia/Tokyo');
  await open();
  await shows(slashDay(0));
  await pressAndGoOn('Detalles de la solicitud 80002');
  expect(offers('80002')).toEqual(['Cambiar prestador', 'Otro cambio']);
  await pressAndGoOn('Detalles de la solicitud 80001');
  await pressAndGoOn(/^Ampliar vigencia/);
  await shows(new RegExp(`vigencia para el ${slashDay(30)}`));
});

test('an extension whose answer is lost shows in the list', async () => {
  await open();
  await pressAndGoOn('Detalles de la solicitud 80001');
  await steer({ rule: { match: 'renewAuthorization', do: 'drop', carriedOut: true } });
  await pressAndGoOn(/^Ampliar vigencia/);
  await shows(/vigencia de la autorización 80001, revisa su fecha/);
  await pressAndGoOn('Aceptar');
  await pressAndGoOn('Detalles de la solicitud 80001');
  expect(offers('80001')).toEqual(['Cambiar prestador', 'Otro cambio']);
});

test('a filter takes a number, or days, and another one takes its place', async () => {
  await open();
  const filterBy = async (number: string) => {
    await pressAndGoOn('Filtrar');
    fireEvent.changeText(await screen.findByLabelText('Número de autorización'), number);
    await pressAndGoOn('Aplicar');
  };
  await filterBy('80x');
  await shows('Ingresa solo números. ');
  fireEvent.changeText(screen.getByLabelText('Número de autorización'), '');
  await pressAndGoOn('Aplicar');
  await shows('EL campo fecha inicio no puede estar vacío');
  for (const field of ['Fecha desde', 'Fecha hasta']) {
    fireEvent.press(screen.getByRole('combobox', { name: field }));
    expect(screen.getByRole('heading', { name: field })).toBeOnTheScreen();
    await pressAndGoOn('Aceptar');
  }
  await pressAndGoOn('Aplicar');
  await shows('No tienes atenciones relacionadas para el periodo seleccionado.');
  const today = dayjs().format('DD/MM/YYYY');
  await shows(`${today} - ${today}`);
  await filterBy('80002');
  await lists(['80002']);
  await filterBy('8000');
  await shows(/relacionadas al número de solicitud diligenciado/);
  await pressAndGoOn('Quitar el filtro Solicitud 8000');
  await lists(['80003', '80002', '80001']);
});

const record = (number: string, more: object) => ({
  identifier: [{ value: number }],
  occurrence: { start: dayjs().format(), end: dayjs().add(1, 'hour').format() },
  status: { code: '8' },
  intent: { code: '1', value: 'PRESTACIONES' },
  isSuitableRenewal: false,
  ...more,
});

test('what can no longer be changed is left out', async () => {
  const ended = { start: '2020-01-01T08:00:00-05:00', end: dayjs().subtract(1, 'hour').format() };
  const authorization = [
    record('1', { status: { code: '3' } }),
    record('2', { occurrence: ended }),
    record('3', { occurrence: ended, isSuitableRenewal: true }),
    record('4', {}),
  ];
  await steer({
    rule: { match: 'consultAuthorization', do: 'body', json: { code: 'RAU01', authorization } },
  });
  await open();
  await lists(['4', '3']);
  await choose('Medicamentos');
  await shows(/para el tipo de autorización seleccionado/);
});

test('one authorisation alone, of which little is known, can be changed', async () => {
  const authorization = record('5', { identifier: { value: 5 }, status: null, procedure: null });
  const json = { code: 'RAU01', authorization: { ...authorization, isSuitableRenewal: 'true' } };
  await steer({ rule: { match: 'consultAuthorization', do: 'body', json } });
  await open();
  await lists(['5']);
  expect(offers('5')).toEqual(['Ampliar vigencia', 'Cambiar prestador', 'Otro cambio']);
});

test('who has nothing to change is led back to the authorisations', async () => {
  await open('10100020', { lengthPatient: 1 });
  await shows('El usuario no tiene autorizaciones en este momento');
  expect(screen.queryByRole('button', { name: 'Cambiar de usuario' })).toBeNull();
  await pressAndGoOn('Cerrar');
  await waitFor(() => expect(openRoutes()).toEqual(['Microfront']));
  expect(useMicroFront.getState().uri).toMatch(/\/autorizaciones$/);
});

test('without a patient the alert leads home', async () => {
  await open('10100001', { documentNumber: undefined });
  await shows('Algo salió mal');
  await pressAndGoOn('Cerrar');
  expect(openRoutes()).toEqual(['Microfront']);
  expect(await requestsTo('consultAuthorization')).toEqual([]);
});
