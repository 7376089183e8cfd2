/*
 * Sends proof documents to a file server and then submits the form they belong to. `SubirArchivo`
 * asks for a token, uploads to the stored links or, when these don't answer with 200, to fresh
 * ones, and submits the form to the link of the same pair. The links pass from one function to
 * another through AsyncStorage and are removed once the sending has ended, well or badly. The
 * files themselves lie in the outgoing folder just for the length of one upload.
 */
import { EnvironmentConfig } from '@/core/environment';
import { safeFileName } from '@/core/file-names';
import { GlobalData } from '@/core/global-data';
import {
  getMultipleValuesInAsyncStorage,
  removeValueFromAsyncStorage,
  setValueFromAsyncStorage,
} from '@/core/stored-values';
import { attachFile, folders, removeFile, writeFile } from '@/platform/files';
import { callService, checkedService } from '@/services/call-service';
import {
  fileServerCredentials,
  isFileServerLink,
  postToLink,
  readForm,
} from '@/services/file-server';
import type { Headers, ServiceResult } from '@/services/request-types';
import { getToken } from '@/services/tokens';
import type { PickedFile } from '@/shell/file-picker/picked-file';

const SUBMIT_TIMEOUT_MS = 50_000;

const attachmentCredentials = () => fileServerCredentials('');

/** Opens a form for attachments and stores its links. */
export async function getPayloadIdFileServer(): Promise<ServiceResult> {
  const { StringConstants: constants } = GlobalData;
  try {
    const result = await checkedService({
      headers: 'bare',
      url: EnvironmentConfig.URL_MFT_API + constants.SUB_URL_FILESERVER_PAYLOAD_ID,
      extraHeaders: attachmentCredentials(),
    });
    const { payloadId, uploadFileLink, submitFormLink } = readForm(result.dataBody);
    await setValueFromAsyncStorage(constants.KEY_PAYLOAD_ID_FILESERVER, payloadId);
    await setValueFromAsyncStorage(constants.KEY_UPLOAD_FILELINK_FILESERVER, uploadFileLink);
    await setValueFromAsyncStorage(constants.KEY_SUBMIT_FORMLINK_FILESERVER, submitFormLink);
    return result;
  } catch {
    // Whether the call, the reading of the form or the storing of a link fails, the caller gets
    // this one message and not the cause.
    throw new Error('Unexpected error');
  }
}

interface UploadEntry {
  content: { archivo: Pick<PickedFile, 'image' | 'type'> };
  /** The file's name on the server. */
  name: string;
}

/**
 * The path depends on the name alone, so the entries of one upload need different names.
 * `sendDocuments` sees to that by putting the file's position into each, as in "123_0.pdf" and
 * "123_1.pdf".
 */
const outgoing = ({ name }: UploadEntry) => `${folders.outgoing}/${safeFileName(name)}`;

/** A phone sends only what lies in a file: there it lies until the answer comes. */
async function attach(form: FormData, entry: UploadEntry): Promise<void> {
  const { image, type } = entry.content.archivo;
  await writeFile(outgoing(entry), image);
  await attachFile(form, 'filess', { uri: outgoing(entry), type, name: entry.name });
}

/** The system itself writes the form's Content-Type, with its boundary. */
async function uploadFilesMft(
  link: string,
  headers: Headers,
  entries: readonly UploadEntry[],
): Promise<ServiceResult> {
  const body = new FormData();
  try {
    for (const entry of entries) await attach(body, entry);
    // The `await` matters: with a bare `return` of the promise, `finally` would delete the files
    // while the upload is still reading them.
    return await callService({
      ...postToLink(link),
      extraHeaders: headers,
      body,
      direct: true,
      timeout: null,
    });
  } finally {
    // A file that can't be removed is passed over, so that it neither hides the server's answer
    // nor replaces the error that ended the upload.
    await Promise.all(entries.map((entry) => removeFile(outgoing(entry)).catch(() => {})));
  }
}

async function submitFilesMft(
  link: string,
  headers: Headers,
  form: object,
): Promise<ServiceResult> {
  return callService({
    ...postToLink(link),
    extraHeaders: headers,
    body: JSON.stringify(form),
    direct: true,
    timeout: SUBMIT_TIMEOUT_MS,
  });
}

/**
 * These two must equal the values of the constants under which `getPayloadIdFileServer` stores the
 * links. If they differed, `freshLinks` would find nothing and throw.
 */
const UPLOAD = 'upload_filelink_fileserver';
const SUBMIT = 'submit_formlink_fileserver';

/** The stored links, if there are both and they lead to the file server. */
async function getURLMftFilesFromAsyncStorage() {
  const stored = await getMultipleValuesInAsyncStorage([UPLOAD, SUBMIT]);
  const [urlUploadFileBinary, urlSubmitFileBinary] = [stored[UPLOAD], stored[SUBMIT]];
  return isFileServerLink(urlUploadFileBinary) && isFileServerLink(urlSubmitFileBinary)
    ? { urlUploadFileBinary, urlSubmitFileBinary }
    : undefined;
}

async function freshLinks() {
  await getPayloadIdFileServer();
  const links = await getURLMftFilesFromAsyncStorage();
  if (!links) throw new Error('Unexpected error');
  return links;
}

function check(result: ServiceResult): ServiceResult {
  // Even another success, such as 204, counts as a failure here.
  if (result.status === 200) return result;
  throw new Error(`Error en la carga de archivos. Estado de respuesta: ${result.status}`);
}

/** Uploads to the stored links; when they are refused, once more to fresh ones. */
async function upload(entries: readonly UploadEntry[]) {
  const credentials = attachmentCredentials();
  const stored = await getURLMftFilesFromAsyncStorage();
  if (stored) {
    const { status } = await uploadFilesMft(stored.urlUploadFileBinary, credentials, entries);
    // Only an answer with another status leads on to fresh links. An upload that throws ends the
    // whole sending.
    if (status === 200) return stored;
  }
  const links = await freshLinks();
  check(await uploadFilesMft(links.urlUploadFileBinary, credentials, entries));
  // The caller has to submit to the pair that took the files, which may no longer be the pair
  // stored at the start.
  return links;
}

/** Sends the files that belong to a change of the member's basic data. */
export async function SubirArchivo(entries: readonly UploadEntry[]): Promise<ServiceResult> {
  // This stands before the `try`, so a missing token leaves the stored links where they are.
  await getToken().catch(() => {
    throw new Error('No se pudo obtener el token.');
  });
  const { StringConstants: constants } = GlobalData;
  try {
    const links = await upload(entries);
    const form = {
      option: constants.OPTION_BODY_FILES_MFT,
      location: constants.LOCATION_MISDATOS_BODY_FILES_MFT,
      criteria: [constants.CRITERIA_BODY_FILES_MFT],
    };
    return check(await submitFilesMft(links.urlSubmitFileBinary, attachmentCredentials(), form));
  } finally {
    // Links serve one form, and they lapse.
    await removeValueFromAsyncStorage(UPLOAD);
    await removeValueFromAsyncStorage(SUBMIT);
  }
}
