import { moment } from './clock';
import { kept } from './state';
import { settings } from './switches';

/** What a payment is for: the collection service's own numbers of its concepts. */
export const CONCEPTS = {
  invoice: ['1', '2'],
  newContract: ['3', '4'],
  inclusion: ['5'],
  vouchers: ['6', '7'],
  advance: ['10'],
  cards: ['11'],
  reactivation: ['13'],
} as const;

export type Purpose = keyof typeof CONCEPTS;

/** How statements and receipts name what a payment is for. */
export const LABELS: Record<Purpose, string> = {
  invoice: 'PAGO DE FACTURA',
  newContract: 'CONTRATO NUEVO',
  inclusion: 'INCLUSION BENEFICIARIO',
  vouchers: 'COMPRA DE VALES',
  advance: 'PAGO ANTICIPADO',
  cards: 'DUPLICADO DE CARNE',
  reactivation: 'REACTIVACION DE CONTRATO',
};

export type Transaction = {
  id: string;
  purpose: Purpose;
  /** The contract's number, or that of a request. */
  reference: string;
  family: string;
  product: string;
  amount: number;
  quantity: number;
  category: string;
  brand: string;
  payer: { email?: string; direccionIp?: string };
  date: string;
  state: string;
};

const FIRST = 7001;
const ledger = kept<Transaction[]>(() => []);

export function collect(details: Omit<Transaction, 'id' | 'date'>) {
  const id = String(FIRST + ledger.current.length);
  const transaction = { ...details, id, date: moment() };
  ledger.current.push(transaction);
  return transaction;
}

/** All transactions, the oldest first; a test may have steered their state. */
export const transactions = () =>
  ledger.current.map((one) => ({ ...one, state: settings.transaction[one.id] ?? one.state }));

export const findTransaction = (id: string) => transactions().find((one) => one.id === id);

/** Gives a transaction the state that the bank has answered. */
export function settle(id: string, state: string) {
  ledger.current = ledger.current.map((one) => (one.id === id ? { ...one, state } : one));
}

/** What has been paid for a purpose under a reference. */
export const paid = (purpose: Purpose, reference: string) =>
  transactions().filter(
    (one) =>
      one.purpose === purpose &&
      one.reference === reference &&
      (one.state === '10' || one.state === '14'),
  );
