import type { RouteName } from '@/core/route-types';
import type { PersonaRecord } from '@/session/records';
import { storedPerson } from '@/session/signed-in-person';
import { ModalsData } from '@/shell/modals-data';
import { goTo, goToHome } from '@/shell/navigation';
import type { PropsModal } from '@/shell/notice-types';
import { Refusal } from '@/shell/screen/access';

type Contact = Pick<PersonaRecord['datosBasicosGenericos'], 'mail'> &
  Pick<PersonaRecord['personaNatural']['datosBasicos'], 'celular'>;

/**
 * The member hears by mail and mobile what happens with his card, so he is asked for what is missing.
 * Each screen says what counts as missing: some records lack a field altogether or hold a "0".
 */
export async function reachableMember(
  canBeReached: (contact: Contact) => unknown,
  notice: () => PropsModal,
): Promise<PersonaRecord> {
  const persona = await storedPerson();
  if (!persona) throw new Error('No hay una persona guardada');
  const { mail } = persona.datosBasicosGenericos;
  const { celular } = persona.personaNatural.datosBasicos;
  if (!canBeReached({ mail, celular })) throw new Refusal(notice());
  return persona;
}

/** `back` is where the contact form leads afterwards. */
export const firstAccess = (back: RouteName) => () =>
  ModalsData('Info', 'firstAccess', {
    onPressAction: (_, key) => (key === 0 ? goToHome() : goTo('EditarContacto', { back })),
  });
