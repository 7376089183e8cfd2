import { EnvironmentConfig } from '@/core/environment';
import { GlobalData } from '@/core/global-data';
import { readAt, readNeededList } from '@/core/read';
import { readService, unexpectedStatus } from '@/services/call-service';
import { renewOnlyWith } from '@/services/repeat-refused';
import { ObserverContracts } from './observer-contracts';

interface AccessRequest {
  plan: string;
  producto: string;
  contrato: string;
  optionAccess: string;
}

async function validateAccess(body: AccessRequest) {
  const answer = await readService(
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
  const [access] = readNeededList(readAt(answer, 'data'));
  if (!access) throw new Error('La respuesta está incompleta');
  return access;
}

/** Whether the server lets the selected contract use an option. Throws when the check itself fails. */
export async function accessManager(optionAccess: string): Promise<boolean> {
  const { idPlan, idProduct, numContrato } = ObserverContracts.contractSelected;
  const access = validateAccess({
    plan: idPlan,
    producto: idProduct,
    contrato: numContrato,
    optionAccess,
  }).then(({ authorizationApp }) => authorizationApp === true);
  // Only after the request above has begun: it would otherwise wait for its own answer.
  renewOnlyWith(access);
  return access;
}
