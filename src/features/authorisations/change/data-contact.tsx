import { getDataFilterContact, getDataPersonCoverage } from '@/session/cover-person';
import { navigationRef } from '@/shell/navigation';
import { DataScreen } from '@/shell/screen/data-screen';
import { runTask } from '@/shell/screen/run-task';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { type Change, type ContactData, fileChange } from './change-filing';
import { changeFrame, useChangeParams } from './change-screen';
import { isForMedicines } from './changeable-authorizations';
import { ContactForm } from './contact-form';
import { showFiled } from './filed-notice';

/** The member's own, as he may correct them. */
async function readContactData(): Promise<ContactData> {
  const person = await getDataPersonCoverage();
  if (!person?.telecom) throw new Error('The member has no contact data');
  const { celular, telefonos, correo } = await getDataFilterContact(person.telecom);
  return {
    cellPhone: celular?.value ?? '',
    phone: telefonos[0]?.value ?? '',
    email: correo?.value ?? '',
  };
}

const changesProvider = ({ title, dataAuthorization }: Change) =>
  title === 'Cambio Prestador' && !isForMedicines(dataAuthorization);

/** How the answer reaches the member; then the change is filed. */
export function DataContact() {
  const { userSel, title, dataAuthorization, dataForm } = useChangeParams();
  const change = useScreenData({
    load: async (): Promise<Change> => {
      if (!userSel || !title || !dataAuthorization || !dataForm) {
        throw new Error('There is nothing to change');
      }
      return { userSel, title, dataAuthorization, dataForm, contact: await readContactData() };
    },
    leave: navigationRef.goBack,
  });

  // The loader stays until the notice shows: a press before that would file the change again.
  const send = (asked: Change) => runTask(async () => showFiled(await fileChange(asked), asked));

  return (
    <DataScreen from={change} {...changeFrame(title, userSel)} onPress={navigationRef.goBack}>
      {(asked) => (
        <ContactForm
          initial={asked.contact}
          button={changesProvider(asked) ? 'Cambiar autorización' : 'Continuar'}
          onSend={(contact) => send({ ...asked, contact })}
        />
      )}
    </DataScreen>
  );
}
