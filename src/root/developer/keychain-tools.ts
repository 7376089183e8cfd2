import { uuidv4 } from '@/core/uuid';
import { credentialServices, getBiometryType } from '@/platform/credentials';
import { showSystemMessage } from '@/platform/system-message';
import { deletePass, getPass, getUuidApp, savePass } from '@/session/keychain';
import { log, type Tool } from './tool-parts';

/** Nobody's document, and a password that opens nothing. */
const identity = { documentType: 'CC', documentNumber: '1000000000' };
const user = identity.documentType + identity.documentNumber;

export const keychainTools: Tool[] = [
  { text: 'save', icon: 'UserPlus', run: () => savePass({ ...identity, password: uuidv4() }) },
  {
    text: 'get keychain',
    icon: 'Lock',
    outlined: true,
    run: async () => log(`A credential came back: ${Boolean(await getPass(user))}`),
  },
  {
    text: 'view biometry type',
    icon: 'Fingerprint',
    outlined: true,
    run: async () => showSystemMessage('BiometryType =>', (await getBiometryType()) ?? ''),
  },
  {
    text: 'users in keychain',
    icon: 'User',
    outlined: true,
    run: async () =>
      showSystemMessage('usersInKeychain =>', JSON.stringify(await credentialServices())),
  },
  {
    text: 'reset generic password',
    icon: 'Trash',
    outlined: true,
    run: async () => Promise.all((await credentialServices()).map(deletePass)),
  },
  { text: 'getUuidApp', outlined: true, run: async () => log(await getUuidApp(user)) },
];
