import { navigationRef } from '@/shell/navigation';
import { DataScreen } from '@/shell/screen/data-screen';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { withParams } from '@/shell/screen/with-params';
import { choosePatient } from '../patient';
import { readContactData } from './contact-data';
import { ContactForm } from './contact-form';
import type { AuthorizationRequestDraft } from './request-draft';
import { RequestTitle } from './request-title';

export interface RequestContactParams {
  draft: AuthorizationRequestDraft;
}

/** How the answer reaches the member; then the request is filed. */
function RequestContact({ draft }: RequestContactParams) {
  const contact = useScreenData({ load: readContactData, leave: navigationRef.goBack });
  const { ciudad, direccion } = draft;
  return (
    <DataScreen
      from={contact}
      subHeader={
        <RequestTitle title="Solicitar autorización" activeStep={3} lastStep="Datos básicos" />
      }
      isButtom
      // The step before still holds what the member has said, papers included.
      onPress={navigationRef.goBack}
    >
      {(own) => <ContactForm draft={draft} initial={{ ...own, ciudad, direccion }} />}
    </DataScreen>
  );
}

export const SolicitudDatosBasicos = withParams<'solicitudDatosBasicos'>(
  'draft',
  () => choosePatient('solicitar'),
  RequestContact,
);
