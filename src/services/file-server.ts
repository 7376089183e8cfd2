import { Base64 } from '@/core/base64';
import { EnvironmentConfig } from '@/core/environment';
import { addressConstant, GlobalData, type TextConstant } from '@/core/global-data';
import { readAt, readTexts } from '@/core/read';
import { setValueFromAsyncStorage } from '@/core/stored-values';
import { attachFile } from '@/platform/files';
import { callService, checkedService } from './call-service';
import type { Headers, ServiceResult } from './request-types';

const SUBMIT_TIMEOUT_MS = 50_000;

/** Links come from answers and from the store: only the file server's own may get its credentials. */
export function isFileServerLink(link: unknown): link is string {
  return (
    typeof link === 'string' &&
    URL.canParse(link) &&
    new URL(link).origin === new URL(EnvironmentConfig.URL_MFT_API).origin
  );
}

export function checkedLink(link: unknown): string {
  if (isFileServerLink(link)) return link;
  throw new Error('El enlace no es del servidor de archivos');
}

/** A form's link names the form, so all but the server is kept from monitoring. */
export function postToLink(link: string) {
  const { origin, pathname, search } = new URL(checkedLink(link));
  return { headers: 'bare', method: 'POST', url: origin, tail: pathname + search } as const;
}

/** Each kind of form has an account of its own, which the remote lists bring. */
export function basicCredentials(user: TextConstant, password: TextConstant) {
  const account = `${addressConstant(user)}:${addressConstant(password)}`;
  return { Authorization: `Basic ${Base64.btoa(account)}` };
}

export const fileServerCredentials = (account: '' | '_CONSULTAR_FACTURA') =>
  basicCredentials(
    `HEADER_MTF_USER_PAYLOAD_ID${account}`,
    `HEADER_MTF_PASSWORD_PAYLOAD_ID${account}`,
  );

export const attachmentCredentials = () => fileServerCredentials('');

/** A form that has been opened, with the links that lead to it. */
export function readForm(answer: unknown) {
  const form = readTexts(readAt(answer, 'data'), 'payloadId', 'uploadFileLink', 'submitFormLink');
  if (!form.uploadFileLink || !form.submitFormLink) throw new Error('El formulario no se abrió');
  return form;
}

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
    throw new Error('Unexpected error');
  }
}

export interface UploadEntry {
  content: { archivo: { uri: string; type: string } };
  /** The file's name on the server. */
  name: string;
}

async function uploadForm(entries: readonly UploadEntry[]): Promise<FormData> {
  const form = new FormData();
  for (const { content, name } of entries) {
    await attachFile(form, 'filess', { ...content.archivo, name });
  }
  return form;
}

/** The system itself writes the form's Content-Type, with its boundary. */
export async function uploadFilesMft(
  link: string,
  headers: Headers,
  entries: readonly UploadEntry[],
): Promise<ServiceResult> {
  return callService({
    ...postToLink(link),
    extraHeaders: headers,
    body: await uploadForm(entries),
    direct: true,
    timeout: null,
  });
}

export async function submitFilesMft(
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
