import { type AccessCode, isSuspendedByCause, moduleAccess } from './access-by-day';
import { ObserverContracts } from './observer-contracts';
import { type ContractRecord, isSameContract } from './records';

type PlanRequest =
  | { name_module: 'Mi_PLAN' }
  | {
      name_module: 'CORRESPONDENCIA' | 'EDITAR_BASICOS';
      numContrato: string;
      famUsr: string;
    };

type PlanRefusal = Extract<AccessCode, 'contratoSuspendido' | 'contratoCancelado' | 'hasNoAccess'>;

interface SessionContracts {
  contracts: readonly ContractRecord[];
  contractSelected: ContractRecord;
}

function planHome({ contracts, contractSelected }: SessionContracts): PlanRefusal | null {
  if (isSuspendedByCause(contractSelected)) return 'contratoSuspendido';
  const isOpen = contracts.length > 0 && moduleAccess('Mi_PLAN', contractSelected);
  return isOpen ? null : 'contratoCancelado';
}

/** The bank's members change their data by telephone only. The plan counts only if its number is a text. */
export const hasBankPlan = (contracts = ObserverContracts.contracts) =>
  JSON.stringify(contracts).includes('"idPlan":"55"');

/** Why the plan's home, or one contract's screen behind it, stays closed; null when it opens. */
export function accessMiPlan(
  request: PlanRequest,
  onCode?: (code: PlanRefusal | null) => void,
  session: SessionContracts = ObserverContracts,
): PlanRefusal | null {
  let code: PlanRefusal | null;
  if (request.name_module === 'Mi_PLAN') {
    code = planHome(session);
  } else {
    const contract = session.contracts.find((held) => isSameContract(held, request));
    if (!contract) throw new Error('contract not found');
    const refusal = moduleAccess(request.name_module, contract) ? null : 'hasNoAccess';
    code = isSuspendedByCause(contract) ? 'contratoSuspendido' : refusal;
  }
  onCode?.(code);
  return code;
}
