import { readList, readRecord, readTexts } from '@/core/read';
import type { PersonaRecord } from '@/session/records';
import { storedPerson } from '@/session/signed-in-person';
import { byPhoneRules, byRules } from '@/shell/forms/use-fields';

/** How the answer reaches the member and, for medicines, where they are sent. */
export interface ContactData {
  numCel: string;
  numFijo: string;
  correo: string;
  ciudad: string;
  direccion: string;
}

const isEmail = byRules({ maxlength: 50, email: true });

export const CONTACT_CHECKS = {
  // The field begins with the town chosen from the list, and that list has long names.
  ciudad: byRules({ required: true, maxlength: 50 }),
  direccion: byRules({ required: true, maxlength: 120 }),
  numCel: byPhoneRules({ required: true, justnumbers: true, maxlength: 13 }),
  numFijo: byPhoneRules({ numbers: true, maxlength: 13 }),
  correo: (value: string) => (value ? isEmail(value) : null),
};

/** What the login has left about the member who asks. */
export async function readMember() {
  const { personaNatural, datosBasicosGenericos } = readRecord<PersonaRecord>(await storedPerson());
  return { ...readRecord<PersonaRecord['personaNatural']>(personaNatural), datosBasicosGenericos };
}

/** The member's own contact data, which he may correct in the form. */
export async function readContactData() {
  const { datosBasicos, datosContacto, datosBasicosGenericos } = await readMember();
  const [contact] = readList(datosContacto);
  const lastPhone = readList(contact?.telefono).at(-1);
  return {
    numCel: readTexts(datosBasicos, 'celular').celular,
    numFijo: readTexts(lastPhone, 'numero').numero,
    correo: readTexts(datosBasicosGenericos, 'mail').mail,
  };
}
