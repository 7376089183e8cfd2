/*
 * Walks through both steps of a change, from its description to the contact data and the notice,
 * against a sandbox that answers for the services. Each test starts with open, directly or through
 * a helper, then acts by label and role as a member would. What counts is checked on two sides:
 * the texts and routes on the screen, and the requests that the sandbox has received. With steer a
 * test makes one service fail or answer differently.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { phone } from '../../../../test/device';
import { useQuickTime } from '../../../../test/quick-time';
import { requestsTo, signIn, steer, useSandbox } from '../../../../test/sandbox';
import { openRoutes, openScreens, press, pressAndGoOn, shows } from '../../../../test/screen';
import { DataContact } from './data-contact';
import { FormAuthorization } from './form-authorization';

useSandbox();
useQuickTime();

/**
 * The member who signs in is not the patient: the change is for a child with a document of his
 * own, so the requests show whose data was used.
 */
async function open(title: string, type = 'PRESTACIONES') {
  await signIn('10100001');
  const userSel = {
    userName: 'VARGAS_MORALES,MATEO',
    documentType: 'TI',
    documentNumber: 10100003,
    userRelation: 'Hijo(a)',
  };
  // Just two fields of an authorisation are given: its number, and the intent that tells services
  // from medicines.
  const dataAuthorization = { identifier: [{ value: '80003' }], intent: { value: type } };
  openScreens(
    { FormAuthorization },
    {
      next: { DataContact },
      others: ['ServiciosCambiarAutorizaciones'],
      params: { userSel, title, dataAuthorization, totalAceptados: 2 },
    },
  );
}

/**
 * Waits for the field to appear, so it can follow directly on a step that is still loading.
 */
const type = async (label: string, text: string) =>
  fireEvent.changeText(await screen.findByLabelText(label), text);
const pick = (name: string) => press(name, 'combobox');

const REASON = 'Motivo cambio autorización';
const DATE = 'Fecha en la que programó la cita';

async function pickCity() {
  await pick('Ciudad donde se prestará el servicio');
  await pressAndGoOn('MEDELLIN', 'radio');
  await pressAndGoOn('Aplicar');
}

/**
 * The calendar opens with a day already selected, and that day is today, as the date expected in
 * the test of another change shows.
 */
async function pickToday() {
  await pick(DATE);
  fireEvent.press(await screen.findByRole('button', { selected: true }));
  await pressAndGoOn('Aceptar');
}

/**
 * One request for each PDF asked for, so the length tells how often a change was sent.
 */
const documents = () => requestsTo('app-generate-pdf-renew-novelty');
const cases = () => requestsTo('/submit');

/**
 * Fills in everything but the appointment, which each test then treats in its own way.
 */
async function describeProvider(reason: string) {
  await open('Cambio Prestador');
  await type(REASON, reason);
  await type('¿Dónde desea ser atendido?', 'Clínica D’Elia');
  await pickCity();
}

test('an appointment with another provider is still to come', async () => {
  await describeProvider('Me queda lejos');
  await pickToday();
  // The day is there but the hour is not, so the form has to ask for it.
  await pressAndGoOn('Continuar');
  await shows('Campo requerido. ');
  await pick('Hora');
  await pressAndGoOn('Hora 12', 'radio');
  await pressAndGoOn('Guardar');
  // The appointment is for today, so an hour that is not later than the present one is refused,
  // and the member stays on the form.
  await shows('Seleccione una hora mayor a la actual');
  await pressAndGoOn('Continuar');
  expect(openRoutes()).toEqual(['FormAuthorization']);
});

test('another provider is asked for once, with all that was said and still counts', async () => {
  // Long enough to fill more than two of the description fields checked below.
  const reason = 'á'.repeat(2000);
  await describeProvider(reason);
  await pickToday();
  // Ticked after a day was picked: the day no longer counts, so the PDF gets an empty date.
  fireEvent.press(screen.getByRole('checkbox', { name: 'No tengo cita programada' }));
  await pressAndGoOn('Continuar');
  const send = await screen.findByRole('button', { name: 'Cambiar autorización' });
  fireEvent.press(send);
  // Pressed again at once, while the first sending is under way; the single document below proves
  // that it had no effect.
  fireEvent.press(send);
  await shows(/radicado No\. 98765 .* al correo elena\.morales@correo\.test en máximo 45 Minutos/);
  const [document, ...others] = await documents();
  expect(others).toEqual([]);
  // The document is the child's, not that of the member who signed in, and the curly apostrophe
  // typed in the name of the clinic arrives as a straight one.
  expect(document.payload).toMatchObject({
    dataUser: { typeDocument: 'TI', numDocument: '10100003', numContract: '200100' },
    dataRequest: {
      reasonChange: 'Cambio Prestador',
      attentionLocation: "Clínica D'Elia",
      cityProvideService: 'MEDELLIN',
      dateAppoinment: '',
    },
  });
  const [{ payload }] = await cases();
  // The name stored as "VARGAS_MORALES,MATEO" has to arrive with the first name in front and
  // without the underscore.
  expect(payload).toMatchObject({
    nombreBeneficiario: 'MATEO VARGAS MORALES',
    motivoTramite: expect.stringMatching(/\/MotivoTramite\/91941$/),
    sucursal: expect.stringMatching(/\/Sucursal\/21$/),
    compania: expect.stringMatching(/\/Compania\/13$/),
    observacion: expect.stringMatching(/^BRIMORA .* 200100 1 1 HABILITADO\\n$/),
    descripcion4: '',
  });
  const { descripcion1, descripcion2, descripcion3 } = payload;
  // The text is cut into pieces of 1000 characters. The 2000 letters of the reason and the words
  // around it fill the first two fields, the rest goes into the third, and the fourth stays empty.
  expect([descripcion1.length, descripcion2.length]).toEqual([1000, 1000]);
  // Joined again, the pieces must hold the whole reason, with no letter lost or added at a cut.
  expect(descripcion1 + descripcion2 + descripcion3).toContain(`${reason} | Prestador donde`);
  expect(descripcion3).toContain('Cita programada:No tengo cita programada | ');
  await pressAndGoOn('Aceptar');
  await waitFor(() => expect(openRoutes()).toEqual(['ServiciosCambiarAutorizaciones']));
});

test('another change of a service asks for the day, but for no hour', async () => {
  await open('Otro cambio');
  await type(REASON, 'Viajo');
  await pickCity();
  await pressAndGoOn('Continuar');
  await shows('Campo requerido. ');
  expect(screen.queryByRole('combobox', { name: 'Hora' })).toBeNull();
  await pickToday();
  // The first press leaves the description, the second sends the contact data on record.
  await pressAndGoOn('Continuar');
  await pressAndGoOn('Continuar');
  await shows('Solicitud radicada');
  const [{ payload }] = await documents();
  expect(payload.dataRequest.dateAppoinment).toBe(dayjs().format('DD/MM/YYYY'));
});

test('for medicines a reason is enough, and the capital answers', async () => {
  await open('Otro cambio', 'MEDICAMENTOS');
  await pressAndGoOn('Continuar');
  await shows('Campo requerido. ');
  await type(REASON, 'Otra presentación');
  expect(screen.queryByRole('combobox')).toBeNull();
  await pressAndGoOn('Continuar');
  await pressAndGoOn('Continuar');
  await shows('Solicitud radicada');
  const [{ payload }] = await documents();
  // Neither value was asked for: the place is a single space and the city a fixed one.
  expect(payload.dataRequest).toMatchObject({
    attentionLocation: ' ',
    cityProvideService: 'BOGOTA SUR',
  });
});

async function openContact() {
  await open('Otro cambio', 'MEDICAMENTOS');
  await type(REASON, 'Otra presentación');
  await pressAndGoOn('Continuar');
  await shows('Datos de contacto');
}

// Going back removes the contact screen from the routes, so the correction has to be kept
// somewhere that outlives it.
test('what the member has corrected stays when he goes a step back and on', async () => {
  await openContact();
  await type('Teléfono celular', '3105550000');
  await pressAndGoOn('Volver');
  await waitFor(() => expect(openRoutes()).toEqual(['FormAuthorization']));
  await pressAndGoOn('Continuar');
  await shows('Datos de contacto');
  await pressAndGoOn('Continuar');
  await shows('Solicitud radicada');
  expect((await documents())[0].payload.dataRequest.mobile).toBe('3105550000');
});

test('who has no contact data on record gives them for the answer', async () => {
  // Without any telecom entries all three fields start empty, and the form must still open.
  const json = { address: [{ code: 1 }], telecom: null };
  await steer({ rule: { match: 'contactInformation', do: 'body', json } });
  await openContact();
  await type('Teléfono celular', '3105550000');
  await type('Correo electrónico', 'elena@correo.test');
  await pressAndGoOn('Continuar');
  await shows('Solicitud radicada');
  expect((await documents())[0].payload.dataRequest.mobile).toBe('3105550000');
});

test.each([
  ['(601) 234-5678', '6012345678'],
  ['6012345678 ext. 12', ''],
])('a landline on record stops nobody: "%s"', async (value, sent) => {
  // The first landline is reduced to its digits and sent; the one with an extension can't be sent
  // and is left out, without an error for the member.
  const landline = { system: 'TELEFONO_CONTACTO_PRINCIPAL', use: 'RESIDENCIAL', value };
  const mobile = { system: 'CELULAR_CONTACTO_PRINCIPAL', value: '3105550000' };
  const json = { telecom: [mobile, landline] };
  await steer({ rule: { match: 'contactInformation', do: 'body', json } });
  await openContact();
  await pressAndGoOn('Continuar');
  await shows('Solicitud radicada');
  expect((await documents())[0].payload.dataRequest).toMatchObject({ phone: sent });
});

// Each row breaks the sending at another request; the last one gets an answer without a case
// number, which counts as a failure too.
test.each([
  ['app-generate-pdf-renew-novelty', { do: 'status', status: 500 }],
  ['conector_ulvex', { do: 'status', status: 401 }],
  ['/upload', { do: 'status', status: 500 }],
  ['/submit', { do: 'body', json: { data: {} } }],
])('after a failure of %s the member sends the change once more', async (match, fault) => {
  await openContact();
  await type('Teléfono celular', '3105550000');
  // The fault strikes once, so the second attempt goes through.
  await steer({ rule: { match, times: 1, ...fault } });
  await pressAndGoOn('Continuar');
  await shows('Algo salió mal');
  await pressAndGoOn('Cerrar');
  await pressAndGoOn('Continuar');
  await shows('Solicitud radicada');
  // The last request is the one to look at, since the failed attempt may have asked for a PDF as
  // well.
  expect((await documents()).at(-1)?.payload.dataRequest.mobile).toBe('3105550000');
  // The PDF must be gone from the phone after the failed attempt as well as after the good one.
  expect(phone.files.size).toBe(0);
});

test.each([
  ['elena@correo.test', 'te responderemos al correo elena@correo.test en máximo 1 día'],
  ['', 'te responderemos en máximo 1 día'],
])('a change whose answer is lost is not offered again: with the mail "%s"', async (mail, text) => {
  await openContact();
  await type('Teléfono celular', '3105550000');
  await type('Correo electrónico', mail);
  // The case is opened although the answer is an error, so sending the change again would open a
  // second one.
  await steer({ rule: { match: '/submit', do: 'status', status: 502, carriedOut: true } });
  await pressAndGoOn('Continuar');
  await shows('No sabemos si tu solicitud llegó');
  await shows(new RegExp(text));
  await pressAndGoOn('Aceptar');
  await waitFor(() => expect(openRoutes()).toEqual(['ServiciosCambiarAutorizaciones']));
  // Exactly one case: the member was led to the list instead of being offered another try.
  expect(await cases()).toHaveLength(1);
});

// The last column is the expected error, undefined where the change must go through. A mobile or a
// mail is enough alone, but a landline is not.
test.each([
  ['3105550000', '', 'elena+salud@correo.test', undefined],
  ['', '', 'elena@correo.test', undefined],
  ['3105550000', '', '', undefined],
  ['', '6011234567', '', 'Campo requerido. '],
  ['3105550000', '', 'elena@', 'El campo debe ser un email válido. '],
  ['310555000012', '', 'elena@correo.test', 'El número de caracteres es mayor al permitido. '],
  ['3105550000', 'casa', 'elena@correo.test', 'Ingresa solo números. '],
])('mobile "%s", landline "%s" and mail "%s"', async (mobile, phone, mail, error) => {
  await openContact();
  await type('Teléfono celular', mobile);
  await type('Teléfono fijo (opcional)', phone);
  await type('Correo electrónico', mail);
  await pressAndGoOn('Continuar');
  // Without a mail the notice must leave out the words about it and go straight on to the time
  // limit.
  if (!error) return shows(mail ? /enviada al correo elena/ : /enviada en máximo/);
  // The same error may stand under more than one field: with only a landline, both mobile and mail
  // are required.
  expect((await screen.findAllByText(error)).length).toBeGreaterThan(0);
  expect(await documents()).toEqual([]);
});
