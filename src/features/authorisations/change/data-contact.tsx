import { GlobalData } from '@/core/global-data';
import { getDataFilterContact, getDataPersonCoverage } from '@/session/cover-person';
import { LayoutActions } from '@/shell/layout-actions';
import { navigationRef, resetStackAndNavigate } from '@/shell/navigation';
import { withLineBreaks } from '@/shell/notices/info';
import { marks } from '@/shell/notices/marks';
import { DataScreen } from '@/shell/screen/data-screen';
import { runTask } from '@/shell/screen/run-task';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { type ContactData, fileChange } from './change-filing';
import { changeFrame, useChangeParams } from './change-screen';
import { isForMedicines } from './changeable-authorizations';
import { ContactForm } from './contact-form';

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

/** How the answer reaches the member; then the change is filed. */
export function DataContact() {
  const { userSel, title, dataAuthorization, dataForm } = useChangeParams();
  const contact = useScreenData({
    load: async () => {
      if (!userSel || !title || !dataAuthorization || !dataForm) {
        throw new Error('There is nothing to change');
      }
      const change = { userSel, title, dataAuthorization, dataForm };
      return { change, initial: await readContactData() };
    },
    leave: navigationRef.goBack,
  });

  const send = (change: Omit<Parameters<typeof fileChange>[0], 'contact'>, data: ContactData) =>
    runTask(async () => {
      const { number, timeLimit } = await fileChange({ ...change, contact: data });
      const texts = GlobalData.StringConstants;
      const content = texts.MSG_OK_CAMBIO_RENOVACION.replace('{1}', () => number)
        .replace('{2}', () => data.email)
        .replace('{3}', timeLimit);
      // The loader stays until the notice covers the button, or a second press would file it again.
      await LayoutActions.notifyModal({
        icon: marks.success,
        title: texts.MSG_TITLE_CAMBIO_RENOVACION,
        content: withLineBreaks(content),
        textoBtn: 'Aceptar',
        onPressBtn: () => resetStackAndNavigate('ServiciosCambiarAutorizaciones', { userSel }),
      });
    });

  const changesProvider =
    title === 'Cambio Prestador' && dataAuthorization && !isForMedicines(dataAuthorization);

  return (
    <DataScreen from={contact} {...changeFrame(title, userSel)} onPress={navigationRef.goBack}>
      {({ change, initial }) => (
        <ContactForm
          initial={initial}
          button={changesProvider ? 'Cambiar autorización' : 'Continuar'}
          onSend={(data) => send(change, data)}
        />
      )}
    </DataScreen>
  );
}
