import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { ObserverContracts } from '@/session/observer-contracts';
import { openRoute } from '@/shell/navigation';
import { useMicroFront } from '@/web-apps/hosts-store';
import { findByNumber } from '../../../../sandbox/members';
import { useQuickTime } from '../../../../test/quick-time';
import { requestsTo, signIn, steer, useSandbox } from '../../../../test/sandbox';
import { openRoutes, openScreens, pressAndGoOn, shows } from '../../../../test/screen';
import { SolicitudDatosBasicos } from './solicitud-datos-basicos';

useSandbox();
useQuickTime();

const file = {
  fileName: 'orden.PDF',
  type: 'application/pdf',
  image: 'AAAA',
  nombreFinal: 'orden',
};

const StepBefore = () => null;

async function open(draft: object = {}) {
  await signIn('10100001');
  const whole = {
    autorizationType: 'servicios',
    medicoA: 'Clínica del Parque',
    medicoB: '',
    ciudad: 'MEDELLIN',
    direccion: '',
    file_1: file,
    file_3: file,
    infoUser: {
      userName: 'VARGAS_MORALES,MATEO',
      documentType: 'TI',
      documentNumber: 10100003,
      userNumber: '3',
    },
    contrato_seleccionado: ObserverContracts.contractSelected,
    ...draft,
  };
  openScreens(
    { solicitudAutorizacion: StepBefore, solicitudDatosBasicos: SolicitudDatosBasicos },
    { others: ['Microfront'], params: { draft: whole } },
  );
  await screen.findByText('Información de contacto');
  return whole;
}

const type = (label: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(label), text);
const filings = () => requestsTo('radicacion');

/** The member reads the number, and is asked what he thinks. */
async function isFiled() {
  await shows(/radicada exitosamente con el No. \d+ el \d\d\/\d\d\/\d{4} a las \d\d:\d\d:\d\d/);
  await pressAndGoOn('Aceptar');
  await shows('¡Califica nuestra app!');
  expect(openRoutes()).toEqual(['Microfront']);
}

test('a request is filed once, whose number leads back to the authorisations', async () => {
  await open({ medicoB: 'Dra. Luna' });
  type('Correo electrónico', 'elena+salud@correo.test');
  const send = screen.getByRole('button', { name: 'Enviar' });
  fireEvent.press(send);
  fireEvent.press(send);
  await shows('Proceso Exitoso');
  fireEvent.press(send);
  await isFiled();
  const sent = await filings();
  expect(sent).toHaveLength(1);
  expect(sent[0]).toMatchObject({ direct: true });
  expect(sent[0].payload).toMatchObject({
    tipoAutorizacion: 'P',
    prestadorPractica: 'MEDELLIN% Dra. Luna',
    emailAfiliado: 'elena+salud@correo.test',
    login: 'TI10100003',
    adjunto: [
      { extension: 'pdf', nombre: 'orden_1', ruta: '' },
      { extension: 'pdf', nombre: 'orden_3', ruta: '' },
    ],
    persona: {
      nombre: 'VARGAS MORALES MATEO',
      edad: 10,
      genero: 'M',
      numeroUsuario: '3',
      familia: '1',
      contrato: '200100',
      tidentificacion: { tipoIdentificacion: 8, numIdentificacion: '10100003' },
    },
  });
  expect(useMicroFront.getState().uri).toMatch(/\/autorizaciones$/);
});

test("without the patient's record the request is filed all the same", async () => {
  await steer({ rule: { match: 'basicData', do: 'body', json: { data: null }, times: 0 } });
  await open();
  await pressAndGoOn('Enviar');
  await isFiled();
  const [{ payload }] = await filings();
  expect(payload.persona).toMatchObject({ edad: 43, genero: 'F' });
});

test.each([
  [3001234567, '3001234567'],
  [null, ''],
])('the mobile %j of a member reads "%s"', async (mobile, text) => {
  Object.assign(findByNumber('10100001') ?? {}, { mobile, mail: null });
  await open();
  expect(screen.getByLabelText('Teléfono celular')).toHaveProp('value', text);
  expect(screen.getByLabelText('Correo electrónico')).toHaveProp('value', '');
});

test('the way back leads to the step before; what was corrected stays, unless that step says otherwise', async () => {
  const draft = await open({ autorizationType: 'medicamentos', direccion: 'Calle 1' });
  type('Ciudad', 'ENVIGADO');
  type('Dirección', 'Calle 2');
  type('Teléfono celular', '3105550000');
  await pressAndGoOn('Volver');
  expect(openRoutes()).toEqual(['solicitudAutorizacion']);
  act(() => openRoute('solicitudDatosBasicos', { draft: { ...draft, ciudad: 'CALI' } }));
  await screen.findByText('Información de contacto');
  fireEvent.press(screen.getByRole('checkbox'));
  await pressAndGoOn('Enviar');
  await isFiled();
  const [{ payload }] = await filings();
  expect(payload).toMatchObject({
    numeroCelularAfiliado: '3105550000',
    prestadorPractica: 'CALI% Calle 2',
  });
});

test('the next request begins with what is on record', async () => {
  await open();
  type('Teléfono celular', '3105550000');
  await open();
  expect(screen.getByLabelText('Teléfono celular')).toHaveProp('value', '3000100001');
});

test('medicines go to an address that the member confirms', async () => {
  await open({ autorizationType: 'medicamentos', direccion: 'Calle 1' });
  await pressAndGoOn('Enviar');
  await shows('Campo requerido');
  fireEvent.press(screen.getByRole('checkbox'));
  type('Dirección', '');
  await pressAndGoOn('Enviar');
  await shows('Campo requerido. ');
  type('Dirección', 'Calle 2');
  await pressAndGoOn('Enviar');
  await isFiled();
  const [{ payload }] = await filings();
  expect([payload.tipoAutorizacion, payload.prestadorPractica]).toEqual(['M', 'MEDELLIN% Calle 2']);
});

test.each([
  ['Teléfono celular', '300 000 ext. 1', 'Ingresa solo números. '],
  ['Correo electrónico', 'elena@correo.c', 'El campo debe ser un email válido. '],
])('a wrong "%s" holds the request up and says why', async (label, text, message) => {
  await open();
  type(label, text);
  await pressAndGoOn('Enviar');
  await shows(message);
  expect(await filings()).toEqual([]);
});

test.each([
  ['refused', { do: 'status', status: 500 }],
  ['answered without a number', { do: 'body', json: { radicacion: {} } }],
])('a filing that is %s costs the member nothing: he sends it again', async (_, fault) => {
  await open();
  await steer({ rule: { match: 'radicacion', times: 1, ...fault } });
  type('Número fijo', '6010000000');
  await pressAndGoOn('Enviar');
  await shows('Algo salió mal');
  await pressAndGoOn('Cerrar');
  await waitFor(() => expect(screen.queryByText('Algo salió mal')).toBeNull());
  await pressAndGoOn('Enviar');
  await isFiled();
  expect((await filings()).at(-1)?.payload.numeroFijoAfiliado).toBe('6010000000');
});

test.each([
  ['is lost on the way', { do: 'status', status: 502 }],
  ['is a web page', { do: 'html' }],
])('a filing whose answer %s is not offered again: the member looks for it', async (_, fault) => {
  await open();
  await steer({ rule: { match: 'radicacion', carriedOut: true, ...fault } });
  await pressAndGoOn('Enviar');
  await shows('No sabemos si tu solicitud llegó');
  await shows(/revisa si ya aparece en tus autorizaciones/);
  await pressAndGoOn('Aceptar');
  await waitFor(() => expect(openRoutes()).toEqual(['Microfront']));
  expect(useMicroFront.getState().uri).toMatch(/\/autorizaciones$/);
  expect(await filings()).toHaveLength(1);
});
