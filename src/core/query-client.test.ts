/*
 * Runs the app's one query client against its persister and checks which answers are saved,
 * exported, restored and forgotten. The tests share that client and the storage: memory is emptied
 * after each of them, the storage is not. Those about restoring save first, then clear the memory,
 * so that whatever is found afterwards can only come from the saved copy.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import type { QueryKey } from '@tanstack/react-query';
import {
  persistQueryClientRestore,
  persistQueryClientSave,
  persistQueryClientSubscribe,
} from '@tanstack/react-query-persist-client';
import {
  asyncStoragePersister,
  exportQueries,
  forgetPersonQueries,
  onQueryUpdated,
  queryClient,
} from './query-client';
import { keyWithPassword, queryKeys } from './query-keys';

afterEach(() => queryClient.clear());

const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/**
 * With an empty password the key stays ['contactMethods', 'CC123']; any other password adds its
 * number at the end.
 */
const contactMethods = (password: string, queryFn: () => Promise<string>) =>
  queryClient.query({
    queryKey: keyWithPassword([...queryKeys.contactMethods, 'CC123'], password),
    queryFn,
  });

/**
 * Reads every entry of the storage, not just the query cache's, so a text that was saved under
 * another name would show up as well.
 */
async function savedText() {
  await persistQueryClientSave({ queryClient, persister: asyncStoragePersister });
  const entries = await AsyncStorage.multiGet(await AsyncStorage.getAllKeys());
  return JSON.stringify(entries);
}

it('gives an answer obtained with a password only to the same password', async () => {
  const ask = jest.fn(async () => 'mobile');
  await contactMethods('Clave.1', ask);
  await contactMethods('Clave.1', ask);
  expect(ask).toHaveBeenCalledTimes(1);
  // Another password and none at all each make a key of their own, so both ask again: 1 + 2 = 3
  // calls.
  await contactMethods('Clave.2', ask);
  await contactMethods('', ask);
  expect(ask).toHaveBeenCalledTimes(3);
});

it('saves and exports every answer but those obtained with a password', async () => {
  await contactMethods('Clave.1', async () => 'secret answer');
  await contactMethods('', async () => 'open answer');
  await queryClient.query({ queryKey: queryKeys.getFirestore, queryFn: async () => 'menu' });

  const exported = exportQueries();
  expect(exported.queries.map(({ queryKey, state }) => [queryKey, state.data])).toEqual([
    [['contactMethods', 'CC123'], 'open answer'],
    [['getFirestore'], 'menu'],
  ]);
  for (const text of [JSON.stringify(exported), await savedText()]) {
    expect(text).toContain('open answer');
    // Looks for the password as well as the answer: the key may carry only the number that stands
    // for it.
    expect(text).not.toMatch(/Clave|secret answer/);
  }
});

it('forgets what it knows about a person, on the disk too', async () => {
  const key = [...queryKeys.postCover, 'CC', 123];
  await queryClient.query({ queryKey: key, queryFn: async () => 'cover' });
  await queryClient.query({ queryKey: queryKeys.getDocumentTypes, queryFn: async () => 'CC' });
  await contactMethods('Clave.1', async () => 'mobile');
  // Shows that something was saved; without this, the empty storage below would prove nothing.
  expect(await savedText()).toContain('cover');

  await forgetPersonQueries();
  // The whole saved copy goes, with the document types in it, while the memory keeps those because
  // they are about nobody.
  expect(await AsyncStorage.getAllKeys()).toEqual([]);
  expect(
    queryClient
      .getQueryCache()
      .getAll()
      .map((query) => query.queryKey),
  ).toEqual([['getDocumentTypes']]);
});

it('takes back only answers with their data from what an earlier version has saved', async () => {
  // The second stays because an empty list of covers is still a list, and the last because its row
  // has no check. The others hold no records, a page in place of an answer, or a refusal with an
  // empty list.
  const entries: [QueryKey, unknown][] = [
    [queryKeys.getDocumentTypes, { data: {} }],
    [[...queryKeys.postCover, 'CC', 1], { data: { coverFamilyResponse: [] } }],
    [[...queryKeys.postCover, 'CC', 2], { data: '<!doctype html>' }],
    [[...queryKeys.contactMethods, 'CC1'], { data: { response: { responseCode: 500 }, data: [] } }],
    [[...queryKeys.getFirestore, 'menu'], { fields: {} }],
  ];
  // Puts the answers straight into the cache, past the check in withData that would refuse three
  // of them.
  for (const [key, answer] of entries) queryClient.setQueryData(key, answer);
  await savedText();
  queryClient.clear();
  await persistQueryClientRestore({ queryClient, persister: asyncStoragePersister });
  const restored = queryClient.getQueryCache().getAll();
  expect(restored.map(({ queryKey }) => queryKey)).toEqual([entries[1][0], entries[4][0]]);
});

it('takes back no answer that has outlived its time: a start does not begin it anew', async () => {
  // Ages in minutes on both sides of each limit: 60 for the location, and the usual 5 for the
  // patient, whose row names no gcTime.
  const minutes: [QueryKey, number][] = [
    [[...queryKeys.getLocationDetails, 4.6, -74], 59],
    [[...queryKeys.getLocationDetails, 4.7, -74], 61],
    [[...queryKeys.getPatient, 'CC', 1], 4],
    [[...queryKeys.getPatient, 'CC', 2], 6],
  ];
  for (const [key, age] of minutes) {
    queryClient.setQueryData(key, {}, { updatedAt: Date.now() - age * 60_000 });
  }
  await savedText();
  queryClient.clear();
  await persistQueryClientRestore({ queryClient, persister: asyncStoragePersister });
  const restored = queryClient.getQueryCache().getAll();
  expect(restored.map(({ queryKey }) => queryKey)).toEqual([minutes[0][0], minutes[2][0]]);
});

it('tells of every change to an answer, but not of a first failure', async () => {
  const heard = jest.fn();
  const stop = onQueryUpdated(heard);
  const ask = (queryFn: () => Promise<string>) =>
    queryClient.query({ queryKey: queryKeys.sendOtp, queryFn }).catch(() => {});
  // Leaves an entry whose status is "error", which the listener's filter passes over; the second
  // request turns the same entry into a success.
  await ask(() => Promise.reject(new Error('500')));
  // Gives callbacks that still wait a turn, so that a late call can't slip past the check.
  await new Promise(setImmediate);
  expect(heard).not.toHaveBeenCalled();
  await ask(async () => 'sent');
  await new Promise(setImmediate);
  expect(heard).toHaveBeenCalled();
  stop();
});

it('saves nothing about a person while it forgets him', async () => {
  // A save waits until a second has passed since the last one.
  await pause(1100);
  // Two entries are needed: removing the first sets off a save while the second is still in the
  // cache.
  for (const name of ['getPatient', 'getPatientContactInformation'] as const) {
    await queryClient.query({ queryKey: queryKeys[name], queryFn: async () => 'Elena' });
  }
  const stop = persistQueryClientSubscribe({ queryClient, persister: asyncStoragePersister });
  await forgetPersonQueries();
  // Time for a save begun during the removal to reach the storage before it is read.
  await pause(50);
  stop();
  expect(String(await AsyncStorage.getItem('queryCache'))).not.toMatch(/Elena/);
});
