import { settings } from '@/core/settings';
import { getValueFromAsyncStorage, setMultiValuesFromAsyncStorage } from '@/core/stored-values';
import { phone } from '../../../../test/device';
import { requestsTo, signIn, steer, useSandbox } from '../../../../test/sandbox';
import { getPayloadIdFileServer, SubirArchivo } from './attachments';

useSandbox();

const FILES = [
  { name: '58_0.pdf', content: { archivo: { image: btoa('%PDF'), type: 'application/pdf' } } },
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

it.each(['http://elsewhere.test', `${settings.gatewayUrl}@elsewhere.test`])(
  'sends nothing to a stored link of another server: %s',
  async (server) => {
    await store(`${server}/upload`, `${server}/submit`);
    await SubirArchivo(FILES);
    expect(await steps()).toEqual(['payload 200', 'upload 200', 'submit 200']);
  },
);

it('says with which status the server refused the files', async () => {
  await steer({ rule: { match: '/upload', do: 'status', status: 413 } });
  const message = 'Error en la carga de archivos. Estado de respuesta: 413';
  await expect(SubirArchivo(FILES)).rejects.toThrow(message);
  await steer({ rule: { match: '/payload', do: 'status', status: 500 } });
  await expect(SubirArchivo(FILES)).rejects.toThrow('Unexpected error');
});

it('sends all attachments in one form, in order and under one name, and leaves none', async () => {
  const names = ['a.pdf', 'b.pdf', 'c.pdf'];
  const type = 'application/pdf';
  const uri = (name: string) => `/cache/Outgoing/${name}`;
  const append = jest.spyOn(FormData.prototype, 'append');
  const write = jest.spyOn(phone.files, 'set');
  await SubirArchivo(names.map((name) => ({ name, content: { archivo: { image: name, type } } })));
  expect(write.mock.calls).toEqual(names.map((name) => [uri(name), name]));
  expect(append.mock.calls).toEqual(
    names.map((name) => ['filess', { uri: uri(name), type, name }]),
  );
  expect(phone.files.size).toBe(0);
  append.mockRestore();
  const [form, upload] = await requestsTo('/mft/');
  expect([form.direct, upload.direct]).toEqual([false, true]);
  // The boundary is in the type that the system writes.
  expect(upload.headers['content-type']).not.toBe('multipart/form-data');
});
