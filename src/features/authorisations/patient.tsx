import { StyleSheet, View } from 'react-native';
import { limpiarNombre } from '@/core/names';
import { getCaseType } from '@/kit/text/case-types';
import type { ShownPerson } from '@/session/signed-in-person';
import { openPrivatePath } from '@/shell/navigation';
import { PageTitle } from '@/shell/screen/page-title';

/** Whose authorisations a screen is about, as the private page hands the person over. */
export interface UserSel extends ShownPerson {
  /** "MORALES_PEÑA,ELENA_SOFÍA" */
  userName: string;
  userRelation: string;
  userNumber: string | number;
  /** The address of a picture. */
  userProfile?: string | null;
  /** How many patients the member could choose from. */
  lengthPatient?: number | string;
}

export interface PatientParams {
  userSel: UserSel;
  /** The same count as `lengthPatient`, for the screens that only show authorisations. */
  totalAceptados: number | string;
}

export const openAuthorisations = () => openPrivatePath('/autorizaciones');

/** Where the member chooses for whom he consults, asks or changes. */
export const choosePatient = (purpose: 'consultar' | 'solicitar' | 'cambiar') =>
  openPrivatePath(`/autorizaciones/users/${purpose}_autorizaciones`);

export const patientName = ({ userName }: UserSel) => limpiarNombre(userName) || '';

export function PatientTitle({ title, patient }: { title: string; patient: UserSel }) {
  const user = {
    name: patientName(patient),
    relationship: getCaseType(patient.userRelation, 'Title Case'),
    document: [patient.documentType, patient.documentNumber].filter(Boolean).join(' '),
  };
  return (
    <View style={styles.title}>
      <PageTitle title={title} user={user} />
    </View>
  );
}

const styles = StyleSheet.create({ title: { flexShrink: 1, paddingLeft: 20 } });
