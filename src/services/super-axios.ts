import { GlobalData } from '@/core/global-data';
import type { FailedQuery } from '@/core/query-client';
import { generateJWE } from './encryption/generate-jwe';
import { repeatRefused } from './repeat-refused';
import type { Headers } from './request-types';
import { getTokenST, SessionOver, stayInSession } from './tickets';
import { followPatience, withTimeLimit } from './time-limit';
import { getToken } from './tokens';
import { refuseWebPage } from './web-page-answer';

const TIMEOUT_MS = 40_000;

interface SuperAxiosOptions {
  /** Through the encrypted envelope and the middleware. */
  useJwe?: boolean;
  useBearer?: boolean;
  /**
   * For requests before login. Ignores a session left on the phone: its end would abort them.
   */
  isPublic?: boolean;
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
  data: unknown;
}

class ClientError extends Error {
  constructor(readonly response: ClientResponse) {
    super(`Request failed with status code ${response.status}`);
  }
}

function toClientResponse(response: Response, text: string): ClientResponse {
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

/** The client of the cached queries, and of what hosted pages ask for. It fails for every status but 2xx. */
export function superAxios(options: SuperAxiosOptions = {}) {
  const { useJwe = true, useBearer = true, isPublic = false } = options;

  async function attempt(
    method: 'GET' | 'POST' | 'PUT',
    url: string,
    data: unknown,
    { headers = {}, signal }: RequestOptions,
    session: string | null,
  ) {
    const ticket = useJwe && !isPublic ? await getTokenST() : undefined;
    const authorization = useBearer ? await getToken({ isPublic }) : undefined;
    const sent: Headers = authorization ? { ...headers, Authorization: authorization } : headers;
    const payload = data as object | string | undefined;
    const envelope =
      useJwe && (await generateJWE({ url, method, headers: sent, payload, jwe_st: ticket }));
    if (!isPublic) await stayInSession(session);
    const result = await withTimeLimit(TIMEOUT_MS, async (limit) => {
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
      const response = await answer;
      const text = await response.text();
      if (envelope) refuseWebPage(response, text);
      return toClientResponse(response, text);
    });
    if (!isPublic) await stayInSession(session);
    const credentials = { access_token: authorization, ticket_st: ticket };
    return { result, credentials: useBearer ? credentials : undefined };
  }

  async function send(
    method: 'GET' | 'POST' | 'PUT',
    url: string,
    data: unknown,
    request: RequestOptions = {},
  ): Promise<ClientResponse> {
    const isPatient = followPatience();
    try {
      const response = await repeatRefused((session) =>
        attempt(method, url, data, request, session),
      );
      if (response.status >= 200 && response.status < 300) return response;
      throw new ClientError(response);
    } catch (error) {
      const isRefused = error instanceof ClientError && error.response.status === 401;
      const isFinal = isRefused || error instanceof SessionOver || !isPatient();
      throw Object.assign(error as FailedQuery, { isFinal });
    }
  }

  return {
    get: (url: string, options?: RequestOptions) => send('GET', url, undefined, options),
    post: (url: string, data: unknown, options?: RequestOptions) =>
      send('POST', url, data, options),
    put: (url: string, data: unknown, options?: RequestOptions) => send('PUT', url, data, options),
  };
}
