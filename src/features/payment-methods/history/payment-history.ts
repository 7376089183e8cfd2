import { EnvironmentConfig } from '@/core/environment';
import { GlobalData } from '@/core/global-data';
import { readService } from '@/services/call-service';

/** A sum that the company has collected for a contract. */
export interface HistoricoPagoCuota {
  valorRecaudos: string;
  /** "2025-03-05" */
  fechaRecaudo: string;
  origenRecaudo: string;
  nombreOrigenRecaudoHomologado?: string;
}

export async function consultaHistorico(contract: {
  producto: string;
  codigoplan: string;
  numcontrato: string;
  idFrequencyPayment?: string;
}): Promise<HistoricoPagoCuota[]> {
  const { data } = await readService({
    url:
      EnvironmentConfig.PREPRODUCCION_URL_LIFERAY +
      GlobalData.StringConstants.URL_SERVICE_LIFERAY_HISTORICAL_PAYMENTS,
    method: 'POST',
    body: contract,
  });
  const { historicoPagoCuotas } = data[0];
  if (!Array.isArray(historicoPagoCuotas)) throw new Error('La respuesta no trae pagos');
  return historicoPagoCuotas;
}
