import dayjs from 'dayjs';
import { builtInConstants } from '@/core/constants/catalogue';
import { EnvironmentConfig } from '@/core/environment';
import { GlobalData } from '@/core/global-data';
import {
  readAt,
  readCode,
  readList,
  readNeededList,
  readNumber,
  readRecord,
  readTexts,
} from '@/core/read';
import { type AddressPart, getFullParams } from '@/services/address';
import { readService, unexpectedStatus } from '@/services/call-service';
import { obtenerIpEnSesion } from '@/services/ip-address';
import { obtenerFecha } from '@/services/request-date';
import { ObserverContracts } from '@/session/observer-contracts';

const { PREPRODUCCION_URL_BRIMORA: GATEWAY } = EnvironmentConfig;
const TIMEOUT_MS = 50_000;

export type VouchersTypes = 'disponibles' | 'consumidos';

const DEFAULT_STATION = '344';

/** A voucher as the lists bring it. */
const toVoucherEntry = (sent: Record<string, unknown>) => ({
  // A general voucher has no category.
  ...readTexts(
    sent,
    'codigo',
    'numeroContrato',
    'plan',
    'categoria',
    'fechaAsignacion',
    'fechaUtilizacion',
  ),
  precio: readTexts(sent.precio, 'valorTotal'),
  compania: readTexts(sent.compania, 'codCompania'),
  canalAsignado: readTexts(sent.canalAsignado, 'descripcion'),
  /** Where the voucher was sold, in the type that came: the services tell 344 from "344". */
  estacion: readCode(sent.estacion) || DEFAULT_STATION,
  /** The transaction that its documents are found by. */
  transDocEq: readCode(sent.transDocEq),
});

export type VoucherEntry = ReturnType<typeof toVoucherEntry>;

const day = (date: dayjs.Dayjs) => date.format('DD-MM-YYYY');

/** The vouchers of the selected contract that can be used, or those of the last year that were. */
export async function requestsForVouchers(type: VouchersTypes): Promise<VoucherEntry[]> {
  const { idProduct, idPlan, numContrato, famUsr } = ObserverContracts.contractSelected;
  const texts = GlobalData.StringConstants;
  const [path, names] =
    type === 'disponibles'
      ? [builtInConstants.URL_SERVICE_DISPONIBLE_VALES, texts.PARAMETROS_DISPONIBLE_VALES]
      : [texts.URL_SERVICE_HISTORICO_VALES, texts.PARAMETROS_HISTORICO_VALES];
  const values = {
    codCia: idProduct,
    codPlan: idPlan,
    contUser: numContrato,
    famUser: famUsr,
    fechaInit: day(dayjs().subtract(1, 'year')),
    fechaFin: day(dayjs().add(1, 'day')),
  };
  const answer = await readService(
    {
      url: GATEWAY + path,
      tail: getFullParams(names, values).slice(0, -1),
      headers: 'untyped',
      extraHeaders: { Accept: texts.HEADER_CONTENT_TYPE_APPLICATION_JSON },
    },
    unexpectedStatus,
  );
  const { ValesDisponibles, ValesConsumidos } = readRecord(answer);
  const [vouchers] = readNeededList(type === 'disponibles' ? ValesDisponibles : ValesConsumidos);
  return readList(vouchers?.Vale ?? vouchers?.vale).map(toVoucherEntry);
}

/** Stations that give vouchers away; they are compared with those of the vouchers as they come. */
export async function getDataValesCortesia(): Promise<(string | number)[]> {
  const answer = await readService(
    {
      url: GATEWAY + GlobalData.StringConstants.URL_SERVICE_GET_DATA_VALES_CORTESIA,
      headers: 'bearer',
      timeout: TIMEOUT_MS,
    },
    unexpectedStatus,
  );
  if (readNumber(readAt(answer, 'resultado', 'codigoResultado')) !== 0)
    throw new Error('No hay cajas de cortesía');
  return readList(readAt(answer, 'parametricas')).map(({ codigo }) => readCode(codigo));
}

const NO_DETAIL = 3;

/** Who used a voucher, and where; empty texts when the service has no detail. */
export async function getInfoDetalleData(codigoVale: AddressPart) {
  const { idProduct, idPlan, numContrato, famUsr } = ObserverContracts.contractSelected;
  const { INFODATAVALES, COD_APLICATION, CONSULT_VALE } = GlobalData.StringConstants;
  const answer = await readService(
    {
      url: GATEWAY + INFODATAVALES,
      method: 'POST',
      headers: 'bearer',
      extraHeaders: {
        ...(COD_APLICATION && { codApplication: COD_APLICATION }),
        requestDate: obtenerFecha(),
        businessFunction: CONSULT_VALE,
        terminalId: await obtenerIpEnSesion(),
      },
      body: {
        requestDatosVale: {
          codPlan: idPlan,
          codProducto: idProduct,
          numContrato,
          numFamilia: famUsr,
          codigoVale,
          indBase: 3,
        },
      },
      timeout: TIMEOUT_MS,
    },
    unexpectedStatus,
  );
  const { codigoMensaje, responseDatosVale } = readRecord(answer);
  return readTexts(
    codigoMensaje === NO_DETAIL ? undefined : responseDatosVale,
    'nombresConsume',
    'nombreEspecialidad',
    'nombrePrestador',
    'sedePrestador',
  );
}

export type Consumption = Awaited<ReturnType<typeof getInfoDetalleData>>;
