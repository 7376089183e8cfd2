/*
 * Renders one card for a group of authorisations that share a service name, and opens their detail
 * screen. The group comes already ordered from `groupByService`, so the card reads state, number
 * and dates from its first entry alone. The size of the group decides between the validity with
 * its change link and a count such as "1 de 3 autorizaciones". The detail button is there only
 * when that first entry is no longer pending.
 */
import { StyleSheet } from 'react-native';
import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { Button } from '@/kit/button/button';
import { Card, CardContent } from '@/kit/card/card';
import { useTheme } from '@/kit/context/quorvane-context';
import { Text } from '@/kit/text/text';
import { navigationRef } from '@/shell/navigation';
import type { PatientParams } from '../patient';
import { ChangeLink, Field, Note, StateChip, shownDay, Validity } from './authorization-parts';
import { type AuthorizationCardData, isPending, stateLabel } from './service-groups';

interface ServiceCardProps {
  group: AuthorizationCardData[];
  patient: PatientParams;
}

/** A service. The first authorisation of its group stands for all of them. */
export function ServiceCard({ group, patient }: ServiceCardProps) {
  const { main } = useTheme().colors.primaryColors;
  // The group must hold at least one entry: the fields of `service` are read right away, so an
  // empty group would throw.
  const [service] = group;

  // A missing or empty number or state is reported as '0'.
  function openDetail() {
    reportFirebaseEvent(FIREBASE_EVENTS.DETAIL_AUTORIZATION_VIEWED, {
      numero_autorizacion: service.numeroAutorizacion || '0',
      estado: service.estado || '0',
    });
    // The whole group goes along, not just the entry on the card; the spread adds `userSel` and
    // `totalAceptados` as params of their own.
    navigationRef.navigate('detalleAutorizacion', { group, ...patient });
  }

  return (
    <Card style={styles.card}>
      <CardContent style={styles.content}>
        <StateChip service={service} />
        <Text>Servicio</Text>
        <Text variant="h4" bold role="heading" style={{ color: main }}>
          {service.descripcionServicio || '-'}
        </Text>
        {stateLabel(service) === 'Radicada' && (
          <Note icon="Circleinfo" color="notification" text="Tu solicitud está siendo tramitada" />
        )}
        <Field label="Número de solicitud" value={service.numeroAutorizacion} />
        <Field label="Fecha de autorización" value={shownDay(service.fechaAprobacion)} />
        <Field label="Fecha vigencia" value={shownDay(service.fechaVigencia)}>
          {group.length > 1 ? (
            <Note
              icon="Circleinfo"
              color="notification"
              text={`1 de ${group.length} autorizaciones`}
            />
          ) : (
            <Validity service={service} />
          )}
        </Field>
        {group.length === 1 && <ChangeLink service={service} patient={patient} />}
        {!isPending(service) && (
          <Button
            text="Ver detalle"
            aria-label={`Ver detalle de ${service.descripcionServicio || 'la autorización'}`}
            caseType="noChange"
            onPress={openDetail}
          />
        )}
      </CardContent>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { marginVertical: 8 },
  content: { gap: 12, padding: 20 },
});
