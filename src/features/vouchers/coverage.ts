import { EnvironmentConfig } from '@/core/environment';
import { GlobalData } from '@/core/global-data';
import { unexpectedStatus } from '@/services/call-service';
import { readPortalList } from '@/services/portal-list';

export interface CoverageReference {
  numContract: string;
  idPlan: string;
}

/**
 * What special vouchers cover, as the address of a PDF: for one contract or, without a number, for a
 * whole plan.
 */
const getContratosValeDiferencial = () =>
  readPortalList(
    'ContratosValeDiferencial',
    ['Contrato', 'Plan', 'Cobertura'],
    {
      url:
        EnvironmentConfig.PREPRODUCCION_URL_LIFERAY +
        GlobalData.StringConstants.URL_SERVICE_COBERTURA_PDF,
      headers: 'portal',
      timeout: 50_000,
    },
    { failure: unexpectedStatus },
  );

/** The first entry that fits counts, even when a later one names the contract. */
export async function findCoverage({ numContract, idPlan }: CoverageReference): Promise<string> {
  if (!numContract) throw new Error('The numContract is required');
  const { ContratosValeDiferencial } = await getContratosValeDiferencial();
  const found = ContratosValeDiferencial.find(
    ({ Contrato, Plan }) => Contrato === numContract || (Contrato === '' && Plan === idPlan),
  );
  if (!found?.Cobertura) throw new Error('El vale especial no tiene documento de cobertura');
  return found.Cobertura;
}
