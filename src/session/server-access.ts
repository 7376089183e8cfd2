import { EnvironmentConfig } from '@/core/environment';
import { GlobalData } from '@/core/global-data';
import { readService, unexpectedStatus } from '@/services/call-service';
import { ObserverContracts } from './observer-contracts';

interface AccessRequest {
  plan: string;
  producto: string;
  contrato: string;
  optionAccess: string;
}

interface AccessAnswer {
  /** Only true opens. */
  authorizationApp?: unknown;
}

async function validateAccess(body: AccessRequest): Promise<AccessAnswer> {
  const { data } = await readService(
    {
      url:
        EnvironmentConfig.PREPRODUCCION_URL_LIFERAY +
        GlobalData.StringConstants.URL_VALIDATE_ACCESS,
      method: 'POST',
      headers: 'bearer',
      body,
    },
    unexpectedStatus,
  );
  return data[0];
}

/** Whether the server lets the selected contract use an option. A failed check is an error, no answer. */
export async function accessManager(optionAccess: string): Promise<boolean> {
  const { idPlan, idProduct, numContrato } = ObserverContracts.contractSelected;
  const answer = await validateAccess({
    plan: idPlan,
    producto: idProduct,
    contrato: numContrato,
    optionAccess,
  });
  return answer.authorizationApp === true;
}
