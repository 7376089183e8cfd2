import { getValueFromAsyncStorage } from '@/core/stored-values';
import { getBiometryType } from '@/platform/credentials';
import { getUuidApp, inKeychain } from '@/session/keychain';
import { queryIsValidPerson } from '@/session/public-requests';
import type { PersonaRecord } from '@/session/records';
import type { PublicBootData } from '@/web-apps/hosts-store';

async function isTrustedDevice(documentType: string, documentNumber: string): Promise<boolean> {
  const { data } = await queryIsValidPerson({ data: { documentType, documentNumber, pass: '' } });
  const own = await getUuidApp(documentType + documentNumber);
  const devices: { MAC: string }[] = data.data?.[0]?.securedDevices ?? [];
  return devices.some(({ MAC }) => MAC === own);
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
  try {
    const inSecureDevice = await isTrustedDevice(documentType, documentNumber);
    const hasCredential = await inKeychain(documentType + documentNumber);
    return { inactivityInfo, biometricData: { inSecureDevice, inKeychain: hasCredential, type } };
  } catch {
    const biometricData = { inSecureDevice: false, inKeychain: false, type };
    return { inactivityInfo, biometricData };
  }
}
