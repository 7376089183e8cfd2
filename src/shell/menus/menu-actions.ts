import { getMicrofrontUrl } from '@/web-apps/addresses';
import { MicrofrontEvents } from '@/web-apps/bridge';
import { useMicroFront } from '@/web-apps/hosts-store';
import { closeSession } from '../close-session';
import { navigationRef, openRoute } from '../navigation';
import type { RemoteMenuAction, RemoteMenuEntry } from './menu-document';

/** Gives the private page time to move to its new path before the member sees it. */
const PAGE_DELAY_MS = 200;

function movePage(path: string): void {
  useMicroFront.getState().changeUri(getMicrofrontUrl('private') + path);
  MicrofrontEvents.postMessageToWebApp('MAIN', 'navigate', `/${path}`);
}

export function handleSidebarNavigation(
  onClose: () => void,
  type?: string,
  view?: string,
  route = '',
  params?: object,
): void {
  if (!type) return;
  onClose();
  if (type === 'navigateToApp' && view && navigationRef.isReady()) {
    movePage('');
    openRoute(view, params);
  } else if (type === 'navigate') {
    movePage(route.replace(/^\/+/, ''));
    useMicroFront.getState().setNavigatedFromSidebar(true);
    setTimeout(() => navigationRef.navigate('Microfront'), PAGE_DELAY_MS);
  }
}

/** The menu is written far from here: parameters that can't be read count as none. */
function readParams({ params }: RemoteMenuAction): object {
  try {
    return Object(JSON.parse(params ?? '{}'));
  } catch {
    return {};
  }
}

/** The profile menu knows fewer actions than the main menu. */
export async function handleSidebarAction(
  onClose: () => void,
  { action = {} }: RemoteMenuEntry,
): Promise<void> {
  const { type, view, route } = action;
  if (type === 'navigateToApp') {
    handleSidebarNavigation(onClose, type, view, route, readParams(action));
  } else if (type === 'closeSession') {
    await closeSession();
    onClose();
  }
}
