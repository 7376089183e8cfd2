import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { device } from '@/platform/device';
import { getUuidApp, inKeychain, savePass } from '@/session/keychain';
import { useAlertStore } from '@/shell/alert-store';
import { isWorking } from '@/shell/loader';
import { registerNoticePieces } from '@/shell/notices/pieces';
import { trustDevice } from '../../../sandbox/devices';
import { setOnline } from '../../../test/device';
import { useQuickTime } from '../../../test/quick-time';
import { eventsNamed, requestsTo, signIn, steer, useSandbox } from '../../../test/sandbox';
import { openRoutes, openScreens, pressAndGoOn } from '../../../test/screen';
import { EnterSecureCode } from './enter-secure-code';
import { SecureDevices } from './secure-devices';
import { SelectMethodVerifyCode } from './select-method-verify-code';

useSandbox();
useQuickTime();
afterEach(() => jest.restoreAllMocks());
registerNoticePieces(() => ({ EnterSecureCode, SelectMethodVerifyCode }));

const open = () => openScreens({ Microfront: () => null, SecureDevices });
const find = (name: string | RegExp) => screen.findByRole('button', { name });
const heading = (name: string) => screen.findByRole('heading', { name });
const devices = () => screen.getAllByRole('button', { name: /^Detalles/ });

function type(code: string) {
  for (const [at, box] of screen.getAllByLabelText(/^Carácter/).entries()) {
    fireEvent.changeText(box, code[at] ?? '');
  }
}

test('six devices stand on two pages; a deleted one goes when the back end has confirmed it', async () => {
  await signIn('10100001');
  open();
  expect(await find('Agregar este dispositivo')).toBeEnabled();
  expect(devices()).toHaveLength(5);
  await pressAndGoOn('Última página');
  expect(devices()).toHaveLength(1);

  await pressAndGoOn('Detalles de Moto G');
  await pressAndGoOn('Eliminar dispositivo');
  await pressAndGoOn('Aceptar');
  await heading('Dispositivo eliminado');
  expect(screen.getByText(/^El dispositivo Moto G ha sido eliminado/)).toBeOnTheScreen();
  expect(devices()).toHaveLength(5);
  expect(screen.queryByRole('button', { name: 'Última página' })).toBeNull();
  const [{ nombreDispositivo }] = await eventsNamed('delete_secure_device');
  expect(nombreDispositivo).toBe('Moto G');
});

test('a phone is confirmed with the code that was sent, and removed with its credential', async () => {
  jest.replaceProperty(device, 'name', 'El $& de Andrés');
  await signIn('10100002');
  await savePass({ documentType: 'CC', documentNumber: '10100002', password: 'x' });
  open();
  await pressAndGoOn('Agregar este dispositivo');
  await pressAndGoOn('Aceptar');
  expect(await screen.findByRole('radio', { name: '300****002' })).toBeChecked();
  expect(screen.getByRole('radio', { name: 'and**********@correo.test' })).not.toBeChecked();
  await pressAndGoOn('Enviar');

  await heading('Revisa tu celular');
  for (const [code, error] of [
    ['12345', 'Campo requerido.'],
    ['12a456', 'Ingresa solo números.'],
  ]) {
    type(code);
    await pressAndGoOn('Aceptar');
    expect(screen.getByText(error)).toBeOnTheScreen();
  }
  type('654321');
  await pressAndGoOn('Aceptar');
  await heading('Código incorrecto');
  await pressAndGoOn('Cerrar');
  await heading('Revisa tu celular');
  expect(
    screen
      .getAllByLabelText(/^Carácter/)
      .map(({ props }) => props.value)
      .join(''),
  ).toBe('');
  type('123456');
  const accept = await find('Aceptar');
  fireEvent.press(accept);
  fireEvent.press(accept);
  await heading('Dispositivo registrado como seguro');
  expect(isWorking()).toBe(true);
  // The notice comes back after a moment without a connection.
  setOnline(false);
  await heading('Sin conexión a internet');
  setOnline(true);
  await heading('Dispositivo registrado como seguro');
  expect(await requestsTo('get-verification-code')).toHaveLength(1);
  const registrations = await requestsTo('update-secure-device');
  expect(registrations.map(({ payload }) => payload.verificationCode)).toEqual([
    '654321',
    '123456',
  ]);
  expect(registrations[1].payload).toMatchObject({
    device: 'El $& de Andrés',
    operativeSystem: 'ios-18.1',
    department: 'Bogotá',
    country: 'Colombia',
    macDevice: await getUuidApp('CC10100002'),
  });

  await pressAndGoOn('Aceptar');
  await pressAndGoOn('Detalles de El $& de Andrés');
  expect(isWorking()).toBe(false);
  expect(openRoutes()).toEqual(['Microfront', 'SecureDevices']);
  expect(await find('Agregar este dispositivo')).toBeDisabled();

  await pressAndGoOn('Eliminar dispositivo');
  await pressAndGoOn('Aceptar');
  await heading('Dispositivo eliminado');
  expect(screen.getByText(/^El dispositivo El \$& de Andrés ha sido eliminado/)).toBeOnTheScreen();
  expect(await inKeychain('CC10100002')).toBe(false);
  expect(screen.getByText('Sin dispositivos registrados')).toBeOnTheScreen();
  expect(await find('Agregar este dispositivo')).toBeEnabled();
});

const LOST = { do: 'status', status: 504, carriedOut: true };

test.each([
  ['is looked up in the list', LOST, {}, 'Dispositivo eliminado', false],
  [
    'leaves no way in by finger when the list is silent, too',
    LOST,
    { do: 'status', status: 500, times: 1 },
    'No sabemos si tu solicitud llegó',
    false,
  ],
  ['and that was not carried out has failed', { do: 'drop' }, {}, 'Algo salió mal', true],
])('a deletion without an answer %s', async (_, deletion, listing, expected, hasFinger) => {
  await signIn('10100002');
  await savePass({ documentType: 'CC', documentNumber: '10100002', password: 'x' });
  trustDevice('10100002', {
    Plataforma: 'APP',
    nombre: 'iPhone',
    'Sistema Operativo': 'ios-18.1',
    Departamento: 'Bogotá',
    Pais: 'Colombia',
    'Fecha de actualizacion': '01/01/2026',
    IP: '192.0.2.1',
    MAC: await getUuidApp('CC10100002'),
  });
  open();
  await pressAndGoOn('Detalles de iPhone');
  await steer({ rule: { match: 'delete-secure-device', ...deletion } });
  if ('do' in listing) await steer({ rule: { match: 'get-secure-device', ...listing } });
  await pressAndGoOn('Eliminar dispositivo');
  await pressAndGoOn('Aceptar');
  expect((await screen.findAllByText(expected)).length).toBeGreaterThan(0);
  expect(await inKeychain('CC10100002')).toBe(hasFinger);
});

test('a registration whose answer is lost has worked, and needs no second code', async () => {
  await signIn('10100002');
  open();
  await pressAndGoOn('Agregar este dispositivo');
  await pressAndGoOn('Aceptar');
  await pressAndGoOn('Enviar');
  await heading('Revisa tu celular');
  await steer({ rule: { match: 'update-secure-device', ...LOST, times: 1 } });
  await steer({ rule: { match: 'get-secure-device', do: 'status', status: 500, times: 1 } });
  type('123456');
  await pressAndGoOn('Aceptar');
  await screen.findAllByText('Algo salió mal');
  act(() => useAlertStore.getState().closeAlert());
  // The back end takes a code once.
  const used = { response: { responseCode: 301 } };
  await steer({ rule: { match: 'update-secure-device', do: 'body', json: used } });
  await pressAndGoOn('Aceptar');
  await heading('Dispositivo registrado como seguro');
});

test('a deletion that the back end refuses keeps the device and leads home', async () => {
  await signIn('10100001');
  open();
  await pressAndGoOn('Detalles de Pixel 7');
  const answer = { response: { responseCode: 500 } };
  await steer({ rule: { match: 'delete-secure-device', do: 'body', json: answer } });
  await pressAndGoOn('Eliminar dispositivo');
  await pressAndGoOn('Aceptar');
  await screen.findAllByText('Algo salió mal');
  expect(screen.getByRole('button', { name: 'Detalles de Pixel 7' })).toBeOnTheScreen();
  act(() => useAlertStore.getState().closeAlert());
  await waitFor(() => expect(openRoutes()).toEqual(['Microfront']));
});
