/*
 * Answers what a payment concept costs for a contract. The route finds the contract, picks the
 * first row of PRICES whose concepts include the requested id, and puts the block built by that
 * row beside a common header. Invoices and reactivations also look at the payments already made,
 * so their answers change after one. The voucher prices are exported so that other services show
 * the same totals.
 */
import { day } from '../clock';
import { type Contract, findContract } from '../members';
import { API, answer, post } from '../router';
import { CONCEPTS, paid } from '../transactions';

/** What is owed, the oldest month first. */
const OWED: Record<string, number[]> = {
  '200100': [265_000, 0, 280_000],
  '200300': [795_000],
  '200600': [210_000],
  '300100': [198_000],
  '300101': [198_000],
};
/**
 * The payment frequency for which no multi-month billing range is given.
 */
const MONTHLY = '4';
const CARD = 18_000;
const MONTH = 210_000;
const NO_PRICE = { valorBase: 0, valorIVA: 0, valorTotal: 0 };

/**
 * Adds the tax on top of the amount: 32,000 at 5 percent gives 1,600 tax and 33,600 in total.
 */
const price = (amount: number, percent: number) => {
  const tax = (amount * percent) / 100;
  return { valorBase: amount, valorIVA: tax, valorTotal: amount + tax };
};

export const VOUCHER_PRICES = { general: price(32_000, 5), special: price(58_000, 5) };

/** "01/03/2026": the first or the last day of a month counted from this one. */
function edge(offset: number, last = false) {
  const [year, month] = day().split('-').map(Number);
  // Day 0 of a month is the last day of the month before, hence the extra month when last is set.
  // In March 2026, edge(0, true) asks for day 0 of April and gives 31/03/2026. Offsets that leave
  // the year roll over, and UTC keeps the date from shifting with the local time zone.
  const date = new Date(Date.UTC(year, month - 1 + offset + (last ? 1 : 0), last ? 0 : 1));
  return date.toISOString().slice(0, 10).split('-').reverse().join('/');
}

/**
 * Here the tax is already inside the amount and is taken out of it, unlike in price: 210,000
 * contains 10,000.
 */
const period = (amount: number, offset: number) => ({
  fechaInicioPeriodo: edge(offset),
  fechaFinPeriodo: edge(offset, true),
  saldoAnterior: '0',
  saldoAFecha: String(amount),
  valorPeriodo: String(amount),
  ivaValor: String(Math.round((amount * 0.05) / 1.05)),
});

/** The number of a contract's bill; the file server has its PDF. */
const invoiceNumber = ({ number }: Contract) => `FE${number}`;

function statement(contract: Contract) {
  const owed = OWED[contract.number] ?? [];
  // Payments are matched to months by their amount as text, so the amounts owed on one contract
  // must differ from each other.
  const settled = paid('invoice', contract.number).map(({ amount }) => String(amount));
  // The last amount belongs to the current month: three amounts get the offsets -2, -1 and 0. A 0
  // in the list holds a month's place and is listed as a month with nothing due.
  const months = owed.map((amount, index) => period(amount, index + 1 - owed.length));
  return {
    estadoCuenta: months.filter(({ valorPeriodo }) => !settled.includes(valorPeriodo)),
    facturacionNoMensual:
      contract.frequency === MONTHLY
        ? null
        : { fechaInicioPerFact: edge(0), fechaFinPerFact: edge(2, true) },
    numFactura: invoiceNumber(contract),
  };
}

/**
 * Courtesy contracts pay nothing and need no PIN. For the others, categorias is added only on
 * contract 200100; spreading false adds no field.
 */
function vouchers({ number, courtesy }: Contract) {
  if (courtesy) return { ...NO_PRICE, requierePin: 0 };
  const special = [{ categoria: 'A', ...VOUCHER_PRICES.special }];
  return {
    ...VOUCHER_PRICES.general,
    requierePin: 1,
    ...(number === '200100' && { categorias: special }),
  };
}

type Concept = (contract: Contract) => { code?: string; block: object };

/**
 * Offers one month while the contract is reactivable and has no reactivation payment. After the
 * payment the list is empty and the code turns from '0' to '1'.
 */
const REACTIVATION: Concept = (contract) => {
  const open = contract.reactivable && paid('reactivation', contract.number).length === 0;
  const estadoCuenta = open ? [period(MONTH, 0)] : [];
  return { code: open ? '0' : '1', block: { responseConsultaCartera: { estadoCuenta } } };
};

const PRICES: [concepts: readonly string[], Concept][] = [
  [CONCEPTS.invoice, (contract) => ({ block: { responseConsultaCartera: statement(contract) } })],
  [CONCEPTS.vouchers, (contract) => ({ block: { responseConsultaventa: vouchers(contract) } })],
  [CONCEPTS.cards, () => ({ block: { responseConsultaventa: price(CARD, 19) } })],
  [CONCEPTS.reactivation, REACTIVATION],
];

export const prices = [
  post(`${API}recaudo/v1.0.0/consulta/concepto`, ({ payload }) => {
    const { idConcepto, numContrato, numFamilia } = payload.requestCabecera;
    // An empty family is passed on as undefined.
    const contract = findContract(numContrato, numFamilia || undefined)?.contract;
    const [, concept] = PRICES.find(([concepts]) => concepts.includes(String(idConcepto))) ?? [];
    if (!contract || !concept) return answer({ responseCabecera: { messageCode: '1' } });
    // Only the reactivation sets a code of its own; the other concepts answer '0'.
    const { code = '0', block } = concept(contract);
    return answer({
      responseCabecera: {
        messageCode: code,
        numContrato: contract.number,
        numFamilia: contract.family,
      },
      ...block,
    });
  }),
];
