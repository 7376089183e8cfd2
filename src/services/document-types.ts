/*
 * Gives pages and searches the list of document types through one cached query. A call goes to the
 * query client, which runs `getDocumentTypes` only when its cache can't answer. Prefetching and
 * searching share that cache entry, so a list fetched ahead also serves later lookups.
 */
import type { DocumentTypeCode } from '@/core/document-type-codes';
import { addressConstant, GlobalData } from '@/core/global-data';
import { queryClient, withData } from '@/core/query-client';
import { queryKeys } from '@/core/query-keys';
import { readAt, readList, readRecord } from '@/core/read';
import { clientHeaders } from './client-headers';
import { superAxios } from './super-axios';

export interface DocumentType {
  code: DocumentTypeCode;
  /** The back office's number of the type. */
  idSM: number | string;
  label: string;
}

export async function getDocumentTypes({ signal }: { signal?: AbortSignal } = {}) {
  const { URL_SERVICE_LIFERAY_DYNAMIC_LIST, PARAM_LIST_TIPODOCUMENTO } = GlobalData.StringConstants;
  const base = addressConstant('MC_URL_LIFERAY_PUT');
  const url = `${base}${URL_SERVICE_LIFERAY_DYNAMIC_LIST}?${PARAM_LIST_TIPODOCUMENTO}`;
  return superAxios({ isPublic: true }).get(url, { headers: await clientHeaders(), signal });
}

/**
 * One object for both callers: with a different key or option, the prefetch would no longer serve
 * `queryDocumentTypes`.
 */
const query = {
  queryKey: queryKeys.getDocumentTypes,
  queryFn: async ({ signal }: { signal: AbortSignal }) =>
    withData(queryKeys.getDocumentTypes, await getDocumentTypes({ signal })),
};

/** Pages get the whole answer. */
export async function queryDocumentTypes() {
  const { data: answer } = await queryClient.query(query);
  return { ...readRecord(answer), data: readList<DocumentType>(readAt(answer, 'data')) };
}

/** Fills the cache ahead of use; nobody hears of a failure. */
export async function prefetchDocumentTypes(): Promise<void> {
  await queryClient.query(query).catch(() => {});
}

/**
 * Gives the first match, or undefined when there is none. The comparison is strict: an `idSM` of
 * 13 isn't found by the text `13`.
 */
export async function searchDocumentInfo<Key extends keyof DocumentType>({
  searchKey,
  searchValue,
}: {
  searchKey: Key;
  searchValue: DocumentType[Key];
}): Promise<DocumentType | undefined> {
  const { data } = await queryDocumentTypes();
  return data.find((type) => type[searchKey] === searchValue);
}
