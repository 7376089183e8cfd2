import { UPDATE_VERSION } from '@/core/environment';
import { GlobalData } from '@/core/global-data';
import { LayoutActions } from '@/shell/layout-actions';
import { ModalsData } from '@/shell/modals-data';

const CHECK_AGAIN_MS = 800;

/** False while the company asks for another version; the notice then leads to the store. */
export function modalNotificationVersion(): boolean {
  const constants = GlobalData.StringConstants;
  if (constants['UPDATE_ VERSION_VALIDATE'] !== 'true') return true;
  if (constants['UPDATE_ VERSION'] === UPDATE_VERSION) return true;
  const onPressAction = () => {
    setTimeout(modalNotificationVersion, CHECK_AGAIN_MS);
  };
  LayoutActions.interrupt('update', ModalsData('Info', 'updateVersion', { onPressAction }));
  return false;
}
