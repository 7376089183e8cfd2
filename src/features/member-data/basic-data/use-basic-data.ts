import { moduleAccess } from '@/session/access-by-day';
import { hasBankPlan } from '@/session/plan-access';
import { memberDocument } from '@/session/signed-in-person';
import { goTo, navigationRef } from '@/shell/navigation';
import { Refusal } from '@/shell/screen/access';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { editarBasicosAccess } from '../access';
import { documentOf, type ListedPerson, personChecks } from '../listed-person';
import { type BasicData, readBasicData } from './basic-data';

interface ShownData extends BasicData {
  isOwn: boolean;
}

async function readMember(): Promise<ShownData> {
  return { ...(await readBasicData()), isOwn: true };
}

async function readListed(person: ListedPerson): Promise<ShownData> {
  const data = await readBasicData(documentOf(person));
  const { documentType, documentNumber } = await memberDocument();
  const isOwn = person.tipoId === documentType && String(person.id) === documentNumber;
  return { ...data, isOwn };
}

/** Without a person the form is about the member himself. */
export function useBasicData(person?: ListedPerson) {
  async function load() {
    // Who holds the bank's plan changes no data here. From "Mis datos" the form is closed to him. From the
    // list of his people it opens to be read only, also for his own data.
    if (hasBankPlan() && !(person && moduleAccess('EDITAR_BASICOS'))) {
      goTo('MisDatos');
      throw new Refusal('notAccessBcoRepublica');
    }
    return person ? readListed(person) : readMember();
  }
  return useScreenData({
    about: person && person.tipoId + person.id,
    checks: [...editarBasicosAccess(), ...personChecks(person)],
    load,
    leave: () => navigationRef.navigate('Microfront'),
    everyFocus: true,
  });
}
