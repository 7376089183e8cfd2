/*
 * Shows a birth date that can't be typed and opens the day sheet when the field is pressed; the
 * field keeps no value of its own, so the chosen day shows only once the parent passes it back.
 */
import { epochTo_DD_MM_YYYY2, readDate } from '@/core/dates';
import { Icon } from '@/kit/icon/icon';
import { Input } from '@/kit/text-input/text-input';
import { openDaySheet } from '@/shell/pickers/day-sheet';

interface BirthDateFieldProps {
  /** "DD/MM/YYYY" */
  value: string;
  isReadOnly: boolean;
  onChange: (day: string) => void;
}

export function BirthDateField({ value, isReadOnly, onChange }: BirthDateFieldProps) {
  // A `value` that can't be read as a date leaves `initialDate` undefined.
  const open = () =>
    openDaySheet({
      title: 'Selecciona la fecha de nacimiento',
      initialDate: readDate(value)?.valueOf(),
      maxDate: Date.now(),
      onAccept: (midnight) => onChange(epochTo_DD_MM_YYYY2(midnight)),
    });
  return (
    <Input
      variant="outlined"
      required
      editable={false}
      label="Fecha de nacimiento"
      value={value}
      endIcon={<Icon type="regular" name="Calendar" width={16} height={16} />}
      onPressContainer={isReadOnly ? undefined : open}
    />
  );
}
