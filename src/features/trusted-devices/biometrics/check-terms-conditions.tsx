import { StyleSheet, View } from 'react-native';
import { Checkbox } from '@/kit/checkbox/checkbox';
import { CheckboxGroup } from '@/kit/checkbox/checkbox-group';
import { Text } from '@/kit/text/text';

interface CheckTermsConditionsProps {
  labelCheck: string;
  check: boolean;
  onPressCheckbox: () => void;
  onPressLabel: () => void;
}

/** A box to accept the terms, and beside it the way to read them. */
export function CheckTermsConditions(props: CheckTermsConditionsProps) {
  return (
    <View style={styles.row}>
      <CheckboxGroup value={['true']}>
        <Checkbox
          aria-label={props.labelCheck}
          value={String(props.check)}
          onPress={props.onPressCheckbox}
        />
      </CheckboxGroup>
      <Text
        bold
        decorationLine
        caseType="Capitalize"
        style={styles.label}
        onPress={props.onPressLabel}
      >
        {props.labelCheck}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  label: { flexShrink: 1, paddingVertical: 12 },
});
