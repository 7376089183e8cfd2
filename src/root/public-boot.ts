import { getValueFromAsyncStorage } from '@/core/stored-values';
import { getBiometryType } from '@/platform/credentials';
import { withTimeLimit } from '@/services/time-limit';
import { readDevices } from '@/session/account-services';
import { getUuidApp, inKeychain } from '@/session/keychain';
import { queryIsValidPerson } from '@/session/public-requests';
import type { PersonaRecord } from '@/session/records';
import type { PublicBootData } from '@/web-apps/hosts-store';

/** The page waits for it, and can do without. */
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
  const inactivityInfo = { userName, documentType, documentNumber };
  const known = await withTimeLimit(CHECK_LIMIT_MS, async () => ({
    inSecureDevice: await isTrustedDevice(documentType, documentNumber),
    inKeychain: await inKeychain(documentType + documentNumber),
  })).catch(() => ({ inSecureDevice: false, inKeychain: false }));
  return { inactivityInfo, biometricData: { ...known, type } };
}
