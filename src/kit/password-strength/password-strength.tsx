import { StyleSheet, View, type ViewProps } from 'react-native';
import { Button } from '../button/button';
import { useTheme } from '../context/quorvane-context';
import { Icon } from '../icon/icon';
import { Live } from '../live/live';
import { Text } from '../text/text';

const levels = [
  { name: 'Baja', color: 'error' },
  { name: 'Media', color: 'warning' },
  { name: 'Alta', color: 'success' },
] as const;

type PasswordStrengthProps = Omit<ViewProps, 'style'> & {
  /** 0 for none. */
  stateStrong?: 0 | 1 | 2 | 3;
  onPressBtn?: () => void;
};

export function PasswordStrength({ stateStrong = 1, onPressBtn, ...rest }: PasswordStrengthProps) {
  const { neutralColors, semanticColors } = useTheme().colors;
  const level = levels[stateStrong - 1];
  const color = level && semanticColors[level.color];
  return (
    <View>
      <View style={[styles.row, styles.title]}>
        <View style={styles.button}>
          <Button
            variant="text"
            text={`Fortaleza de contraseña${level ? ':' : ''}`}
            caseType="Capitalize"
            startIcon={<Icon type="regular" name="Circleexclamation" />}
            onPress={() => onPressBtn?.()}
          />
        </View>
        {level && (
          <Live says={level.name} style={styles.level}>
            <Text bold style={{ color }}>
              {level.name}
            </Text>
          </Live>
        )}
      </View>
      <View style={styles.row}>
        {levels.map(({ name }, index) => (
          <View
            key={name}
            {...rest}
            style={[
              styles.bar,
              { backgroundColor: index < stateStrong ? color : neutralColors[400] },
            ]}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  title: { flexWrap: 'wrap' },
  button: { flexShrink: 1 },
  level: { marginLeft: -25 },
  bar: { width: 100, marginHorizontal: 2, flexShrink: 1, height: 4, borderRadius: 2 },
});
