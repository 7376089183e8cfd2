import { EnvironmentConfig } from '@/core/environment';
import { GlobalData } from '@/core/global-data';
import { type AddressPart, pathValue } from '@/services/address';
import { readService, type ServiceCallback, tellingOnce } from '@/services/call-service';

const TIMEOUT_MS = 30_000;

export interface RequestPayment {
  idPago: string | number;
  descripcionPago: string;
  fechaPago: string;
  valorTotal: string | number;
}

interface RequestPayments {
  /** An empty record when nothing has been paid. */
  'Pagos Realizados'?: { Solicitudes?: RequestPayment[] };
}

/**
 * What has been paid for an inclusion or a new contract. No answer must never read as "nothing
 * yet": the member would pay twice.
 */
export const consultarAbonosSolicitud = (
  numSolicitud: AddressPart,
  callback?: ServiceCallback,
): Promise<RequestPayments> =>
  tellingOnce(callback, async () =>
    readService({
      url:
        EnvironmentConfig.PREPRODUCCION_URL_BRIMORA +
        GlobalData.StringConstants.URL_ABONO_SOLICITUD,
      tail: pathValue(numSolicitud),
      headers: 'bearer',
      extraHeaders: { Accept: 'application/json' },
      timeout: TIMEOUT_MS,
    }),
  );
