import { GlobalData } from '@/core/global-data';
import { getMultipleValuesInAsyncStorage, removeValueFromAsyncStorage } from '@/core/stored-values';
import {
  attachmentCredentials,
  getPayloadIdFileServer,
  isFileServerLink,
  submitFilesMft,
  type UploadEntry,
  uploadFilesMft,
} from '@/services/file-server';
import type { ServiceResult } from '@/services/request-types';
import { getToken } from '@/services/tokens';

const UPLOAD = 'upload_filelink_fileserver';
const SUBMIT = 'submit_formlink_fileserver';

/** Both or nothing, and only links of the file server's own. */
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
  if (result.status === 200) return result;
  throw new Error(`Error en la carga de archivos. Estado de respuesta: ${result.status}`);
}

/** Uploads to the stored links; when they are refused, once more to fresh ones. */
async function upload(entries: readonly UploadEntry[]) {
  const credentials = attachmentCredentials();
  const stored = await getURLMftFilesFromAsyncStorage();
  if (stored) {
    const { status } = await uploadFilesMft(stored.urlUploadFileBinary, credentials, entries);
    if (status === 200) return stored;
  }
  const links = await freshLinks();
  check(await uploadFilesMft(links.urlUploadFileBinary, credentials, entries));
  return links;
}

/** Sends the files that belong to a change of the member's basic data. */
export async function SubirArchivo(entries: readonly UploadEntry[]): Promise<ServiceResult> {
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
