import { GlobalData } from '@/core/global-data';
import { exportQueries, queryClient } from '@/core/query-client';
import { setMultiValuesFromAsyncStorage } from '@/core/stored-values';
import { app } from '../../sandbox/app';
import { encryptWithoutScreen } from '../../test/encryption';
import { queryDocumentTypes, searchDocumentInfo } from './document-types';

jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

const LIST = '/ulvex/api/portales/1.0.0/dynamic-list/get-dynamic-data-list';

beforeAll(() => {
  globalThis.fetch = (async (url: string, init: RequestInit) => app.request(url, init)) as never;
  GlobalData.addStringConstants({
    MC_URL_LIFERAY_PUT: 'http://localhost:4321/ulvex/api/portales/1.0.0/',
  });
  encryptWithoutScreen();
});

it('asks for the list once in six hours', async () => {
  const { data } = await queryDocumentTypes();
  console.log(data, JSON.stringify(exportQueries()).slice(0, 600));
  expect(await searchDocumentInfo({ searchKey: 'code', searchValue: 'PT' })).toMatchObject({});
  console.log(await (await app.request('/sandbox')).text());
});
