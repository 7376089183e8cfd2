import { EnvironmentConfig } from '@/core/environment';
import { GlobalData } from '@/core/global-data';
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

interface PendingAnswer {
  resultado: { codigoRespuesta: number };
  transacciones: { estado: string }[];
}

/** What is already being paid, so that nobody pays it twice. */
export const respuestaTransaccionesPendientes = (
  { producto, plan, numeroReferencia, conceptoRecaudo }: PendingQuery,
  callback?: ServiceCallback,
): Promise<PendingAnswer> =>
  tellingOnce(callback, async () =>
    readService(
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
  );
