import { Base64 } from '@/core/base64';
import { EnvironmentConfig } from '@/core/environment';
import { addressConstant, type TextConstant } from '@/core/global-data';
import { readAt, readText } from '@/core/read';

/** What the file server has named in its answers since the application started. */
const namedLinks = new Set<string>();

const fileServer = () => new URL(EnvironmentConfig.URL_MFT_API);

/**
 * Whether a link may get the file server's credentials. The server may lead to another host, but hosted
 * pages can write into the store: a link from there must have been named by the server itself.
 */
export function isFileServerLink(link: unknown): link is string {
  if (typeof link !== 'string' || !URL.canParse(link)) return false;
  return namedLinks.has(link) || new URL(link).origin === fileServer().origin;
}

function checkedLink(link: unknown): string {
  if (isFileServerLink(link)) return link;
  throw new Error('El enlace no es del servidor de archivos');
}

/** A link in the `data` of an answer from the file server. */
export function readLink(answer: unknown, ...path: (string | number)[]): string {
  const link = readText(readAt(answer, 'data', ...path));
  if (URL.canParse(link) && new URL(link).protocol === fileServer().protocol) namedLinks.add(link);
  return checkedLink(link);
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
export const readForm = (answer: unknown) => ({
  payloadId: readText(readAt(answer, 'data', 'payloadId')),
  uploadFileLink: readLink(answer, 'uploadFileLink'),
  submitFormLink: readLink(answer, 'submitFormLink'),
});
