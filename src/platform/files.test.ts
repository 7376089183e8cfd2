import { phone } from '../../test/device';
import { copyFile, downloadFile, folders, readFile } from './files';

const answer = (body: string, status = 200) => jest.fn(async () => new Response(body, { status }));

it('x', async () => {
  global.fetch = answer('%PDF-1.7 and more', 404);
  const path = `${folders.cache}/a b.pdf`;
  await expect(downloadFile({ url: 'https://x.test/a', path })).resolves.toBe(404);
  expect(atob(await readFile('file:///cache/a%20b.pdf', 4))).toBe('%PDF');
  await copyFile(path, `${folders.downloads}/b.pdf`);
  expect([...phone.files.keys()]).toEqual([path, '/documents/b.pdf']);
});
