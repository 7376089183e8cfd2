import type { ContractRecord } from '@/session/records';
import type { PrivateBootData } from './hosts-store';

/** What the private page is told about the selected contract. It spells the product's name its own way. */
export const contractBootData = (
  contract: ContractRecord,
  afterChangeContract: boolean,
): Omit<
  PrivateBootData,
  'tokens' | 'contracts' | 'userId' | 'documentType' | 'documentNumber'
> => ({
  numContrato: contract.numContrato,
  idPlan: contract.idPlan,
  namePlan: contract.namePlan,
  famUsr: contract.famUsr,
  idproduct: contract.idProduct,
  fechaFinVigencia: contract.fechaFinVigencia,
  afterChangeContract,
  suspendedForNonPayment: contract.suspendedForNonPayment,
});
