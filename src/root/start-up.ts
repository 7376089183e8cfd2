import dayjs from 'dayjs';
import { create } from 'zustand';
import { GlobalData } from '@/core/global-data';
import { isObjEmpty } from '@/core/objects';
import {
  getMultipleValuesInAsyncStorage,
  getValueFromAsyncStorage,
  removeValueFromAsyncStorage,
} from '@/core/stored-values';
import { device } from '@/platform/device';
import { reloadStringConstantsService } from '@/services/remote-lists';
import { getTokenST } from '@/services/tickets';
import { useAuthStore } from '@/session/auth-store';
import { ObserverContracts } from '@/session/observer-contracts';
import { initParameters } from '@/session/start-parameters';
import { useAlertStore } from '@/shell/alert-store';
import { useLayoutStatus } from '@/shell/layout-status';
import type { Route } from '@/shell/navigation';
import { getMicrofrontUrl, type PageKey } from '@/web-apps/addresses';
import { useMicroFrontPublicStore } from '@/web-apps/hosts-store';
import { getTracking, isValidCountry } from './country-gate';
import { logoutUnderWay } from './logout';
import { modalNotificationVersion } from './version-gate';

const RESUME_LIMIT_MINUTES = 15;
const UNKNOWN_AGE_MINUTES = 100;
const TRACKING_DELAY_MS = 100;

interface StartState {
  /** False from the first decision on. */
  loading: boolean;
  /** The screens that a resumed session had open. */
  savedRoutes?: Route[];
}

export const useStartStore = create<StartState>()(() => ({ loading: true }));

function ageInMinutes(lastTime: unknown): number {
  if (lastTime === null) return UNKNOWN_AGE_MINUTES;
  const login = lastTime === '' ? dayjs() : dayjs(lastTime as string | number);
  return dayjs().startOf('second').diff(login, 'minute');
}

/** A member who has moved on to another page while the run looked around stays there. */
function openPublicPage(page: PageKey, shownAtStart: string): void {
  const { uri, changeUri } = useMicroFrontPublicStore.getState();
  if (uri === shownAtStart) changeUri(getMicrofrontUrl(page));
  useStartStore.setState({ loading: false });
  if (page !== 'onBoarding') setTimeout(getTracking, TRACKING_DELAY_MS);
}

async function resume(): Promise<void> {
  const savedRoutes = await getValueFromAsyncStorage<Route[]>('routes');
  useAuthStore.getState().setUserLoggin(true);
  const restored = device.platform === 'android' && savedRoutes ? { savedRoutes } : {};
  useStartStore.setState({ loading: false, ...restored });
}

async function decide(uri: string): Promise<void> {
  const stored = await getMultipleValuesInAsyncStorage([
    'persona',
    'isSessionActive',
    'yaInstalada',
    'lastTime',
    'inFirstAccessProcess',
  ]);
  const isRecent = ageInMinutes(stored.lastTime) < RESUME_LIMIT_MINUTES;
  const mayResume = !GlobalData.specialFeatures.activeInactivity || isRecent;
  if (!modalNotificationVersion()) return;
  await initParameters();
  await reloadStringConstantsService();
  if (!stored.persona) {
    openPublicPage(stored.yaInstalada ? 'loggin' : 'onBoarding', uri);
    return;
  }
  if (isObjEmpty(ObserverContracts.contractSelected)) await ObserverContracts.getStateContracts();
  const ticket = await getTokenST();
  const hasContract = !isObjEmpty(ObserverContracts.contractSelected);
  if (mayResume && hasContract && ticket && stored.inFirstAccessProcess !== 'yes') {
    await resume();
  } else if (stored.isSessionActive === 'active') {
    openPublicPage('inactivity', uri);
  } else {
    await removeValueFromAsyncStorage('KeyPSE');
    openPublicPage('loggin', uri);
  }
}

/** The alert stays silent while the closed-session notice is open; then its "Cerrar" starts anew. */
function startAgainAfterAlert(): void {
  if (!useLayoutStatus.getState().sessionClosed) {
    useAlertStore.getState().showAlert({ messageId: 'error', onClose: initLoger });
    return;
  }
  const unsubscribe = useLayoutStatus.subscribe(({ sessionClosed }) => {
    if (sessionClosed) return;
    unsubscribe();
    initLoger();
  });
}

/** Decides which page the application opens with; it runs again after each login and logout. */
export async function initLoger(): Promise<void> {
  await logoutUnderWay();
  const { uri } = useMicroFrontPublicStore.getState();
  if (!(await isValidCountry())) return;
  try {
    await decide(uri);
  } catch {
    startAgainAfterAlert();
  }
}
