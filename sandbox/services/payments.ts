import { pdf } from '../pdf';
import { type Answer, API, answer, get, ok, PORTAL, post } from '../router';
import {
  CONCEPTS,
  collect,
  findTransaction,
  LABELS,
  type Purpose,
  paid,
  type Transaction,
  transactions,
} from '../transactions';
import { chosenCard } from './saved-cards';

const CARD = '1';
const STATION = 344;
// The sandbox refuses every charge of a card that ends in these digits.
const REFUSED = '0002';

/** What payments are for, by the codes of the service of pending transactions. */
const PENDING_CODES: Record<string, readonly Purpose[]> = {
  'MP-PSE': ['invoice'],
  'FR-ANT': ['advance'],
  'FR-SOL': ['newContract', 'inclusion', 'reactivation'],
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

/** From "05-03-2026". */
const isoDay = (day: string) => day.split('-').reverse().join('-');

function receipt(id: string): Answer {
  const transaction = findTransaction(id);
  const lines = transaction
    ? [LABELS[transaction.purpose], `Valor: $${transaction.amount}`, `Fecha: ${transaction.date}`]
    : [];
  return ok([{ equivalentDocument: pdf('Comprobante de pago', `No. ${id}`, ...lines) }]);
}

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
      const { contract, from, to } = params;
      const found = paid('cards', contract).filter(
        ({ date }) => date.slice(0, 10) >= isoDay(from) && date.slice(0, 10) <= isoDay(to),
      );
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
];
