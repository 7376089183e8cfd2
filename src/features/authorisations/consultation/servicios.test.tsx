/*
 * Drives the list of services through the rendered screen, against the sandbox's data or a body
 * set with `steer`. `open` signs the member in and mounts the list with the detail screen
 * reachable from it; the helpers below it then read the cards and work the search field and the
 * filter's sheet. The cases cover grouping, odd server bodies, search and filter together, the
 * ways out of the screen, and refused or missing patients.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { openRoute } from '@/shell/navigation';
import { useMicroFront } from '@/web-apps/hosts-store';
import { useQuickTime } from '../../../../test/quick-time';
import { eventsNamed, signIn, steer, useSandbox } from '../../../../test/sandbox';
import { openRoutes, openScreens, press, shows } from '../../../../test/screen';
import { DetalleAutorizacion } from './detalle-autorizacion';
import { Servicios } from './servicios';

useSandbox();
useQuickTime();

/**
 * A `totalAceptados` other than 1 lets the screen offer a change of user; the count may be a
 * number or a text.
 */
async function open(documentNumber = '10100001', totalAceptados: number | string = 2) {
  await signIn(documentNumber);
  const userSel = {
    userName: 'MORALES_PEÑA,ELENA',
    documentType: 'CC',
    documentNumber,
    userRelation: 'Titular',
  };
  openScreens(
    { ServiciosAutorizaciones: Servicios },
    {
      next: { detalleAutorizacion: DetalleAutorizacion },
      others: ['Microfront'],
      params: { userSel, totalAceptados },
    },
  );
}

const pick = (name: string) => fireEvent.press(screen.getByRole('combobox', { name }));
/**
 * Service names are headings in plain capitals, so the pattern leaves out titles with small
 * letters. With no match the list is empty instead of an error, which lets `showsServices` wait
 * for the cards.
 */
const services = () =>
  screen.queryAllByRole('heading', { name: /^[A-Z ]+$/ }).map(({ props }) => props.children);
const showsServices = (expected: string[]) => waitFor(() => expect(services()).toEqual(expected));
const search = (text: string) =>
  fireEvent.changeText(screen.getByLabelText('Buscar autorización'), text);

test('each service has one card, which leads to all that the patient has of it', async () => {
  await open();
  await shows('1 de 3 autorizaciones');
  expect(services()).toHaveLength(8);
  // ECOGRAFIA ABDOMINAL is "Radicada", as the filter test below shows, and a pending service gets
  // no detail button.
  expect(screen.queryByRole('button', { name: /detalle de ECOGRAFIA/ })).toBeNull();
  await press('Ver detalle de TERAPIA FISICA INTEGRAL');
  expect(openRoutes()).toEqual(['ServiciosAutorizaciones', 'detalleAutorizacion']);
  // The event carries the number and state of the group's first authorisation, the one on the
  // card.
  const seen = { numero_autorizacion: '70006', estado: 'Impresa Aprobada' };
  await waitFor(async () =>
    expect(await eventsNamed('detalle_autorizacion_visto')).toEqual([
      expect.objectContaining(seen),
    ]),
  );
});

test('a service that still waits for its provider can be looked at', async () => {
  const service = {
    descripcionServicio: 'CIRUGIA DE CATARATA',
    estado: 'No tiene asignado prestador',
    prestador: null,
    observacion: null,
  };
  // Here `detalleSolicitud` is a single record instead of a list and the number is numeric; the
  // second request has no services at all. The screen has to cope with each of these.
  const entry = { numeroAutorizacion: 70003, valorPago: null, detalleSolicitud: service };
  const json = { autorizacion: { solicitudes: [entry, { detalleSolicitud: null }] } };
  await steer({ rule: { match: 'autorizaciones/tipoId', do: 'body', json } });
  await open();
  await shows('CIRUGIA DE CATARATA');
  // The field trims the text, so "700 " searches for "700" and finds 70003.
  search('700 ');
  await press('Ver detalle de CIRUGIA DE CATARATA');
  await shows('Prestador que practica');
  expect(screen.getAllByText('70003')).not.toHaveLength(0);
});

// Number 80004 of the service replaces the 70003 of its request, in the search as well as on the
// detail screen. The empty plan of the service doesn't count: the request's "PLENO" is shown, as
// "Pleno".
test('what a service says of itself wins over what its request says', async () => {
  const service = {
    descripcionServicio: 'TERAPIA',
    estado: 'No tiene asignado prestador',
    numeroAutorizacion: '80004',
    plan: '',
  };
  const entry = { numeroAutorizacion: '70003', plan: 'PLENO', detalleSolicitud: [service] };
  const json = { autorizacion: { solicitudes: [entry] } };
  await steer({ rule: { match: 'autorizaciones/tipoId', do: 'body', json } });
  await open();
  await shows('TERAPIA');
  search('80004');
  await press('Ver detalle de TERAPIA');
  await shows('Prestador que practica');
  expect(screen.queryByText('70003')).toBeNull();
  for (const text of ['80004', 'Pleno']) expect(screen.getAllByText(text)).not.toHaveLength(0);
});

test('a text that finds nothing leaves the list, and another one searches everything again', async () => {
  await open();
  await shows('1 de 3 autorizaciones');
  // As phones write it.
  search('Ecografía');
  // Capitals and accents make no difference: "Ecografía" finds ECOGRAFIA.
  await showsServices(['ECOGRAFIA ABDOMINAL']);
  search('nada');
  await shows('No hay resultados disponibles para la búsqueda solicitada');
  // The failed search keeps the last result, not the full list.
  expect(services()).toEqual(['ECOGRAFIA ABDOMINAL']);
  // 70008 isn't among the cards on show, so finding it proves that the search runs over everything
  // loaded.
  search('70008');
  await showsServices(['RESONANCIA MAGNETICA DE RODILLA']);
  search('');
  await waitFor(() => expect(services()).toHaveLength(8));
});

/**
 * "Aceptar" confirms the state in its picker, and only "Aplicar" hands the filter to the list.
 */
async function filterBy(state: string) {
  await press('Filtrar');
  await shows('Filtrar autorizaciones');
  pick('Estado');
  fireEvent.press(screen.getByRole('radio', { name: state }));
  await press('Aceptar');
  await press('Aplicar');
}

test('a filter leaves the text in force that was typed right before it', async () => {
  await open();
  await shows('1 de 3 autorizaciones');
  // Nothing waits for the typing pause here, so the text may reach the list while the sheet is
  // already open. Three services are "Autorizada", as the next test shows; a single card means
  // that text and filter both count.
  search('cardio');
  await filterBy('Autorizada');
  await showsServices(['CONSULTA DE CARDIOLOGIA']);
});

test('a filter stands until it is taken away, and another one takes its place', async () => {
  await open();
  await filterBy('Radicada');
  await showsServices(['ECOGRAFIA ABDOMINAL']);
  await filterBy('Autorizada');
  await waitFor(() => expect(services()).toHaveLength(3));
  await press('Quitar el filtro Autorizada');
  await waitFor(() => expect(services()).toHaveLength(8));

  // With neither a state nor dates the sheet shows an error and stays open, and the list keeps its
  // 8 services.
  await press('Filtrar');
  await press('Aplicar');
  await shows('EL campo fecha inicio no puede estar vacío');
  await press('Cancelar');
  await waitFor(() => expect(screen.queryByText('Filtrar autorizaciones')).toBeNull());
  expect(services()).toHaveLength(8);
});

test.each([
  [true, '/'],
  [false, '/autorizaciones'],
])(
  'who has no authorisations and came by a sidebar (%s) goes to %s',
  async (isFromSidebar, path) => {
    // The flag has to be set before the screen mounts, because it is read once at that moment. The
    // last expectation checks that the visit has used it up, so it can't steer a later one.
    useMicroFront.setState({ navigatedFromSidebar: isFromSidebar });
    await open('10100020');
    await shows('El usuario no tiene servicios en trámite de autorización.');
    await press('Cerrar');
    await waitFor(() => expect(openRoutes()).toEqual(['Microfront']));
    expect(new URL(useMicroFront.getState().uri).pathname).toBe(path);
    expect(useMicroFront.getState().navigatedFromSidebar).toBe(false);
  },
);

test('a refused member sees none, and who chose among one cannot choose again', async () => {
  await steer({ set: { denyAccess: ['consultaAutorizacion'] } });
  // The count comes as the text '1', which must hide the change of user just as the number does.
  await open('10100001', '1');
  await shows(/Este plan no tiene habilitada/);
  expect(services()).toEqual([]);
  expect(screen.queryByRole('button', { name: 'Cambiar de usuario' })).toBeNull();
});

test('without a patient the member first chooses one', async () => {
  await signIn('10100001');
  openScreens({ Microfront: () => null }, { next: { ServiciosAutorizaciones: Servicios } });
  // No params are given, so `withParams` finds no `userSel` and sends the member to the page where
  // he picks a patient.
  act(() => openRoute('ServiciosAutorizaciones'));
  await waitFor(() => expect(openRoutes()).toEqual(['Microfront']));
  expect(useMicroFront.getState().uri).toMatch(/\/users\/consultar_autorizaciones$/);
});
