import { navigationRef } from '@/shell/navigation';
import { DataScreen } from '@/shell/screen/data-screen';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { choosePatient, openAuthorisations, usePatientParams } from '../patient';
import { readContactData } from './contact-data';
import { ContactForm } from './contact-form';
import type { AuthorizationRequestDraft } from './request-draft';
import { RequestTitle } from './request-title';

/** How the answer reaches the member; then the request is filed. */
export function SolicitudDatosBasicos() {
  const { draft, totalAceptados } = usePatientParams<{ draft: AuthorizationRequestDraft }>();
  const contact = useScreenData({
    load: async () => {
      if (!draft) throw new Error('There is no request');
      const { ciudad, direccion } = draft;
      return { draft, initial: { ...(await readContactData()), ciudad, direccion } };
    },
    leave: openAuthorisations,
  });

  return (
    <DataScreen
      from={contact}
      subHeader={
        <RequestTitle title="Solicitar autorización" activeStep={3} lastStep="Datos básicos" />
      }
      isButtom
      onPress={() =>
        Number(totalAceptados) === 1
          ? navigationRef.navigate('Microfront')
          : choosePatient('solicitar')
      }
    >
      {(loaded) => <ContactForm {...loaded} />}
    </DataScreen>
  );
}
