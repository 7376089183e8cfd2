import { GlobalData } from '@/core/global-data';
import { device } from '@/platform/device';
import { openAddress } from '@/platform/links';
import { getMicrofrontUrl } from '@/web-apps/addresses';
import { useMicroFrontPublicStore } from '@/web-apps/hosts-store';

/** Where the buttons of notices lead. A phone that can't call or open the store does nothing. */

export function openCallAppWithNumber(): void {
  openAddress(`tel:${GlobalData.StringConstants.LLAMADA_EMERGENCIA}`).catch(() => {});
}

export function goToStore(): void {
  const { URL_STORE_IOS, URL_STORE_ANDROID } = GlobalData.StringConstants;
  openAddress(device.platform === 'ios' ? URL_STORE_IOS : URL_STORE_ANDROID).catch(() => {});
}

/** The page that members outside their session see becomes the login. */
export function goToLogin(): void {
  useMicroFrontPublicStore.getState().changeUri(getMicrofrontUrl('loggin'));
}
