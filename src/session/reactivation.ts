import { GlobalData } from '@/core/global-data';
import { isNothingOwed, UnknownAmount } from '@/core/money';
import { consultaConcepto } from '@/services/collection';
import type { ConceptAnswer, StatementPeriod } from '@/services/collection-records';
import type { identityOf } from './cover';
import type { CoverPerson } from './cover-person';

/** A cancelled contract that can live again when its balance is paid. */
export interface ReactivableContract {
  numContract: string;
  familyNumber: string;
  plan: { id: string; name: string };
  /** The product and who sells it. */
  company: { id: string; name: string };
  cityCode: string;
  /** Where the company writes about it. */
  mail: string;
  /** What is to be paid, and the tax in it. */
  reactivadoSaldoAFecha: number;
  reactivadoIvaValor: number;
}

/** What the payments home hands to the reactivation. */
export interface ReactivacionParams {
  userData: {
    tipoIdentificacion: string;
    numIdentificacion: string;
    mail?: string;
    newPersona: CoverPerson;
  };
  contractsToReactivation: ReactivableContract[];
}

const REACTIVATION_CONCEPT = '13';

type Identity = Pick<ReturnType<typeof identityOf>, 'plan' | 'product' | 'number' | 'family'>;

/** Whether a contract can live again, and what it owes. Nobody can tell for one without its numbers. */
export async function consultarReactivacion(contract: Identity): Promise<ConceptAnswer> {
  const { plan, product, number, family } = contract;
  if (![plan, product, number, family].every(Boolean))
    return { responseCabecera: { messageCode: '' } };
  return consultaConcepto({
    requestCabecera: {
      canalIngreso: '1',
      codPlan: plan,
      codProducto: product,
      idConcepto: REACTIVATION_CONCEPT,
      numContrato: number,
      numFamilia: family,
    },
  });
}

export const isReactivable = ({ responseCabecera }: ConceptAnswer) =>
  String(responseCabecera?.messageCode) === '0';

type Debt = Pick<StatementPeriod, 'saldoAFecha' | 'ivaValor'>;

/** The company's testers hold these contracts, which the collection service doesn't know. */
const TEST_CONTRACTS = '000000 111111 222222 3333333 44444444 555555 6666666 7777777'.split(' ');
const TEST_DEBT: Debt = { saldoAFecha: '333333', ivaValor: '0' };

/** In a build for members such a number is a member's own, and its debt the real one. */
const isTestContract = (number: string) =>
  !['BUSINESS', 'STORES'].includes(GlobalData.specialFeatures.mode) &&
  TEST_CONTRACTS.includes(number);

/** What it costs to have a contract back; undefined when it can't be reactivated or owes nothing. */
export async function reactivationDebt(contract: Identity): Promise<Debt | undefined> {
  if (isTestContract(contract.number)) return TEST_DEBT;
  const answer = await consultarReactivacion(contract);
  if (!isReactivable(answer)) return undefined;
  const [debt] = answer.responseConsultaCartera?.estadoCuenta ?? [];
  if (!debt) throw new UnknownAmount('Falta el saldo del contrato');
  return isNothingOwed(debt.saldoAFecha) ? undefined : debt;
}
