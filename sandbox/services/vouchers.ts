/*
 * Lists a contract's available and used vouchers and gives the details of a used one. Available
 * vouchers combine those bought in the sandbox, derived from the payments on each request, with a
 * fixed list for one contract; used ones come only from a fixed list. Both kinds pass through
 * record, which fills the defaults and takes the price from the price service. Fixed dates are day
 * offsets, so the lists stay recent.
 */
import { day } from '../clock';
import { type Contract, findContract } from '../members';
import { API, answer, get, post } from '../router';
import { paid } from '../transactions';
import { VOUCHER_PRICES } from './prices';

const HISTORY = `${API}valeshistorico/v1.0.0/`;
const STATION = 344;
const COURTESY_STATION = 900;
/**
 * Contract number and family, in the form that isHers builds; only this contract gets the fixed
 * lists.
 */
const HOLDER = '200100/1';
/** The file server has no e-invoice of it. */
export const WITHOUT_INVOICE = '5003';

type Voucher = {
  code: string;
  /**
   * Either days from today, negative for the past, or a date as text that is passed on unchanged.
   */
  bought: number | string;
  used?: number;
  category?: string;
  station?: number;
  /**
   * Absent means a number made from the code, such as 61001 for voucher 1001; empty text is kept
   * and sent as empty.
   */
  document?: string;
};

// Elena's; the days count from today.
const AVAILABLE: Voucher[] = [
  { code: '1001', bought: -3 },
  { code: '1002', bought: -3, category: 'A' },
  { code: '1003', bought: -9, station: COURTESY_STATION },
  { code: '1004', bought: -12, document: '' },
  { code: '1005', bought: -15, document: WITHOUT_INVOICE },
  ...Array.from({ length: 6 }, (_, index) => ({ code: String(1006 + index), bought: -20 - index })),
];
/**
 * One voucher was used every 15 days, each 30 days after it was bought, from yesterday back to 361
 * days ago. Every sixth is special, starting with 2006.
 */
const CONSUMED: Voucher[] = Array.from({ length: 25 }, (_, index) => ({
  code: String(2001 + index),
  bought: -31 - index * 15,
  used: -1 - index * 15,
  category: index % 6 === 5 ? 'A' : '',
}));

const moment = (days: number | string) =>
  typeof days === 'string' ? days : `${day(days)}T09:30:00`;

/**
 * An empty category counts as none and gets the general price. The station and document defaults
 * apply only to undefined, which is how an empty document survives.
 */
const record = (contract: Contract, voucher: Voucher) => ({
  codigo: voucher.code,
  numeroContrato: contract.number,
  plan: contract.plan,
  categoria: voucher.category ?? '',
  fechaAsignacion: moment(voucher.bought),
  fechaUtilizacion: voucher.used === undefined ? '' : moment(voucher.used),
  precio: { valorTotal: VOUCHER_PRICES[voucher.category ? 'special' : 'general'].valorTotal },
  estacion: voucher.station ?? STATION,
  compania: { codCompania: contract.product },
  transDocEq: voucher.document ?? `6${voucher.code}`,
  canalAsignado: { descripcion: 'APLICACION MOVIL' },
});

/**
 * Payments are fetched by contract number alone, so the family is filtered here. A payment becomes
 * as many vouchers as its quantity: id 7 with quantity 2 gives the codes 71 and 72, both with
 * document 7.
 */
const fresh = (contract: Contract): Voucher[] =>
  paid('vouchers', contract.number)
    .filter(({ family }) => family === contract.family)
    .flatMap(({ id, date, quantity, category }) =>
      Array.from({ length: quantity }, (_, index) => ({
        code: `${id}${index + 1}`,
        bought: date,
        category,
        document: id,
      })),
    );

const isHers = (contract: Contract) => `${contract.number}/${contract.family}` === HOLDER;

/** "31-12-2026" as "2026-12-31". */
const sortable = (date: string) => date.split('-').reverse().join('-');

export const vouchers = [
  get(
    `${HISTORY}consultaDispPorCto/codCia/:product/codPlan/:plan/contUser/:number/famUser/:family`,
    ({ params }) => {
      const contract = findContract(params.number, params.family)?.contract;
      if (!contract) return answer({ ValesDisponibles: { Vale: [] } });
      // Vouchers just bought stand before the fixed ones.
      const list = [...fresh(contract), ...(isHers(contract) ? AVAILABLE : [])];
      return answer({ ValesDisponibles: { Vale: list.map((one) => record(contract, one)) } });
    },
  ),

  get(
    `${HISTORY}consultaHistPorCtoFecha/codCia/:product/codPlan/:plan/contUser/:number/famUser/:family/fechaInit/:from/fechaFin/:to`,
    ({ params }) => {
      const contract = findContract(params.number, params.family)?.contract;
      const list = contract && isHers(contract) ? CONSUMED.map((one) => record(contract, one)) : [];
      const vale = list.filter(({ fechaUtilizacion }) => {
        // The time is cut off so that a voucher used on the last day still counts; with it, the
        // text would sort after the bare date. Both ends are included, and comparing text works
        // because the year comes first.
        const date = fechaUtilizacion.slice(0, 10);
        return date >= sortable(params.from) && date <= sortable(params.to);
      });
      return answer({ ValesConsumidos: { vale } });
    },
  ),

  get(`${API}afiliado/mp/v1.0.0/parametricas/nombre/PARAM_CAJAS_CORTESIA`, () =>
    answer({
      resultado: { codigoResultado: 0, descripcionResultado: 'OK' },
      parametricas: [{ codigo: COURTESY_STATION }],
    }),
  ),

  post(`${API}pines/valesconsumidos/V1.0.0/infoValesConsumidos`, ({ payload }) => {
    const code = String(payload.requestDatosVale.codigoVale);
    // The second used voucher, 2002, answers with code 3 and no details, so that case can be
    // reached on purpose.
    if (code === CONSUMED[1].code) return answer({ codigoMensaje: 3 });
    return answer({
      codigoMensaje: 0,
      responseDatosVale: {
        nombresConsume: 'ELENA SOFIA MORALES PEÑA',
        nombreEspecialidad: 'MEDICINA GENERAL',
        nombrePrestador: 'CLINICA DEL PARQUE',
        sedePrestador: 'SEDE NORTE',
      },
    });
  }),
];
