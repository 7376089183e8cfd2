import { totalToPay } from '@/core/money';
import { readNumber } from '@/core/read';
import type { SentPrice, UnitPrice } from '@/services/collection-records';
import { ObserverContracts } from '@/session/observer-contracts';
import type { InfoVales } from '@/shell/payments/payment-context';
import { Refusal } from '@/shell/screen/access';
import { noNeedNotice } from '../access';
import { accessComprarVales, voucherPrices } from '../voucher-access';

const STATES = {
  contratoSuspendido: 'inActivo',
  namePlan: 'inActivo',
  suspendedForNonPayment: 'inMora',
} as const;

export async function readPrices() {
  const answer = await accessComprarVales();
  if (typeof answer === 'string') throw new Refusal(STATES[answer]);
  const prices = voucherPrices(answer);
  if (!prices) throw new Refusal(noNeedNotice());
  return prices;
}

type Prices = Awaited<ReturnType<typeof readPrices>>;

/** A plan without categories may send an empty record. */
const categoriesOf = ({ categorias }: Prices) => categorias.filter(({ categoria }) => categoria);

/** Only plans with categories have special vouchers beside the general ones. */
export const hasCategories = (prices: Prices) => categoriesOf(prices).length > 0;

const SPECIAL = 'A';

/** What one voucher costs, and what the payment tells about its type. */
export interface VoucherOffer extends UnitPrice {
  type: Pick<InfoVales, 'tipoVale' | 'categoria' | 'tieneCategoria' | 'numFamilia'>;
}

const unitPrice = ({ valorBase, valorIVA, valorTotal }: SentPrice): UnitPrice => ({
  valorBase: readNumber(valorBase) ?? 0,
  valorIVA: readNumber(valorIVA) ?? 0,
  valorTotal: totalToPay(valorTotal),
});

export async function readOffer(tipoVale: string): Promise<VoucherOffer> {
  const prices = await readPrices();
  const type = { tipoVale, numFamilia: ObserverContracts.contractSelected.famUsr };
  if (tipoVale !== 'especial') {
    const tieneCategoria = hasCategories(prices);
    return { ...unitPrice(prices), type: { ...type, categoria: null, tieneCategoria } };
  }
  const special = categoriesOf(prices).find(({ categoria }) => categoria === SPECIAL);
  // Without a price of their own they would be sold for nothing.
  if (!special) throw new Error('El plan no tiene vales especiales');
  return { ...unitPrice(special), type: { ...type, categoria: SPECIAL, tieneCategoria: false } };
}
