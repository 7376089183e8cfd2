import type { AccountDocument } from '@/session/account-services';
import { getUuidApp } from '@/session/keychain';

/** What the phone in hand is called in the member's list, and in its own store of credentials. */
export const thisPhone = ({ documentType, documentNumber }: AccountDocument) =>
  getUuidApp(documentType + documentNumber);
