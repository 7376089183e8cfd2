import { useQuery } from '@tanstack/react-query';
import { addressConstant } from '@/core/global-data';
import { queryClient, retryUpTo, withData } from '@/core/query-client';
import { queryKeys } from '@/core/query-keys';
import { readAt, readNeededList } from '@/core/read';
import { superAxios } from '@/services/super-axios';
import { ObserverContracts } from './observer-contracts';
import { type ShownPerson, signedInDocument } from './signed-in-person';

const DAY_MS = 86_400_000;

interface Entry {
  type: string;
  value: string;
}

export interface CoverContract {
  contract: {
    status: string;
    /** Absent from a contract without a period. */
    applies?: { end?: string };
    /** Plan, contract number, family number and plan name, in this order. */
    identifier: Entry[];
    scope?: string;
    /** The family number, for when the list above lacks it. */
    value?: string;
    address?: {
      city: { code: string; name: string };
      telecom: { system: string; value: string }[];
    }[];
    subject: {
      /** The holder: document type, then number. */
      person: { identifier: Entry[] };
      patient: { identifier: Entry[]; relationShip?: { desc: string }; role?: Entry[] }[];
    };
  };
  /** Product code, then company. */
  insurancePlan: { identifier: Entry[] };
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
    { signal },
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

async function familyCovers(): Promise<CoverContract[]> {
  return readNeededList<CoverContract>(readAt((await queryCover()).data, 'coverFamilyResponse'));
}

async function validCovers(): Promise<ValidCoverContract[]> {
  const counting = (await familyCovers()).filter(({ contract: { status, applies } }) => {
    return status === 'LIQUIDADO' || (status === 'CANCELADO' && applies);
  });
  return filterValidContracts(counting);
}

/** The family's contracts that are in force; nothing when they can't be had. */
export const getDataFromStorageContractCover = () => validCovers().catch(() => undefined);

/** All of the family's contracts, for those who want one back; nothing when they can't be had. */
export const getDataFromStorageContractReactivate = () => familyCovers().catch(() => undefined);

/** True when the cover service no longer counts the contract. Unlike the others, it fails with the query. */
export async function getDataFromStorageContractInactive(
  contract = ObserverContracts.contractSelected,
): Promise<boolean> {
  const covers = await validCovers();
  return !covers.some(({ contract: { identifier } }) => {
    const has = (type: string, value: string) =>
      identifier.some((entry) => entry.type === type && entry.value && entry.value === value);
    return has('FAMILIA', contract.famUsr) && has('CONTRATO', contract.numContrato);
  });
}
