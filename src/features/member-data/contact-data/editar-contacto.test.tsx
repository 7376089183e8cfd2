/*
 * Runs the contact screen against a sandboxed server and checks three things: what the member
 * sees, what is sent to personas/actualizar, and what is left in the phone's records. The tests
 * sign in as different members, whose data bring about the case at hand, and some steer the
 * server's answers. The small helpers below fill in the form as a member would, by labels and
 * roles.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getValueFromAsyncStorage, setValueFromAsyncStorage } from '@/core/stored-values';
import { readContactData as readRequestContact } from '@/features/authorisations/request/contact-data';
import type { CoverPerson } from '@/session/cover-person';
import { ObserverContracts } from '@/session/observer-contracts';
import { queryContactMethods } from '@/session/public-requests';
import type { PersonaRecord } from '@/session/records';
import { storedPerson } from '@/session/signed-in-person';
import { navigationRef } from '@/shell/navigation';
import { phone } from '../../../../test/device';
import { useQuickTime } from '../../../../test/quick-time';
import { requestsTo, signIn, steer, useSandbox } from '../../../../test/sandbox';
import { openRoutes, openScreens, press, pressAndGoOn, shows } from '../../../../test/screen';
import { EditarContacto } from './editar-contacto';

useSandbox();
useQuickTime();

const DetallePago = () => null;
/**
 * DetallePago lies under the form in the stack, which gives the way back somewhere to go. The
 * names in others can be reached without drawing their real screens.
 */
const open = (params?: object) =>
  openScreens({ DetallePago, EditarContacto }, { others: ['MisDatos', 'InicioPago'], params });
/**
 * Finding the label waits until the data are loaded and the form is drawn.
 */
const type = async (label: string, text: string) =>
  fireEvent.changeText(await screen.findByLabelText(label), text);

/**
 * A choice takes three presses: the field opens the list, the option is marked, and Aplicar
 * confirms it.
 */
async function choose(field: string, option: string) {
  await pressAndGoOn(field, 'combobox');
  await pressAndGoOn(option, 'radio');
  await press('Aplicar');
}

test('an accepted change reaches the records that payments look at, and leads back', async () => {
  await signIn('10100001');
  open({ back: 'InicioPago', total: 1200 });
  await type('Celular', '3001112233');
  await type('Número fijo', '');
  // The new department leaves the town empty, since ANTIOQUIA has more than one to choose from.
  // The form must then complain and send nothing.
  await choose('Departamento de residencia', 'ANTIOQUIA');
  await press('Guardar');
  await shows(/Campo requerido/);
  expect(await requestsTo('personas/actualizar')).toEqual([]);

  await choose('Municipio de residencia', 'RIONEGRO');
  await press('Guardar');
  await shows('Actualización exitosa');
  await waitFor(() =>
    expect(navigationRef.currentRoute()).toMatchObject({
      name: 'InicioPago',
      params: { back: 'InicioPago', total: 1200 },
    }),
  );
  // InicioPago was not in the stack before, so it takes the form's place. EditarContacto must be
  // gone, or the way back would lead to it again.
  expect(openRoutes()).toEqual(['DetallePago', 'InicioPago']);

  const persona = (await getValueFromAsyncStorage<PersonaRecord>('persona')) as PersonaRecord;
  expect(persona.personaNatural.datosBasicos.celular).toBe('3001112233');
  expect(persona.personaNatural.datosContacto[0]).toMatchObject({
    codDeptoDir: '05',
    descCiudadDir: 'RIONEGRO',
  });
  const cover = (await getValueFromAsyncStorage<CoverPerson>('personaCoverage')) as CoverPerson;
  // The emptied landline has to be stored as an empty text. It must not fall back to the old
  // number.
  expect(cover.telecom?.map(({ value }) => value)).toEqual([
    '3001112233',
    'elena.morales@correo.test',
    '',
    '',
    expect.any(String),
  ]);
  expect(cover.address?.[0]).toMatchObject({ city: { name: 'RIONEGRO' }, state: { code: '05' } });
});

test('the next request names the new landline, and the next code goes to the new mobile', async () => {
  await signIn('10100001');
  const askForCode = () =>
    queryContactMethods({ data: { documentType: 'CC', documentNumber: '10100001' } });
  // This first call leaves the contact methods in the query cache. After the save the same call
  // must reach the server again, hence two requests at the end; with the old entry still kept
  // there would be one.
  await askForCode();
  open();
  await type('Número fijo', '6015550000');
  await press('Guardar');
  await shows('Actualización exitosa');
  expect((await readRequestContact()).numFijo).toBe('6015550000');
  await askForCode();
  expect(await requestsTo('contact-verification-code')).toHaveLength(2);
});

// The country prefix and the spaces go from the mobile, so "+57 310 555 1234" is sent as
// "3105551234". The mail loses the space at its end but keeps its plus sign.
test('a number and a mail are taken as phones and keyboards write them', async () => {
  await signIn('10100007');
  open();
  await type('Celular', '+57 310 555 1234');
  await type('Correo electrónico', 'ana+salud@correo.test ');
  await press('Guardar');
  await shows('Actualización exitosa');
  const [{ payload }] = await requestsTo('personas/actualizar');
  expect(payload.persona).toMatchObject([
    {
      datosBasicosGenericos: { mail: 'ana+salud@correo.test' },
      personaNatural: { datosBasicos: { celular: '3105551234' } },
    },
  ]);
});

test('an accepted change is a success, also when the phone can not write it down', async () => {
  await signIn('10100001');
  open();
  await type('Celular', '3001112233');
  // Set only after signing in and opening the form, which need the storage themselves. From here
  // on just the writing after the accepted change is hit.
  phone.isFull = true;
  await press('Guardar');
  await shows('Actualización exitosa');
});

// Starts from a record full of nulls. The fields that the form requires are typed in, and the rest
// must be sent as null, not as made-up values.
test('who has hardly anything on record enters his data, and what nobody knows stays unknown', async () => {
  await signIn('10100001');
  const person = { id: 42, name: { name: { firstName: 'Elena', secondName: null } } };
  const data = { ...person, identifier: { value: 'CC' }, maritalStatus: null, gender: 'F' };
  const address = { code: 1, text: null, city: null, state: null, country: null };
  await steer({ rule: { match: 'basicData', do: 'body', json: { data } } });
  await steer({
    rule: { match: 'contactInformation', do: 'body', json: { address, telecom: null } },
  });
  open();
  await type('Celular', '3001112233');
  await type('Correo electrónico', 'elena@correo.test');
  await type('Dirección de residencia', 'CALLE 1');
  await choose('Departamento de residencia', 'ANTIOQUIA');
  await choose('Municipio de residencia', 'RIONEGRO');
  await press('Guardar');
  await shows('Actualización exitosa');
  const [{ payload }] = await requestsTo('personas/actualizar');
  const [{ datosBasicosGenericos, personaNatural }] = payload.persona;
  // The id came as the number 42 and is sent as text.
  expect(datosBasicosGenericos).toMatchObject({
    codigo: '42',
    tipoIdentificacion: 'CC',
    numIdentificacion: '10100001',
  });
  expect(personaNatural).toMatchObject({
    datosBasicos: { segundoNombre: null, estadoCivil: null, codCiudadNac: null, genero: 'F' },
    datosDeContacto: [{ codPais: null, tipoDireccion: null, codCiudadDir: '05615' }],
  });
});

test('what the member leaves alone is sent as it was, and what the phone does not know as null', async () => {
  await signIn('10100001');
  const persona = (await storedPerson()) as PersonaRecord;
  const { datosBasicos, datosContacto } = persona.personaNatural;
  // Both values are taken out of the stored record before the form opens, and the request must
  // carry them as null instead of leaving them out.
  datosBasicos.codEstrato = undefined;
  datosContacto[0].localidad = undefined;
  await setValueFromAsyncStorage('persona', persona);
  open();
  await choose('Departamento de residencia', 'ANTIOQUIA');
  await choose('Municipio de residencia', 'RIONEGRO');
  await press('Guardar');
  await shows('Actualización exitosa');
  const [{ payload }] = await requestsTo('personas/actualizar');
  // The shared-user mark is kept out of the comparison. The other known basic data must come back
  // in the request unchanged, though the member touched only the place.
  const { indicadorUsuarioCompartido: _, ...known } = datosBasicos;
  expect(payload.persona[0].personaNatural).toMatchObject({
    datosBasicos: { ...known, codEstrato: null },
    datosDeContacto: [
      {
        localidad: null,
        direccionCompleta: 'CALLE 100 # 15 - 20',
        telefono: { telefono: '6019876543' },
        descCiudadDir: 'RIONEGRO',
        descDeptoDir: 'ANTIOQUIA',
      },
    ],
  });
});

// AMAZONAS offers a single town, so LETICIA is filled in without a choice. The single radio proves
// that no towns of other departments are listed.
test('who moves to where no plan is valid finds the towns of his new department', async () => {
  await signIn('10100001');
  open();
  await choose('Departamento de residencia', 'AMAZONAS');
  expect(
    await screen.findByRole('combobox', { name: 'Municipio de residencia' }),
  ).toHaveAccessibilityValue({ text: 'LETICIA' });
  fireEvent.press(screen.getByRole('combobox', { name: 'Municipio de residencia' }));
  await screen.findByRole('radio', { name: 'LETICIA' });
  expect(screen.getAllByRole('radio')).toHaveLength(1);
});

// The same member is in arrears in both cases. The back parameter alone makes the difference,
// because the access checks are told whether there is one.
test.each([
  ['who must complete his data to pay', { back: 'MetodosPago' }, 'Información de contacto'],
  ['nobody else', undefined, 'Saldo en mora'],
])('arrears let in %s', async (_, params, text) => {
  await signIn('10100023');
  open(params);
  await shows(text);
});

// The server gives the department as 5, while the lists know it as "05". Towns must still be found
// for it, and those of other departments left out.
test('a department whose code comes as a number has its own towns alone', async () => {
  await signIn('10100001');
  const address = { state: { code: 5, name: 'ANTIOQUIA' } };
  await steer({ rule: { match: 'contactInformation', do: 'body', json: { address } } });
  open();
  await pressAndGoOn('Municipio de residencia', 'combobox');
  await screen.findByRole('radio', { name: 'RIONEGRO' });
  expect(screen.queryByRole('radio', { name: /BOGOTA/ })).toBeNull();
});

test('a refusal is told in the words of the company, and the form keeps what was typed', async () => {
  // The prefix stands in the text twice, to show that only the first one is removed from the
  // message.
  const descripcionError = [{ error: 'PER28 - Correo inválido, PER28 - dominio' }];
  const json = { errorDetalle: { errorCode: 'PER28' }, datosSalida: [{ descripcionError }] };
  await steer({ rule: { match: 'personas/actualizar', do: 'body', json } });
  await signIn('10100001');
  open();
  await type('Correo electrónico', 'elena@correo.co');
  await press('Guardar');
  await shows('Cambio fallido');
  await shows('Correo inválido, PER28 - dominio');
  // A refusal doesn't leave the screen, so the member can correct the mail and send again.
  expect(screen.getByLabelText('Correo electrónico')).toHaveProp('value', 'elena@correo.co');
});

// Neither answer holds a reason to quote, so the general failure message appears and the form
// stays open on top of the stack.
test.each([
  ['without a reason', { errorDetalle: { errorCode: '1' }, datosSalida: [] }],
  ['without sense', {}],
])('a refusal %s is a failure', async (_, json) => {
  await steer({ rule: { match: 'personas/actualizar', do: 'body', json } });
  await signIn('10100001');
  open();
  await press('Guardar');
  await shows('Algo salió mal');
  expect(openRoutes()).toEqual(['DetallePago', 'EditarContacto']);
});

// The lengths lie one past the limit: 21 digits against 20, and a mail of 43 + 7 = 50 characters
// padded to 51 against 50. A foreign prefix such as +1 is not taken off, so its plus sign and
// spaces count as wrong.
test.each([
  ['Celular', '+1 305 555 1234', /Ingresa solo números/],
  ['Celular', '1'.repeat(21), /El número de caracteres es mayor/],
  ['Correo electrónico', `${'a'.repeat(43)}@bc.com`.padStart(51, 'a'), /El número de caracteres/],
  ['Correo electrónico', 'elena@correo.c', /El campo debe ser un email válido/],
  ['Dirección de residencia', '', /Campo requerido/],
])('%s can not be %j', async (label, text, expected) => {
  await signIn('10100001');
  open();
  await type(label, text);
  await shows(expected);
  await press('Guardar');
  expect(await requestsTo('personas/actualizar')).toEqual([]);
});

// The plan is looked at before anything is read, so no request for contact information may go out.
test("members of the bank's plan are sent to their data", async () => {
  await signIn('10100013');
  open();
  await waitFor(() => expect(openRoutes()).toContain('MisDatos'));
  expect(await requestsTo('contactInformation')).toEqual([]);
});

test('a beneficiary without the option is not left with the loader', async () => {
  await signIn('10100002');
  // An empty menu takes the option away, and the stored person is removed too. The screen must
  // still come to an answer instead of waiting for data.
  await ObserverContracts.notify({ ...ObserverContracts.contractSelected, menu: {} });
  await setValueFromAsyncStorage('persona', null);
  open();
  await shows('Sin Permisos');
});
