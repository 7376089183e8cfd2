import { settings } from '@/core/settings';
import { getValueFromAsyncStorage, setMultiValuesFromAsyncStorage } from '@/core/stored-values';
import { getPayloadIdFileServer } from '@/services/file-server';
import { requestsTo, signIn, steer, useSandbox } from '../../../../test/sandbox';
import { SubirArchivo } from './attachments';

useSandbox();

const FILES = [
  { name: '58_0.pdf', content: { archivo: { uri: 'file:///a.pdf', type: 'application/pdf' } } },
];

const store = (upload: string, submit: string) =>
  setMultiValuesFromAsyncStorage({
    upload_filelink_fileserver: upload,
    submit_formlink_fileserver: submit,
  });

const steps = async () =>
  (await requestsTo('/mft/')).map(({ path, status }) => `${path.split('/').at(-1)} ${status}`);

beforeEach(() => signIn('10100001'));

it('uses the links of a form that is open already, and forgets them', async () => {
  await getPayloadIdFileServer();
  expect((await SubirArchivo(FILES)).status).toBe(200);
  expect(await steps()).toEqual(['payload 200', 'upload 200', 'submit 200']);
  expect(await getValueFromAsyncStorage('upload_filelink_fileserver')).toBeNull();
  expect(await getValueFromAsyncStorage('submit_formlink_fileserver')).toBeNull();
  await SubirArchivo(FILES);
  expect(await steps()).toHaveLength(6);
});

it('fetches new links once when the stored ones have lapsed', async () => {
  const form = `${settings.fileTransferUrl}/forms/99`;
  await store(`${form}/upload`, `${form}/submit`);
  await SubirArchivo(FILES);
  expect(await steps()).toEqual(['upload 410', 'payload 200', 'upload 200', 'submit 200']);
});

it('sends nothing to a stored link of another server', async () => {
  await store('https://elsewhere.test/upload', 'https://elsewhere.test/submit');
  await SubirArchivo(FILES);
  expect(await steps()).toEqual(['payload 200', 'upload 200', 'submit 200']);
});

it('says with which status the server refused the files', async () => {
  await steer({ rule: { match: '/upload', do: 'status', status: 413 } });
  const message = 'Error en la carga de archivos. Estado de respuesta: 413';
  await expect(SubirArchivo(FILES)).rejects.toThrow(message);
  await steer({ rule: { match: '/payload', do: 'status', status: 500 } });
  await expect(SubirArchivo(FILES)).rejects.toThrow('Unexpected error');
});
