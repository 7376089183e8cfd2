import type { RouteName } from '@/core/route-types';
import type { PersonaRecord } from '@/session/records';
import { storedPerson } from '@/session/signed-in-person';
import { ModalsData } from '@/shell/modals-data';
import { goTo, goToHome } from '@/shell/navigation';
import type { PropsModal } from '@/shell/notice-types';
import { Refusal } from '@/shell/screen/access';

/** Some records lack the fields altogether: that alone keeps nobody out. */
const isEmptied = (value?: string): boolean => value === '' || value === '0';

/** What happens with a card is told by mail and mobile: without them the member is asked for them. */
export async function reachableMember(
  notice: () => PropsModal,
  isMissing = isEmptied,
): Promise<PersonaRecord> {
  const persona = await storedPerson();
  if (!persona) throw new Error('No hay una persona guardada');
  const { mail } = persona.datosBasicosGenericos;
  const { celular } = persona.personaNatural.datosBasicos;
  if (isMissing(mail) || isMissing(celular)) throw new Refusal(notice());
  return persona;
}

/** `back` is where the contact form leads afterwards. */
export const firstAccess = (back: RouteName) => () =>
  ModalsData('Info', 'firstAccess', {
    onPressAction: (_, key) => (key === 0 ? goToHome() : goTo('EditarContacto', { back })),
  });
