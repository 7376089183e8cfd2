import { getMultipleValuesInAsyncStorage } from '@/core/stored-values';
import type { AccountDocument } from '@/session/account-services';
import { getUuidApp } from '@/session/keychain';

export async function memberDocument(): Promise<AccountDocument> {
  const stored = await getMultipleValuesInAsyncStorage(['tipoDocumento', 'identificacion']);
  return {
    documentType: String(stored.tipoDocumento),
    documentNumber: String(stored.identificacion),
  };
}

/** What the phone in hand is called in the member's list, and in its own store of credentials. */
export const thisPhone = ({ documentType, documentNumber }: AccountDocument) =>
  getUuidApp(documentType + documentNumber);
