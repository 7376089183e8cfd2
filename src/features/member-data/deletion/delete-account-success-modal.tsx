/*
 * Shows the sheet that confirms a deletion, with an icon, two texts and one button. The button
 * merely closes the sheet. The deletion form waits for that closing and ends the session
 * afterwards, so logging out here as well would take the notice's turn away.
 */
import { StyleSheet, View } from 'react-native';
import { GlobalData } from '@/core/global-data';
import { Button } from '@/kit/button/button';
import { useTheme } from '@/kit/context/quorvane-context';
import { Icon } from '@/kit/icon/icon';
import { Text } from '@/kit/text/text';
import { useCloseSheet } from '@/shell/sheet-closing';

/** The last thing that a member reads before he is logged out. */
export function DeleteAccountSuccessModal() {
  const close = useCloseSheet();
  const { success } = useTheme().colors.semanticColors;
  // Read at render and not at import, so the sheet shows the texts that the constants hold by
  // then.
  const { MSG_TITLE_SUCCES_DELETE, MSG_CONFIRMACION_TEXT1 } = GlobalData.StringConstants;
  return (
    <View style={styles.sheet}>
      <Icon type="solid" name="Circlecheck" width={64} height={64} fill={success} />
      <Text variant="h3" bold align="center" role="heading">
        {MSG_TITLE_SUCCES_DELETE}
      </Text>
      <Text align="center">{MSG_CONFIRMACION_TEXT1}</Text>
      <Button text="Aceptar" style={styles.button} onPress={close} />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { alignItems: 'center', gap: 20, paddingVertical: 12 },
  button: { alignSelf: 'stretch' },
});
