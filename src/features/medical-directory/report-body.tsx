import { useState } from 'react';
import { type GestureResponderEvent, View } from 'react-native';
import { GlobalData } from '@/core/global-data';
import { Checkbox } from '@/kit/checkbox/checkbox';
import { CheckboxGroup } from '@/kit/checkbox/checkbox-group';
import { ModalActions } from '@/kit/modal/modal-actions';
import { ErrorText } from '@/kit/text-input/error-text';
import { press } from '@/shell/screen/press';
import { useCloseSheet } from '@/shell/sheet-closing';
import { SheetTitle } from '@/shell/sheet-title';

const OPTIONS = [
  { value: 'Telefono', label: 'Teléfono' },
  { value: 'Direccion', label: 'Dirección' },
  { value: 'Servicio', label: 'Especialidad' },
];

/** Asks what is wrong about a provider. */
export function ReportBody({ onSend }: { onSend: (wrong: readonly string[]) => Promise<void> }) {
  const [wrong, setWrong] = useState<readonly string[]>([]);
  const [isMissing, setMissing] = useState(false);
  const close = useCloseSheet();

  const send = press(() => {
    close();
    return onSend(wrong);
  });

  function answer(event: GestureResponderEvent, action: string | number) {
    if (action !== 'send') close();
    else if (wrong.length === 0) setMissing(true);
    else send(event);
  }

  return (
    <View style={{ gap: 16 }}>
      <SheetTitle title="Reportar información errónea" />
      {isMissing && <ErrorText>{GlobalData.StringConstants.MSG_SELECCIONA_OPCION}</ErrorText>}
      <CheckboxGroup
        onChange={(checked = []) => {
          setWrong(checked);
          if (checked.length > wrong.length) setMissing(false);
        }}
      >
        {OPTIONS.map((option) => (
          <Checkbox key={option.value} {...option} />
        ))}
      </CheckboxGroup>
      <ModalActions
        actions={[
          { text: 'Cancelar', variant: 'outlined', action: 'cancel' },
          { text: 'Enviar', action: 'send' },
        ]}
        onPressAction={answer}
      />
    </View>
  );
}
