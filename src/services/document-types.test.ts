/*
 * Checks the cached list of document types: how often it is requested, what its saved and exported
 * copies contain, and who hears of a failure. The tests go through the real query client and count
 * the requests that reached the sandbox.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { persistQueryClientSave } from '@tanstack/react-query-persist-client';
import { asyncStoragePersister, exportQueries, queryClient } from '@/core/query-client';
import { getValueFromAsyncStorage } from '@/core/stored-values';
import { requestsTo, signIn, steer, useSandbox } from '../../test/sandbox';
import { prefetchDocumentTypes, queryDocumentTypes, searchDocumentInfo } from './document-types';

useSandbox();

test('the list is asked for once in six hours', async () => {
  // This fills the cache; the query and both searches below must then add no request.
  await prefetchDocumentTypes();
  expect((await queryDocumentTypes()).data).toHaveLength(15);
  expect(await searchDocumentInfo({ searchKey: 'code', searchValue: 'PE' })).toMatchObject({
    idSM: 13,
  });
  expect(await searchDocumentInfo({ searchKey: 'label', searchValue: 'Otro' })).toBeUndefined();

  const [request, ...more] = await requestsTo('TiposDocumento');
  expect(more).toEqual([]);
  expect(request.headers).toMatchObject({ idusuario: 'usuarioApp', ipaddress: '10.0.0.7' });
  expect(request.headers.fechapeticion).toMatch(/^\d{13}$/);

  const sevenHours = 7 * 60 * 60 * 1000;
  // Only the next reading of the clock is seven hours ahead. That is enough for the cached list to
  // count as too old, so a second request follows.
  jest.spyOn(Date, 'now').mockReturnValueOnce(Date.now() + sevenHours);
  await queryDocumentTypes();
  expect(await requestsTo('TiposDocumento')).toHaveLength(2);
});

test('neither the saved copy nor what pages receive holds a credential', async () => {
  await signIn('10100001');
  await queryDocumentTypes();
  const ticket = await getValueFromAsyncStorage<string>('ticket_tgt');
  await persistQueryClientSave({ queryClient, persister: asyncStoragePersister });
  for (const text of [await AsyncStorage.getItem('queryCache'), JSON.stringify(exportQueries())]) {
    // Shows that the list really is in the text; otherwise the checks below would pass on an empty
    // copy.
    expect(text).toContain('Cédula');
    expect(text).not.toContain(ticket);
    expect(text).not.toMatch(/Bearer|TGT|"ST-|Sandbox\.2026/);
  }
});

test('a failure reaches those who wait for the list, not those who fetch it ahead', async () => {
  await steer({ rule: { match: 'TiposDocumento', do: 'status', status: 500, times: 0 } });
  // Both calls run the same query, but only the prefetch swallows its error.
  await expect(prefetchDocumentTypes()).resolves.toBeUndefined();
  await expect(queryDocumentTypes()).rejects.toThrow('500');
});
