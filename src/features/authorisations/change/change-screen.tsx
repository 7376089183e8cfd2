import { choosePatient, PatientTitle, type UserSel, usePatientParams } from '../patient';
import type { ChangeFormData } from './change-form-data';
import type { ChangeableAuthorization } from './changeable-authorizations';

export type ChangeTitle = 'Cambio Prestador' | 'Otro cambio';

/** What the member wants to have changed; the last screen also gets what he says about it. */
export interface ChangeParams {
  title: ChangeTitle;
  dataAuthorization: ChangeableAuthorization;
  dataForm: ChangeFormData;
}

export const useChangeParams = () => usePatientParams<ChangeParams>();

/** The frame that the screens of a change have in common. */
export const changeFrame = (title = '', patient?: UserSel) => ({
  subHeader: <PatientTitle title={title} patient={patient} />,
  chanceUsers: Number(patient?.lengthPatient) > 1,
  onPressChanceUsers: () => choosePatient('cambiar'),
  isButtom: true,
});
