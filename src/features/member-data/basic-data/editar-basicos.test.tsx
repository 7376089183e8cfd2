/*
 * Drives the screen for basic data against a sandbox of the services, and checks both what the
 * member sees and what the phone sends. A test usually signs in, opens the screen, types into
 * fields found by their labels, attaches a proof and presses Guardar; `requestsTo` then tells
 * which calls were made. `steer` replaces a service's answer and has to come before the call it is
 * meant for. Several tests count the filed requests, because a change must not be filed twice when
 * only its answer or its documents were lost.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { ObserverContracts } from '@/session/observer-contracts';
import type { ContractRecord } from '@/session/records';
import { navigationRef } from '@/shell/navigation';
import { requestsOf } from '../../../../sandbox/change-requests';
import { documentTypes } from '../../../../sandbox/document-types';
import { phone } from '../../../../test/device';
import { useQuickTime } from '../../../../test/quick-time';
import { requestsTo, signIn, steer, useSandbox } from '../../../../test/sandbox';
import { openRoutes, openScreens, press, pressAndGoOn, shows } from '../../../../test/screen';
import { EditarBasicos } from './editar-basicos';

useSandbox();
useQuickTime();

const MATEO = { tipoId: 'TI', id: '10100003', relationship: 'HIJO(A)' };
const LISTED = { backView: 'Beneficiarios', params: MATEO, datos: { contratoNumber: '200100' } };

/**
 * By default the screen opens for the member's own data, and `LISTED` opens it for a person of a
 * contract. The other routes are there so that a test can see where the screen leads.
 */
const open = (params: object = { back: 'MisDatos' }) =>
  openScreens(
    { EditarBasicos },
    { others: ['MisDatos', 'Beneficiarios', 'HistoricoDatos', 'Microfront'], params },
  );
const type = async (label: string, text: string) =>
  fireEvent.changeText(await screen.findByLabelText(label), text);

async function attach(name: string, size = 4) {
  const uri = `/files/${phone.files.size}`;
  // The content is four bytes whatever `size` says, so a test can claim a large file without
  // making one.
  phone.files.set(uri, Buffer.alloc(4).toString('base64'));
  phone.document = { uri, name, size, type: 'application/pdf' };
  await press('Agregar un archivo');
  await press('Importar desde mis documentos');
}

async function attachProof() {
  await attach('cedula.pdf');
  // The file joins the form some time after the press. Guardar pressed earlier would find no file
  // and send nothing.
  await screen.findByText(/^cedula/);
}

test('what changed is filed, with its documents under the number of the request', async () => {
  await signIn('10100001');
  open();
  await type('Segundo nombre', 'María José');
  // An emptied field is no change: `listChanges` leaves out rows without a typed value, so the
  // list expected below names the second name alone.
  await type('Segundo apellido', '');
  await attach('cedula.pdf');
  // The capitals are deliberate: the name expected below is "1.pdf", with the extension in small
  // letters.
  await attach('acta.PDF');
  await screen.findByText(/^acta/);
  await press('Guardar');
  await shows('Solicitud enviada');
  expect(openRoutes()).toEqual(['EditarBasicos', 'MisDatos']);

  const [{ payload }] = await requestsTo('novedadesdatosbasicos/crear');
  // `segundoNombre` still carries the name on record; the new one stands only in `listaCambios`.
  // The documents are listed by position, not by the names they had on the phone.
  expect(payload.datosGenerales).toMatchObject({
    segundoNombre: 'Sofía',
    listaCambios: 'SEGNOMBRE@Sofía@MARÍA JOSÉ',
    listaDocumentos: '0.pdf@1.pdf',
  });
  const [{ payload: files }] = await requestsTo('/upload');
  // Both documents travel in a single upload.
  expect(files).toHaveLength(2);
});

test('blanks and other apostrophes change nothing, and a name on record needs no correction', async () => {
  // "Ana 2" would fail the check for letters if it were typed anew, but a name on record may stay.
  // The accent in "D´María" differs from the apostrophe typed below, and the two must still count
  // as equal.
  const names = { firstName: 'Ana 2', secondName: 'D´María', firstFamily: 'Argüello' };
  const data = [{ name: { name: names }, birthDate: '1990-10-17' }];
  await steer({ rule: { match: 'basicData', do: 'body', json: { data } } });
  await signIn('10100007');
  open();
  await type('Segundo nombre', 'D’María ');
  await type('Segundo apellido', '   ');
  await type('Primer apellido', ' O’Byrne-Argüello ');
  await attachProof();
  await press('Guardar');
  await shows('Solicitud enviada');
  const [{ payload }] = await requestsTo('novedadesdatosbasicos/crear');
  // Of three typed fields one is left. The second name equals the old one once its blank and
  // apostrophe are evened out, and the blank surname counts as empty. " O’Byrne-Argüello " loses
  // its outer blanks, gets a straight apostrophe and is put in capitals.
  expect(payload.datosGenerales.listaCambios).toBe("PRIMAPELLIDO@Argüello@O'BYRNE-ARGÜELLO");
});

test('a first second name replaces none, and a person without a code is never looked up', async () => {
  // The record holds neither a document number nor a code for the person. The form must then show
  // the number the member signed in with.
  const identifier = [{ value: 'CC' }, { value: null }];
  const name = { name: { firstName: 'Elena', secondName: null, firstFamily: 'Morales' } };
  await steer({ rule: { match: 'basicData', do: 'body', json: { data: [{ identifier, name }] } } });
  // The sandbox carries the request out and still answers 504, as when an answer is lost on its
  // way.
  const fault = { do: 'status', status: 504, carriedOut: true };
  await steer({ rule: { match: 'novedadesdatosbasicos/crear', ...fault } });
  await signIn('10100001');
  open();
  expect(await screen.findByLabelText('Número de documento')).toHaveProp('value', '10100001');
  await type('Segundo nombre', 'Sofía');
  await attachProof();
  fireEvent.press(screen.getByRole('button', { name: 'Guardar' }));
  await shows(/envía de nuevo los mismos cambios/);
  const [{ payload }] = await requestsTo('novedadesdatosbasicos/crear');
  expect(payload.datosGenerales).toMatchObject({
    numIdentificacion: '10100001',
    listaCambios: 'SEGNOMBRE@undefined@SOFÍA',
  });
  // Asked for the code "null", the service would answer with everybody's requests.
  expect(await requestsTo('codtiponovedad')).toEqual([]);
});

test('documents alone change nothing, and no document proves nothing', async () => {
  await signIn('10100001');
  open();
  await press('Guardar');
  await shows('Campo requerido.');
  await attachProof();
  await press('Guardar');
  // Now there is a file but no difference, so `fileChanges` refuses before it files anything.
  await shows('Cambio fallido');
  expect(await requestsTo('novedadesdatosbasicos/crear')).toEqual([]);
});

test.each([
  ['finds it in the history', true, 'Solicitud enviada'],
  ['is not told that it went well', false, /envía de nuevo los mismos cambios/],
])('who is answered without a number %s', async (_, carriedOut, told) => {
  // An empty body has no `codigoNovedad`, which `fileRequest` treats like a lost answer. It looks
  // in the history, where the request stands only if `carriedOut` is true.
  const fault = { do: 'body', json: {}, carriedOut };
  await steer({ rule: { match: 'novedadesdatosbasicos/crear', ...fault } });
  await signIn('10100001');
  open();
  await type('Primer nombre', 'Helena');
  await attachProof();
  fireEvent.press(screen.getByRole('button', { name: 'Guardar' }));
  await shows(told);
  // In both cases the application looks the request up and does not file it again by itself.
  expect(await requestsTo('novedadesdatosbasicos/crear')).toHaveLength(1);
});

describe('a request whose answer is lost', () => {
  beforeEach(async () => {
    const fault = { do: 'status', status: 504, carriedOut: true };
    await steer({ rule: { match: 'novedadesdatosbasicos/crear', ...fault } });
    await signIn('10100001');
  });

  async function send(name: string) {
    await type('Primer nombre', name);
    await attachProof();
    fireEvent.press(screen.getByRole('button', { name: 'Guardar' }));
  }

  test('is found in the history, and its documents follow', async () => {
    open();
    await send('Helena');
    await shows('Solicitud enviada');
    expect(await requestsTo('novedadesdatosbasicos/crear')).toHaveLength(1);
    expect(await requestsTo('/upload')).toHaveLength(1);
  });

  test('leaves the member at the form when it can not be found, to send the same again', async () => {
    // With the history failing too, the lookup yields nothing and the error of the lost answer
    // reaches the member.
    await steer({ rule: { match: 'codtiponovedad', do: 'status', status: 500 } });
    open();
    await send('Mateus');
    await shows(/envía de nuevo los mismos cambios/);
    await press('Aceptar');
    expect(screen.getByLabelText('Primer nombre')).toHaveProp('value', 'Mateus');
  });
});

// The last column is the number of filings after a second press of Guardar. A refused request
// isn't in the history, so it is filed again and makes 2. Failed documents need two refusals, as
// one sending tries the upload twice; the request is then found pending and stays at 1.
test.each([
  ['the request', 'novedadesdatosbasicos/crear', 1, 'Por favor, inténtalo más tarde.', 2],
  ['its documents', '/upload', 2, /faltan los documentos/, 1],
])('after a failure of %s the form stays, and sends what is missing', async (...row) => {
  const [, match, times, text, filings] = row;
  await steer({ rule: { match, do: 'status', status: 500, times } });
  await signIn('10100001');
  open();
  await type('Primer nombre', 'Helena');
  await attachProof();
  await press('Guardar');
  await shows(text);
  await press('Cerrar');
  expect(openRoutes()).toEqual(['EditarBasicos']);
  await press('Guardar');
  await shows('Solicitud enviada');
  expect(await requestsTo('novedadesdatosbasicos/crear')).toHaveLength(filings);
});

test('a document that is too large is refused with the limit', async () => {
  await signIn('10100001');
  open();
  // Only the claimed size is over the limit.
  await attach('cedula.pdf', 5_000_000);
  await shows('El tamaño de los archivos no puede superar 4MB.');
});

test('documents that did not arrive are sent again to the same request, unless it changes', async () => {
  await signIn('10100001');
  const sendAs = async (name: string) => {
    open();
    await type('Primer nombre', name);
    await attachProof();
    await press('Guardar');
  };
  const filed = async () =>
    (await requestsTo('novedadesdatosbasicos/crear')).map(
      ({ payload }) => payload.datosGenerales.listaCambios,
    );

  // The application tries twice to upload the documents, each time that the member sends them.
  await steer({ rule: { match: '/upload', do: 'status', status: 500, times: 6 } });
  // The three sendings use up the six failures. The first Helena files a request, the second finds
  // it pending and reuses it, and Elenita is another change and files its own.
  for (const name of ['Helena', 'Helena', 'Elenita']) {
    await sendAs(name);
    await shows('Algo salió mal');
    // The next round starts on a new screen, so what it knows of the earlier request comes from
    // storage and the history, not from the form.
    screen.unmount();
  }
  expect(await filed()).toEqual(['PRIMNOMBRE@Elena@HELENA', 'PRIMNOMBRE@Elena@ELENITA']);

  await sendAs('Elenita');
  await shows('Solicitud enviada');
  // The fourth sending reuses Elenita's request: its documents arrive and the count stays at 2.
  expect(await filed()).toHaveLength(2);
});

describe('documents that did not arrive', () => {
  const filings = () => requestsTo('novedadesdatosbasicos/crear');

  beforeEach(async () => {
    // The application tries twice to upload the documents.
    await steer({ rule: { match: '/upload', do: 'status', status: 500, times: 2 } });
    await signIn('10100001');
    open();
    await type('Primer nombre', 'Helena');
    await attachProof();
    await press('Guardar');
    await shows(/faltan los documentos/);
    await press('Cerrar');
  });

  // Alters the sandbox's own record of the latest request, so that `findPending` no longer takes
  // it for a pending one.
  const reject = () => Object.assign(requestsOf('10100001').at(-1) ?? {}, { state: 3 });
  const silenceHistory = () =>
    steer({ rule: { match: 'codtiponovedad', do: 'status', status: 500 } });

  // The number is that of filings in the end. When the lookup fails, the number kept on the phone
  // serves instead, so there is still 1. Only a request that is found to be no longer pending is
  // replaced, which makes 2.
  test.each([
    ['wait for an answer', () => {}, 1],
    ['can not be looked up', silenceHistory, 1],
    ['have been rejected since', reject, 2],
  ])('follow when the changes %s', async (_, happens, times) => {
    await happens();
    await press('Guardar');
    await shows('Solicitud enviada');
    expect(await filings()).toHaveLength(times);
    // Once the documents have arrived, the note of the unproven change must be gone.
    expect(await AsyncStorage.getItem('unprovenChange')).toBeNull();
  });

  test('are nothing that the next member finds on the phone', async () => {
    // The note holds the changes themselves, the new name included, so signing in as somebody else
    // has to clear it.
    expect(await AsyncStorage.getItem('unprovenChange')).toContain('HELENA');
    await signIn('10100002');
    expect(await AsyncStorage.getItem('unprovenChange')).toBeNull();
  });
});

// The lengths are one over their limits of 20 and 50. "1 | GENERO@F@M" has 14 characters and
// passes the length, so it is the check for signs that stops it; filed as it is, it would read as
// a second change. An emptied first name is told to use letters, because `typingChecks` puts that
// rule before the required one.
test.each([
  ['Número de documento', '1'.repeat(21), /El número de caracteres es mayor/],
  ['Número de documento', '1 | GENERO@F@M', /no puede tener los signos/],
  ['Primer nombre', '', /Ingresa solo letras/],
  ['Primer apellido', 'Peña 2', /Ingresa solo letras/],
  ['Segundo apellido', 'a'.repeat(51), /El número de caracteres es mayor/],
])('%s can not be %j', async (label, text, expected) => {
  await signIn('10100001');
  open();
  await type(label, text);
  await shows(expected);
});

test("one of the contract's people is shown with his own portrait, which is not the member's to change", async () => {
  await signIn('10100001');
  open(LISTED);
  await shows('Contrato No 200100');
  await shows(/^Mateo/);
  expect(screen.getByLabelText('Número de documento')).toHaveProp('value', '10100003');
  expect(screen.queryByRole('button', { name: 'Cambiar tu foto' })).toBeNull();
  await press('Cancelar');
  // Cancelling leads back to the list with the contract it was opened from.
  expect(navigationRef.currentRoute()).toMatchObject({
    name: 'Beneficiarios',
    params: { datos: { contratoNumber: '200100' } },
  });
});

test('a type of document is written like a sentence, and a code like a code', async () => {
  // The labels come in capitals, and the one for "TI" is empty. Mateo's field must therefore fall
  // back to the code, while the member's own "CÉDULA DE CIUDADANÍA" is written as "Cédula de
  // ciudadanía".
  const data = documentTypes.map(({ label, ...type }) => ({
    ...type,
    label: type.code === 'TI' ? '' : label.toUpperCase(),
  }));
  await steer({ rule: { match: 'TiposDocumento', do: 'body', json: { data }, times: 0 } });
  await signIn('10100001');
  const field = () => screen.findByRole('combobox', { name: 'Tipo de documento' });
  open(LISTED);
  expect(await field()).toHaveAccessibilityValue({ text: 'TI' });
  screen.unmount();
  open();
  expect(await field()).toHaveAccessibilityValue({ text: 'Cédula de ciudadanía' });
  fireEvent.press(await field());
  await pressAndGoOn('PASAPORTE', 'radio');
  await press('Aceptar');
  expect(await field()).toHaveAccessibilityValue({ text: 'Pasaporte' });
});

test.each([
  ['a stranger', '10100001', 'CC', '10100010'],
  ['the number of a relative with another document', '10100001', 'CC', '10100003'],
  ['the holder to his beneficiary', '10100002', 'CC', '10100001'],
])('a page can not show %s', async (_, member, tipoId, id) => {
  await signIn(member);
  open({ ...LISTED, params: { tipoId, id } });
  await shows('Sin Permisos');
  // Refusing on the screen isn't enough: the person's data must not even be asked for.
  expect(await requestsTo(`identificationNumber=${id}`)).toEqual([]);
});

test("the bank's plan shows its people and changes nobody", async () => {
  await signIn('10100013');
  open({ ...LISTED, params: { tipoId: 'CC', id: '10100013' } });
  // Everything is shown but locked, except the portrait, which stays open to change because this
  // is the member himself.
  expect(await screen.findByRole('button', { name: 'Guardar' })).toBeDisabled();
  expect(screen.getByLabelText('Primer nombre')).toHaveProp('editable', false);
  expect(screen.getByRole('button', { name: 'Cambiar tu foto' })).toBeOnTheScreen();

  screen.unmount();
  // Opened for the member's own data instead of from the list, the screen sends him on to
  // MisDatos.
  open();
  await waitFor(() => expect(openRoutes()).toContain('MisDatos'));
});

// The same empty menu gives two answers: the holder is told that the plan lacks the function, a
// beneficiary that he has no permission.
test.each<[string, Partial<ContractRecord>, string]>([
  ['in arrears', { suspendedForNonPayment: true }, 'Saldo en mora'],
  [
    'without the option',
    { menu: {} },
    'Este plan no tiene habilitada la funcionalidad seleccionada.',
  ],
  ['of a beneficiary without it', { menu: {}, nameRol: 'Beneficiario' }, 'Sin Permisos'],
])('a contract %s', async (_, different, expected) => {
  await signIn('10100001');
  // This has to follow `signIn`, because it builds on the contract selected by then, and to
  // precede `open`, so that the screen meets the altered contract.
  await ObserverContracts.notify({ ...ObserverContracts.contractSelected, ...different });
  open();
  await shows(expected);
});
