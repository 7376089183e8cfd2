import { Icon } from '@/kit/icon/icon';
import { Input, type InputProps } from '@/kit/text-input/text-input';
import { byRules, type useFields } from '@/shell/forms/use-fields';

/** What is wrong with an amount in whole pesos. */
export const checkAmount = (value: string) =>
  byRules({ required: true, maxlength: 9, onlynumbers: true, greaterThanZero: value })(value);

interface RequestFieldsProps {
  numberLabel: string;
  typed: ReturnType<typeof useFields<'solicitud' | 'valor'>>['typed'];
  onSubmit: InputProps['onSubmitEditing'];
}

/** The number of a request that the company has issued, and how much of it is paid now. */
export function RequestFields({ numberLabel, typed, onSubmit }: RequestFieldsProps) {
  return (
    <>
      <Input
        {...typed('solicitud', 'valor')}
        required
        label={numberLabel}
        inputMode="numeric"
        startIcon={<Icon type="regular" name="PenToSquare" width={18} height={18} />}
      />
      <Input
        {...typed('valor')}
        required
        label="Valor"
        inputMode="numeric"
        startIcon={<Icon type="regular" name="MoneyCheckDollarPen" width={18} height={18} />}
        onSubmitEditing={onSubmit}
      />
    </>
  );
}
