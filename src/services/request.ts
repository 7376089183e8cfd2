import { followMember } from '@/core/current-session';
import { convertFormUrlEncodedToJson } from '@/core/form-text';
import { GlobalData } from '@/core/global-data';
import { isOffline } from '@/platform/connection';
import { reportMetric, trackRequest } from '@/platform/monitoring';
import { diagnose, replacedAnswer } from './diagnostics';
import { generateJWE } from './encryption/generate-jwe';
import type { Headers, SentResult, ServiceRequest, ServiceResult } from './request-types';
import { getTokenST, stayInSession } from './tickets';
import { withTimeLimit } from './time-limit';
import { refuseWebPage } from './web-page-answer';

const DEFAULT_TIMEOUT_MS = 40_000;
const UNREACHABLE = 'https://unavailable.invalid/';

async function send(
  request: ServiceRequest & { method: string; headers: Headers },
  signal: AbortSignal,
  result: SentResult,
): Promise<Response> {
  const { url, tail = '', method, headers, direct, isOrder, session = null } = request;
  const { CONTENT_TYPE_URLENCODE, MIDDLEWARE_URL } = GlobalData.StringConstants;
  const whole = GlobalData.specialFeatures.unavailability ? UNREACHABLE : url + tail;
  const address = method === 'GET' ? encodeURI(whole) : whole;
  const body = method === 'GET' || method === 'HEAD' ? undefined : request.body;
  const depart = async (to: string, init: RequestInit) => {
    // Offline an order fails before it leaves: the member may safely give it again.
    if (isOrder && (await isOffline())) throw new Error('No hay conexión');
    await stayInSession(session);
    result.hasLeft = true;
    return fetch(to, { ...init, signal });
  };
  if (direct) {
    return depart(address, { method, headers: headers as HeadersInit, body: body as BodyInit });
  }
  const isForm = headers['Content-Type'] === CONTENT_TYPE_URLENCODE;
  const started = Date.now();
  result.ticket = request.isPublic ? undefined : await getTokenST();
  const hadTicket = Date.now();
  const envelope = await generateJWE({
    url: address,
    method,
    headers,
    payload: isForm ? convertFormUrlEncodedToJson(String(body)) : (body as object | string),
    jwe_st: result.ticket,
  });
  const hadEnvelope = Date.now();
  reportMetric(`Time in ms for generate the JWE to service: ${url}`, hadEnvelope - hadTicket);
  const response = await depart(MIDDLEWARE_URL, {
    method: 'POST',
    headers: { 'Content-Type': 'text/plain' },
    body: envelope,
  });
  result.moments = [started, hadTicket, hadEnvelope, Date.now()];
  return response;
}

/** As `service_method`, and tells how the request travelled. */
export async function sendRequest(request: ServiceRequest): Promise<SentResult> {
  const { method = 'GET', headers = {}, direct = false, timeout = DEFAULT_TIMEOUT_MS } = request;
  const tracker = trackRequest(request.url, { method, withMiddleware: !direct, headers });
  const result: SentResult = { dataBody: {} };
  const isSameMember = request.outlivesSession ? followMember() : undefined;
  try {
    const replaced = await replacedAnswer(request);
    if (replaced) return replaced;
    await withTimeLimit(timeout, async ({ signal }) => {
      const response = await send({ ...request, method, headers }, signal, result);
      tracker.response(response.status, response.headers);
      const text = await response.text();
      result.text = text;
      // Some file servers answer with markup of their own, but no service answers an order so.
      if (!direct || request.isOrder) refuseWebPage(response, text);
      await stayInSession(request.session ?? null, isSameMember);
      // The status counts only once the whole answer has come.
      result.status = response.status;
      result.dataBody = JSON.parse(text);
    });
    return await diagnose(request, result);
  } catch (error) {
    tracker.error(error as Error);
    return await diagnose(request, { ...result, dataBody: {} }, error as Error);
  } finally {
    tracker.done();
  }
}

/**
 * The request behind nearly every call to the back end. Never throws, not even without an answer: check
 * `status`.
 */
export async function service_method(request: ServiceRequest): Promise<ServiceResult> {
  const { status, dataBody } = await sendRequest(request);
  return { status, dataBody };
}
