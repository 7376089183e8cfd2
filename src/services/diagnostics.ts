import { EnvironmentConfig } from '@/core/environment';
import { GlobalData } from '@/core/global-data';
import { maskSecrets } from '@/core/secrets';
import { settings } from '@/core/settings';
import { trackingHeaders } from './diagnostics-device';
import type { SentResult, ServiceRequest, ServiceResult } from './request-types';
import { responseCode } from './response-code';

/*
 * Developers' aids of pre-production builds: requests and answers are reported to a tracking
 * server, which can also answer in the back end's place. Shipped builds never reach it.
 */

let routeNames: () => string[] = () => [];

/** Only the names of the open routes are reported: their parameters hold members' data. */
export function describeRoutes(names: () => string[]): void {
  routeNames = names;
}

const active = () =>
  EnvironmentConfig.AMBIENTE === EnvironmentConfig.AMBIENTES.PREPRODUCCION &&
  settings.trackingServerUrl !== '';

async function ask(operation: string, body: object, headers = {}): Promise<Response> {
  return fetch(`${settings.trackingServerUrl}/${operation}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', ...headers },
    body: JSON.stringify(body),
  });
}

/** Without the key of the maps' service, which stands in the address. */
const addressOf = ({ url, tail = '' }: ServiceRequest) =>
  (url + tail).replace(/([?&]key=)[^&]+/, '$1••••');

function configRequest({ method = 'GET', headers = {} }: ServiceRequest) {
  return { method, headers: maskSecrets(headers) };
}

async function storedAnswer(request: ServiceRequest): Promise<ServiceResult> {
  const response = await ask('getDataEndpoint', {
    urlRequest: addressOf(request),
    configRequest: configRequest(request),
  });
  return { status: response.status, dataBody: await response.json() };
}

async function simulatedAnswer(request: ServiceRequest): Promise<ServiceResult | undefined> {
  try {
    const response = await ask('getMockErrors', {
      urlRequest: addressOf(request),
      configRequest: configRequest(request),
    });
    if (!response.ok) return undefined;
    const { status = 500, responseService } = await response.json();
    return { status, dataBody: responseService };
  } catch {
    return undefined;
  }
}

/** An answer that stands in for the back end's, so that nothing is sent. */
export async function replacedAnswer(request: ServiceRequest): Promise<ServiceResult | undefined> {
  const { withServiceMocksErrors, foreverEnvironmentalProblems } = GlobalData.specialFeatures;
  const simulated = withServiceMocksErrors && active() ? await simulatedAnswer(request) : undefined;
  if (simulated || !foreverEnvironmentalProblems) return simulated;
  if (!active()) return { dataBody: {} };
  // Secret answers are never stored: without those of the back end, the application wouldn't start.
  return request.secretAnswer ? undefined : storedAnswer(request);
}

function durations([started, hadTicket, hadEnvelope, answered]: number[]) {
  const seconds = (from: number, to: number) => ((to - from) / 1000).toFixed(2);
  return {
    totalTimeST: seconds(started, hadTicket),
    totalTimeJWE: seconds(hadTicket, hadEnvelope),
    totalTimeFetch: seconds(hadEnvelope, answered),
    totalTimeAll: seconds(started, answered),
  };
}

async function reportFailure(request: ServiceRequest, result: SentResult, error?: Error) {
  const headers = await trackingHeaders();
  const { status, dataBody, text, moments } = result;
  // One that can't be read is reported as it came.
  const answer = error ? text : dataBody;
  await ask(
    'receiveErrors',
    {
      url: addressOf(request),
      configRequest: configRequest(request),
      errorResponse: request.secretAnswer || !answer ? 'withoutResponse' : answer,
      trackingSessionId: headers.trackingSessionId,
      navigationStack: routeNames(),
      userSessionId: GlobalData.getItem('userSessionId'),
      response_status: status,
      times: moments && durations(moments),
      saveIn: error
        ? 'service_method catch error'
        : 'service_method try, invalidResponseCode or invalid response status',
      error: error && { name: error.name, message: error.message },
    },
    headers,
  );
}

function hasFailed({ status, dataBody }: ServiceResult): boolean {
  const code = responseCode(dataBody);
  return code === undefined ? status !== 200 : code !== 200;
}

/** Reports how a request went; a stored answer may take the place of a failed one. */
export async function diagnose(
  request: ServiceRequest,
  result: SentResult,
  error?: Error,
): Promise<SentResult> {
  if (!active()) return result;
  const { saveErrors, saveResponse, environmentalProblems } = GlobalData.specialFeatures;
  if (!error && !hasFailed(result)) {
    if (saveResponse && !request.secretAnswer) {
      ask('receiveRoutes', {
        urlRequestService: addressOf(request),
        configRequest: configRequest(request),
        responseService: result.dataBody,
      }).catch(() => {});
    }
    return result;
  }
  if (saveErrors) reportFailure(request, result, error).catch(() => {});
  if (!environmentalProblems || request.secretAnswer) return result;
  const stored = await storedAnswer(request);
  return error ? { ...result, ...stored } : { ...result, status: stored.status };
}
