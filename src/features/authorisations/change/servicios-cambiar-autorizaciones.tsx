import { useEffect } from 'react';
import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { GlobalData } from '@/core/global-data';
import { goToHome } from '@/shell/navigation';
import { DataScreen } from '@/shell/screen/data-screen';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { withParams } from '@/shell/screen/with-params';
import { openAuthorisations, type PatientParams } from '../patient';
import { ChangeList } from './change-list';
import { changeFrame, chooseAnother } from './change-screen';
import { type ChangeableAuthorization, loadAuthorizations } from './changeable-authorizations';
import { ampliarVigencia } from './validity-extension';

/** The authorisations of a patient that can still be changed. */
function ChangeableServices({ userSel, totalAceptados }: PatientParams) {
  const authorizations = useScreenData({
    load: () => loadAuthorizations(userSel),
    leave: goToHome,
  });
  useEffect(() => {
    const usuario = `${userSel.documentType ?? ''}${userSel.documentNumber ?? ''}`;
    reportFirebaseEvent(FIREBASE_EVENTS.CHANGE_AUTORIZATIONS_VIEW, { usuario });
  }, []);

  async function extend(authorization: ChangeableAuthorization) {
    try {
      await ampliarVigencia(userSel, authorization);
    } finally {
      authorizations.refetch();
    }
  }

  return (
    <DataScreen
      from={authorizations}
      empty={GlobalData.StringConstants.MSG_USUARIO_NO_AUTORIZACIONES}
      {...changeFrame('Cambiar autorizaciones', userSel)}
      onPress={openAuthorisations}
    >
      {(all) => <ChangeList all={all} patient={{ userSel, totalAceptados }} onExtend={extend} />}
    </DataScreen>
  );
}

export const ServiciosCambiarAutorizaciones = withParams<'ServiciosCambiarAutorizaciones'>(
  'userSel',
  chooseAnother,
  ChangeableServices,
);
