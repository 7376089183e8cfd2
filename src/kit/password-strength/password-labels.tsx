import { StyleSheet, View } from 'react-native';
import { useTheme } from '../context/quorvane-context';
import { Icon } from '../icon/icon';
import { Text } from '../text/text';

const rules = {
  UpperCase: { label: 'Mayúsculas', test: /[A-Z]/ },
  lowerCase: { label: 'Minúsculas', test: /[a-z]/ },
  hasNumber: { label: 'Número(0 - 9)', test: /[0-9]/ },
  specialCharacter: { label: 'Carácter especial (! * @ $ = ? . -)', test: /[!*@$=?.-]/ },
  minimumLengthOf10: { label: 'Al menos 10 caracteres', test: /^.{10,}$/ },
};

/** The rules of a good password, each marked as soon as the text meets it. */
export function PasswordLabels({ passwordString = '' }: { passwordString?: string }) {
  const { neutralColors, primaryColors } = useTheme().colors;
  return (
    <View>
      {Object.entries(rules).map(([id, { label, test }]) => {
        const isMet = test.test(passwordString);
        const mark = isMet
          ? {
              borderColor: primaryColors.supplementary,
              backgroundColor: primaryColors.supplementary,
            }
          : { borderColor: neutralColors[500] };
        return (
          <View
            key={id}
            accessible
            role="img"
            aria-label={`${label}: ${isMet ? 'cumplido' : 'pendiente'}`}
            style={styles.row}
          >
            <View style={[styles.mark, mark]}>
              <Icon
                type="regular"
                name="Check"
                width={16}
                height={16}
                fill={neutralColors[isMet ? 100 : 500]}
              />
            </View>
            <Text variant="subtitle" style={[styles.label, { color: neutralColors[500] }]}>
              {label}
            </Text>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 4 },
  mark: { padding: 2, borderWidth: 2, borderRadius: 100 },
  label: { flexShrink: 1 },
});
