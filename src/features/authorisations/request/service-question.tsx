/*
 * Asks which service the member needs and, when that service needs no authorisation, offers him an
 * appointment instead. The chosen name is held by the parent: it goes out through onSelect and
 * comes back as the service prop, from which the notice is derived. The notice leads either to the
 * appointments or, through onContinue, on with the request.
 */
import { StyleSheet, View } from 'react-native';
import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { Button } from '@/kit/button/button';
import { Card, CardContent } from '@/kit/card/card';
import { Text } from '@/kit/text/text';
import { goToAppointments } from '@/shell/appointments-gate';
import { PickedField } from '@/shell/forms/picked-field';
import { resetStackAndNavigate } from '@/shell/navigation';
import { useRadioList } from '@/shell/pickers/use-radio-list';
import type { RequestOptions } from './request-options';

interface ServiceQuestionProps {
  /**
   * Empty until the member has chosen; an empty name shows no notice, and needsAuthorization is
   * false for it.
   */
  service: string;
  services: RequestOptions['services'];
  onSelect: (service: string) => void;
  /** The member asks for the authorisation all the same. */
  onContinue: () => void;
}

/** Of the listed services only the last one, "otros servicios", needs an authorisation. */
export const needsAuthorization = (service: string) =>
  service.toLowerCase().includes('otros servicios');

export function ServiceQuestion({ service, services, onSelect, onContinue }: ServiceQuestionProps) {
  const openRadioList = useRadioList();
  // The name serves as both label and value, because needsAuthorization judges a service by its
  // name alone. Capitals don't matter: "Otros servicios" matches.
  const choose = () =>
    openRadioList({
      header: 'Selecciona el tipo de servicio',
      headerSubtitle: 'En cualquier momento puedes modificar tu información.',
      items: services,
      label: 'nombre',
      value: 'nombre',
      onSelect: ({ nombre }) => onSelect(nombre),
    });

  return (
    <>
      <PickedField
        required
        multiline
        label="Servicio"
        placeholder="Selecciona el servicio"
        helperText="Selecciona el tipo de servicio que deseas autorizar."
        value={service}
        onPress={choose}
      />
      {service !== '' && !needsAuthorization(service) && (
        <Card>
          <CardContent style={styles.notice}>
            <Text>
              Este tipo de servicio <Text bold>no requiere autorización</Text>, puedes solicitar
              directamente tu cita médica.
            </Text>
            <View style={styles.buttons}>
              <Button
                text="Solicitar cita"
                variant="outlined"
                caseType="noChange"
                onPress={() => {
                  // Reported before leaving, with the service that led the member to the
                  // appointments.
                  reportFirebaseEvent(FIREBASE_EVENTS.REQUEST_CITAS_CLIKED, {
                    tipo_servicio: service,
                  });
                  // The navigation function handed over replaces the stack, so the request screen
                  // does not remain beneath the appointments.
                  goToAppointments(resetStackAndNavigate);
                }}
              />
              <Button
                text="Continuar autorización"
                caseType="Capitalize"
                onPress={() => {
                  reportFirebaseEvent(FIREBASE_EVENTS.CONTINUE_AUTORIZATION_CLIKED, {
                    tipo_servicio: service,
                  });
                  // Only tells the parent. The notice depends on the service alone and stays
                  // visible, so an appointment can still be asked for afterwards.
                  onContinue();
                }}
              />
            </View>
          </CardContent>
        </Card>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  notice: { gap: 16, padding: 20 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 12 },
});
