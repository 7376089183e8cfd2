import { getValueFromAsyncStorage } from '@/core/stored-values';
import { getBiometryType } from '@/platform/credentials';
import { withTimeLimit } from '@/services/time-limit';
import { readDevices } from '@/session/account-services';
import { getUuidApp, inKeychain } from '@/session/keychain';
import { queryIsValidPerson } from '@/session/public-requests';
import type { PersonaRecord } from '@/session/records';
import { type PublicBootData, useMicroFrontPublicStore } from '@/web-apps/hosts-store';

/** How long the login page waits to know whether the phone is trusted. It can open without. */
const CHECK_LIMIT_MS = 8000;

async function isTrustedDevice(documentType: string, documentNumber: string): Promise<boolean> {
  const { data } = await queryIsValidPerson({ data: { documentType, documentNumber, pass: '' } });
  const own = await getUuidApp(documentType + documentNumber);
  return readDevices(data).some(({ MAC }) => MAC === own);
}

/** What the public pages may know before anybody has logged in. */
export async function publicBootData(): Promise<PublicBootData> {
  const type = await getBiometryType().catch(() => null);
  const person = await getValueFromAsyncStorage<PersonaRecord>('persona').catch(() => null);
  if (!person?.datosBasicosGenericos) return { inactivityInfo: undefined, biometricData: { type } };
  const { tipoIdentificacion: documentType, numIdentificacion } = person.datosBasicosGenericos;
  const documentNumber = String(numIdentificacion);
  const { primerNombre, segundoNombre } = person.personaNatural?.datosBasicos ?? {};
  const userName = `${primerNombre ?? ''} ${segundoNombre ?? ''}`;
  // The phone tells whether it keeps a password, even when the service fails.
  const [isKept, inSecureDevice] = await Promise.all([
    inKeychain(documentType + documentNumber),
    withTimeLimit(CHECK_LIMIT_MS, () => isTrustedDevice(documentType, documentNumber)).catch(
      () => false,
    ),
  ]);
  return {
    inactivityInfo: { userName, documentType, documentNumber },
    biometricData: { inSecureDevice, inKeychain: isKept, type },
  };
}

/** Runs when the phone deletes a kept password: the next public page must not offer the finger. */
export async function renewKeptState(): Promise<void> {
  const member = useMicroFrontPublicStore.getState().bootData.inactivityInfo;
  if (!member) return;
  const isKept = await inKeychain(member.documentType + member.documentNumber);
  const { bootData, setBootData } = useMicroFrontPublicStore.getState();
  const { type = null, ...known } = bootData.biometricData ?? {};
  setBootData({ biometricData: { ...known, type, inKeychain: isKept } });
}
