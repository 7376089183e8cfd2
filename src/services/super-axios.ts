import { GlobalData } from '@/core/global-data';
import { generateJWE } from './encryption/generate-jwe';
import type { Headers, ServiceBody } from './request';
import { forgetCredential, getTokenST } from './tickets';
import { withTimeLimit } from './time-limit';
import { getToken } from './tokens';

const TIMEOUT_MS = 40_000;

interface SuperAxiosOptions {
  /** Through the encrypted envelope and the middleware. */
  useJwe?: boolean;
  useBearer?: boolean;
}

interface RequestOptions {
  headers?: Headers;
  signal?: AbortSignal;
}

/** Holds nothing of the request: it goes into the query cache, to disk and to hosted pages. */
interface ClientResponse {
  status: number;
  statusText: string;
  headers: Record<string, string>;
  data: ServiceBody;
}

class ClientError extends Error {
  constructor(readonly response: ClientResponse) {
    super(`Request failed with status code ${response.status}`);
  }
}

async function readResponse(response: Response): Promise<ClientResponse> {
  const text = await response.text();
  const headers: Record<string, string> = {};
  response.headers.forEach((value, name) => {
    // A phone shows the cookies too, and one of them may be a session.
    if (name !== 'set-cookie') headers[name] = value;
  });
  const { status, statusText } = response;
  try {
    return { status, statusText, headers, data: JSON.parse(text) };
  } catch {
    return { status, statusText, headers, data: text };
  }
}

/**
 * The client of the cached queries: it fails for every status but 2xx and never repeats a request.
 * A query's own retries do, and find the refused credentials gone.
 */
export function superAxios({ useJwe = true, useBearer = true }: SuperAxiosOptions = {}) {
  async function send(
    method: 'GET' | 'POST' | 'PUT',
    url: string,
    data: unknown,
    { headers = {}, signal }: RequestOptions = {},
  ): Promise<ClientResponse> {
    const ticket = useJwe ? await getTokenST() : undefined;
    const authorization = useBearer ? await getToken() : undefined;
    const sent: Headers = authorization ? { ...headers, Authorization: authorization } : headers;
    const payload = data as object | string | undefined;
    const envelope =
      useJwe && (await generateJWE({ url, method, headers: sent, payload, jwe_st: ticket }));
    const response = await withTimeLimit(TIMEOUT_MS, async (limit) => {
      if (signal?.aborted) limit.abort();
      signal?.addEventListener('abort', () => limit.abort());
      const answer = envelope
        ? fetch(GlobalData.StringConstants.MIDDLEWARE_URL, {
            method: 'POST',
            headers: { 'Content-Type': 'text/plain' },
            body: envelope,
            credentials: 'omit',
            signal: limit.signal,
          })
        : fetch(url, {
            method,
            headers: sent as HeadersInit,
            body: typeof payload === 'object' ? JSON.stringify(payload) : payload,
            signal: limit.signal,
          });
      return readResponse(await answer);
    });
    if (response.status >= 200 && response.status < 300) return response;
    if (response.status === 401) {
      await forgetCredential('ticket_st', ticket);
      await forgetCredential('access_token', authorization);
    }
    throw new ClientError(response);
  }

  return {
    get: (url: string, options?: RequestOptions) => send('GET', url, undefined, options),
    post: (url: string, data: unknown, options?: RequestOptions) =>
      send('POST', url, data, options),
    put: (url: string, data: unknown, options?: RequestOptions) => send('PUT', url, data, options),
  };
}
