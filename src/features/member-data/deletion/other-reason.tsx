/*
 * Takes a reason in the member's own words and shows its length against the limit. The text
 * belongs to the parent, and the length rule is exported so that the form's button and this field
 * judge alike.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Validator } from '@/core/validator';
import { Text } from '@/kit/text/text';
import { Input } from '@/kit/text-input/text-input';

const LONGEST = 100;

/**
 * Ten to a hundred characters pass; the form reads an empty result as valid.
 */
export const otherReasonError = (text: string) =>
  Validator.validate(text, { maxlength: LONGEST, minlengthTextNew: 10 }).errorMessage;

interface OtherReasonProps {
  value: string;
  onChange: (text: string) => void;
}

/** For a reason that isn't in the list. */
export function OtherReason({ value, onChange }: OtherReasonProps) {
  // Holds the error back until the member types or leaves the field. Picking a listed reason
  // unmounts the field, so it starts unchecked again.
  const [isChecked, setChecked] = useState(false);
  return (
    <View style={styles.reason}>
      <View style={styles.head}>
        <Text>Ingresa el motivo *</Text>
        <Text>{`${value.length}/${LONGEST}`}</Text>
      </View>
      <Input
        variant="outlined"
        multiline
        numberOfLines={5}
        aria-label="Ingresa el motivo"
        placeholder="Escribe aqui tu motivo"
        value={value}
        errorText={isChecked && otherReasonError(value)}
        onChangeText={(text) => {
          setChecked(true);
          onChange(text);
        }}
        onBlur={() => setChecked(true)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  reason: { gap: 8 },
  head: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 12 },
});
