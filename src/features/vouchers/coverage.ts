import { EnvironmentConfig } from '@/core/environment';
import { GlobalData } from '@/core/global-data';
import { readService, unexpectedStatus } from '@/services/call-service';

/** What special vouchers cover: for one contract or, without a number, for a whole plan. */
interface Coverage {
  Contrato: string;
  Plan: string;
  /** The address of a PDF. */
  Cobertura: string;
}

export interface CoverageReference {
  numContract: string;
  idPlan: string;
}

async function getContratosValeDiferencial(): Promise<Coverage[]> {
  const { ContratosValeDiferencial } = await readService(
    {
      url:
        EnvironmentConfig.PREPRODUCCION_URL_LIFERAY +
        GlobalData.StringConstants.URL_SERVICE_COBERTURA_PDF,
      headers: 'portal',
      timeout: 50_000,
    },
    unexpectedStatus,
  );
  return ContratosValeDiferencial;
}

/** The first entry that fits counts, even when a later one names the contract. */
export async function findCoverage({ numContract, idPlan }: CoverageReference): Promise<string> {
  const entries = await getContratosValeDiferencial();
  const found = entries.find(
    ({ Contrato, Plan }) => Contrato === numContract || (Contrato === '' && Plan === idPlan),
  );
  if (!found?.Cobertura) throw new Error('El vale especial no tiene documento de cobertura');
  return found.Cobertura;
}
