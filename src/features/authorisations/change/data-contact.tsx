/*
 * Takes the described change from the step before, adds the contact data and has the whole filed.
 * The member's record is loaded first and fills the form; what he sends from there goes through
 * fileChange and then to the notice with the number of the change.
 */
import { getDataFilterContact, getDataPersonCoverage } from '@/session/cover-person';
import { navigationRef } from '@/shell/navigation';
import { DataScreen } from '@/shell/screen/data-screen';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { withParams } from '@/shell/screen/with-params';
import { fileChange } from './change-filing';
import type { ContactData } from './change-screen';
import { changeFrame, chooseAnother, type DescribedChange } from './change-screen';
import { isForMedicines } from './changeable-authorizations';
import { ContactForm } from './contact-form';
import { showFiled } from './filed-notice';

/** The member's own contact data, which he may correct in the form. */
async function readContactData(): Promise<ContactData> {
  const person = await getDataPersonCoverage();
  if (!person) throw new Error('The member has no record');
  const { celular, telefonos, correo } = await getDataFilterContact(person.telecom);
  // Whatever is not on record becomes empty text, ready for the form's fields. Of several
  // landlines only the first is offered.
  return {
    cellPhone: celular?.value ?? '',
    phone: telefonos[0]?.value ?? '',
    email: correo?.value ?? '',
  };
}

/** How the answer reaches the member; then the change is filed. */
function ChangeContact(described: DescribedChange) {
  const { userSel, title, dataAuthorization } = described;
  const own = useScreenData({ load: readContactData, leave: navigationRef.goBack });
  // Affects only the button's text: a change of provider for medicines reads "Continuar" like the
  // other changes.
  const changesProvider = title === 'Cambio Prestador' && !isForMedicines(dataAuthorization);

  async function send(contact: ContactData) {
    const change = { ...described, contact };
    // The notice waits for the filing, so a change that fails shows no number and the error goes
    // back to the form's button.
    await showFiled(await fileChange(change), change);
  }

  return (
    <DataScreen from={own} {...changeFrame(title, userSel)} onPress={navigationRef.goBack}>
      {(initial) => (
        <ContactForm
          initial={initial}
          button={changesProvider ? 'Cambiar autorización' : 'Continuar'}
          onSend={send}
        />
      )}
    </DataScreen>
  );
}

export const DataContact = withParams<'DataContact'>('dataForm', chooseAnother, ChangeContact);
