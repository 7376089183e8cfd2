import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { GlobalData } from '@/core/global-data';
import { navigationRef } from '@/shell/navigation';
import { FAMILIES } from '../../../../sandbox/people';
import { phone } from '../../../../test/device';
import { useQuickTime } from '../../../../test/quick-time';
import { eventsNamed, requestsTo, signIn, steer, useSandbox } from '../../../../test/sandbox';
import {
  openRoutes,
  openScreens,
  press,
  pressAndGoOn,
  pressOnTop,
  shows,
} from '../../../../test/screen';
import { ValesConsumidos } from './vales-consumidos';
import { ValesDisponibles } from './vales-disponibles';

useSandbox();
useQuickTime();
afterEach(() => jest.restoreAllMocks());

const Home = () => null;

const vouchers = () => screen.queryAllByText(/^No\. \d+$/).map(({ props }) => props.children);
const showsVouchers = (expected: string[]) => waitFor(() => expect(vouchers()).toEqual(expected));

const SCREENS = { ValesDisponibles, ValesConsumidos };

async function open(name: keyof typeof SCREENS, member = '10100001') {
  await signIn(member);
  openScreens(
    { InicioVales: Home, [name]: SCREENS[name] },
    { others: ['Microfront', 'Citas', 'CitasOld'] },
  );
}

const unfold = (code: string) => press(`Más sobre el vale No. ${code}`);
const DOCUMENTS = /^(Descargar soporte|Factura Electrónica|Cobertura Vale)/;

test('ten available vouchers fit on a page; each has the documents that exist of it', async () => {
  await open('ValesDisponibles');
  await shows('No. 1001');
  expect(vouchers()).toHaveLength(10);
  const found: Record<string, number> = {};
  for (const code of ['1001', '1002', '1003', '1004']) {
    await unfold(code);
    found[code] = screen.queryAllByRole('button', { name: DOCUMENTS }).length;
    await unfold(code);
  }
  expect(found).toEqual({ 1001: 2, 1002: 3, 1003: 0, 1004: 0 });

  await unfold('1001');
  await press(/página siguiente/i);
  await showsVouchers(['No. 1011']);
  expect(screen.queryAllByRole('button', { name: DOCUMENTS })).toEqual([]);
});

test('a voucher gives its receipt and its cover, and says when it has no invoice', async () => {
  await open('ValesDisponibles');
  await unfold('1002');
  await press('Descargar soporte');
  await shows('Archivo descargado');
  expect([...phone.files.keys()]).toEqual(['/documents/Brimora-Soporte-de-Pago-No.1002.pdf']);
  await press('Cerrar');
  await press('Cobertura Vale Especial');
  await waitFor(() => expect(phone.files.size).toBe(2));
  const told = await eventsNamed('download_cobertura_vale');
  expect(told).toMatchObject([{ contract_number: '200100' }]);
  await shows('Archivo descargado');
  await press('Cerrar');
  await unfold('1002');

  await unfold('1005');
  await press('Factura Electrónica (pdf)');
  await shows(/no genera una factura electrónica/);
});

test('an invoice that cannot be asked for is no silent failure', async () => {
  await open('ValesDisponibles');
  await unfold('1001');
  await steer({ rule: { match: '/mft/', do: 'status', status: 500, times: 0 } });
  await press('Factura Electrónica (pdf)');
  await shows('Algo salió mal');
  await press('Cerrar');
  expect(openRoutes()).toEqual(['InicioVales', 'ValesDisponibles']);
});

test('the list outlives the courtesy stations', async () => {
  await steer({ rule: { match: 'CORTESIA', do: 'status', status: 500, times: 0 } });
  await open('ValesDisponibles');
  await shows('Algo salió mal');
  await press('Cerrar');
  expect(openRoutes()).toEqual(['InicioVales', 'ValesDisponibles']);
  await unfold('1003');
  expect(screen.getByRole('button', { name: 'Descargar soporte' })).toBeOnTheScreen();
});

test.each(['ValesDisponibles', 'ValesConsumidos'] as const)(
  '%s shows what was bought, also without a price',
  async (name) => {
    await steer({ rule: { match: 'consulta/concepto', do: 'body', json: {} } });
    await open(name);
    await shows(/^No\. \d001$/);
    expect(screen.queryByText('Algo salió mal')).toBeNull();
  },
);

test.each([
  ['true', 'true', 'Citas'],
  ['true', 'false', 'CitasOld'],
])('the way to an appointment, with the flags %s and %s', async (old, current, route) => {
  GlobalData.addStringConstants({
    MOSTRAR_OPCION_CITAS: old,
    MOSTRAR_OPCION_CITAS_NUEVO: current,
  });
  await open('ValesDisponibles');
  await press('Solicitar cita');
  expect(openRoutes()).toEqual([route]);
});

test('a used voucher tells who used it and where, each time that it unfolds', async () => {
  await open('ValesConsumidos');
  await unfold('2001');
  await shows('CLINICA DEL PARQUE');
  await unfold('2001');
  await steer({ rule: { match: 'infoValesConsumidos', do: 'status', status: 500, times: 1 } });
  await unfold('2001');
  await shows('Algo salió mal');
  expect(screen.queryByText('CLINICA DEL PARQUE')).toBeNull();
  const [{ path }] = await requestsTo('consultaHistPorCtoFecha');
  const start = dayjs().subtract(1, 'year').format('DD-MM-YYYY');
  const end = dayjs().add(1, 'day').format('DD-MM-YYYY');
  expect(path).toMatch(
    new RegExp(
      `codCia/10/codPlan/20/contUser/200100/famUser/1/fechaInit/${start}/fechaFin/${end}$`,
    ),
  );
  const [{ payload }] = await requestsTo('infoValesConsumidos');
  expect(payload.requestDatosVale).toMatchObject({ codigoVale: '2001', indBase: 3 });
});

const entry = (codigo: string, fechaAsignacion: string) => ({
  codigo,
  fechaAsignacion,
  fechaUtilizacion: fechaAsignacion,
  precio: { valorTotal: 1 },
  compania: {},
  canalAsignado: {},
});

async function filterByToday() {
  const today = String(new Date().getDate());
  await press('Filtrar');
  for (const name of ['Fecha desde', 'Fecha hasta']) {
    await pressAndGoOn(name, 'combobox');
    const [day] = await screen.findAllByRole('button', { name: new RegExp(` ${today} de `) });
    fireEvent.press(day);
    await press('Aceptar');
  }
  await press('Aplicar');
}

test('where an emancipated holder was treated is not told', async () => {
  const [holder, ...others] = FAMILIES['200100/1'];
  jest.replaceProperty(FAMILIES, '200100/1', [{ ...holder, emancipated: true }, ...others]);
  await open('ValesConsumidos');
  await unfold('2001');
  await shows('ELENA SOFIA MORALES PEÑA');
  expect(screen.queryByText('CLINICA DEL PARQUE')).toBeNull();
  expect(screen.queryByText('Nombre del prestador')).toBeNull();
});

test('one voucher alone is a list, sold where the company gives vouchers away', async () => {
  const json = { ValesDisponibles: { Vale: { codigo: 7, transDocEq: 1, precio: null } } };
  await steer({ rule: { match: 'consultaDispPorCto', do: 'body', json } });
  const courtesy = { resultado: { codigoResultado: 0 }, parametricas: [{ codigo: '344' }] };
  await steer({ rule: { match: 'CORTESIA', do: 'body', json: courtesy } });
  await open('ValesDisponibles');
  await unfold('7');
  expect(screen.queryAllByRole('button', { name: DOCUMENTS })).toEqual([]);
});

test('a filter by days stands until it is taken away or the member comes back', async () => {
  const today = dayjs();
  const vale = [
    entry('1', today.subtract(40, 'day').format('DD/MM/YYYY')),
    entry('2', today.format('YYYY-MM-DDT09:00:00')),
    entry('3', today.format('YYYY-MM-DDT09:00:00')),
  ];
  const json = { ValesConsumidos: { vale } };
  await steer({ rule: { match: 'consultaHistPorCtoFecha', do: 'body', json, times: 0 } });
  await open('ValesConsumidos');
  await showsVouchers(['No. 2', 'No. 3', 'No. 1']);
  await filterByToday();
  await showsVouchers(['No. 2', 'No. 3']);
  const day = today.format('DD-MM-YYYY');
  await press(`Quitar el filtro Del ${day} Hasta ${day}`);
  await showsVouchers(['No. 2', 'No. 3', 'No. 1']);

  await filterByToday();
  await showsVouchers(['No. 2', 'No. 3']);
  navigationRef.navigate('Citas');
  await waitFor(() => expect(openRoutes()).toContain('Citas'));
  navigationRef.goBack();
  await showsVouchers(['No. 2', 'No. 3', 'No. 1']);
});

test('a filter that finds nothing leaves the list', async () => {
  await open('ValesConsumidos');
  await shows('No. 2001');
  await filterByToday();
  await shows('No tienes vales consumidos para el periodo seleccionado');
  expect(vouchers()).toHaveLength(10);
});

test.each([
  ['ValesDisponibles', '10100020', 'No tienes vales disponibles.', ['InicioVales']],
  ['ValesConsumidos', '10100020', 'No tienes vales consumidos.', ['InicioVales']],
  ['ValesConsumidos', '10100012', 'Contrato Inactivo', undefined],
  ['ValesDisponibles', '10100010', 'Saldo en mora', undefined],
  // Her contract is cancelled, but still runs today.
  ['ValesDisponibles', '10100011', 'No tienes vales disponibles.', ['InicioVales']],
  ['ValesConsumidos', '10100011', 'No tienes vales consumidos.', ['InicioVales']],
] as const)('%s of %s: %s', async (name, member, expected, after) => {
  await open(name, member);
  expect((await screen.findAllByText(expected)).length).toBeGreaterThan(0);
  if (!after) return;
  await pressOnTop('Cerrar');
  await waitFor(() => expect(openRoutes()).toEqual(after));
});
