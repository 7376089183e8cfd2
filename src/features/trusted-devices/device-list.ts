import { type AccountDocument, getSecureDevices } from '@/session/account-services';
import { getUuidApp } from '@/session/keychain';

/** What the phone in hand is called in the member's list, and in its own store of credentials. */
export const thisPhone = ({ documentType, documentNumber }: AccountDocument) =>
  getUuidApp(documentType + documentNumber);

/** Whether the member's list has the device. This counts, whatever adding or deleting it has answered. */
export async function isListed(device: AccountDocument & { macId: string }): Promise<boolean> {
  const { response, devices } = await getSecureDevices(device);
  if (response.responseCode !== 200) throw new Error('The list can not be had');
  return devices.some(({ MAC }) => MAC === device.macId);
}
