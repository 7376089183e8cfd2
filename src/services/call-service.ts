import { type HeaderSet, hasMemberToken, serviceHeaders } from './headers';
import { repeatRefused } from './repeat-refused';
import { sendRequest } from './request';
import type { Headers, SentResult, ServiceRequest, ServiceResult } from './request-types';
import type { Credential } from './tickets';

type Credentials = readonly [Credential, ...Credential[]];

export interface ServiceCall extends Omit<ServiceRequest, 'headers' | 'session' | 'isPublic'> {
  headers?: HeaderSet;
  /** Headers beside the set, or in place of one of its own. */
  extraHeaders?: Headers;
  /** A function makes the body anew for each repeat. */
  body?: unknown;
  /** What a 401 makes us forget before the repeat. */
  renews?: Credentials;
  /** The same for the first 401, where that is less. */
  firstRenews?: Credentials;
  /** What counts as a success, where that isn't status 200 alone. */
  succeeds?: (result: ServiceResult) => boolean;
}

/** Nobody has answered an order: it may have been carried out all the same. */
export class Unanswered extends Error {}

/** The statuses of a request that the service left unanswered: none, or one from a server on the way. */
const SILENT = [undefined, 502, 504];

const isUnanswered = ({ hasLeft, status }: SentResult) => hasLeft && SILENT.includes(status);

/**
 * The shape of all service functions: headers, request, and the repeat with fresh credentials. A call
 * with credentials of its own is never repeated.
 */
export async function callService(call: ServiceCall): Promise<ServiceResult> {
  const { headers = 'standard', extraHeaders, body, renews, firstRenews, ...request } = call;
  return repeatRefused(
    async (session) => {
      const sent = await serviceHeaders(headers, extraHeaders);
      const answer = await sendRequest({
        ...request,
        session,
        headers: sent,
        body: typeof body === 'function' ? await body() : body,
      });
      if (request.isOrder && isUnanswered(answer)) throw new Unanswered('Nadie respondió');
      const { ticket, status, dataBody } = answer;
      const credentials = { access_token: String(sent.Authorization), ticket_st: ticket };
      return {
        result: { status, dataBody },
        credentials: hasMemberToken(headers, extraHeaders) ? credentials : undefined,
      };
    },
    renews,
    firstRenews,
  );
}

type FailureText = string | ((result: ServiceResult) => string);

/** An answer that is no success, or none. */
export class RefusedCall extends Error {
  constructor(
    message: string,
    readonly result: ServiceResult,
  ) {
    super(message);
  }
}

/** The whole result; whatever is no success fails with the text, which may name the status. */
export async function checkedService(
  { succeeds = ({ status }) => status === 200, ...call }: ServiceCall,
  failure: FailureText = 'Status code invalid',
): Promise<ServiceResult> {
  const result = await callService(call);
  if (succeeds(result)) return result;
  throw new RefusedCall(typeof failure === 'string' ? failure : failure(result), result);
}

/** The answer's body alone. */
export async function readService(call: ServiceCall, failure?: FailureText): Promise<unknown> {
  return (await checkedService(call, failure)).dataBody;
}

export const invalidStatus = ({ status }: ServiceResult) => `Invalid status code: ${status}`;
export const unexpectedStatus = ({ status }: ServiceResult) => `Unexpected status code: ${status}`;

// biome-ignore lint/suspicious/noExplicitAny: on failure the payload is whatever the service reports
export type ServiceCallback = (payload: any, isError: boolean) => void;

/**
 * Tells the callback once how the work ended, and then the caller too. What the callback itself
 * throws is the caller's own and never counts as a failure of the work.
 */
export async function tellingOnce<T>(
  callback: ServiceCallback | undefined,
  work: () => Promise<T>,
  failurePayload: (error: unknown) => unknown = (error) => error,
): Promise<T> {
  let value: T;
  try {
    value = await work();
  } catch (error) {
    callback?.(failurePayload(error), true);
    throw error;
  }
  callback?.(value, false);
  return value;
}
