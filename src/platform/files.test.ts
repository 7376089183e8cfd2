import { Platform } from 'react-native';
import { phone } from '../../test/device';
import { copyFile, downloadFile, folders, readFile, removeCopies, writeFile } from './files';
import { pickDocument, pickPicture } from './pickers';

it('tells the status of a download, and reads its beginning by path or by address', async () => {
  global.fetch = jest.fn(async () => new Response('%PDF-1.7 …', { status: 404 }));
  const path = `${folders.cache}/mi factura.pdf`;
  await expect(downloadFile({ url: 'https://files.test/1', path })).resolves.toBe(404);
  expect(atob(await readFile(path, 4))).toBe('%PDF');
  expect(atob(await readFile('file:///cache/mi%20factura.pdf', 4))).toBe('%PDF');
  await copyFile(path, `${folders.downloads}/1.pdf`);
  expect([...phone.files.keys()]).toEqual([path, '/documents/1.pdf']);
});

it('ends a download that takes too long', async () => {
  global.fetch = jest.fn(
    (_url, init) =>
      new Promise<Response>((_, reject) => {
        init?.signal?.addEventListener('abort', () => reject(new Error('canceled')));
      }),
  );
  const aborter = new AbortController();
  const download = downloadFile({
    url: 'https://files.test/1',
    path: '/x',
    signal: aborter.signal,
  });
  aborter.abort();
  await expect(download).rejects.toThrow('canceled');
});

it('puts a copy into the shared folder where Android lets no path into it', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(29);
  await writeFile(`${folders.cache}/1`, btoa('%PDF'));
  await copyFile(`${folders.cache}/1`, `${folders.downloads}/factura.pdf`);
  await writeFile(`${folders.downloads}/carné.png`, btoa('png'));
  jest.restoreAllMocks();
  expect([...phone.files.keys()].filter((path) => path.startsWith('/shared'))).toEqual([
    '/shared/Download/factura.pdf',
    '/shared/Download/carné.png',
  ]);
});

it('measures a document about which nobody tells anything, and leaves no copy of it', async () => {
  phone.files.set('/cache/mi factura.pdf', btoa('%PDF'));
  const uri = 'file:///cache/mi%20factura.pdf';
  phone.document = { uri, name: 'mi factura.pdf', size: null, type: null };
  const document = await pickDocument(['application/pdf'], 4);
  expect(document).toMatchObject({ size: 4, type: '', base64: btoa('%PDF') });
  expect(phone.files.size).toBe(0);
});

it('scales a large photograph down and leaves a smaller picture as it is, and no copy', async () => {
  const picture = { uri: '/cache/foto.png', name: 'foto.png', type: 'image/png', size: 3 };
  phone.files.set(picture.uri, btoa('png'));
  phone.picture = { ...picture, width: 2000, height: 1000 };
  await expect(pickPicture()).resolves.toMatchObject({ base64: btoa('png'), size: 3, width: 2000 });
  expect(phone.files.size).toBe(0);
  phone.files.set(picture.uri, btoa('png')).set(`${picture.uri}#resized`, btoa('small'));
  phone.picture = { ...picture, width: 3000, height: 4000, type: 'image/jpeg' };
  await expect(pickPicture()).resolves.toMatchObject({ height: 2000, base64: btoa('small') });
  expect(phone.files.size).toBe(0);
  phone.picture = null;
  await expect(pickPicture()).resolves.toBeNull();
});

it('never takes away what lies anywhere else than in the cache', async () => {
  phone.files.set('/gallery/foto.png', btoa('png'));
  phone.picture = {
    uri: '/gallery/foto.png',
    name: null,
    type: 'image/png',
    width: 4,
    height: 3,
    size: 3,
  };
  await pickPicture();
  expect([...phone.files.keys()]).toEqual(['/gallery/foto.png']);
});

it('removes the copies that an application closed in the middle has left, and nothing else', async () => {
  const copies = ['Camera/1.jpg', 'DocumentPicker/1.pdf', 'Outgoing/58_0.pdf'];
  const others = ['/cache/WebView/1', '/documents/factura.pdf'];
  for (const path of [...copies.map((name) => `/cache/${name}`), ...others]) {
    phone.files.set(path, btoa('%PDF'));
  }
  await removeCopies();
  expect([...phone.files.keys()]).toEqual(others);
});
