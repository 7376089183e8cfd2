import { tellCollector } from './collector';
import { onUncaughtError } from './uncaught-errors';

/*
 * Two agents, each with a collector of its own: the member agent follows members, the request agent
 * requests and what the application notes about a session. Both hear of crashes. An agent that was not
 * started is silent.
 */

interface Collector {
  url: string;
  /** The application's name at a collector that serves several. */
  appKey?: string;
}

type Value = string | number | boolean | null | undefined;
type Names = Record<string, unknown>;

const CREDENTIAL = /authoriz|token|ticket|cookie|passw|sec|key|jwe|apiuser/i;

let memberAgent: Collector | undefined;
let requestAgent: Collector | undefined;

async function report(collector: Collector | undefined, kind: string, values: Names) {
  if (!collector?.url) return;
  await tellCollector(collector.url, { kind, appKey: collector.appKey, ...values });
}

const withoutCredentials = (headers: Names): Names =>
  Object.fromEntries(Object.entries(headers).filter(([name]) => !CREDENTIAL.test(name)));

/** The lines that say where it happened: the first ones repeat the message. */
const placesOf = (error: Error): string =>
  error.stack
    ?.split('\n')
    .filter((line) => /^\s*at |@.*:\d/.test(line))
    .join('\n') || 'N/A';

/** A crash is told without its message, which may quote what a member typed. */
const tellCrash = (collector: Collector | undefined, error: Error) =>
  report(collector, 'crash', { name: error.name, stack: placesOf(error) });

const reportCrashes = (collector: Collector) =>
  onUncaughtError((error) => tellCrash(collector, error));

/** For a failure that the application has caught itself. */
export function reportCrash(error: Error): void {
  tellCrash(memberAgent, error);
  tellCrash(requestAgent, error);
}

export function startMonitoring(collector: Collector): void {
  memberAgent = collector;
  reportCrashes(collector);
}

export function startRequestMonitoring(collector: Collector): void {
  requestAgent = collector;
  reportCrashes(collector);
}

export function identifyUser(userId: string, properties: Record<string, Value>): void {
  report(memberAgent, 'user', { userId, properties });
}

/** Stays with the session at the request agent until it is removed. */
export function setUserData(name: string, value: Value): void {
  report(requestAgent, 'userData', { name, value });
}

export const removeUserData = (name: string): void => setUserData(name, null);

export function reportMetric(name: string, value: number): void {
  report(requestAgent, 'metric', { name, value: Math.round(value) });
}

export interface RequestDetails {
  method: string;
  withMiddleware: boolean;
  headers: Names;
}

/** The name must hold no value of a member: give it the constant beginning of the address. */
export function trackRequest(name: string, { headers, ...details }: RequestDetails) {
  const started = Date.now();
  const outcome: Names = {};
  return {
    response(status: number, answered: Headers) {
      const responseHeaders = withoutCredentials(Object.fromEntries(answered.entries()));
      Object.assign(outcome, { status, responseHeaders });
    },
    error(error: Error) {
      // The message about a text that isn't JSON would quote the text.
      const message = error instanceof SyntaxError ? 'Not JSON' : error.message;
      outcome.error = { name: error.name, message, stack: placesOf(error) };
    },
    done() {
      const duration = Date.now() - started;
      const request = { ...details, headers: withoutCredentials(headers) };
      report(requestAgent, 'request', { name, ...request, ...outcome, duration });
    },
  };
}
