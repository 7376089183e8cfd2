import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { PayCardsImages } from '@/core/pictures';
import { Button } from '@/kit/button/button';
import { Card, CardContent } from '@/kit/card/card';
import { useTheme } from '@/kit/context/quorvane-context';
import { Icon } from '@/kit/icon/icon';
import { Image } from '@/kit/image/image';
import { ModalActions } from '@/kit/modal/modal-actions';
import { Radio } from '@/kit/radio/radio';
import { RadioGroup } from '@/kit/radio/radio-group';
import { Text } from '@/kit/text/text';
import { ErrorText } from '@/kit/text-input/error-text';
import { useBottomSheetStore } from '../bottom-sheet-store';
import { useScreenSheets } from '../screen/use-screen-sheets';
import { showServiceError } from '../service-error';
import { SheetTitle } from '../sheet-title';
import type { MetodoPagoOption } from './payment-context';
import { isCard, optionLabel, type WaysToPay } from './payment-options';

interface PaymentMethodsProps {
  label?: string;
  /** Nothing yet, where the member has no preferred card. */
  value?: MetodoPagoOption;
  ways: WaysToPay;
  /** The member tried to go on without a method. */
  isMissing?: boolean;
  onChange?: (chosen: MetodoPagoOption) => void;
}

/** How the member pays; a press lets him pay otherwise. */
export function PaymentMethods({
  label = 'Selecciona tu método de pago',
  value,
  ways,
  isMissing = false,
  onChange,
}: PaymentMethodsProps) {
  const { error } = useTheme().colors.semanticColors;
  const wrong = isMissing && { color: error };
  const chosen = value ? optionLabel(value) : 'Selecciona uno de tus métodos de pago';
  useEffect(() => {
    if (ways.lacksCards) showServiceError();
  }, [ways.lacksCards]);
  const { openSheet } = useScreenSheets();
  const open = () => openSheet(<OptionsSheet value={value} ways={ways} onChange={onChange} />);
  return (
    <View style={styles.field}>
      <Text>{label}</Text>
      <Card aria-label={`${label}: ${chosen}`} onPress={open}>
        <CardContent row style={styles.chosen}>
          {value && isCard(value) && (
            <Image src={PayCardsImages(value.typeCard)} alt="" style={styles.brand} />
          )}
          <Text style={[styles.label, wrong]}>
            {value && isCard(value) ? `**** ***** ****${value.numCard}` : chosen}
          </Text>
          <Icon type="regular" name="ChevronDown" width={16} height={16} />
        </CardContent>
      </Card>
      {isMissing && <ErrorText>Campo requerido.</ErrorText>}
    </View>
  );
}

/** Two cards may end in the same digits, so it is their ids that tell them apart. */
function OptionsSheet({ value, ways, onChange }: PaymentMethodsProps) {
  const { height } = useWindowDimensions();
  const [chosen, choose] = useState(value);

  function accept() {
    if (chosen && chosen.id !== value?.id) onChange?.(chosen);
    useBottomSheetStore.getState().closeBottomSheet();
  }

  return (
    <View>
      <SheetTitle title="Selecciona el método de pago" />
      <ScrollView nestedScrollEnabled style={{ maxHeight: height / 2, marginVertical: 16 }}>
        <RadioGroup value={value?.id}>
          {ways.options.map((option) => (
            <Radio
              key={option.id}
              label={optionLabel(option)}
              value={option.id}
              onPress={() => choose(option)}
            />
          ))}
        </RadioGroup>
      </ScrollView>
      <ModalActions>
        <Button text="Aceptar" onPress={accept} />
      </ModalActions>
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: 8 },
  chosen: { alignItems: 'center', gap: 12 },
  brand: { width: 40, height: 26, resizeMode: 'contain' },
  label: { flex: 1 },
});
