import dayjs from 'dayjs';
import { create } from 'zustand';
import { GlobalData } from '@/core/global-data';
import { isObjEmpty } from '@/core/objects';
import type { OpenRoute } from '@/core/route-types';
import {
  getMultipleValuesInAsyncStorage,
  getValueFromAsyncStorage,
  removeValueFromAsyncStorage,
} from '@/core/stored-values';
import { device } from '@/platform/device';
import { getProtected } from '@/platform/protected-store';
import { reloadStringConstantsService } from '@/services/remote-lists';
import { getTokenST, storedTicket } from '@/services/tickets';
import { deleteTgtAndPrivateToken } from '@/services/tokens';
import { useAuthStore } from '@/session/auth-store';
import { isLoginUnfinished } from '@/session/login';
import { ObserverContracts } from '@/session/observer-contracts';
import { initParameters } from '@/session/start-parameters';
import { isDeletingAccount } from '@/session/stored-account';
import { tellEarlierOrders } from '@/shell/screen/order';
import { tryAgain } from '@/shell/service-error';
import { getMicrofrontUrl, type PageKey } from '@/web-apps/addresses';
import { useMicroFrontPublicStore } from '@/web-apps/hosts-store';
import { getTracking, isValidCountry } from './country-gate';
import { exitUserfromApp, lastLogout } from './logout';
import { modalNotificationVersion } from './version-gate';

const RESUME_LIMIT_MINUTES = 15;
const UNKNOWN_AGE_MINUTES = 100;
const TRACKING_DELAY_MS = 100;

interface StartState {
  /** False from the first decision on. */
  loading: boolean;
  /**
   * The screens that are open, or were when the application was last closed. Android draws all of them
   * anew when the member changes the size of letters or the language, while the script lives on.
   */
  savedRoutes?: readonly OpenRoute[];
}

export const useStartStore = create<StartState>()(() => ({ loading: true }));

function ageInMinutes(lastTime: unknown): number {
  if (lastTime === null) return UNKNOWN_AGE_MINUTES;
  const login = lastTime === '' ? dayjs() : dayjs(lastTime as string | number);
  return dayjs().startOf('second').diff(login, 'minute');
}

const isPlain = (value: unknown) =>
  typeof value === 'number' ||
  typeof value === 'boolean' ||
  (typeof value === 'string' && value.length <= 50);

/**
 * Routes that may lie on the phone: the list ends before the first one that holds a document or
 * payment data, so no screen is restored without what it needs.
 */
export function storableRoutes(routes: readonly OpenRoute[]): OpenRoute[] {
  const end = routes.findIndex(({ params }) => !Object.values(params ?? {}).every(isPlain));
  return routes.slice(0, end < 0 ? undefined : end).map(({ name, params }) => ({ name, params }));
}

function resume(routes: OpenRoute[] | null): void {
  useAuthStore.getState().setUserLoggin(true);
  // Earlier versions stored payment data, too: with it the bank's screen would begin a second transfer.
  const savedRoutes = device.platform === 'android' && routes ? storableRoutes(routes) : undefined;
  useStartStore.setState({ loading: false, savedRoutes });
  tellEarlierOrders(true);
}

const publicAddress = () => useMicroFrontPublicStore.getState().uri;

function openPublicPage(page: PageKey, addressBefore: string): void {
  if (publicAddress() === addressBefore) {
    useMicroFrontPublicStore.getState().changeUri(getMicrofrontUrl(page));
  }
  useStartStore.setState({ loading: false });
  if (page !== 'onBoarding') setTimeout(getTracking, TRACKING_DELAY_MS);
  tellEarlierOrders(false);
}

/**
 * An application that was closed without a logout has left a session behind. It ends before a member logs
 * in, whose requests would travel with its token.
 */
async function endLeftSession(): Promise<void> {
  const ticket = await storedTicket();
  if (!ticket) return;
  deleteTgtAndPrivateToken(ticket);
  // A phone that is full may fail here, and the member must learn that from his login.
  await removeValueFromAsyncStorage('access_token').catch(() => {});
}

/** The page to begin with: the private one for a session that may go on. None: a notice stops him. */
async function firstPage(): Promise<PageKey | undefined> {
  const stored = await getMultipleValuesInAsyncStorage([
    'persona',
    'isSessionActive',
    'yaInstalada',
    'lastTime',
    'inFirstAccessProcess',
  ]);
  const isRecent = ageInMinutes(stored.lastTime) < RESUME_LIMIT_MINUTES;
  const mayResume = !GlobalData.specialFeatures.activeInactivity || isRecent;
  if (!modalNotificationVersion()) return undefined;
  await reloadStringConstantsService(initParameters());
  if (!stored.persona) return stored.yaInstalada ? 'loggin' : 'onBoarding';
  if (isObjEmpty(ObserverContracts.contractSelected)) await ObserverContracts.getStateContracts();
  const hasContract = !isObjEmpty(ObserverContracts.contractSelected);
  const ticket = await getTokenST();
  const isFirstAccess = stored.inFirstAccessProcess === 'yes';
  if (mayResume && hasContract && ticket && !isFirstAccess) return 'private';
  if (stored.isSessionActive === 'active') return 'inactivity';
  return 'loggin';
}

/**
 * Decides which page the application opens with; it runs again after each login and logout. What the
 * member has done since it began is not undone.
 */
export async function initLoger(): Promise<void> {
  // The first requests need them, and Android takes its time to decipher them.
  for (const credential of ['ticket_tgt', 'access_token', 'ticket_st']) getProtected(credential);
  await lastLogout();
  // The application was closed before it had forgotten a member whose account is deleted.
  if (await isDeletingAccount()) await exitUserfromApp();
  const logout = lastLogout();
  const address = publicAddress();
  if (!(await isValidCountry())) return;
  try {
    const page = await firstPage();
    const savedRoutes = await getValueFromAsyncStorage<OpenRoute[]>('routes');
    const isLoggingIn = await isLoginUnfinished();
    const { loading } = useStartStore.getState();

    // A later run finds a page open. It may choose another public page, but it never opens the home, which
    // a login does by itself, and it leaves a login alone that isn't finished.
    if (!page || (!loading && (page === 'private' || isLoggingIn))) return;
    const hasLoggedOut = logout !== lastLogout();
    const mayResume = page === 'private' && !isLoggingIn && !hasLoggedOut;
    if (mayResume) return resume(savedRoutes);
    // On a page that is open somebody may be logging in already.
    if (loading && !hasLoggedOut) await endLeftSession();
    openPublicPage(page === 'private' ? 'inactivity' : page, address);
  } catch {
    // An open page goes on with the lists that it has; the next start asks for new ones.
    if (useStartStore.getState().loading) await tryAgain(initLoger);
  }
}
