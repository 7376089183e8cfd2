import { useState } from 'react';
import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { GlobalData } from '@/core/global-data';
import { Unanswered } from '@/services/call-service';
import {
  type AccountDocument,
  deleteSecureDevice,
  getSecureDevices,
} from '@/session/account-services';
import { deletePass } from '@/session/keychain';
import { memberDocument } from '@/session/signed-in-person';
import { LayoutActions } from '@/shell/layout-actions';
import { ModalsData } from '@/shell/modals-data';
import { goToHome, reloadHoldingStack } from '@/shell/navigation';
import { ordering } from '@/shell/screen/order';
import { run } from '@/shell/screen/press';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { useScreenSheets } from '@/shell/screen/use-screen-sheets';
import { isListed, thisPhone } from './device-list';
import { toSecureDeviceView } from './secure-device-view';

type Loaded = Awaited<ReturnType<typeof loadData>>;

async function loadData() {
  const document = await memberDocument();
  const { response, devices } = await getSecureDevices(document);
  return {
    document,
    ownId: await thisPhone(document),
    devices: response.responseCode === 200 ? devices.map(toSecureDeviceView) : [],
  };
}

/** If the answer is lost, the list of devices tells. Gives nothing when that can't be had either. */
async function isDeleted(device: AccountDocument & { macId: string }) {
  try {
    return (await deleteSecureDevice(device)).response.responseCode === 200;
  } catch (error) {
    if (!(error instanceof Unanswered)) throw error;
    return isListed(device).then(
      (isThere) => !isThere,
      () => undefined,
    );
  }
}

async function takeOffList({ document, ownId }: Loaded, macId: string): Promise<void> {
  const isGone = await isDeleted({ ...document, macId });
  if (isGone === false) throw new Error('The device was not deleted');
  // The phone in hand forgets the login by finger, even when it may still be on the list.
  if (macId === ownId) await deletePass(macId);
  if (!isGone) throw new Unanswered('Nobody knows whether the device is deleted');
}

/** The member's trusted devices, and how to take one off the list. */
export function useSecureDevices() {
  const loaded = useScreenData({ load: loadData, leave: goToHome });
  const { openNotice } = useScreenSheets();
  const [deleted, setDeleted] = useState<string[]>([]);
  const data = loaded.data?.devices.filter(({ macId }) => !deleted.includes(macId)) ?? [];

  async function deleteDevice(macId: string, deviceName: string) {
    if (!loaded.data) return;
    const { data: known } = loaded;
    const trace = {
      text: `Revisa Mis dispositivos seguros: si ${deviceName} sigue ahí, elimínalo de nuevo.`,
      open: () => reloadHoldingStack('SecureDevices'),
    };
    await ordering(trace, () => takeOffList(known, macId));
    setDeleted((before) => [...before, macId]);
    const { MSG_TITLE_DEVICE_SUCCESS_DELETE, MSG_DEVICE_SUCCESS_DELETE } =
      GlobalData.StringConstants;
    LayoutActions.notifyModal({
      title: MSG_TITLE_DEVICE_SUCCESS_DELETE,
      content: MSG_DEVICE_SUCCESS_DELETE.replace('{1}', () => deviceName),
      textoBtn: 'Aceptar',
    });
  }

  function deleteSecureDeviceMac(macId: string) {
    const { deviceName = '' } = data.find((device) => device.macId === macId) ?? {};
    reportFirebaseEvent(FIREBASE_EVENTS.DELETE_SECURE_DEVICE, {
      descripcion: 'Usuario eliminó un dispositivo seguro',
      nombreDispositivo: deviceName,
      document_type: loaded.data?.document.documentType,
      document_number: loaded.data?.document.documentNumber,
    });
    const onPressAction = (_: unknown, key: string | number) =>
      key === 1 && run(() => deleteDevice(macId, deviceName), goToHome);
    openNotice(ModalsData('Info', 'deleteDeviceSecure', { onPressAction }));
  }

  return {
    loaded,
    data,
    alreadyRegisterDevice: data.some(({ macId }) => macId === loaded.data?.ownId),
    deleteSecureDeviceMac,
  };
}
