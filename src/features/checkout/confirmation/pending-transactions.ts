import { EnvironmentConfig } from '@/core/environment';
import { GlobalData } from '@/core/global-data';
import { readAt, readList, readTexts } from '@/core/read';
import { type AddressPart, getFullParams } from '@/services/address';
import {
  invalidStatus,
  readService,
  type ServiceCallback,
  tellingOnce,
} from '@/services/call-service';

interface PendingQuery {
  producto: AddressPart;
  plan: AddressPart;
  numeroReferencia: AddressPart;
  conceptoRecaudo: AddressPart;
}

const readPending = (answer: unknown) => ({
  resultado: readTexts(readAt(answer, 'resultado'), 'codigoRespuesta'),
  transacciones: readList(readAt(answer, 'transacciones')).map((one) => readTexts(one, 'estado')),
});

/** What is already being paid, so that nobody pays it twice. */
export const respuestaTransaccionesPendientes = (
  { producto, plan, numeroReferencia, conceptoRecaudo }: PendingQuery,
  callback?: ServiceCallback,
) =>
  tellingOnce(callback, async () =>
    readPending(
      await readService(
        {
          url:
            EnvironmentConfig.PREPRODUCCION_URL_BRIMORA +
            GlobalData.StringConstants.RESPUESTA_TRANSACIONES_PENDIENTES,
          tail: getFullParams(['producto', 'plan', 'numeroreferencia', 'conceptorecaudo'], {
            producto,
            plan,
            numeroreferencia: numeroReferencia,
            conceptorecaudo: conceptoRecaudo,
          }),
          headers: 'none',
        },
        invalidStatus,
      ),
    ),
  );
