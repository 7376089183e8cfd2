import { compactDecrypt, importPKCS8 } from 'jose';
import type { Request } from './dispatch';
import { privateKey } from './envelope-keys';

const key = importPKCS8(privateKey, 'RSA-OAEP-256');

type Letter = {
  headers: Record<string, unknown>;
  payload: unknown;
  jwe: { jwe_st: string; jwe_method: string; jwe_endpoint: string };
};

const smallNames = (headers: Record<string, unknown>) =>
  Object.fromEntries(
    Object.entries(headers).map(([name, value]) => [name.toLowerCase(), String(value)]),
  );

/** Undoes the escaping of a whole address; one that was never escaped stays as it is. */
function unescaped(address: string) {
  try {
    return decodeURI(address);
  } catch {
    return address;
  }
}

/** The value of a JSON text; any other text stays one. */
export function parsed(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

/** Opens an encrypted request. Where it wants to go is only looked up here, never called. */
export async function openEnvelope(jwe: string): Promise<Request> {
  const { plaintext } = await compactDecrypt(jwe, await key, {
    keyManagementAlgorithms: ['RSA-OAEP-256'],
    contentEncryptionAlgorithms: ['A128GCM'],
  });
  const { headers, payload, jwe: letter }: Letter = JSON.parse(new TextDecoder().decode(plaintext));
  const whole = letter.jwe_method === 'GET' ? unescaped(letter.jwe_endpoint) : letter.jwe_endpoint;
  const origin = /^\w+:\/\/[^/]*/.exec(whole)?.[0] ?? '';
  const [path, ...search] = whole.slice(origin.length).split('?');
  return {
    method: letter.jwe_method,
    path: path.split('/'),
    query: Object.fromEntries(
      search
        .join('?')
        .split('&')
        .filter(Boolean)
        .map((pair) => [pair.split('=')[0], pair.split('=').slice(1).join('=')]),
    ),
    headers: smallNames(headers),
    payload: typeof payload === 'string' ? parsed(payload) : payload,
    origin,
    ticket: letter.jwe_st,
  };
}
