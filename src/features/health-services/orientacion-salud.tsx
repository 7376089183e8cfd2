/*
 * Draws the screen where a member agrees to be written to by the health assistant. The access
 * checks go to useScreenData together with the loader for the stored person, and DataScreen hands
 * that person to the content once there is one. CANCELAR goes back to Microfront. ACEPTAR passes
 * the same person to accept, which reports the start of the flow and then starts the chat.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { GlobalData } from '@/core/global-data';
import { Button } from '@/kit/button/button';
import { Icon } from '@/kit/icon/icon';
import { Image } from '@/kit/image/image';
import { Text } from '@/kit/text/text';
import type { PersonaRecord } from '@/session/records';
import { storedPerson } from '@/session/signed-in-person';
import { goTo, goToHome, navigationRef } from '@/shell/navigation';
import { FormatBoldText } from '@/shell/rich-text';
import type { AccessCheck } from '@/shell/screen/access';
import { isOpen, isPaid, mayUse, serverAllows } from '@/shell/screen/contract-checks';
import { DataScreen } from '@/shell/screen/data-screen';
import { press } from '@/shell/screen/press';
import { ScreenTitle } from '@/shell/screen/screen-title';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { startChat } from './assistant-chat';

/**
 * Two modules are asked of the server, the one for this screen and MODULE_CITAS, next to the
 * checks on the contract itself.
 */
const access: AccessCheck[] = [
  serverAllows('MODULE_ORIENTACION_SALUD'),
  serverAllows('MODULE_CITAS'),
  isOpen,
  mayUse('ORIENTACION_SALUD'),
  isPaid,
];

/**
 * Serves twice: as the way out for the screen data, and as the second argument of press around
 * accept.
 */
const leave = () => navigationRef.navigate('Microfront');

/** The assistant writes to the member first, then the chat opens. */
async function accept(persona: PersonaRecord) {
  // Reported before the chat is started, so the event counts attempts, including those where
  // startChat then fails.
  reportFirebaseEvent(FIREBASE_EVENTS.START_WHATSAPP_FLOW, {
    description: 'Usuario inició flujo de WhatsApp para Orientación en Salud',
  });
  // Awaited so that a failure rejects the promise of accept, which is the one press receives.
  await startChat(persona);
}

export function OrientacionSalud() {
  // The member may come back from changing his mobile, which the assistant writes to.
  const person = useScreenData({ checks: access, load: storedPerson, leave, everyFocus: true });
  // The empty list ties the event to mounting. Coming back to the screen loads the person again
  // through everyFocus but doesn't report a second view. The effect stands outside DataScreen, so
  // it doesn't wait for the checks.
  useEffect(() => {
    reportFirebaseEvent(FIREBASE_EVENTS.VIEW_HEALTH_ORIENTATION, {
      description: 'Usuario ingresó a la pantalla de Orientación en Salud',
    });
  }, []);
  const { IMAGE_VIREYA, MSG_ORIENTACION_SALUD_TEXT, MSG_ORIENTACION_TEXTO5 } =
    GlobalData.StringConstants;

  return (
    <DataScreen
      from={person}
      subHeader={<ScreenTitle title="Orientación en salud" />}
      isButtom
      onPress={goToHome}
    >
      {(persona) => (
        <View style={styles.content}>
          <Image src={IMAGE_VIREYA} alt="" width={192} height={118} resizeMode="contain" />
          <FormatBoldText text={MSG_ORIENTACION_SALUD_TEXT} variant="h4" />
          <Text variant="h4" bold align="center">
            {MSG_ORIENTACION_TEXTO5}
          </Text>
          <View style={styles.buttons}>
            <Button
              text="CANCELAR"
              variant="outlined"
              caseType="noChange"
              onPress={() => goTo('Microfront')}
            />
            <Button
              text="ACEPTAR"
              caseType="noChange"
              startIcon={<Icon type="regular" name="Whatsapp" />}
              onPress={press(() => accept(persona), leave)}
            />
          </View>
        </View>
      )}
    </DataScreen>
  );
}

/**
 * With flexWrap the two buttons fall onto separate rows when they don't fit side by side.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 24, paddingHorizontal: 20, paddingVertical: 32 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 16 },
});
