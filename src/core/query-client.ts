import AsyncStorage from '@react-native-async-storage/async-storage';
import { createAsyncStoragePersister } from '@tanstack/query-async-storage-persister';
import {
  type DehydratedState,
  dehydrate,
  type Query,
  QueryClient,
  type QueryKey,
} from '@tanstack/react-query';
import type { PersistedClient } from '@tanstack/react-query-persist-client';
import {
  forgetPasswords,
  isObtainedWithPassword,
  QUERIES,
  type QueryRow,
  queryKeys,
  SHARED_QUERIES,
} from './query-keys';
import { readRecord } from './read';
import type { StoredName } from './stored-names';
import { getTimeInMs } from './time';

const aboutPersons: readonly string[] = Object.entries(QUERIES)
  .filter(([, query]) => 'aboutPerson' in query)
  .map(([name]) => name);

/** Each answer that is removed has the others saved anew: meanwhile those about persons are left out. */
let isForgetting = false;

/** What is saved on the phone and handed to the hosted pages. */
function mayLeaveMemory({ queryKey, queryHash, state }: Query): boolean {
  const name = String(queryKey[0]);
  const isListed = name in SHARED_QUERIES && !(isForgetting && aboutPersons.includes(name));
  return state.status === 'success' && isListed && !isObtainedWithPassword(queryHash);
}

export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      refetchOnWindowFocus: false,
      refetchOnReconnect: false,
      // Without a connection a request fails at once; it doesn't wait for a better day.
      networkMode: 'always',
    },
    dehydrate: { shouldDehydrateQuery: mayLeaveMemory, shouldDehydrateMutation: () => false },
  },
});

/** `isFinal` forbids an automatic retry: it would be useless, or keep the member waiting for too long. */
export interface FailedQuery extends Error {
  isFinal?: boolean;
}

export const retryUpTo =
  (most: number) =>
  (failures: number, { isFinal }: FailedQuery) =>
    failures < most && !isFinal;

const queries = Object.entries(QUERIES) as [keyof typeof QUERIES, QueryRow][];

for (const [name, { staleTime, gcTime, retry }] of queries) {
  const times = { staleTime, gcTime, retry: retry && retryUpTo(retry) };
  queryClient.setQueryDefaults(queryKeys[name], times);
}

function hasData([name]: QueryKey, answer: unknown): boolean {
  const row: QueryRow | undefined = SHARED_QUERIES[name as keyof typeof SHARED_QUERIES];
  return row?.hasData?.(readRecord(answer).data) ?? true;
}

export class MissingData extends Error implements FailedQuery {
  readonly isFinal = true;
  constructor(readonly body: unknown) {
    super('La respuesta no trae lo que se pidió');
  }
}

/** For a query's function: an answer without its data is a failure, so nobody keeps it. */
export function withData<Answer extends { data: unknown }>(key: QueryKey, answer: Answer): Answer {
  if (hasData(key, answer)) return answer;
  throw new MissingData(answer.data);
}

/** The library's own time for a row that names none. */
const USUAL_GC_TIME = getTimeInMs({ minutes: 5 });

/** The library begins an answer's time anew with each start, and would keep it for weeks. */
function isOutdated(queryKey: QueryKey, answeredAt: number): boolean {
  const { gcTime = USUAL_GC_TIME } = queryClient.getQueryDefaults(queryKey);
  return Date.now() - answeredAt > gcTime;
}

/** Drops what has been kept long enough, and answers without their data, which earlier versions saved. */
function readSaved(text: string): PersistedClient {
  const saved: PersistedClient = JSON.parse(text);
  const queries = saved.clientState.queries.filter(
    ({ queryKey, state }) =>
      hasData(queryKey, state.data) && !isOutdated(queryKey, state.dataUpdatedAt),
  );
  return { ...saved, clientState: { ...saved.clientState, queries } };
}

/** The saved copy lies in the phone's plain store. */
export const asyncStoragePersister = createAsyncStoragePersister({
  storage: AsyncStorage,
  key: 'queryCache' satisfies StoredName,
  deserialize: readSaved,
});

export const exportQueries = (): DehydratedState => dehydrate(queryClient);

/** Calls back whenever an entry that holds an answer has changed in any way. */
export function onQueryUpdated(listener: () => void): () => void {
  return queryClient.getQueryCache().subscribe((event) => {
    if (event.type === 'updated' && event.query.state.status === 'success') listener();
  });
}

/** For the end of an account and the arrival of another member: nothing about the last one stays. */
export async function forgetPersonQueries(): Promise<void> {
  isForgetting = true;
  queryClient.removeQueries({
    predicate: ({ queryKey }) => aboutPersons.includes(String(queryKey[0])),
  });
  isForgetting = false;
  forgetPasswords();
  await asyncStoragePersister.removeClient();
}
