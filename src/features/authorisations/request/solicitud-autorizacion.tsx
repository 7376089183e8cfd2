import { useEffect } from 'react';
import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { goTo, navigationRef } from '@/shell/navigation';
import { serverAllows } from '@/shell/screen/contract-checks';
import { DataScreen } from '@/shell/screen/data-screen';
import { stay, useScreenData } from '@/shell/screen/use-screen-data';
import { withParams } from '@/shell/screen/with-params';
import { choosePatient, openAuthorisations, type PatientParams } from '../patient';
import type { AuthorizationRequestDraft, AutorizationType } from './request-draft';
import { RequestForm } from './request-form';
import { isDirectContract, readRequestOptions } from './request-options';
import { RequestTitle } from './request-title';

export interface RequestParams extends PatientParams {
  autorizationType?: AutorizationType;
  /** The member comes back: `userSel` also holds what he had said. */
  goingBack?: boolean;
}

/** Asks for an authorisation: which service or medicines, where, and the papers. */
function AuthorizationRequest(params: RequestParams) {
  const { userSel, autorizationType = 'servicios', goingBack } = params;
  const options = useScreenData({
    checks: [serverAllows('MODULE_SOLICITUD_AUTORIZACION')],
    load: () => readRequestOptions(autorizationType === 'medicamentos'),
    leave: openAuthorisations,
  });
  // The form doesn't wait for this.
  const direct = useScreenData({ load: isDirectContract, leave: stay });
  useEffect(() => {
    reportFirebaseEvent(FIREBASE_EVENTS.AUTHORIZATION_REQUEST_1, {
      description: 'Usuario entro a solicitar autorizacion',
    });
  }, []);

  return (
    <DataScreen
      from={options}
      subHeader={<RequestTitle title="Solicitar autorizaciones" activeStep={2} lastStep="Datos" />}
      isButtom
      onPress={() => navigationRef.navigate('Microfront')}
    >
      {(loaded) => (
        <RequestForm
          options={loaded}
          isDirect={direct.data === true}
          patient={userSel}
          initialType={autorizationType}
          saved={goingBack ? (userSel as Partial<AuthorizationRequestDraft>) : {}}
          onContinue={(draft) => goTo('solicitudDatosBasicos', { draft })}
        />
      )}
    </DataScreen>
  );
}

export const SolicitudAutorizacion = withParams<'solicitudAutorizacion'>(
  'userSel',
  () => choosePatient('solicitar'),
  AuthorizationRequest,
);
