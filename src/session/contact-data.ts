import type { ContactRecord, PersonaRecord } from './records';

const isResidence = ({ codTipoDireccion }: ContactRecord) => codTipoDireccion === '1';

/** The last phone of the member's home, or his mobile number when his home has none. */
export function getTelefonoPagador({ personaNatural }: PersonaRecord): string | undefined {
  const home = Object.values(personaNatural.datosContacto).find(isResidence);
  return home?.telefono?.at(-1)?.numero ?? personaNatural.datosBasicos.celular;
}

/** One address alone counts as the residence. */
export function getDireccionResidencial(
  addresses: readonly ContactRecord[] | Record<string, ContactRecord>,
): Partial<ContactRecord> | undefined {
  if (Array.isArray(addresses)) {
    return addresses.length === 1 ? addresses[0] : addresses.find(isResidence);
  }
  const entries: ContactRecord[] = Object.values(addresses);
  return entries.length === 1 ? entries[0] : (entries.findLast(isResidence) ?? {});
}
