/*
 * Asks the member to describe the change. The branches are loaded first, because the form needs
 * them for its choices, and the finished description goes on to DataContact. It is added to the
 * params that came in, so patient, title and authorisation travel along unchanged.
 */
import { useEffect } from 'react';
import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { navigationRef } from '@/shell/navigation';
import { DataScreen } from '@/shell/screen/data-screen';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { withParams } from '@/shell/screen/with-params';
import { ChangeForm } from './change-form';
import { type ChangeParams, changeFrame, chooseAnother } from './change-screen';
import { consultarCiudadesNuevo } from './change-services';

/** What the member wants to have changed, and why. */
function ChangeDescription(params: ChangeParams) {
  const { userSel, title, dataAuthorization } = params;
  // The whole answer of the portal is kept here; only its list of branches is handed to the form.
  const towns = useScreenData({ load: consultarCiudadesNuevo, leave: navigationRef.goBack });
  // Runs once for each time the screen is mounted, without waiting for the branches, so a visit
  // counts even if they fail to load.
  useEffect(() => {
    reportFirebaseEvent(FIREBASE_EVENTS.FORM_AUTHORIZATION_VIEW_CHANGE_AUTHORIZATION);
  }, []);

  return (
    <DataScreen from={towns} {...changeFrame(title, userSel)} onPress={navigationRef.goBack}>
      {({ SucursalesReembolsos }) => (
        <ChangeForm
          title={title}
          authorization={dataAuthorization}
          branches={SucursalesReembolsos}
          onContinue={(dataForm) => navigationRef.navigate('DataContact', { ...params, dataForm })}
        />
      )}
    </DataScreen>
  );
}

export const FormAuthorization = withParams<'FormAuthorization'>(
  'dataAuthorization',
  chooseAnother,
  ChangeDescription,
);
