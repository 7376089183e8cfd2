import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { getValueFromAsyncStorage, setValueFromAsyncStorage } from '@/core/stored-values';
import { device } from '@/platform/device';
import { ObserverContracts } from '@/session/observer-contracts';
import { phone } from '../../../test/device';
import { useQuickTime } from '../../../test/quick-time';
import { eventsNamed, requestsTo, signIn, steer, useSandbox } from '../../../test/sandbox';
import { openRoutes, openScreens, press, pressAndGoOn, shows } from '../../../test/screen';
import { DetalleEspecialidad } from './detalle-especialidad';
import { DetallePrestador } from './detalle-prestador';
import { InicioDirectorio } from './inicio-directorio';
import { ListadoPrestadores } from './listado-prestadores';

useSandbox();
useQuickTime();

const NEXT = {
  listadoPrestadoresServicios: ListadoPrestadores,
  detallePrestador: DetallePrestador,
  detalleEspecialidad: DetalleEspecialidad,
};

const follow = (name: string) => press(name, 'link');
const type = (name: string) =>
  fireEvent.changeText(screen.getByLabelText('Médico o institución'), name);
const field = (name: string) => screen.getByRole('combobox', { name });
const stands = (name: string, text: string) =>
  waitFor(() => expect(field(name)).toHaveAccessibilityValue({ text }));
const isEmpty = (name: string) =>
  waitFor(() => expect(field(name)).not.toHaveAccessibilityValue({ text: /./ }));

async function choose(name: string, option: string, button = 'Aceptar') {
  fireEvent.press(field(name));
  await pressAndGoOn(option, 'radio');
  await press(button);
}

async function open() {
  await signIn('10100001');
  openScreens({ InicioDirectorio }, { next: NEXT, others: ['Microfront', 'Citas'] });
  await screen.findByText('Tipo de búsqueda');
}

test('a name has at least three signs, whichever they are', async () => {
  await open();
  await press('Buscar');
  await shows('Campo requerido. ');
  type('  ar ');
  await shows('El número de caracteres es menor al permitido. ');
  type('Dr. Álvarez 24/7');
  await press('Buscar');
  await shows('No hay resultados');
  const [{ path }] = await requestsTo('consultarDirectorioMedicoPersonalizado');
  expect(decodeURIComponent(path)).toMatch(/nombrePrestador\/Dr. Alvarez 24\/$/);
});

test('a member finds a doctor by name, and asks for an appointment', async () => {
  await open();
  type(' Álvarez Núñez ');
  await press('Buscar');

  await press('Ver las especialidades de Álvarez Núñez Sofía');
  const [{ path }] = await requestsTo('consultarDirectorioMedicoPersonalizado');
  expect(decodeURIComponent(path)).toMatch(
    /tipoId\/CC\/numeroId\/10100001\/filtroCMW\/TRUE\/codEmpresa\/10\/codPlan\/20\/codCiudad\/11001\/codServicio\/null\/codEspecialidad\/null\/nombrePrestador\/Alvarez Nuñez\/$/,
  );
  expect(await eventsNamed('Consulta_DirMed')).toMatchObject([
    { usuario: 'CC10100001', codCiudad: '11001', codServicio: null },
  ]);
  await press('Cardiologia');
  await shows('Bogota d.c.');
  await press('Solicitar Cita');
  expect(openRoutes().at(-1)).toBe('Citas');
});

test('a member reports what is wrong about a provider', async () => {
  await signIn('10100001');
  await setValueFromAsyncStorage('ciudadSeleccionada', 'CALI');
  const prestador = { nombrePrestador: 'Ana', nombreEspecialidad: 'PEDIATRIA' };
  openScreens({ DetalleEspecialidad }, { params: { especialidad: {}, prestador } });
  await shows('Cali');
  await follow('Reportar información errónea');
  await press('Enviar');
  await shows('Selecciona por lo menos una opción');
  fireEvent.press(screen.getByRole('checkbox', { name: 'Dirección' }));
  fireEvent.press(screen.getByRole('checkbox', { name: 'Teléfono' }));
  expect(screen.queryByText('Selecciona por lo menos una opción')).toBeNull();
  await press('Enviar');
  await shows('Envío correcto');
  const [{ payload }] = await requestsTo('notificarInconsistencia');
  expect(payload).toEqual({
    idPrestador: 'Ana',
    inconsistencia: 'Direccion|Telefono',
    ciudad: 'CALI',
    especialidad: 'PEDIATRIA',
  });
});

test('a report that is not accepted is no success', async () => {
  await steer({ rule: { match: 'Inconsistencia', do: 'body', json: { codigoRespuesta: 1 } } });
  await signIn('10100001');
  const params = { especialidad: {}, prestador: { nombrePrestador: 'Ana' } };
  openScreens({ DetalleEspecialidad }, { params });
  await follow('Reportar información errónea');
  await pressAndGoOn('Teléfono', 'checkbox');
  await press('Enviar');
  await shows('Algo salió mal');
});

test('services and specialities depend on what was chosen before', async () => {
  await open();
  fireEvent.press(screen.getByRole('radio', { name: 'Por servicio y especialidad' }));
  fireEvent.press(field('Especialidad'));
  await shows('Campo requerido. ');
  await choose('Servicio', 'CONSULTA MEDICA');
  await choose('Especialidad', 'PEDIATRIA');
  await press('Buscar');
  await shows('Pediatras Asociados');
  const [{ path }] = await requestsTo('consultarDirectorioMedicoPersonalizado');
  expect(path).toMatch(/codServicio\/1\/codEspecialidad\/303\/nombrePrestador\/null\/$/);

  await press('Volver');
  await choose('Servicio', 'CONSULTA MEDICA');
  await isEmpty('Especialidad');
  await choose('Ciudad', 'LETICIA', 'Aplicar');
  await isEmpty('Servicio');
  fireEvent.press(screen.getByRole('radio', { name: 'Por médico o institución' }));
  type('nadie');
  await press('Buscar');
  await shows('No hay resultados');
  expect(openRoutes()).toEqual(['InicioDirectorio']);
});

test('a provider with one speciality, which comes without its list, can be looked at', async () => {
  const prestadores = { nombrePrestador: 'Ana', especialidades: { nombre: 'PEDIATRIA' } };
  const json = { codigoRespuesta: '0', prestadores };
  await steer({ rule: { match: 'MedicoPersonalizado', do: 'body', json } });
  await open();
  type('Ana');
  await press('Buscar');
  await press('Ver las especialidades de Ana');
  await press('Pediatria');
  await shows('Dirección:');
});

test.each([
  [{ codigoRespuesta: 0, prestadores: { nombrePrestador: 'Ana' } }, 'Listado de prestadores'],
  [{ codigoRespuesta: '0', prestadores: null }, 'No hay resultados'],
  [{ codigoRespuesta: '1', prestadores: [{ nombrePrestador: 'Ana' }] }, 'No hay resultados'],
  [{}, 'Algo salió mal'],
])('the answer %j', async (json, expected) => {
  await steer({ rule: { match: 'MedicoPersonalizado', do: 'body', json } });
  await open();
  type('Ana');
  await press('Buscar');
  await shows(expected);
});

describe('the search begins', () => {
  const LETICIA = { latitude: -4.21, longitude: -69.94 };
  const answer = (long_name: string) => ({
    results: [
      {
        address_components: [
          { long_name: 'Cali', types: ['locality'] },
          { long_name, types: ['political', 'administrative_area_level_1'] },
        ],
      },
    ],
  });

  beforeEach(() => jest.replaceProperty(device, 'platform', 'android'));
  afterEach(() => jest.restoreAllMocks());

  test.each([
    ['Bucaramanga', 'BUCARAMANGA'],
    ['Soachá', 'SOACHA'],
    ['Valle del Cauca', 'BOGOTA D.C.'],
  ])('near %s in %s', async (place, town) => {
    await steer({ rule: { match: 'geocode', do: 'body', json: answer(place) } });
    await open();
    await stands('Ciudad', town);
    expect(await getValueFromAsyncStorage('ciudadSeleccionada')).toBe(town);
  });

  test.each<[string, () => unknown]>([
    ['without a position', () => Object.assign(phone, { position: null })],
    ['without permission', () => Object.assign(phone, { location: 'denied' })],
    [
      'without the geocoding service',
      () => steer({ rule: { match: 'geocode', do: 'status', status: 500 } }),
    ],
  ])('in the town of the contract %s', async (_, prepare) => {
    phone.position = LETICIA;
    await prepare();
    await open();
    await stands('Ciudad', 'BOGOTA D.C.');
  });

  test('there on an iPhone, too, which shows its settings to those who refuse', async () => {
    const openSettings = jest.spyOn(Linking, 'openSettings').mockResolvedValue();
    jest.replaceProperty(device, 'platform', 'ios');
    phone.location = 'blocked';
    await open();
    await stands('Ciudad', 'BOGOTA D.C.');
    expect(openSettings).toHaveBeenCalledTimes(1);
    expect(await requestsTo('geocode')).toEqual([]);
  });

  test('nowhere for a contract without a town', async () => {
    phone.position = null;
    await signIn('10100001');
    const { idCiudadContrato, nameCiudadContrato, ...homeless } =
      ObserverContracts.contractSelected;
    await ObserverContracts.notify(homeless);
    openScreens({ InicioDirectorio });
    await screen.findByText('Tipo de búsqueda');
    await isEmpty('Ciudad');
    fireEvent.press(screen.getByRole('radio', { name: 'Por servicio y especialidad' }));
    fireEvent.press(field('Servicio'));
    await shows('Campo requerido. ');
  });
});

test('without access there is no directory', async () => {
  await steer({ set: { denyAccess: ['directorioMedico'] } });
  await signIn('10100001');
  openScreens({ InicioDirectorio });
  await shows(/Este plan no tiene/);
});
