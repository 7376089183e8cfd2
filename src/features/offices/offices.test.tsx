import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { GlobalData } from '@/core/global-data';
import { phone } from '../../../test/device';
import { useQuickTime } from '../../../test/quick-time';
import { eventsNamed, requestsTo, signIn, steer, useSandbox } from '../../../test/sandbox';
import { openRoutes, openScreens, press, pressAndGoOn } from '../../../test/screen';
import { shownPage } from '../../../test/web-view';
import { DetalleOficina } from './detalle-oficina';
import { InicioDirectorioOficinas } from './inicio-directorio-oficinas';
import { ListadoOficinas } from './listado-oficinas';
import { placeOf } from './map-boot-data';
import { readOffices } from './offices';

useSandbox();
useQuickTime();
beforeEach(() => GlobalData.clear());

async function choose(field: string, option: string) {
  fireEvent.press(screen.getByRole('combobox', { name: field }));
  await pressAndGoOn(option, 'radio');
  await press('Aplicar');
}

const stands = (field: string, text: string) =>
  waitFor(() =>
    expect(screen.getByRole('combobox', { name: field })).toHaveAccessibilityValue({ text }),
  );
const isEmpty = (field: string) =>
  waitFor(() =>
    expect(screen.getByRole('combobox', { name: field })).not.toHaveAccessibilityValue({
      text: /./,
    }),
  );

async function open() {
  await signIn('10100001');
  const next = { listadoOficinas: ListadoOficinas, DetalleOficina };
  openScreens({ InicioDirectorioOficinas }, { next, others: ['Microfront'] });
}

test('what there is only one of is chosen with its department; a town must be', async () => {
  await open();
  await press('Buscar');
  expect(screen.getAllByText('Campo requerido. ')).toHaveLength(2);
  await choose('Departamento', 'Amazonas');
  await stands('Ciudad', 'Leticia');
  await stands('Tipo de servicio', 'Servicio al cliente');
  await choose('Departamento', 'Antioquia');
  await isEmpty('Ciudad');
  await isEmpty('Tipo de servicio');
  await press('Buscar');
  expect(screen.getAllByText('Campo requerido. ')).toHaveLength(1);
});

test('a town without services has no list of them', async () => {
  await steer({ rule: { match: 'service=true', do: 'body', json: { data: [] } } });
  await open();
  await choose('Departamento', 'Amazonas');
  await stands('Ciudad', 'Leticia');
  fireEvent.press(screen.getByRole('combobox', { name: 'Tipo de servicio' }));
  expect(await screen.findByText('No hay resultados')).toBeOnTheScreen();
  expect(openRoutes()).toEqual(['InicioDirectorioOficinas']);
});

test('a member finds an office, what it does and where it is', async () => {
  await open();
  await choose('Departamento', 'Bogota D.C.');
  await stands('Ciudad', 'Bogota d.c.');
  await press('Buscar');
  await press(/CHAPINERO/);
  expect(await screen.findAllByText(/^Lunes a viernes/)).toHaveLength(2);
  const [search] = await requestsTo('municipality');
  expect(search.path).toMatch(/municipality\/11001$/);
  const [event] = await eventsNamed('search_directorty_offices');
  expect(event).toMatchObject({ document_type: 'CC', filtros: { ciudad: 'Bogota D.C.' } });

  await press('Ver Mapa');
  const { userAgent } = await shownPage();
  expect(JSON.parse(String(userAgent))).toMatchObject({
    tokens: { tgt: expect.stringMatching(/^TGT/), st: expect.stringMatching(/^ST/) },
    documentNumber: 10100001,
    map: {
      office: { nombreOficina: 'OFICINA CHAPINERO', latitud: 4.6486, longitud: -74.0628 },
      userLocation: { show: true, latitud: 4.711, longitud: -74.0721 },
    },
  });
  await press('Cerrar');
  await press('Volver');
  expect(openRoutes()).toEqual(['InicioDirectorioOficinas', 'listadoOficinas']);
  expect(await requestsTo('municipality')).toHaveLength(1);
});

test('the map does without the member', async () => {
  phone.position = null;
  await signIn('10100001');
  const [detalleOficina] = await readOffices({ municipality: '91001' });
  openScreens({ DetalleOficina }, { params: { detalleOficina } });
  await press('Ver Mapa');
  const { userAgent } = await shownPage();
  expect(JSON.parse(String(userAgent)).map.userLocation).toEqual({
    show: false,
    latitud: -4.2153,
    longitud: -69.9406,
  });
});

test.each([
  ['4,75', '-74,05', { latitud: 4.75, longitud: -74.05 }],
  ['4.75', '', undefined],
  ['0', '0', undefined],
  ['norte', '-74.05', undefined],
])('an office at "%s", "%s"', (latitud, longitud, place) => {
  expect(placeOf({ latitud, longitud })).toEqual(place);
});

test('an office whose place nobody has written down has an address and no map', async () => {
  await signIn('10100001');
  const [office] = await readOffices({ municipality: '91001' });
  const detalleOficina = { ...office, latitud: '', longitud: '' };
  openScreens({ DetalleOficina }, { params: { detalleOficina } });
  expect(await screen.findByText(office.direccionOficina)).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Ver Mapa' })).toBeNull();
});

test.each([
  ['a failure', { do: 'status', status: 500 }],
  ['an answer without its list', { do: 'body', json: { data: null } }],
])('a town without offices says so, and %s leads home', async (_, fault) => {
  await signIn('10100001');
  const list = { listadoOficinas: ListadoOficinas };
  const where = { params: { municipality: '25754' }, others: ['Microfront'] };
  openScreens(list, where);
  expect(await screen.findByText('No encontramos oficinas en esta ciudad')).toBeOnTheScreen();
  screen.unmount();
  await steer({ rule: { match: 'municipality', ...fault } });
  openScreens(list, where);
  await press('Cerrar');
  expect(openRoutes()).toEqual(['Microfront']);
});

test('an office that nobody has chosen leads to the search', async () => {
  await signIn('10100001');
  openScreens({ DetalleOficina }, { next: { InicioDirectorioOficinas } });
  expect(await screen.findByText('Directorio de oficinas')).toBeOnTheScreen();
});
