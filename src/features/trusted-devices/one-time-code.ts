import { GlobalData } from '@/core/global-data';
import { isObjEmpty } from '@/core/objects';
import type { Position } from '@/platform/location';
import { sendVerificationCode } from '@/session/account-services';
import { getLocation, LOCATION_REFUSED } from '@/session/location';
import { memberDocument } from '@/session/signed-in-person';
import { useBottomSheetStore } from '@/shell/bottom-sheet-store';
import { LayoutActions } from '@/shell/layout-actions';
import { ModalsData } from '@/shell/modals-data';
import { showServiceError } from '@/shell/service-error';

/** Where the code goes, and both ways as the member reads them. */
export interface CodeTarget {
  isTelefono: boolean;
  movil: string;
  email: string;
}

/** The phone's position, which is asked for only once while the application runs. */
let position: Position | undefined;

export async function sendCode(isTelefono: boolean): Promise<void> {
  const { response, data } = await sendVerificationCode({
    ...(await memberDocument()),
    methodContactMail: !isTelefono,
    methodContactMovil: isTelefono,
    messageKey: 'registerDevice',
  });
  if (response.responseCode !== 200 || isObjEmpty(data[0])) throw new Error('No code was sent');
}

export const openCodeSheet = () =>
  LayoutActions.notifyModal(ModalsData('Info', 'enterSecureCode'), false);

/** The sheet that answers a refused position; nothing for any other failure. */
function catchGeoLocation(failure: unknown, target: CodeTarget): (() => void) | undefined {
  const { message } = failure as { message?: string };
  if (message === LOCATION_REFUSED.final || message === LOCATION_REFUSED.ios) {
    return () => LayoutActions.notifyModal(ModalsData('Info', 'neverAskAgainLocationPermissions'));
  }
  if (message !== LOCATION_REFUSED.again) return undefined;
  const onPressAction = (_: unknown, key: string | number) =>
    key === 1 && codigoConfirmacion(target);
  return () =>
    LayoutActions.notifyModal(
      ModalsData('Info', 'requiredGeoLocationPermissions', { onPressAction }),
    );
}

async function nextSheet(target: CodeTarget): Promise<(() => void) | undefined> {
  try {
    position ??= await getLocation({ asksAgain: true });
    await sendCode(target.isTelefono);
  } catch (failure) {
    return catchGeoLocation(failure, target);
  }
  // The sheet that takes the code reads these.
  GlobalData.setItem('isTelefono', target.isTelefono);
  GlobalData.setItem('movil', target.movil);
  GlobalData.setItem('email', target.email);
  GlobalData.setItem('geolocationData', position);
  return openCodeSheet;
}

/** Has the code sent and leads on. False: it failed, and the member may try again where he is. */
export async function codigoConfirmacion(target: CodeTarget): Promise<boolean> {
  const open = await nextSheet(target);
  // The member may have left in the meantime.
  if (useBottomSheetStore.getState().isVisible) (open ?? showServiceError)();
  return Boolean(open);
}
