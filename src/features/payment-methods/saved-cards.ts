import { ntvtE241t5i2 } from '@/core/cipher';
import { NumberOfTypeDocument } from '@/core/document-type-codes';
import { GlobalData } from '@/core/global-data';
import { type MetodoPagoRecord, tarjetasDelProducto } from '@/services/payment-methods';
import { ObserverContracts } from '@/session/observer-contracts';
import { memberDocument } from '@/session/signed-in-person';
import { cardHolder } from '@/shell/payments/payment-options';

const DEBIT_TIMEOUT_MS = 50_000;

export type SavedCard = MetodoPagoRecord & { idMetodoPago: string };

/** The service tells some ids as numbers and takes them back either way. */
const withTextId = (card: MetodoPagoRecord): SavedCard => ({
  ...card,
  idMetodoPago: String(card.idMetodoPago),
});

/** The member's cards for the selected contract. */
export async function consultarTarjetas(): Promise<SavedCard[]> {
  const { documentType, documentNumber } = await memberDocument();
  const isEnciphered = GlobalData.StringConstants.CONSULTA_ENCRIPTADA_METODOS_PAGO === 'si';
  const written = isEnciphered ? ntvtE241t5i2 : (value: unknown) => value;
  const cards = await tarjetasDelProducto(
    ObserverContracts.contractSelected.idProduct,
    isEnciphered ? 'consultacp' : 'consultar',
    {
      numDocCliente: await written(documentNumber),
      tipoDocCliente: await written(NumberOfTypeDocument(documentType)),
    },
  );
  return cards.map(withTextId);
}

/** The same cards, for the automatic debit of that contract. */
export async function consultarTarjetasDebito(): Promise<SavedCard[]> {
  const { idProduct } = ObserverContracts.contractSelected;
  const holder = await cardHolder();
  const cards = await tarjetasDelProducto(idProduct, 'consultar', holder, DEBIT_TIMEOUT_MS);
  return cards.map(withTextId);
}
