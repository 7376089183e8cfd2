import { ntvtE241t5i2 } from '@/core/cipher';
import { NumberOfTypeDocument } from '@/core/document-type-codes';
import { GlobalData } from '@/core/global-data';
import { type MetodoPagoRecord, tarjetasDelProducto } from '@/services/payment-methods';
import { ObserverContracts } from '@/session/observer-contracts';
import { memberDocument } from '@/session/signed-in-person';

/** The service tells some ids as numbers and takes them back either way. */
export type SavedCard = MetodoPagoRecord & { idMetodoPago: string };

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
  return cards.map((card) => ({ ...card, idMetodoPago: String(card.idMetodoPago) }));
}
