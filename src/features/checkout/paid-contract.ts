import { ObserverContracts } from '@/session/observer-contracts';
import { type ContractRecord, isSameContract } from '@/session/records';
import type { PagoInfo } from '@/shell/payments/payment-context';

/** The contract that is paid for; another one may have been selected since. */
export function paidContract({ requestBody }: PagoInfo): ContractRecord | undefined {
  const { numContrato, numFamilia } = requestBody.requestCabecera;
  const paid = { numContrato, famUsr: numFamilia };
  return ObserverContracts.contracts.find((one) => isSameContract(one, paid));
}
