import { totalToPay } from '@/core/money';
import type { UnitPrice } from '@/services/collection-records';
import type { InfoVales } from '@/services/payment-context';
import { ObserverContracts } from '@/session/observer-contracts';
import { accessComprarVales, voucherPrices } from '@/session/voucher-access';
import { Refusal } from '@/shell/screen/access';
import { noNeedNotice } from '../access';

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

/** Only then there are special vouchers beside the general ones. */
export const hasCategories = ({ categorias }: Prices) => Object.keys(categorias ?? {}).length > 0;

const SPECIAL = 'A';

/** What one voucher costs, and what the payment tells about its type. */
export interface VoucherOffer extends UnitPrice {
  type: Pick<InfoVales, 'tipoVale' | 'categoria' | 'tieneCategoria' | 'numFamilia'>;
}

const withTotal = (price: UnitPrice) => ({ ...price, valorTotal: totalToPay(price.valorTotal) });

export async function readOffer(tipoVale: string): Promise<VoucherOffer> {
  const prices = await readPrices();
  const type = { tipoVale, numFamilia: ObserverContracts.contractSelected.famUsr };
  if (tipoVale !== 'especial') {
    const tieneCategoria = hasCategories(prices);
    return { ...withTotal(prices), type: { ...type, categoria: null, tieneCategoria } };
  }
  const special = prices.categorias?.find(({ categoria }) => categoria === SPECIAL);
  // Without a price of their own they would be sold for nothing.
  if (!special) throw new Error('El plan no tiene vales especiales');
  return { ...withTotal(special), type: { ...type, categoria: SPECIAL, tieneCategoria: false } };
}
