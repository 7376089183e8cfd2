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
import { reloadStringConstantsService } from '@/services/remote-lists';
import { getTokenST } from '@/services/tickets';
import { useAuthStore } from '@/session/auth-store';
import { ObserverContracts } from '@/session/observer-contracts';
import { initParameters } from '@/session/start-parameters';
import { forgetAccount } from '@/session/stored-account';
import { afterErrorAlert } from '@/shell/alert-store';
import { getMicrofrontUrl, type PageKey } from '@/web-apps/addresses';
import { useMicroFrontPublicStore } from '@/web-apps/hosts-store';
import { getTracking, isValidCountry } from './country-gate';
import { exitUserfromApp, logoutUnderWay } from './logout';
import { modalNotificationVersion } from './version-gate';

const RESUME_LIMIT_MINUTES = 15;
const UNKNOWN_AGE_MINUTES = 100;
const TRACKING_DELAY_MS = 100;

interface StartState {
  /** False from the first decision on. */
  loading: boolean;
  /** The screens that a resumed session had open. */
  savedRoutes?: OpenRoute[];
}

export const useStartStore = create<StartState>()(() => ({ loading: true }));

function ageInMinutes(lastTime: unknown): number {
  if (lastTime === null) return UNKNOWN_AGE_MINUTES;
  const login = lastTime === '' ? dayjs() : dayjs(lastTime as string | number);
  return dayjs().startOf('second').diff(login, 'minute');
}

/** How things stood when a run began: what the member has done since is not undone. */
interface Beginning {
  uri: string;
  logout: Promise<void>;
}

function openPublicPage(page: PageKey, { uri }: Beginning): void {
  const shown = useMicroFrontPublicStore.getState();
  if (shown.uri === uri) shown.changeUri(getMicrofrontUrl(page));
  useStartStore.setState({ loading: false });
  if (page !== 'onBoarding') setTimeout(getTracking, TRACKING_DELAY_MS);
}

function resume(savedRoutes: OpenRoute[] | null): void {
  useAuthStore.getState().setUserLoggin(true);
  const restored = device.platform === 'android' && savedRoutes ? { savedRoutes } : {};
  useStartStore.setState({ loading: false, ...restored });
}

async function decide(beginning: Beginning): Promise<void> {
  const stored = await getMultipleValuesInAsyncStorage([
    'persona',
    'isSessionActive',
    'yaInstalada',
    'lastTime',
    'inFirstAccessProcess',
    'isDeletingAccount',
  ]);
  const isRecent = ageInMinutes(stored.lastTime) < RESUME_LIMIT_MINUTES;
  const mayResume = !GlobalData.specialFeatures.activeInactivity || isRecent;
  if (!modalNotificationVersion()) return;
  await initParameters();
  await reloadStringConstantsService();
  if (stored.persona && stored.isDeletingAccount) {
    // He closed the application before it had forgotten him.
    await forgetAccount();
    await exitUserfromApp(true);
    openPublicPage('onBoarding', beginning);
    return;
  }
  if (!stored.persona) {
    openPublicPage(stored.yaInstalada ? 'loggin' : 'onBoarding', beginning);
    return;
  }
  if (isObjEmpty(ObserverContracts.contractSelected)) await ObserverContracts.getStateContracts();
  const ticket = await getTokenST();
  const savedRoutes = await getValueFromAsyncStorage<OpenRoute[]>('routes');
  const hasSession = ticket && logoutUnderWay() === beginning.logout;
  const hasContract = !isObjEmpty(ObserverContracts.contractSelected);
  if (mayResume && hasContract && hasSession && stored.inFirstAccessProcess !== 'yes') {
    resume(savedRoutes);
  } else if (stored.isSessionActive === 'active') {
    openPublicPage('inactivity', beginning);
  } else {
    await removeValueFromAsyncStorage('KeyPSE');
    openPublicPage('loggin', beginning);
  }
}

/** Decides which page the application opens with; it runs again after each login and logout. */
export async function initLoger(): Promise<void> {
  const logout = logoutUnderWay();
  await logout;
  const { uri } = useMicroFrontPublicStore.getState();
  if (!(await isValidCountry())) return;
  try {
    await decide({ uri, logout });
  } catch {
    afterErrorAlert(initLoger);
  }
}
