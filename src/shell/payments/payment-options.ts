import { getValueFromAsyncStorage } from '@/core/stored-values';
import type { MetodoPagoOption } from '@/services/payment-context';
import { type MetodoPagoRecord, tarjetasDelProducto } from '@/services/payment-methods';
import { ObserverContracts } from '@/session/observer-contracts';
import { storedPerson } from '@/session/signed-in-person';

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
  const start = id === CORRESPONSAL.id ? '' : 'Tarjeta ';
  return `${start}${typeCard} ${isCard(option) ? '**** ' : ''}${numCard}`;
}

export const toOption = (card: MetodoPagoRecord): MetodoPagoOption => ({
  id: String(card.idMetodoPago),
  typeCard: card.nombreFranquicia,
  numCard: String(card.numMetodo),
  isSelected: false,
  codFranquicia: String(card.codFranquicia),
});

/** Whose cards are asked for. */
export async function cardHolder() {
  const persona = await storedPerson();
  return {
    numDocCliente: persona?.datosBasicosGenericos.numIdentificacion,
    tipoDocCliente: await getValueFromAsyncStorage('codTipoDocumento'),
  };
}

/** The ways to pay for the selected contract, first the one that the member prefers. */
export async function consultarOpcionesPago(): Promise<MetodoPagoOption[]> {
  const { idProduct } = ObserverContracts.contractSelected;
  const cards = await tarjetasDelProducto(idProduct, 'consultar', await cardHolder());
  const main = cards.find(({ flagPrincipal }) => String(flagPrincipal) === '1') ?? cards[0];
  const others = cards.filter(({ idMetodoPago }) => idMetodoPago !== main.idMetodoPago);
  return [...(main ? [main, ...others] : []).map(toOption), PSE, CORRESPONSAL];
}
