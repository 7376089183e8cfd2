import { useState } from 'react';
import { View } from 'react-native';
import { useBottomSheetStore } from '@/core/bottom-sheet-store';
import { GlobalData } from '@/core/global-data';
import { Checkbox } from '@/kit/checkbox/checkbox';
import { CheckboxGroup } from '@/kit/checkbox/checkbox-group';
import { useTheme } from '@/kit/context/quorvane-context';
import { ModalActions } from '@/kit/modal/modal-actions';
import { Text } from '@/kit/text/text';
import { SheetTitle } from '@/shell/sheet-title';

const OPTIONS = [
  { value: 'Telefono', label: 'Teléfono' },
  { value: 'Direccion', label: 'Dirección' },
  { value: 'Servicio', label: 'Especialidad' },
];

/** Asks what is wrong about a provider. */
export function ReportBody({ onSend }: { onSend: (wrong: readonly string[]) => void }) {
  const [wrong, setWrong] = useState<readonly string[]>([]);
  const [isMissing, setMissing] = useState(false);
  const { error } = useTheme().colors.semanticColors;
  const { closeBottomSheet } = useBottomSheetStore.getState();

  function press(_: unknown, action: string | number) {
    if (action === 'send' && wrong.length === 0) return setMissing(true);
    closeBottomSheet();
    if (action === 'send') onSend(wrong);
  }

  return (
    <View style={{ gap: 16 }}>
      <SheetTitle title="Reportar información errónea" />
      {isMissing && (
        <Text role="alert" style={{ color: error }}>
          {GlobalData.StringConstants.MSG_SELECCIONA_OPCION}
        </Text>
      )}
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
        onPressAction={press}
      />
    </View>
  );
}
