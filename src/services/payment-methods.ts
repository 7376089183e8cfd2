import { EnvironmentConfig } from '@/core/environment';
import { addressConstant } from '@/core/global-data';
import { readAt, readList, readRecord, readTexts } from '@/core/read';
import { readService } from './call-service';

const toCard = (sent: unknown) =>
  readTexts(
    sent,
    'idMetodoPago',
    // The product that it was registered for.
    'producto',
    // "1" for the card that pays first.
    'flagPrincipal',
    'codFranquicia',
    'nombreFranquicia',
    // The last four digits.
    'numMetodo',
    'fechaInscripcion',
  );

/** A saved card. The service tells some ids as numbers and takes them back either way. */
export type MetodoPagoRecord = ReturnType<typeof toCard>;

const PATHS = {
  consultar: () => addressConstant('URL_CONSULTAR'),
  consultacp: () => 'consultacp',
  agregar: () => addressConstant('URL_AGREGAR'),
  actualizar: () => addressConstant('URL_MODIFICAR'),
  eliminar: () => addressConstant('URL_ELIMINAR'),
};

/** The member's saved cards; only the two queries answer a list. */
export async function metodoPago(
  operation: keyof typeof PATHS,
  requestMetodoPago: object,
  timeout?: number,
): Promise<{ responseMetodoPago?: { metodoPago?: MetodoPagoRecord[] } }> {
  const { responseMetodoPago } = readRecord(
    await readService({
      url:
        EnvironmentConfig.PREPRODUCCION_URL_BRIMORA +
        addressConstant('URL_SERVICE_METODOPAGO') +
        PATHS[operation](),
      method: 'POST',
      headers: 'none',
      body: { requestMetodoPago },
      timeout,
      isOrder: operation === 'agregar',
    }),
  );
  if (!responseMetodoPago) return {};
  const cards = readAt(responseMetodoPago, 'metodoPago');
  return { responseMetodoPago: { metodoPago: cards ? readList(cards).map(toCard) : undefined } };
}
