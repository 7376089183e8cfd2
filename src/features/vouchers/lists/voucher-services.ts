import dayjs from 'dayjs';
import { builtInConstants } from '@/core/constants/catalogue';
import { EnvironmentConfig } from '@/core/environment';
import { GlobalData } from '@/core/global-data';
import { type AddressPart, getFullParams } from '@/services/address';
import { readService, unexpectedStatus } from '@/services/call-service';
import { obtenerIpEnSesion } from '@/services/ip-address';
import { obtenerFecha } from '@/services/request-date';
import { ObserverContracts } from '@/session/observer-contracts';

const { PREPRODUCCION_URL_BRIMORA: GATEWAY } = EnvironmentConfig;
const TIMEOUT_MS = 50_000;

export type VouchersTypes = 'disponibles' | 'consumidos';

/** A voucher as the lists bring it. */
export interface VoucherEntry {
  codigo: string;
  numeroContrato: string;
  plan: string;
  /** Empty for a general voucher. */
  categoria: string;
  fechaAsignacion: string;
  fechaUtilizacion: string;
  precio: { valorTotal: number };
  estacion: string | number;
  compania: { codCompania: string };
  /** The transaction that its documents are found by. */
  transDocEq: string | number;
  canalAsignado: { descripcion: string };
}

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
  return type === 'disponibles' ? answer.ValesDisponibles.Vale : answer.ValesConsumidos.vale;
}

/** Stations that give vouchers away; they are compared with those of the vouchers as they come. */
export async function getDataValesCortesia(): Promise<VoucherEntry['estacion'][]> {
  const { resultado, parametricas } = await readService(
    {
      url: GATEWAY + GlobalData.StringConstants.URL_SERVICE_GET_DATA_VALES_CORTESIA,
      headers: 'bearer',
      timeout: TIMEOUT_MS,
    },
    unexpectedStatus,
  );
  if (resultado?.codigoResultado !== 0) throw new Error('No hay cajas de cortesía');
  return parametricas.map(({ codigo }: { codigo: string | number }) => codigo);
}

/** Who used a voucher, and where. */
export interface Consumption {
  nombresConsume?: string;
  nombreEspecialidad?: string;
  nombrePrestador?: string;
  sedePrestador?: string;
}

const NO_DETAIL = 3;

export async function getInfoDetalleData(codigoVale: AddressPart): Promise<Consumption> {
  const { idProduct, idPlan, numContrato, famUsr } = ObserverContracts.contractSelected;
  const { INFODATAVALES, COD_APLICATION, CONSULT_VALE } = GlobalData.StringConstants;
  const { codigoMensaje, responseDatosVale } = await readService(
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
  return codigoMensaje === NO_DETAIL ? {} : responseDatosVale;
}
