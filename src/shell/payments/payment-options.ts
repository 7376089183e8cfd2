import { getValueFromAsyncStorage } from '@/core/stored-values';
import { type MetodoPagoRecord, metodoPago } from '@/services/payment-methods';
import { ObserverContracts } from '@/session/observer-contracts';
import { storedPerson } from '@/session/signed-in-person';
import { ObserverConnection } from '../observer-connection';
import type { MetodoPagoOption, PaymentKind } from './payment-context';

export const PSE: MetodoPagoOption = {
  id: 'pse',
  typeCard: 'de crédito no',
  numCard: 'inscrita/PSE',
  isSelected: false,
  codFranquicia: 'pse',
};

export const CORRESPONSAL: MetodoPagoOption = {
  id: 'corresponsal',
  typeCard: 'Efectivo en',
  numCard: 'corresponsal bancario',
  isSelected: false,
  codFranquicia: 'corresponsal',
};

export const isCard = ({ id }: MetodoPagoOption) => id !== PSE.id && id !== CORRESPONSAL.id;

/** "Tarjeta VISA **** 1111", "Tarjeta de crédito no inscrita/PSE". */
export function optionLabel(option: MetodoPagoOption): string {
  const { id, typeCard, numCard } = option;
  const start = id !== CORRESPONSAL.id && 'Tarjeta';
  const hidden = isCard(option) && numCard && '****';
  return [start, typeCard, hidden, numCard].filter(Boolean).join(' ');
}

const toOption = (card: MetodoPagoRecord): MetodoPagoOption => ({
  id: card.idMetodoPago,
  typeCard: card.nombreFranquicia,
  numCard: card.numMetodo,
  isSelected: false,
  codFranquicia: card.codFranquicia,
});

/** Whose cards are asked for. */
export async function cardHolder() {
  const persona = await storedPerson();
  return {
    numDocCliente: persona?.datosBasicosGenericos.numIdentificacion,
    tipoDocCliente: await getValueFromAsyncStorage('codTipoDocumento'),
  };
}

export interface WaysToPay {
  options: readonly MetodoPagoOption[];
  /** Chosen at first. Without it the member has to choose. */
  preferred?: MetodoPagoOption;
  /** The saved cards could not be had. */
  lacksCards?: boolean;
}

const isPrincipal = ({ flagPrincipal }: MetodoPagoRecord) => flagPrincipal === '1';

/** A purchase begins with the principal card, or else with any. */
function forPurchase(cards: readonly MetodoPagoRecord[], others: MetodoPagoOption[]): WaysToPay {
  const main = cards.find(isPrincipal) ?? cards[0];
  const rest = cards.filter(({ idMetodoPago }) => idMetodoPago !== main?.idMetodoPago);
  const options = [...(main ? [main, ...rest] : []).map(toOption), ...others];
  return { options, preferred: options[0] };
}

/** With the cards of the selected contract's product: a card is saved for each product anew. */
async function readCards(kind: PaymentKind, others: MetodoPagoOption[]): Promise<WaysToPay> {
  const { responseMetodoPago: answer } = await metodoPago('consultar', await cardHolder());
  const { idProduct } = ObserverContracts.contractSelected;
  const saved = answer?.metodoPago ?? [];
  const cards = saved.filter(({ producto }) => producto === String(idProduct));
  if (kind === 'cards' || kind === 'vouchers') return forPurchase(cards, others);
  // The last one of the answer stands first.
  cards.reverse();
  const principal = cards.find(isPrincipal);
  const hasNoList = Boolean(answer && !answer.metodoPago);
  return {
    options: [...cards.map(toOption), ...others],
    preferred: principal ? toOption(principal) : hasNoList ? PSE : undefined,
  };
}

/** How something of the selected contract can be paid. What needs no card needs no card service. */
export async function readWaysToPay(kind: PaymentKind): Promise<WaysToPay> {
  const others = kind === 'vouchers' ? [PSE, CORRESPONSAL] : [PSE];
  const withoutCards = { options: others, preferred: PSE };
  if (kind === 'reactivation') return withoutCards;
  try {
    return await readCards(kind, others);
  } catch (error) {
    if (await ObserverConnection.isLost()) throw error;
    return { ...withoutCards, lacksCards: true };
  }
}
