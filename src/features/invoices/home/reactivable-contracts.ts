import { GlobalData } from '@/core/global-data';
import { isNothingOwed, totalToPay } from '@/core/money';
import type { StatementPeriod } from '@/services/collection-records';
import {
  type CoverContract,
  getDataFromStorageContractReactivate,
  identityOf,
} from '@/session/cover';
import { getDataFilterContact, getDataPersonCoverage } from '@/session/cover-person';
import {
  consultarReactivacion,
  isReactivable,
  type ReactivableContract,
  type ReactivacionParams,
} from '@/session/reactivation';

type Debt = Pick<StatementPeriod, 'saldoAFecha' | 'ivaValor'>;

/** The company's testers hold these contracts, which the collection service doesn't know. */
const TEST_CONTRACTS = '000000 111111 222222 3333333 44444444 555555 6666666 7777777'.split(' ');
const TEST_DEBT: Debt = { saldoAFecha: '333333', ivaValor: '0' };

/** In a build for members such a number is a member's own, and its debt the real one. */
const isTestContract = (number: string) =>
  !['BUSINESS', 'STORES'].includes(GlobalData.specialFeatures.mode) &&
  TEST_CONTRACTS.includes(number);

/** What it costs to have a contract back; nothing for one that can't be had. */
async function debtOf(cover: CoverContract): Promise<Debt | undefined> {
  if (isTestContract(identityOf(cover).number)) return TEST_DEBT;
  const answer = await consultarReactivacion(cover);
  if (!isReactivable(answer)) return undefined;
  const [debt] = answer.responseConsultaCartera?.estadoCuenta ?? [];
  if (!debt) throw new Error('Falta el saldo del contrato');
  return debt;
}

async function reactivable(cover: CoverContract): Promise<ReactivableContract[]> {
  const debt = await debtOf(cover);
  if (!debt || isNothingOwed(debt.saldoAFecha)) return [];
  const { plan, planName, product, company, number, family } = identityOf(cover);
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

/** The family's contracts, each once: the same number may belong to several families. */
async function familyContracts(): Promise<CoverContract[]> {
  const covers = await getDataFromStorageContractReactivate();
  if (!covers) throw new Error('No se pudo consultar la cobertura');
  const found = new Map<string, CoverContract>();
  for (const cover of covers) {
    const { number, family } = identityOf(cover);
    const key = `${number}-${family}`;
    if (!found.has(key)) found.set(key, cover);
  }
  return [...found.values()];
}

/** What the family could have back, and who would pay for it. */
export async function findReactivable(): Promise<ReactivacionParams> {
  const [newPersona, covers] = await Promise.all([getDataPersonCoverage(), familyContracts()]);
  if (!newPersona) throw new Error('No se encontraron los datos de la persona');
  const contractsToReactivation = (await Promise.all(covers.map(reactivable))).flat();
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
