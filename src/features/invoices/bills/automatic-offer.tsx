import { View } from 'react-native';
import { GlobalData } from '@/core/global-data';
import { Radio } from '@/kit/radio/radio';
import { RadioGroup } from '@/kit/radio/radio-group';
import { FormatBoldText } from '@/shell/rich-text';

interface AutomaticOfferProps {
  accepted: boolean;
  onAnswer: (accepted: boolean) => void;
}

/** Whether the card shall pay the next invoices by itself. */
export function AutomaticOffer({ accepted, onAnswer }: AutomaticOfferProps) {
  return (
    <View>
      <FormatBoldText text={GlobalData.StringConstants.MSG_PROGRAMAR_PAGO_AUTOMATICO} />
      <RadioGroup value={accepted}>
        <Radio label="Sí, deseo programar el pago" value={true} onPress={() => onAnswer(true)} />
        <Radio
          label="No, no deseo programar el pago"
          value={false}
          onPress={() => onAnswer(false)}
        />
      </RadioGroup>
    </View>
  );
}
