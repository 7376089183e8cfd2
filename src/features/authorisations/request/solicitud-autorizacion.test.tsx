/*
 * Drives the whole request screen against a sandbox of services and a simulated phone. Each test
 * signs a member in, opens the screen through open, and then acts by visible labels and roles, so
 * it covers the form, the service question and the loading of the options together. The number
 * passed to open selects the member and with him the plan; steer and holdBack change what the
 * services answer and must come before it.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { navigationRef } from '@/shell/navigation';
import { phone } from '../../../../test/device';
import { useQuickTime } from '../../../../test/quick-time';
import { holdBack, requestsTo, signIn, steer, useSandbox } from '../../../../test/sandbox';
import { openRoutes, openScreens, press, pressAndGoOn, shows } from '../../../../test/screen';
import { SolicitudAutorizacion } from './solicitud-autorizacion';

useSandbox();
useQuickTime();

/**
 * The patient differs from the member who signs in, so the draft must carry this person and not
 * the member.
 */
const userSel = {
  userName: 'VARGAS_MORALES,MATEO',
  documentType: 'TI',
  documentNumber: '10100003',
  userRelation: 'Hijo(a)',
  userNumber: '3',
};

/**
 * The other routes are registered so that a test can see where the screen leads. Entries in
 * params, such as autorizationType, come on top of the patient.
 */
async function open(params: object = {}, documentNumber = '10100001') {
  await signIn(documentNumber);
  openScreens(
    { solicitudAutorizacion: SolicitudAutorizacion },
    { others: ['Microfront', 'solicitudDatosBasicos', 'Citas'], params: { userSel, ...params } },
  );
}

/**
 * Waits for the input, which may appear only after the options have loaded or a service has been
 * chosen.
 */
const type = async (label: string, text: string) =>
  fireEvent.changeText(await screen.findByLabelText(label), text);

/**
 * Opens the field, marks the option and confirms. The expression covers both button texts, since
 * the town list names its button "Aplicar" and the service list names none.
 */
async function pick(field: string | RegExp, option: string) {
  await pressAndGoOn(field, 'combobox');
  await pressAndGoOn(option, 'radio');
  await press(/^(Aceptar|Aplicar)$/);
}

/**
 * Puts readable contents on the phone before picking, so what happens next depends on the name and
 * type given.
 */
async function choose(name: string, type: string) {
  phone.files.set('/orden', 'T1JERU4=');
  phone.document = { uri: '/orden', name, type, size: 5 };
  await press('Agregar un archivo');
  await press('Importar desde mis documentos');
}

async function attachOrder() {
  await choose('orden.pdf', 'application/pdf');
  await shows('orden.pdf 0 MB');
}

const PROVIDER = '¿Dónde fuiste atendido?';

test('a service that needs no authorisation leads to an appointment, or to the request', async () => {
  await open();
  await pick('Servicio', 'Ecografías');
  await shows(/no requiere autorización/);
  // The provider's input is absent until the member insists, which shows that the fields are still
  // closed.
  expect(screen.queryByLabelText(PROVIDER)).toBeNull();
  await press('Continuar autorización');
  await type(PROVIDER, 'Clínica');
  // The notice is still there after continuing, and its other button still works. The single route
  // left shows that the stack was replaced.
  await press('Solicitar cita');
  expect(openRoutes()).toEqual(['Citas']);
});

test('any other service is asked for at once', async () => {
  await open();
  await pick('Servicio', 'Otros servicios');
  await type(PROVIDER, 'Clínica');
  expect(screen.queryByText(/no requiere autorización/)).toBeNull();
});

// This member's contract is on the list of direct plans, so the provider's input appears without a
// service being chosen.
test('some plans are not asked for the service, but their members for the papers', async () => {
  await open({}, '10100014');
  await type(PROVIDER, '');
  // Changing the text to an empty one is enough to bring up the required message.
  await shows('Campo requerido. ');
  expect(screen.queryByRole('combobox', { name: 'Servicio' })).toBeNull();
  // No file has been attached, and that alone keeps the button disabled.
  expect(screen.getByRole('button', { name: 'Continuar' })).toBeDisabled();
});

test('who chose a file of another format still reads which ones are taken', async () => {
  await open({}, '10100014');
  await choose('orden.docx', 'application/msword');
  await shows('El formato del archivo no coincide con los permitidos.');
  await shows(/^Tipo formato: jpeg/);
});

test('what hidden fields hold is not asked for, and wrong ones are named', async () => {
  await open({}, '10100014');
  // Typed under services, where the field is visible; the change to medicines hides it, and the
  // draft below must hold an empty medicoB.
  await type('¿Dónde deseas ser atendido?', 'Dra. Luna');
  fireEvent.press(screen.getByRole('radio', { name: 'Medicamentos' }));
  await type('Dirección', 'Calle 1');
  await attachOrder();
  // The file enables the button, but the provider and the town are still empty, so this press only
  // brings up the message.
  await press('Continuar');
  await shows('Revisa los campos marcados.');
  await type(PROVIDER, 'Clínica');
  await pick(/ciudad/, 'MEDELLIN');
  // The message follows the needed fields and goes once both are right, without another press.
  await waitFor(() => expect(screen.queryByText('Revisa los campos marcados.')).toBeNull());
  await press('Continuar');
  expect(openRoutes()).toEqual(['solicitudAutorizacion', 'solicitudDatosBasicos']);
  expect(navigationRef.currentRoute()?.params).toMatchObject({
    draft: {
      autorizationType: 'medicamentos',
      medicoA: 'Clínica',
      medicoB: '',
      ciudad: 'MEDELLIN',
      direccion: 'Calle 1',
      file_1: { image: 'T1JERU4=', nombreFinal: 'orden_VARGAS_MORALES_MATEO_10100003' },
      infoUser: userSel,
    },
  });
});

test('the form waits for nobody who may skip its question', async () => {
  // The list of plans is held back, so the question is shown first. When the answer arrives the
  // question vanishes and the fields open, although "Ecografías" alone would have kept them
  // closed.
  const answer = await holdBack('contratos-autorizaciones');
  await open({}, '10100014');
  await pick('Servicio', 'Ecografías');
  await answer();
  await type(PROVIDER, 'Clínica');
  expect(screen.queryByRole('combobox', { name: 'Servicio' })).toBeNull();
});

test('the built-in services stand in for a list that is not there', async () => {
  // An answer without the list counts as an empty one, which makes readServices fall back to the
  // built-in services.
  await steer({ rule: { match: 'listaServiciosAutorizaciones', do: 'body', json: {} } });
  await open();
  await pick('Servicio', 'Colonoscopias');
  await shows(/no requiere autorización/);
});

test('medicines can be asked for without the list of services', async () => {
  await steer({
    rule: { match: 'listaServiciosAutorizaciones', do: 'status', status: 500, times: 0 },
  });
  // The same failure would be thrown for services; for medicines it becomes an empty list and the
  // form opens.
  await open({ autorizationType: 'medicamentos' });
  await type(PROVIDER, 'Clínica');
});

test('a refused member is asked nothing', async () => {
  await steer({ set: { denyAccess: ['solicitudAutorizacion'] } });
  await open();
  await shows(/Este plan no tiene habilitada/);
  // The refusal comes before the options are loaded, so the list is not requested at all.
  expect(await requestsTo('listaServiciosAutorizaciones')).toEqual([]);
});

test('an order that the phone can no longer read is told as that, not as too large', async () => {
  await open();
  await pick('Servicio', 'Otros servicios');
  // Nothing is stored under this path, unlike in choose, so reading the file fails although its
  // name, type and size are acceptable.
  phone.document = { uri: '/gone', name: 'orden.pdf', type: 'application/pdf', size: 5 };
  await press('Agregar un archivo');
  await press('Importar desde mis documentos');
  await shows('Error al cargar archivo. Intente nuevamente.');
});
