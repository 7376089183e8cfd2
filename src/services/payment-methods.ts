import { EnvironmentConfig } from '@/core/environment';
import { addressConstant } from '@/core/global-data';
import { readService } from './call-service';

export interface MetodoPagoRecord {
  idMetodoPago: string | number;
  /** The product that it was registered for. */
  producto: string | number;
  /** "1" for the card that pays first. */
  flagPrincipal: string;
  codFranquicia: string;
  nombreFranquicia: string;
  /** The last four digits. */
  numMetodo: string;
  fechaInscripcion: string;
}

const PATHS = {
  consultar: () => addressConstant('URL_CONSULTAR'),
  consultacp: () => 'consultacp',
  agregar: () => addressConstant('URL_AGREGAR'),
  actualizar: () => addressConstant('URL_MODIFICAR'),
  eliminar: () => addressConstant('URL_ELIMINAR'),
};

/** The member's saved cards; only the two queries answer a list. */
export const metodoPago = async (
  operation: keyof typeof PATHS,
  requestMetodoPago: object,
  timeout?: number,
): Promise<{ responseMetodoPago?: { metodoPago?: MetodoPagoRecord[] } }> =>
  readService({
    url:
      EnvironmentConfig.PREPRODUCCION_URL_BRIMORA +
      addressConstant('URL_SERVICE_METODOPAGO') +
      PATHS[operation](),
    method: 'POST',
    headers: 'none',
    body: { requestMetodoPago },
    timeout,
  });
