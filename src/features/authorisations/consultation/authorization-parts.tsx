import dayjs from 'dayjs';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { readDate } from '@/core/dates';
import { GlobalData } from '@/core/global-data';
import { Button } from '@/kit/button/button';
import { useTheme } from '@/kit/context/quorvane-context';
import { Fact, type FactProps } from '@/kit/fact/fact';
import { Icon } from '@/kit/icon/icon';
import type { RegularIcons } from '@/kit/icon/icon-names';
import { Text } from '@/kit/text/text';
import { goTo } from '@/shell/navigation';
import type { PatientParams } from '../patient';
import { type AuthorizationCardData, stateLabel } from './service-groups';

/* What the list and the detail show of an authorisation alike. */

const STATE_COLORS: Record<string, string | undefined> = {
  Radicada: '#B0D3F0',
  Autorizada: '#CAE5BA',
};

export function StateChip({ service }: { service: AuthorizationCardData }) {
  const label = stateLabel(service);
  const backgroundColor = STATE_COLORS[label ?? ''];
  return (
    <View style={[styles.chip, { backgroundColor: backgroundColor ?? '#FAD8A9' }]}>
      <Text style={!backgroundColor && { color: '#865400' }}>{label}</Text>
    </View>
  );
}

interface FieldProps extends Pick<FactProps, 'label' | 'caseType' | 'bold'> {
  value?: string | number;
  /** Stands for a value that isn't known. */
  unknown?: string;
  /** More about the value. */
  children?: ReactNode;
}

export function Field({ value, unknown = '-', children, ...fact }: FieldProps) {
  const text = value || unknown;
  const withMore = (
    <View style={styles.value}>
      <Text>{text}</Text>
      {children}
    </View>
  );
  return <Fact {...fact} boldLabel value={children ? withMore : text} style={styles.field} />;
}

export const shownDay = (date?: string) => readDate(date)?.format('DD/MM/YYYY');

interface NoteProps {
  icon: RegularIcons;
  color: 'error' | 'success' | 'notification';
  text: string;
}

export function Note({ icon, color, text }: NoteProps) {
  const fill = useTheme().colors.semanticColors[color];
  return (
    <View style={styles.note}>
      <Icon type="regular" name={icon} width={16} height={16} fill={fill} />
      <Text style={[styles.noteText, color !== 'notification' && { color: fill }]}>{text}</Text>
    </View>
  );
}

export const isExpired = ({ fechaVigencia }: AuthorizationCardData) =>
  readDate(fechaVigencia)?.isBefore(dayjs(), 'day') === true;

/** For how long the service can still be had. */
export function Validity({ service }: { service: AuthorizationCardData }) {
  const end = readDate(service.fechaVigencia);
  if (!end) return null;
  if (isExpired(service)) {
    return <Note icon="Circleexclamation" color="error" text="Autorización vencida" />;
  }
  return (
    <Note icon="AlarmClock" color="success" text={`${end.diff(dayjs(), 'day')} días de vigencia`} />
  );
}

/** An authorisation, and whose it is. */
export interface ServiceProps {
  service: AuthorizationCardData;
  patient: PatientParams;
}

/** The way to have an expired authorisation changed. */
export function ChangeLink({ service, patient }: ServiceProps) {
  const isEnabled = GlobalData.StringConstants.IS_ENABLED_CAMBIAR_AUTORIZACION === 'true';
  if (!isEnabled || !isExpired(service)) return null;
  return (
    <Button
      text="Validar cambio de autorización"
      aria-label={`Validar cambio de autorización de la solicitud ${service.numeroAutorizacion}`}
      variant="text"
      caseType="noChange"
      onPress={() => goTo('ServiciosCambiarAutorizaciones', patient)}
    />
  );
}

const styles = StyleSheet.create({
  // `maxWidth` keeps long words within the card when something stands beside them.
  chip: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 12,
  },
  field: { gap: 4, maxWidth: '100%' },
  value: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, rowGap: 4 },
  note: { flexDirection: 'row', alignItems: 'center', gap: 6, maxWidth: '100%' },
  noteText: { flexShrink: 1 },
});
