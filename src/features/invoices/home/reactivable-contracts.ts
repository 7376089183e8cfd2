/*
 * Finds the family's contracts that can be had back for what they owe, and gathers what the
 * reactivation is opened with. findReactivable reads the person and the cover side by side, then
 * asks for the debts of the contracts at once and joins the answers. A contract yields a list of
 * one or none, so those without a debt vanish when the lists are flattened.
 */
import { totalToPay, UnknownAmount } from '@/core/money';
import {
  type CoverContract,
  getDataFromStorageContractReactivate,
  identityOf,
} from '@/session/cover';
import { getDataFilterContact, getDataPersonCoverage } from '@/session/cover-person';
import {
  type ReactivableContract,
  type ReactivacionParams,
  reactivationDebt,
} from '@/session/reactivation';

async function reactivable(cover: CoverContract): Promise<ReactivableContract[]> {
  const identity = identityOf(cover);
  const debt = await reactivationDebt(identity);
  // The debt is asked first, so no contact is looked up for a contract that can't be offered.
  if (!debt) return [];
  const { plan, planName, product, company, number, family } = identity;
  const [address] = cover.contract.address;
  const { correo } = await getDataFilterContact(address?.telecom);
  return [
    {
      numContract: number,
      familyNumber: family,
      plan: { id: plan, name: planName },
      company: { id: product, name: company },
      cityCode: address?.city.code ?? '',
      mail: correo?.value ?? '',
      reactivadoSaldoAFecha: totalToPay(debt.saldoAFecha),
      reactivadoIvaValor: Number(debt.ivaValor),
    },
  ];
}

/** A contract whose balance can't be read is only left out. Any other failure hides them all. */
function leaveOut(error: unknown): ReactivableContract[] {
  if (error instanceof UnknownAmount) return [];
  throw error;
}

/** The family's contracts, each once: the same number may belong to several families. */
async function familyContracts(): Promise<CoverContract[]> {
  const covers = await getDataFromStorageContractReactivate();
  if (!covers) throw new Error('No se pudo consultar la cobertura');
  const found = new Map<string, CoverContract>();
  for (const cover of covers) {
    const { number, family } = identityOf(cover);
    // With contract 9 in families 1 and 2, the keys 9-1 and 9-2 stay apart; a second 9-1 is
    // dropped and the first entry stays.
    const key = `${number}-${family}`;
    if (!found.has(key)) found.set(key, cover);
  }
  return [...found.values()];
}

/** The cancelled contracts that the family could have back, and who would pay for them. */
export async function findReactivable(): Promise<ReactivacionParams> {
  const [newPersona, covers] = await Promise.all([getDataPersonCoverage(), familyContracts()]);
  if (!newPersona) throw new Error('No se encontraron los datos de la persona');
  // Each contract catches its own error, so one unreadable balance doesn't reject the whole
  // Promise.all; what leaveOut throws again does.
  const found = await Promise.all(covers.map((cover) => reactivable(cover).catch(leaveOut)));
  const contractsToReactivation = found.flat();
  // Read by position: the type of document comes first and its number second.
  const [type, number] = newPersona.identifier;
  return {
    userData: {
      tipoIdentificacion: type.value,
      numIdentificacion: number.value,
      mail: contractsToReactivation[0]?.mail,
      newPersona,
    },
    contractsToReactivation,
  };
}
