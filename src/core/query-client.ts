import AsyncStorage from '@react-native-async-storage/async-storage';
import { createAsyncStoragePersister } from '@tanstack/query-async-storage-persister';
import { type DehydratedState, dehydrate, type Query, QueryClient } from '@tanstack/react-query';
import { forgetPasswords, isObtainedWithPassword, queryKeys, SHARED_QUERIES } from './query-keys';

const aboutPersons: readonly string[] = Object.entries(SHARED_QUERIES)
  .filter(([, query]) => 'aboutPerson' in query)
  .map(([name]) => name);

/** Each answer that goes has the others saved anew: none about the same person may be among them. */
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

const sharedQueries = Object.entries(SHARED_QUERIES) as Array<
  [keyof typeof SHARED_QUERIES, { aboutPerson?: true }]
>;

for (const [name, { aboutPerson, ...times }] of sharedQueries) {
  queryClient.setQueryDefaults(queryKeys[name], times);
}

/** The saved copy lies in the phone's plain store. */
export const asyncStoragePersister = createAsyncStoragePersister({
  storage: AsyncStorage,
  key: 'queryCache',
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
