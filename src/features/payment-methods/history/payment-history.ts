/*
 * Asks the service for the payments of a contract and turns each one into a record of texts. The
 * list is looked up in the first entry of `data`; an empty list is a valid answer, while a missing
 * one counts as a failure.
 */
import { EnvironmentConfig } from '@/core/environment';
import { GlobalData } from '@/core/global-data';
import { readAt, readNeededList, readTexts } from '@/core/read';
import { readService } from '@/services/call-service';

const toPayment = (sent: unknown) =>
  readTexts(
    sent,
    'valorRecaudos',
    // "2025-03-05"
    'fechaRecaudo',
    'origenRecaudo',
    'nombreOrigenRecaudoHomologado',
  );

/** A sum that the company has collected for a contract. */
export type HistoricoPagoCuota = ReturnType<typeof toPayment>;

/**
 * These names go out unchanged as the body of the request, so their spelling, all lower case in
 * `codigoplan` and `numcontrato`, belongs to the service and can't be tidied here.
 */
export async function consultaHistorico(contract: {
  producto: string;
  codigoplan: string;
  numcontrato: string;
  idFrequencyPayment?: string;
}): Promise<HistoricoPagoCuota[]> {
  const answer = await readService({
    url:
      EnvironmentConfig.PREPRODUCCION_URL_LIFERAY +
      GlobalData.StringConstants.URL_SERVICE_LIFERAY_HISTORICAL_PAYMENTS,
    method: 'POST',
    body: contract,
  });
  return readNeededList(readAt(answer, 'data', 0, 'historicoPagoCuotas')).map(toPayment);
}
