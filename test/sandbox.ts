import { queryClient } from '@/core/query-client';
import { settings } from '@/core/settings';
import { reloadStringConstantsService } from '@/services/remote-lists';
import { useAuthStore } from '@/session/auth-store';
import { finishLogin } from '@/session/login';
import { ObserverContracts } from '@/session/observer-contracts';
import { postLogin } from '@/session/public-requests';
import { initParameters } from '@/session/start-parameters';
import { app, resetSandbox } from '../sandbox/app';
import { PASSWORD } from '../sandbox/people';
import { encryptWithoutScreen } from './encryption';

/** The sandbox is the network of this test file, and as good as new for each test. */
export function useSandbox(): void {
  beforeAll(async () => {
    global.fetch = async (input, init) => {
      const address = String(input);
      if (!address.startsWith(settings.gatewayUrl)) throw new TypeError(`No way to ${address}`);
      if (init?.signal?.aborted) throw new Error('Aborted');
      return app.request(address, init);
    };
    encryptWithoutScreen();
    await initParameters();
    await reloadStringConstantsService();
  });
  beforeEach(resetSandbox);
  // Cached answers have timers of hours, which would keep the test process alive.
  afterEach(() => queryClient.clear());
}

/**
 * Signs a member in as the login page does, when nobody else is signed in. Selects the first of his
 * contracts.
 */
export async function signIn(documentNumber: string, documentType = 'CC'): Promise<void> {
  useAuthStore.setState({ userLoggin: false });
  await postLogin({ data: { documentType, documentNumber, password: PASSWORD } });
  await ObserverContracts.getStateContracts();
  await finishLogin();
}

/** Switches a fault or a setting on: `steer({ rule: { … } })`, `steer({ set: { … } })`. */
export async function steer(change: object): Promise<void> {
  const answer = await app.request('/sandbox', { method: 'POST', body: JSON.stringify(change) });
  if (!answer.ok) throw new Error(await answer.text());
}

/**
 * Keeps the next answer of a service back until the test calls the function that this returns. What must
 * happen before the answer has all the time that it needs.
 */
export async function holdBack(match: string): Promise<() => Promise<void>> {
  await steer({ rule: { match, do: 'hold', times: 1 } });
  return () => steer({ lift: match });
}

interface SeenRequest {
  method: string;
  path: string;
  direct: boolean;
  headers: Record<string, string>;
  // biome-ignore lint/suspicious/noExplicitAny: each service is sent something else
  payload: any;
  status: number;
}

/** The requests to a service since the test began, the oldest first. */
export async function requestsTo(path: string): Promise<SeenRequest[]> {
  const { log } = await (await app.request('/sandbox')).json();
  return log.filter((request: SeenRequest) => request.path.includes(path));
}

interface SeenEvent {
  name: string;
  params: Record<string, unknown>;
}

/** What the analytics events of a name have told since the test began. */
export async function eventsNamed(name: string): Promise<SeenEvent['params'][]> {
  const { events }: { events: SeenEvent[] } = await (await app.request('/sandbox')).json();
  return events.filter((event) => event.name === name).map(({ params }) => params);
}
