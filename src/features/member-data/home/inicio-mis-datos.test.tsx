import { fireEvent, screen } from '@testing-library/react-native';
import { menu } from '../../../../sandbox/menu';
import { useQuickTime } from '../../../../test/quick-time';
import { eventsNamed, requestsTo, signIn, steer, useSandbox } from '../../../../test/sandbox';
import { openRoutes, openScreens } from '../../../../test/screen';
import { InicioMisDatos } from './inicio-mis-datos';

useSandbox();
useQuickTime();

const [home] = menu.menuRigth;
const REMOTE_TITLES = home.submenu?.map(({ title }) => title);
const FIXED_TITLES = ['Mis datos', 'Mis planes', 'Mis dispositivos seguros', 'Mis métodos de pago'];

const open = () => openScreens({ InicioMisDatos }, { others: ['Microfront', 'MisDatos'] });

/** The menu from top to bottom, without the screen's own title. */
async function cards() {
  await screen.findByRole('button', { name: 'Mis datos' });
  const [, ...texts] = screen.getAllByText(/^(Mis? |Métodos)/);
  return texts.map(({ props }) => props.children);
}

afterEach(() => jest.restoreAllMocks());

test('the remote menu says what shows, in what order and under what title', async () => {
  const option = (title: string, view: string, visible = true) => ({
    title,
    visible,
    action: { type: 'navigateToApp', view },
  });
  jest.replaceProperty(home, 'submenu', [
    option('MIS TARJETAS', 'MetodosPago'),
    option('Mi carné', 'MiCarne', false),
    option('Mis datos', 'MisDatos'),
  ]);
  await signIn('10100001');
  open();
  expect(await cards()).toEqual(['Mis tarjetas', 'Mis datos']);
  const [visit] = await eventsNamed('InicioMisDatos');
  expect(visit.description).toBe('Ingreso a inicio mis datos');
  fireEvent.press(screen.getByRole('button', { name: 'Mis datos' }));
  expect(openRoutes()).toEqual(['InicioMisDatos', 'MisDatos']);
});

test.each([
  ['"0"', '0', FIXED_TITLES],
  ['0', 0, FIXED_TITLES],
  ['"00"', '00', REMOTE_TITLES],
])('a contract whose reactivation is answered with %s', async (_, messageCode, expected) => {
  await steer({
    rule: { match: 'consulta/concepto', do: 'body', json: { responseCabecera: { messageCode } } },
  });
  await signIn('10100011');
  open();
  expect(await cards()).toEqual(expected);
  const [{ payload }] = await requestsTo('consulta/concepto');
  expect(payload.requestCabecera).toEqual({
    canalIngreso: '1',
    codPlan: '20',
    codProducto: '10',
    idConcepto: '13',
    numContrato: '300200',
    numFamilia: '1',
  });
});

test('a family without covers is asked about no reactivation', async () => {
  await signIn('10100012');
  open();
  expect(await cards()).toEqual(REMOTE_TITLES);
  expect(await requestsTo('consulta/concepto')).toEqual([]);
});

test('a refused member is told so, and can go back', async () => {
  await steer({ set: { denyAccess: ['misDatosIndex'] } });
  await signIn('10100001');
  open();
  expect(await screen.findByText(/Este plan no tiene habilitada/)).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Mis datos' })).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Volver' }));
  expect(openRoutes()).toEqual(['Microfront']);
});

test.each(['validate-access', 'home/menu', 'consulta/concepto'])(
  'a failure of %s leads home',
  async (match) => {
    await signIn('10100001');
    await steer({ rule: { match, do: 'status', status: 500, times: 0 } });
    open();
    expect(await screen.findByText('Algo salió mal')).toBeOnTheScreen();
    fireEvent.press(screen.getByRole('button', { name: 'Cerrar' }));
    expect(openRoutes()).toEqual(['Microfront']);
  },
);
