import { Base64 } from '@/core/base64';
import { EnvironmentConfig } from '@/core/environment';
import { addressConstant, type TextConstant } from '@/core/global-data';
import { readAt, readTexts } from '@/core/read';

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

/** A form that has been opened, with the links that lead to it. */
export function readForm(answer: unknown) {
  const form = readTexts(readAt(answer, 'data'), 'payloadId', 'uploadFileLink', 'submitFormLink');
  if (!form.uploadFileLink || !form.submitFormLink) throw new Error('El formulario no se abrió');
  return form;
}
