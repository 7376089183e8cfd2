import { isValidElement, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text, type TextProps } from '../text/text';

/** All other properties go to the value's text. */
export interface FactProps extends Omit<TextProps, 'children' | 'style'> {
  label: string;
  /** A text, or an element in its place. */
  value: ReactNode;
  boldLabel?: boolean;
  /** Puts the value at the end of the label's line, if it fits. */
  beside?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A label and its value, which a screen reader reads as one. */
export function Fact({ label, value, boldLabel, beside, style, ...text }: FactProps) {
  return (
    <View accessible style={[beside && styles.line, style]}>
      <Text bold={boldLabel} align={text.align} style={beside && styles.label}>
        {label}
      </Text>
      {isValidElement(value) ? (
        value
      ) : (
        <Text {...text} style={beside && styles.value}>
          {value}
        </Text>
      )}
    </View>
  );
}

/** The same as one text, which breaks where it must. */
export const FactText = ({
  label,
  value,
  caseType,
}: Pick<FactProps, 'label' | 'value' | 'caseType'>) => (
  <Text>
    <Text bold>{`${label} `}</Text>
    <Text caseType={caseType}>{value}</Text>
  </Text>
);

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
  },
  label: { flexShrink: 1 },
  value: { marginLeft: 'auto' },
});
