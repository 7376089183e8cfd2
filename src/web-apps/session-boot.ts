/*
 * Gathers the tickets, the contracts and the stored identity fields for a page, one after the
 * other; the contracts are read once both tickets are there, and just three fields of each are
 * passed on.
 */
import { getValueFromAsyncStorage } from '@/core/stored-values';
import { getTokenST, storedTicket } from '@/services/tickets';
import { ObserverContracts } from '@/session/observer-contracts';

/** What our pages are told about who is signed in. */
export async function sessionBootData() {
  const st = await getTokenST();
  return {
    tokens: { tgt: await storedTicket(), st },
    contracts: ObserverContracts.contracts.map(({ numContrato, famUsr, fechaFinVigencia }) => ({
      numContrato,
      famUsr,
      fechaFinVigencia,
    })),
    userId: await getValueFromAsyncStorage('user_id'),
    documentType: await getValueFromAsyncStorage('tipoDocumento'),
    documentNumber: await getValueFromAsyncStorage('identificacion'),
  };
}
