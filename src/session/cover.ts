import { useQuery } from '@tanstack/react-query';
import { addressConstant } from '@/core/global-data';
import { queryClient, retryUpTo, withData } from '@/core/query-client';
import { queryKeys } from '@/core/query-keys';
import { type Fields, readAt, readList, readRecord, readTexts } from '@/core/read';
import { superAxios } from '@/services/super-axios';
import { ObserverContracts } from './observer-contracts';
import { type ShownPerson, signedInDocument } from './signed-in-person';

const DAY_MS = 86_400_000;

const readEntries = (sent: unknown) =>
  readList(sent).map((entry) => readTexts(entry, 'type', 'value'));

const readAddress = ({ city, telecom }: Fields) => ({
  city: readTexts(city, 'code', 'name'),
  telecom: readList(telecom).map((means) => readTexts(means, 'system', 'value')),
});

const readPatient = ({ identifier, role }: Fields) => ({
  identifier: readEntries(identifier),
  role: readEntries(role),
});

function readCover(sent: unknown) {
  const contract = readRecord(readAt(sent, 'contract'));
  return {
    contract: {
      ...readTexts(contract, 'status', 'scope', 'value'),
      /** Absent for a contract without a period. A period that came as null has an unknown end. */
      applies: contract.applies === undefined ? undefined : readTexts(contract.applies, 'end'),
      identifier: readEntries(contract.identifier),
      address: readList(contract.address).map(readAddress),
      subject: {
        /** The holder. */
        person: { identifier: readEntries(readAt(contract, 'subject', 'person', 'identifier')) },
        patient: readList(readAt(contract, 'subject', 'patient')).map(readPatient),
      },
    },
    insurancePlan: { identifier: readEntries(readAt(sent, 'insurancePlan', 'identifier')) },
  };
}

/** All that the cover service doesn't tell about a contract is an empty text or an empty list. */
export type CoverContract = ReturnType<typeof readCover>;

export const valueFor = (entries: CoverContract['contract']['identifier'], wanted: string) =>
  entries.find(({ type }) => type === wanted)?.value ?? '';

const PRODUCT = 'CODIGO_PRODUCTO';

/** By what a contract is known. */
export function identityOf({ contract, insurancePlan }: CoverContract) {
  const company = insurancePlan.identifier.findLast(({ type }) => type !== PRODUCT);
  return {
    product: valueFor(insurancePlan.identifier, PRODUCT),
    company: company?.value ?? '',
    plan: valueFor(contract.identifier, 'PLAN'),
    planName: valueFor(contract.identifier, 'NOMBRE_PLAN'),
    number: valueFor(contract.identifier, 'CONTRATO'),
    family: valueFor(contract.identifier, 'FAMILIA') || contract.value,
  };
}

/** The holder's document is known by its place: first comes the type, then the number. */
export function holderDocument({ contract }: CoverContract) {
  const [type, number] = contract.subject.person.identifier;
  return { tipoIdentificacion: type?.value ?? '', numIdentificacion: number?.value ?? '' };
}

export interface ValidCoverContract extends CoverContract {
  validationStatus: {
    status: 'PRÓXIMO A VENCER' | 'VIGENTE';
    endDate: string;
    daysToExpire: number;
  };
}

function postCover(documentType: string, documentNumber: string | number, signal?: AbortSignal) {
  const identifier = [
    { type: 'TIPO_IDENTIFICACION', value: documentType },
    { type: 'NUMERO_IDENTIFICACION', value: documentNumber },
  ];
  return superAxios().post(
    addressConstant('MC_URL_BRIMORA_ULVEX') + addressConstant('URL_COVER'),
    { subject: { identifier }, swFamily: true, lastValid: false },
    { headers: { 'Content-Type': 'application/json' }, signal },
  );
}

const coverQuery = (documentType: string, documentNumber: string | number) => ({
  queryKey: [...queryKeys.postCover, documentType, documentNumber],
  queryFn: async ({ signal }: { signal: AbortSignal }) =>
    withData(queryKeys.postCover, await postCover(documentType, documentNumber, signal)),
});

/** The whole answer about the signed-in member's family. */
async function queryCover() {
  const { tipoIdentificacion, numIdentificacion } = await signedInDocument();
  return queryClient.query(coverQuery(tipoIdentificacion, numIdentificacion));
}

export const useCover = ({ documentType, documentNumber }: ShownPerson) =>
  useQuery({ ...coverQuery(documentType, documentNumber), retry: retryUpTo(3) });

/** An end without a time is midnight UTC here, unlike other dates. */
export function filterValidContracts(covers: readonly CoverContract[]): ValidCoverContract[] {
  const now = new Date();
  const inAMonth = new Date(now).setMonth(now.getMonth() + 1);
  return covers.flatMap((cover) => {
    const endDate = cover.contract.applies?.end ?? '';
    const end = Date.parse(endDate);
    if (!(end >= now.getTime())) return [];
    const status = end <= inAMonth ? 'PRÓXIMO A VENCER' : 'VIGENTE';
    const daysToExpire = Math.ceil((end - now.getTime()) / DAY_MS);
    return [{ ...cover, validationStatus: { status, endDate, daysToExpire } }];
  });
}

/** All of the family's contracts, unreadable ones too: one may be the contract that the caller looks for. */
async function familyCovers(): Promise<CoverContract[]> {
  return [readAt((await queryCover()).data, 'coverFamilyResponse')].flat().map(readCover);
}

function inForce(covers: readonly CoverContract[]): ValidCoverContract[] {
  const counting = covers.filter(({ contract: { status, applies } }) => {
    return status === 'LIQUIDADO' || (status === 'CANCELADO' && applies);
  });
  return filterValidContracts(counting);
}

/** The family's contracts that are in force; nothing when they can't be had. */
export const getDataFromStorageContractCover = () => familyCovers().then(inForce, () => undefined);

/** All of the family's contracts, for those who want one back; nothing when they can't be had. */
export const getDataFromStorageContractReactivate = () => familyCovers().catch(() => undefined);

/** Its numbers are known, and it can be said whether it is in force. */
function isReadable(cover: CoverContract): boolean {
  const { status, applies } = cover.contract;
  const { number, family } = identityOf(cover);
  const hasEnd = !applies || !Number.isNaN(Date.parse(applies.end));
  return Boolean(number && family && status) && hasEnd;
}

/**
 * Whether the contract is inactive for the cover service. Unlike the functions above, this throws when the
 * query fails, and also when the contract may be an unreadable one: otherwise a member could be told by
 * mistake that his is inactive.
 */
export async function getDataFromStorageContractInactive(
  { numContrato, famUsr } = ObserverContracts.contractSelected,
): Promise<boolean> {
  const possible = (await familyCovers()).filter((cover) => {
    const { number, family } = identityOf(cover);
    return ['', numContrato].includes(number) && ['', famUsr].includes(family);
  });
  const own = possible.filter(isReadable);
  if (own.length > 0) return inForce(own).length === 0;
  if (!numContrato || !famUsr || possible.length > 0) {
    throw new Error('No se pudo leer la cobertura del contrato');
  }
  return true;
}
