import { useEffect } from 'react';
import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { consultarCiudadesNuevo } from '@/services/authorisation-changes';
import { navigationRef } from '@/shell/navigation';
import { DataScreen } from '@/shell/screen/data-screen';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { ChangeForm } from './change-form';
import { changeFrame, useChangeParams } from './change-screen';

/** What the member wants to have changed, and why. */
export function FormAuthorization() {
  const { title, dataAuthorization, ...patient } = useChangeParams();
  const form = useScreenData({
    load: async () => {
      if (!title || !dataAuthorization) throw new Error('There is nothing to change');
      const { SucursalesReembolsos: branches } = await consultarCiudadesNuevo();
      return { title, authorization: dataAuthorization, branches };
    },
    leave: navigationRef.goBack,
  });
  useEffect(() => {
    reportFirebaseEvent(FIREBASE_EVENTS.FORM_AUTHORIZATION_VIEW_CHANGE_AUTHORIZATION);
  }, []);

  return (
    <DataScreen from={form} {...changeFrame(title, patient.userSel)} onPress={navigationRef.goBack}>
      {(loaded) => (
        <ChangeForm
          {...loaded}
          onContinue={(dataForm) =>
            navigationRef.navigate('DataContact', {
              ...patient,
              title,
              dataAuthorization,
              dataForm,
            })
          }
        />
      )}
    </DataScreen>
  );
}
