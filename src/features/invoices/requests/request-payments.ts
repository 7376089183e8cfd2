import { EnvironmentConfig } from '@/core/environment';
import { GlobalData } from '@/core/global-data';
import { isObjEmpty } from '@/core/objects';
import { readAt, readNeededList, readTexts } from '@/core/read';
import { type AddressPart, pathValue } from '@/services/address';
import { readService, type ServiceCallback, tellingOnce } from '@/services/call-service';
import type { ServiceResult } from '@/services/request-types';

const TIMEOUT_MS = 30_000;

const toPayment = (sent: unknown) =>
  readTexts(sent, 'idPago', 'descripcionPago', 'fechaPago', 'valorTotal');

export type RequestPayment = ReturnType<typeof toPayment>;

const PAID = 'Pagos Realizados';

/** The payments may come under another status, but a server that fails can't be trusted. */
const tellsPayments = ({ status = 500, dataBody }: ServiceResult) =>
  status === 200 || (status < 500 && readAt(dataBody, PAID) !== undefined);

/** An empty record says that nothing has been paid. Any other answer without a list is a failure. */
function toPayments(answer: unknown) {
  const made = readAt(answer, PAID);
  const payments = made && isObjEmpty(made) ? [] : readNeededList(readAt(made, 'Solicitudes'));
  return { [PAID]: { Solicitudes: payments.map(toPayment) } };
}

/**
 * What has been paid for an inclusion or a new contract. No answer must never read as "nothing
 * yet": the member would pay twice.
 */
export const consultarAbonosSolicitud = (numSolicitud: AddressPart, callback?: ServiceCallback) =>
  tellingOnce(callback, async () =>
    toPayments(
      await readService({
        url:
          EnvironmentConfig.PREPRODUCCION_URL_BRIMORA +
          GlobalData.StringConstants.URL_ABONO_SOLICITUD,
        tail: pathValue(numSolicitud),
        headers: 'bearer',
        extraHeaders: { Accept: 'application/json' },
        timeout: TIMEOUT_MS,
        succeeds: tellsPayments,
      }),
    ),
  );
