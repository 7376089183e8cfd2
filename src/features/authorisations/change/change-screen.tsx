import { choosePatient, type PatientParams, PatientTitle, type UserSel } from '../patient';
import type { ChangeFormData } from './change-form-data';
import type { ChangeableAuthorization } from './changeable-authorizations';

export type ChangeTitle = 'Cambio Prestador' | 'Otro cambio';

/** What the member wants to have changed. */
export interface ChangeParams extends PatientParams {
  title: ChangeTitle;
  dataAuthorization: ChangeableAuthorization;
}

/** The change, with what the member says about it. */
export interface DescribedChange extends ChangeParams {
  dataForm: ChangeFormData;
}

export interface ContactData {
  cellPhone: string;
  phone: string;
  email: string;
}

/** All that is filed. */
export interface Change extends DescribedChange {
  contact: ContactData;
}

export const chooseAnother = () => choosePatient('cambiar');

/** The frame that the screens of a change have in common. */
export const changeFrame = (title: string, patient: UserSel) => ({
  subHeader: <PatientTitle title={title} patient={patient} />,
  chanceUsers: Number(patient.lengthPatient) > 1,
  onPressChanceUsers: chooseAnother,
  isButtom: true,
});
