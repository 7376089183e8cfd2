import { day, slashDay } from '../clock';
import { findContract } from '../members';
import { pdf } from '../pdf';
import { type Answer, API, answer, get, ok, PORTAL, post } from '../router';
import {
  CONCEPTS,
  collect,
  findTransaction,
  type Purpose,
  paid,
  type Transaction,
  transactions,
} from '../transactions';
import { chosenCard } from './saved-cards';

const CARD = '1';
const STATION = 344;
// Every charge of a card that ends so is refused.
const REFUSED = '0002';

const LABELS: Record<Purpose, string> = {
  invoice: 'PAGO DE FACTURA',
  newContract: 'CONTRATO NUEVO',
  inclusion: 'INCLUSION BENEFICIARIO',
  vouchers: 'COMPRA DE VALES',
  advance: 'PAGO ANTICIPADO',
  cards: 'DUPLICADO DE CARNE',
  reactivation: 'REACTIVACION DE CONTRATO',
};

/** What the service of pending transactions calls them. */
const PENDING_CODES: Record<string, readonly Purpose[]> = {
  'MP-PSE': ['invoice', 'reactivation'],
  'FR-ANT': ['advance'],
  'FR-SOL': ['newContract', 'inclusion'],
  'FR-DPC': ['cards'],
  'FR-PIN': ['vouchers'],
};

const purposeOf = (concept: unknown) =>
  (Object.keys(CONCEPTS) as Purpose[]).find((purpose) =>
    (CONCEPTS[purpose] as readonly string[]).includes(String(concept)),
  );

type Value = { nombre: string; valor: string };

function charge(payload: {
  requestCabecera: Record<string, string>;
  // biome-ignore lint/suspicious/noExplicitAny: a record of many optional texts
  requestRecaudoConcepto: any;
  valoresAdicionales?: Value[];
}) {
  const { requestCabecera: header, requestRecaudoConcepto: request } = payload;
  const purpose = purposeOf(header.idConcepto);
  if (!purpose) return undefined;
  const order = payload.valoresAdicionales?.find(({ nombre }) => nombre === 'numSolicitud')?.valor;
  const byCard = String(request.tipoMetodoPago) === CARD;
  const card = byCard ? chosenCard(request.idMetodoPago) : undefined;
  if (card?.digits === REFUSED) return undefined;
  return collect({
    purpose,
    reference: String(order ?? header.numContrato),
    family: String(header.numFamilia ?? request.numFamilia ?? '1'),
    product: String(header.codProducto),
    amount: Number(request.ivaTotal),
    quantity: Number(request.cantidad ?? 1),
    category: request.categoria ?? '',
    brand: card?.brand ?? '',
    payer: request.pagador ?? {},
    // A transfer waits for what the member does at his bank.
    state: byCard ? '10' : '1',
  });
}

const stateRecord = (one: Transaction) => ({
  informacionPago: {
    estadoTransaccion: one.state,
    valesAsignados: one.purpose === 'vouchers' ? one.quantity : 0,
    fechaRegistro: one.date,
    descripcionPago: LABELS[one.purpose],
    recaudo: one.id,
  },
  comprobantePago: {
    valorPagado: one.amount,
    nombreBanco: 'BANCO DE PRUEBA',
    franquicia: one.brand || 'PSE',
  },
  informacionPagador: { ipAddres: one.payer.direccionIp ?? '', email: one.payer.email ?? '' },
});

function receipt(id: string): Answer {
  const transaction = findTransaction(id);
  const lines = transaction
    ? [LABELS[transaction.purpose], `Valor: $${transaction.amount}`, `Fecha: ${transaction.date}`]
    : [];
  return ok([{ equivalentDocument: pdf('Comprobante de pago', `No. ${id}`, ...lines) }]);
}

/** Earlier payments of Elena's contract: months ago, amount, where. */
const HISTORY = [
  [1, '265000.00', 'PSE'],
  [2, '265000.00', 'TARJETA'],
  [3, '260000.00', 'CORRESPONSAL'],
  [5, '260000.00', 'PSE'],
] as const;

function history(number: string) {
  const seeded = number === '200100' || number === '301000' ? HISTORY : [];
  const fresh = paid('invoice', number).map(({ amount, date, brand }) => ({
    valorRecaudos: amount.toFixed(2),
    fechaRecaudo: date.slice(0, 10),
    origenRecaudo: 'APP',
    nombreOrigenRecaudoHomologado: brand ? 'TARJETA' : 'PSE',
  }));
  return [
    ...fresh.reverse(),
    ...seeded.map(([months, valorRecaudos, origin]) => ({
      valorRecaudos,
      fechaRecaudo: day(-30 * months),
      origenRecaudo: origin,
      nombreOrigenRecaudoHomologado: origin,
    })),
  ];
}

/** Requests for a new contract or another beneficiary, and what has been paid for them. */
const ORDERS: Record<string, { days: number; amount: number; text: string }[]> = {
  4567: [],
  4568: [
    { days: -40, amount: 120_000, text: LABELS.inclusion },
    { days: -10, amount: 80_000, text: LABELS.inclusion },
  ],
};

const orderPayments = (order: string) => [
  ...(ORDERS[order] ?? []).map(({ days, amount, text }, index) => ({
    idPago: `${order}${index + 1}`,
    descripcionPago: text,
    fechaPago: `${day(days)}T10:00:00`,
    valorTotal: amount,
  })),
  ...[...paid('inclusion', order), ...paid('newContract', order)].map((one) => ({
    idPago: one.id,
    descripcionPago: LABELS[one.purpose],
    fechaPago: one.date,
    valorTotal: one.amount,
  })),
];

export const payments = [
  post(`${PORTAL}transaction-rest/transaction/raised-concept`, ({ payload, origin }) => {
    const transaction = charge(payload);
    if (!transaction) {
      const responseCabecera = { messageCode: '1', message: 'Transacción rechazada' };
      return ok([{ responseCabecera, responseRecaudoConcepto: null, valoresAdicionales: [] }]);
    }
    const { id, state } = transaction;
    const valor = state === '10' ? id : `${origin}/pages/pse?t=${id}`;
    return ok([
      {
        responseCabecera: { messageCode: '0', message: 'OK' },
        responseRecaudoConcepto: { idTransRecaudo: id },
        valoresAdicionales: [{ valor }],
      },
    ]);
  }),

  post(
    `${API}financialResourceManagement/payment/presaleConcept/V1.0.0/concepto/preventa`,
    ({ payload }) =>
      answer({
        responseCabecera: {
          messageCode: '0',
          convenio: '11300',
          numReferenciaPago: `88${payload.requestCabecera.numContrato}`,
        },
      }),
  ),

  get(
    `${API}afiliado/mp/v1.0.0/transacciones/producto/:product/plan/:plan/numeroreferencia/:reference/conceptorecaudo/:code`,
    ({ params }) => {
      const found = transactions().filter(
        ({ purpose, reference, family }) =>
          PENDING_CODES[params.code]?.includes(purpose) &&
          [reference, `${reference}-${family}`].includes(params.reference),
      );
      return answer({
        resultado: { codigoRespuesta: found.length > 0 ? 1 : 0 },
        transacciones: found.map(({ state }) => ({ estado: state })),
      });
    },
  ),

  get(`${PORTAL}transaction-rest/transaction/state`, ({ query }) => {
    const transaction = findTransaction(query.idtransaccion);
    return transaction ? ok([stateRecord(transaction)]) : ok([], 404);
  }),

  get(
    `${API}afiliado/v1.0.0/documentosequivalentes/codigocompania/:product/codigoplan/:plan/numerocontrato/:contract/numerofamilia/:family/fechainicio/:from/fechafin/:to`,
    ({ params }) => {
      const isToday = params.from === slashDay().replaceAll('/', '-');
      const found = isToday ? paid('cards', params.contract) : [];
      return answer({
        documentosEquivalentes: found.map(({ id, product }) => ({
          numeroTransaccionReferencia: id,
          numeroTransaccion: id,
          codigoCompania: product,
          estacion: STATION,
        })),
      });
    },
  ),

  get(`${PORTAL}transaction-rest/transaction/get-equivalent-document`, ({ query }) =>
    receipt(query.numTransaction),
  ),
  get(`${PORTAL}transaction-rest/transaction/get-transaction-support`, ({ query }) =>
    receipt(query.numTransaction),
  ),

  get(
    `${API}afiliado/mp/v1.0.0/solicitudes/numerosolicitud/:order/producto/:product/plan/:plan`,
    ({ params }) => answer({ resultado: { codigoResultado: params.order in ORDERS ? '0' : '1' } }),
  ),
  get(`${API}pagossolicitud/v1.0.0/pagosSolicitudDetallado/numSolicitud/:order`, ({ params }) => {
    const found = orderPayments(params.order);
    return answer({ 'Pagos Realizados': found.length > 0 ? { Solicitudes: found } : {} });
  }),

  post(`${API}recaudo/v1.0.0/consulta/anticipo`, ({ payload }) => {
    const contract = findContract(payload.requestCabecera.numContrato)?.contract;
    if (contract?.frequency !== '4') return answer({ responseCabecera: { messageCode: '40' } });
    const month = Number(day().slice(5, 7));
    const months = [1, 2, 3].map((next) => ((month - 1 + next) % 12) + 1);
    return answer({
      responseCabecera: { messageCode: '0' },
      responseConsultaAnticipo: {
        valorCuotaMes: '250000.00',
        valorDescuentoComercial: '0.00',
        valorTotalCuota: '265000.00',
        saldoAFavor: '15000.00',
        listaMes: months,
        mesInicioAnticipo: String(months[0]),
        totalAnexos: '15000.00',
        descuentoSaldoAFavor: '15000.00',
        iva: '5.00',
      },
    });
  }),
  post(`${API}recaudo/v1.0.0/anticipo/liquida`, ({ payload }) => {
    const request = payload.requestLiquidaAnticipo;
    const months = Number(request.cantidadMesesAAnticipar);
    const base = months * Number(request.valorTotalCuota);
    const discount = months > 1 ? base * 0.02 : 0;
    const total = base - discount;
    const amounts = {
      baseALiquidar: base / 1.05,
      valorIVA: base - base / 1.05,
      descuentoAnticipo: discount,
      netoAPagar: total,
      anexo: months * Number(request.totalAnexos),
      netoAPagarMenosSaldoAFavor: total - Number(request.saldoAFavor),
    };
    return answer({
      responseCabecera: { messageCode: '0' },
      responseLiquidaAnticipo: Object.fromEntries(
        Object.entries(amounts).map(([name, amount]) => [name, amount.toFixed(2)]),
      ),
    });
  }),

  post(`${PORTAL}transaction-rest/transaction/historical-payment-fees`, ({ payload }) =>
    ok([{ historicoPagoCuotas: history(String(payload.numcontrato)) }]),
  ),
];
