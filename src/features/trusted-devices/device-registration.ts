import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { GlobalData } from '@/core/global-data';
import { device } from '@/platform/device';
import type { Position } from '@/platform/location';
import { obtenerIpEnSesion } from '@/services/ip-address';
import { RegisterSecureDevice } from '@/session/account-services';
import { getLocationDetail } from '@/session/location';
import { memberDocument } from '@/session/signed-in-person';
import { LayoutActions } from '@/shell/layout-actions';
import { ModalsData } from '@/shell/modals-data';
import { reloadHoldingStack } from '@/shell/navigation';
import { run } from '@/shell/screen/press';
import { isListed, thisPhone } from './device-list';
import { openCodeSheet } from './one-time-code';

const WRONG_CODE = 301;

/** Answers the service's own code. */
async function register(verificationCode: string): Promise<number | undefined> {
  const { coords } = GlobalData.getItem('geolocationData') as Position;
  const { department, country } = await getLocationDetail(coords.latitude, coords.longitude);
  const { LOCATION_UNDEFINED } = GlobalData.StringConstants;
  const document = await memberDocument();
  const operativeSystem = `${device.platform}-${device.systemVersion}`;
  const macId = await thisPhone(document);
  const answer = await RegisterSecureDevice({
    ...document,
    device: device.name,
    operativeSystem,
    department: department ?? LOCATION_UNDEFINED,
    country: country ?? LOCATION_UNDEFINED,
    city: LOCATION_UNDEFINED,
    plataform: 'APP',
    ipDevice: await obtenerIpEnSesion(),
    macDevice: macId,
    verificationCode,
  }).catch(() => undefined);
  const code = answer?.response.responseCode;
  // An earlier try whose answer was lost may have registered the phone: its code then counts as wrong.
  const isRegistered = code === 200 || (await isListed({ ...document, macId }).catch(() => false));
  if (isRegistered) {
    reportFirebaseEvent(FIREBASE_EVENTS.SUCCESS_DEVICE_REGISTRATION, {
      descripcion: 'Dispositivo registrado con éxito',
      document_type: document.documentType,
      document_number: document.documentNumber,
      tipoDispositivo: device.name,
      sistemaOperativo: operativeSystem,
    });
  }
  return isRegistered ? 200 : code;
}

/** The list shows the new device once the member has read that it is there. */
async function showSuccess(): Promise<void> {
  await LayoutActions.notifyUntilGone(ModalsData('Info', 'successRegisterDeviceSecure'));
  reloadHoldingStack('SecureDevices');
}

/** Registers the phone in hand. False: it failed, and the same code may be tried again. */
export async function registerSecureDeviceLogic(verificationCode: string): Promise<boolean> {
  let isOver = false;
  await run(async () => {
    const code = await register(verificationCode);
    if (code !== 200 && code !== WRONG_CODE) throw new Error('The phone was not registered');
    isOver = true;
    if (code === 200) return showSuccess();
    const onPressAction = openCodeSheet;
    LayoutActions.notifyModal(ModalsData('Errors', 'errorInvalidCode', { onPressAction }));
  });
  return isOver;
}
