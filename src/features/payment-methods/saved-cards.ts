import { ntvtE241t5i2 } from '@/core/cipher';
import { NumberOfTypeDocument } from '@/core/document-type-codes';
import { GlobalData } from '@/core/global-data';
import { readList } from '@/core/read';
import { type MetodoPagoRecord, metodoPago } from '@/services/payment-methods';
import { ObserverContracts } from '@/session/observer-contracts';
import { memberDocument } from '@/session/signed-in-person';
import { cardHolder } from '@/shell/payments/payment-options';

const DEBIT_TIMEOUT_MS = 50_000;

/** The service tells some ids as numbers and takes them back either way. */
export type SavedCard = MetodoPagoRecord & { idMetodoPago: string };

/** A card is saved for each product anew: those of another one can't pay the selected contract. */
async function cardsFor(...question: Parameters<typeof metodoPago>): Promise<SavedCard[]> {
  const product = String(ObserverContracts.contractSelected.idProduct);
  const { responseMetodoPago } = await metodoPago(...question);
  return readList<MetodoPagoRecord>(responseMetodoPago?.metodoPago)
    .filter(({ producto }) => String(producto) === product)
    .map((card) => ({ ...card, idMetodoPago: String(card.idMetodoPago) }));
}

/** The member's cards, to look after them. */
export async function consultarTarjetas(): Promise<SavedCard[]> {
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
