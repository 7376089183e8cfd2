import { day } from '../clock';
import { findContract } from '../members';
import { API, answer, get, ok, PORTAL, post } from '../router';
import { LABELS, paid } from '../transactions';

/** Earlier payments of Elena's contract: months ago, amount, where. */
const HISTORY = [
  [1, 265_000, 'PSE'],
  [2, 265_000, 'TARJETA'],
  [3, 260_000, 'CORRESPONSAL'],
  [5, 260_000, 'PSE'],
] as const;

/** The application shows these amounts as they come. */
const written = (amount: number) => `$${amount.toLocaleString('es-CO')}`;

function history(number: string) {
  const seeded = number === '200100' || number === '301000' ? HISTORY : [];
  const fresh = paid('invoice', number).map(({ amount, date, brand }) => ({
    valorRecaudos: written(amount),
    fechaRecaudo: date.slice(0, 10),
    origenRecaudo: 'APP',
    nombreOrigenRecaudoHomologado: brand ? 'TARJETA' : 'PSE',
  }));
  return [
    ...fresh.reverse(),
    ...seeded.map(([months, amount, origin]) => ({
      valorRecaudos: written(amount),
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

const paidMonths = (number: string) =>
  paid('advance', number).reduce((sum, { quantity }) => sum + quantity, 0);

/** What has been paid so far, and what could be paid in advance. */
export const paymentRecords = [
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
    const month = Number(day().slice(5, 7)) + paidMonths(contract.number);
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
