import { storedPerson } from '@/session/signed-in-person';
import { byRules } from '@/shell/forms/use-fields';

/** How the answer reaches the member and, for medicines, where they are sent. */
export interface ContactData {
  numCel: string;
  numFijo: string;
  correo: string;
  ciudad: string;
  direccion: string;
  /** The signed-in member's, also when he asks for somebody else: it is the only one known. */
  genero?: string;
}

const isEmail = byRules({ maxlength: 50, email: true });

export const CONTACT_CHECKS = {
  // It begins as the town chosen from the list, whose names are long.
  ciudad: byRules({ required: true, maxlength: 50 }),
  direccion: byRules({ required: true, maxlength: 120 }),
  numCel: byRules({ required: true, justnumbers: true, maxlength: 13 }),
  numFijo: byRules({ numbers: true, maxlength: 13 }),
  // The shared rule knows neither "+" nor "%", which addresses may hold.
  correo: (value: string) => (value ? isEmail(value.replace(/[+%]/g, '_')) : null),
};

/** The member's own, as he may correct them. */
export async function readContactData() {
  const persona = await storedPerson();
  const { celular = '', genero } = persona?.personaNatural.datosBasicos ?? {};
  const phones = persona?.personaNatural.datosContacto?.[0]?.telefono;
  return {
    numCel: celular.replace(/\s/g, ''),
    numFijo: phones?.at(-1)?.numero ?? '',
    correo: persona?.datosBasicosGenericos.mail ?? '',
    genero,
  };
}
