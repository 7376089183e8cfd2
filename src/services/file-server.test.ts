/*
 * Checks two promises of the upload: that several attachments travel in a single request, and that
 * a link to a foreign server is refused before anything is sent.
 */
import { settings } from '@/core/settings';
import { requestsTo, useSandbox } from '../../test/sandbox';
import {
  attachmentCredentials,
  getPayloadIdFileServer,
  readForm,
  uploadFilesMft,
} from './file-server';

useSandbox();

const entry = (name: string) => ({
  name,
  content: { archivo: { uri: `/cache/${name}`, type: 'application/pdf' } },
});

it('sends all attachments in one form, in order and under one name', async () => {
  const { uploadFileLink } = readForm((await getPayloadIdFileServer()).dataBody);
  const names = ['a.pdf', 'b.pdf', 'c.pdf'];
  // Records the calls and adds nothing to the form, so the parts can be compared as plain objects.
  const append = jest.spyOn(FormData.prototype, 'append').mockImplementation(() => {});
  await uploadFilesMft(uploadFileLink, attachmentCredentials(), names.map(entry));
  expect(append.mock.calls).toEqual(
    names.map((name) => ['filess', { uri: `/cache/${name}`, type: 'application/pdf', name }]),
  );
  append.mockRestore();
  // One request opens the form and one uploads; an empty `more` shows that the three files did not
  // go separately.
  const [form, upload, ...more] = await requestsTo('/mft/');
  expect([form.direct, upload.direct, more]).toEqual([false, true, []]);
  // The boundary is in the type that the system writes.
  expect(upload.headers['content-type']).not.toBe('multipart/form-data');
});

it('sends neither credentials nor documents to another server', async () => {
  // In the second link the gateway's address, if it has no path, is only user information before
  // the @: the host is files.test.
  for (const link of ['https://files.test/upload', `${settings.gatewayUrl}@files.test/mft/1`, '']) {
    await expect(uploadFilesMft(link, attachmentCredentials(), [entry('a.pdf')])).rejects.toThrow();
  }
  expect(await requestsTo('')).toEqual([]);
});
