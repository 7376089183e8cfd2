/*
 * Brings a change to the back office in requests that depend on their order.
 * playMftLoadAuthorizations opens a form and stores its links, fileMftAuthorizations posts a
 * document to the upload link, and submitMftAuthorizations posts the request itself and returns
 * the case number. The links travel between them in stored values, under the same keys each time,
 * so opening another form replaces the links of the one before.
 */
import { EnvironmentConfig } from '@/core/environment';
import { GlobalData } from '@/core/global-data';
import { readAt, readText } from '@/core/read';
import type { StoredName } from '@/core/stored-names';
import { getValueFromAsyncStorage, setMultiValuesFromAsyncStorage } from '@/core/stored-values';
import { checkedService, readService, unexpectedStatus } from '@/services/call-service';
import { basicCredentials, postToLink, readForm } from '@/services/file-server';
import type { ServiceResult } from '@/services/request-types';

const constants = () => GlobalData.StringConstants;

const credentials = () =>
  basicCredentials(
    'HEADER_MFT_USER_PAYLOAD_AUTHORIZATION',
    'HEADER_MFT_PASSWORD_PAYLOAD_AUTHORIZATION',
  );

/**
 * Reads the link at the moment of use, so playMftLoadAuthorizations must have finished before.
 */
const toStoredLink = async (key: StoredName) => ({
  ...postToLink((await getValueFromAsyncStorage<string>(key)) ?? ''),
  extraHeaders: credentials(),
});

/** Opens a form for one change and stores its links. */
export async function playMftLoadAuthorizations(): Promise<ServiceResult> {
  const { URL_CONECTOR_ULVEX_MFT, KEY_PAYLOAD_ID, KEY_UPLOAD_LINK, KEY_SUBMIT_LINK } = constants();
  const result = await checkedService(
    {
      headers: 'bare',
      url: EnvironmentConfig.URL_MFT_API + URL_CONECTOR_ULVEX_MFT,
      extraHeaders: credentials(),
      direct: true,
    },
    unexpectedStatus,
  );
  const { payloadId, uploadFileLink, submitFormLink } = readForm(result.dataBody);
  // Awaited, so that the links are in place when the caller goes on to the upload.
  await setMultiValuesFromAsyncStorage({
    [KEY_PAYLOAD_ID]: payloadId,
    [KEY_UPLOAD_LINK]: uploadFileLink,
    [KEY_SUBMIT_LINK]: submitFormLink,
  });
  return result;
}

/** The system itself writes the form's Content-Type, with its boundary. */
export async function fileMftAuthorizations(form: FormData): Promise<void> {
  const link = await toStoredLink(constants().KEY_UPLOAD_LINK);
  await checkedService({ ...link, body: form, direct: true }, unexpectedStatus);
}

/** Opens the back office's case, and tells its number; without one there is no case. */
export async function submitMftAuthorizations(request: object): Promise<string> {
  const link = await toStoredLink(constants().KEY_SUBMIT_LINK);
  const answer = await readService({ ...link, body: request, isOrder: true }, unexpectedStatus);
  // The number is what stands before the first semicolon: "98765;abc" gives "98765", and a text
  // without a semicolon is taken whole. Empty text gives an empty number, which is refused below.
  const [number] = readText(readAt(answer, 'data', 'message')).split(';');
  if (!number) throw new Error('The back office has opened no case');
  return number;
}
