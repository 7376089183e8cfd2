/*
 * Checks that private screens start their requests while the access check is still open, yet leave
 * nothing behind for a member who is refused. Each row signs in, has the sandbox deny every access
 * option, holds back the check's answer and opens the screen. Once the row's request has been seen
 * the answer is let go, and storage, open routes, alert, bottom sheet and events are compared with
 * what a refusal may leave.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { waitFor } from '@testing-library/react-native';
import { accessOptions } from '@/core/constants/access-options';
import { ObserverContracts } from '@/session/observer-contracts';
import { useAlertStore } from '@/shell/alert-store';
import { useBottomSheetStore } from '@/shell/bottom-sheet-store';
import { app } from '../../sandbox/app';
import { useQuickTime } from '../../test/quick-time';
import { holdBack, requestsTo, signIn, steer, useSandbox } from '../../test/sandbox';
import { openRoutes, openScreens, shows } from '../../test/screen';
import { navigateStackPrivate } from './routes';

useSandbox();
useQuickTime();

const ELENA = '10100001';
const WORD = 'validate-access';
const REFUSED = /^Este plan no tiene habilitada/;

const patient = () => ({
  userSel: { documentType: 'CC', documentNumber: ELENA, userName: 'ELENA' },
});

/**
 * The route expects the contract's number under contratoNumber, so numContrato is taken out and
 * put back under that key.
 */
function plan() {
  const { numContrato, ...contract } = ObserverContracts.contractSelected;
  return { datos: { ...contract, contratoNumber: numContrato } };
}

/**
 * Sorted keys make two readings comparable, whatever order the storage lists them in.
 */
const stored = async () => AsyncStorage.multiGet([...(await AsyncStorage.getAllKeys())].sort());

interface Row {
  route: keyof typeof navigateStackPrivate;
  /** A request that the screen sends before the server has decided whether the member may enter. */
  reads: string;
  /** The event that reports the opening, even when the member is then refused. */
  reports?: string;
  /**
   * A function, because the table is built when the module loads, while plan needs the contract
   * that is selected when its case runs.
   */
  params?: () => object;
}

test.each<Row>([
  {
    route: 'ServiciosAutorizaciones',
    reads: 'tipoId',
    reports: 'consulta_autorizaciones_vista',
    params: patient,
  },
  { route: 'InicioMisDatos', reads: 'family', reports: 'InicioMisDatos' },
  { route: 'Beneficiarios', reads: 'beneficiarios', params: plan },
  { route: 'InicioPago', reads: 'home/menu' },
  { route: 'SolicitudInclusion', reads: 'typePay' },
  { route: 'PagoContratoNuevo', reads: 'Productos' },
  { route: 'PagoAnticipado', reads: 'consulta/anticipo' },
  { route: 'pagoAutomatico', reads: 'domiciliacion/consulta' },
  { route: 'MetodosPago', reads: 'domiciliacion/consulta' },
  { route: 'HistorialPagos', reads: 'historical-payment', reports: 'view_payment_history' },
  { route: 'ComprarVales', reads: 'consulta/concepto', reports: 'Comprar_Vale' },
  {
    route: 'ComprarValesConfirmacion',
    reads: 'consulta/concepto',
    reports: 'Comprar_Vale',
    params: () => ({ tipoVale: 'estandar' }),
  },
  { route: 'ValesDisponibles', reads: 'famUser', reports: 'view_vales_disponibles' },
  { route: 'InicioDirectorio', reads: 'consultarCiudades' },
])(
  '$route reads while the server decides, and does nothing else to who is refused',
  async ({ route, reads, reports, params }) => {
    await signIn(ELENA);
    await steer({ set: { denyAccess: Object.values(accessOptions) } });
    const decide = await holdBack(WORD);
    // Taken after signing in, so that what the login stores is not held against the screen.
    const before = await stored();
    openScreens(
      { [route]: navigateStackPrivate[route]() },
      { others: ['Microfront'], params: params?.() },
    );

    await waitFor(async () => {
      expect(await requestsTo(reads)).not.toHaveLength(0);
      // Exactly one check, still at status 0 because its answer is held back: this shows that the
      // read did not wait for it.
      expect(await requestsTo(WORD)).toEqual([expect.objectContaining({ status: 0 })]);
    });
    await decide();
    await shows(REFUSED);

    expect(await stored()).toEqual(before);
    expect(openRoutes()).toEqual([route]);
    expect(useAlertStore.getState().show).toBe(false);
    expect(useBottomSheetStore.getState().isVisible).toBe(false);
    const { events }: { events: { name: string }[] } = await (await app.request('/sandbox')).json();
    // Repeats are dropped, but the order of first reports counts; a row without reports expects
    // the login's event alone.
    const reported = new Set(events.map(({ name }) => name));
    expect([...reported]).toEqual(['Login_Usuario', ...(reports ? [reports] : [])]);
  },
);
