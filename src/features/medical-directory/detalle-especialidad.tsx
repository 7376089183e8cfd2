/*
 * Shows one speciality of a provider, with address, phones and remarks, and offers the map notice,
 * a report of wrong data and, for some providers, an appointment. Speciality and provider come in
 * as route params, while the town is read from storage after the first render. The report joins
 * both sources: it is sent with the provider, what the member marked as wrong and the town.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GlobalData } from '@/core/global-data';
import { getValueFromAsyncStorage } from '@/core/stored-values';
import { capitalizeFirstLetter } from '@/core/text';
import { Button } from '@/kit/button/button';
import { useTheme } from '@/kit/context/quorvane-context';
import { Fact } from '@/kit/fact/fact';
import { Icon } from '@/kit/icon/icon';
import { Text } from '@/kit/text/text';
import { goToAppointments } from '@/shell/appointments-gate';
import { Container } from '@/shell/container/container';
import { HtmlText } from '@/shell/html-text';
import { goTo, navigationRef } from '@/shell/navigation';
import { ObserverConnection } from '@/shell/observer-connection';
import { press } from '@/shell/screen/press';
import { ScreenTitle } from '@/shell/screen/screen-title';
import { useScreenSheets } from '@/shell/screen/use-screen-sheets';
import { withParams } from '@/shell/screen/with-params';
import { PhoneRow } from './phone-row';
import { type PrestadorEspecialidad, type PrestadorRecord, readPhones } from './providers';
import { ReportBody } from './report-body';
import { placeNotice, sendReport } from './speciality-actions';

/** The name of the town that the member last looked for somebody in. */
function useChosenTown(): string | undefined {
  // Stays undefined until storage has answered, and also when nothing was stored, so users of the
  // hook must cope without a town.
  const [town, setTown] = useState<string>();
  // Runs once when the screen mounts; a town stored later does not show until the screen is opened
  // anew.
  useEffect(() => {
    const { KEY_NAME_CIUDAD } = GlobalData.StringConstants;
    // Turns a stored null into undefined, the one value for no town that the state's type allows.
    getValueFromAsyncStorage<string>(KEY_NAME_CIUDAD).then((name) => setTown(name ?? undefined));
  }, []);
  return town;
}

/**
 * Both records travel whole, so the screen has no request of its own to make for them.
 */
export interface SpecialityParams {
  especialidad: PrestadorEspecialidad;
  prestador: PrestadorRecord;
}

/** Where and how a provider gives one speciality. */
export const DetalleEspecialidad = withParams<'detalleEspecialidad'>(
  'especialidad',
  'InicioDirectorio',
  Speciality,
);

/**
 * Has to remain a function declaration: withParams receives it further up, while the module is
 * still loading. A const in this place would not be initialised by then and would throw.
 */
function Speciality({ especialidad, prestador }: SpecialityParams) {
  const { primaryColors, secondaryColors } = useTheme().colors;
  const town = useChosenTown();
  // An empty list hides the whole phone block, heading included. Each number is also the React key
  // of its row, so the list relies on numbers that don't repeat.
  const phones = readPhones(especialidad.telefono);
  const { openSheet, openNotice } = useScreenSheets();

  // The sheet keeps the town known when it was opened. If the member is quicker than storage, the
  // report goes out with undefined for the town.
  const askForReport = () =>
    openSheet(<ReportBody onSend={(wrong) => sendReport(prestador, wrong, town)} />, false);

  // Remarks are rendered as HTML, and their block is left out when there are none. The appointment
  // button needs medicoBukeala to be exactly 'SI', and pressing it goes on only if the connection
  // check passes.
  return (
    <Container
      subHeader={<ScreenTitle title={capitalizeFirstLetter(prestador.nombrePrestador)} />}
      isButtom
      onPress={navigationRef.goBack}
    >
      <View style={styles.speciality}>
        <View accessible>
          <Text variant="h3" bold align="center" style={{ color: primaryColors.main }}>
            Especialidad
          </Text>
          <Text variant="h4" align="center" caseType="Capitalize">
            {especialidad.nombre}
          </Text>
        </View>
        <Fact boldLabel label="Dirección:" value={especialidad.direccion} caseType="Capitalize" />
        <Fact boldLabel label="Ciudad:" value={town} caseType="Capitalize" />
        {phones.length > 0 && (
          <View style={styles.phones}>
            <Text bold>Teléfono fijo:</Text>
            {phones.map((phone) => (
              <PhoneRow key={phone} phone={phone} />
            ))}
          </View>
        )}
        {prestador.observaciones && (
          <View>
            <View style={styles.title}>
              <Text bold>Observaciones:</Text>
              <Icon type="regular" name="Eye" width={16} height={16} fill={primaryColors.main} />
            </View>
            <HtmlText html={prestador.observaciones} />
          </View>
        )}
        <Button
          text="Ver mapa"
          variant="outlined"
          startIcon={<Icon type="regular" name="Lightbulb" />}
          onPress={press(() => openNotice(placeNotice(especialidad), false))}
        />
        <Text
          bold
          decorationLine
          align="center"
          style={[styles.link, { color: secondaryColors.main }]}
          onPress={press(askForReport)}
        >
          Reportar información errónea
        </Text>
        {prestador.medicoBukeala === 'SI' && (
          <Button
            text="Solicitar cita"
            variant="outlined"
            onPress={() => ObserverConnection.check() && goToAppointments(goTo)}
          />
        )}
      </View>
    </Container>
  );
}

const styles = StyleSheet.create({
  speciality: { gap: 20, paddingHorizontal: 20, paddingVertical: 24 },
  phones: { gap: 8 },
  // A link to be touched, not only read.
  link: { paddingVertical: 12 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
