/*
 * Draws the regulator's seal as a link that opens its site outside the application. The border and
 * the texts take the main colour from the theme.
 */
import { StyleSheet } from 'react-native';
import { settings } from '@/core/settings';
import { useTheme } from '@/kit/context/quorvane-context';
import { Control } from '@/kit/control/control';
import { Text } from '@/kit/text/text';
import { roles } from '@/kit/theme/theme';
import { openAddress } from '@/platform/links';
import { ObserverConnection } from '@/shell/observer-connection';

/**
 * The address is tried only if the connection check passes. A failed opening is swallowed, so the
 * press then does nothing and leaves no unhandled rejection.
 */
function handleClick() {
  if (ObserverConnection.check()) openAddress(settings.regulatorUrl).catch(() => {});
}

/** Whom members can turn to about the company. */
export function RegulatorSeal() {
  // Needed as a value because the border colour can't be written into the static style sheet.
  const { main } = useTheme().colors.primaryColors;
  return (
    <Control role="link" style={[styles.seal, { borderColor: main }]} onPress={handleClick}>
      <Text variant="subtitle" align="center" style={{ color: main }}>
        VIGILADO
      </Text>
      <Text bold align="center" style={{ color: main }}>
        Superintendencia Nacional de Salud
      </Text>
    </Control>
  );
}

const styles = StyleSheet.create({
  seal: {
    alignSelf: 'center',
    marginHorizontal: 20,
    marginBottom: 32,
    paddingVertical: 10,
    paddingHorizontal: 20,
    borderWidth: 2,
    borderRadius: 8,
    backgroundColor: roles.paper,
  },
});
