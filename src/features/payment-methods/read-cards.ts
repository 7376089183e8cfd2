import { ntvtE241t5i2 } from '@/core/cipher';
import { NumberOfTypeDocument } from '@/core/document-type-codes';
import { GlobalData } from '@/core/global-data';
import { type MetodoPagoRecord, metodoPago } from '@/services/payment-methods';
import { ObserverContracts } from '@/session/observer-contracts';
import { memberDocument } from '@/session/signed-in-person';
import { cardHolder } from '@/shell/payments/payment-options';

const DEBIT_TIMEOUT_MS = 50_000;

/** A card is saved for each product anew: those of another one can't pay the selected contract. */
async function cardsFor(...question: Parameters<typeof metodoPago>): Promise<MetodoPagoRecord[]> {
  const product = String(ObserverContracts.contractSelected.idProduct);
  const { responseMetodoPago } = await metodoPago(...question);
  const cards = responseMetodoPago?.metodoPago ?? [];
  return cards.filter(({ producto }) => producto === product);
}

/** The member's cards, to look after them. */
export async function consultarTarjetas(): Promise<MetodoPagoRecord[]> {
  const { documentType, documentNumber } = await memberDocument();
  const isEnciphered = GlobalData.StringConstants.CONSULTA_ENCRIPTADA_METODOS_PAGO === 'si';
  const written = isEnciphered ? ntvtE241t5i2 : (value: unknown) => value;
  return cardsFor(isEnciphered ? 'consultacp' : 'consultar', {
    numDocCliente: await written(documentNumber),
    tipoDocCliente: await written(NumberOfTypeDocument(documentType)),
  });
}

/** The same cards, to have one of them pay by itself. */
export const consultarTarjetasDebito = async () =>
  cardsFor('consultar', await cardHolder(), DEBIT_TIMEOUT_MS);
