import { useState } from 'react';
import { View } from 'react-native';
import { ocultSensitivyData } from '@/core/masking';
import { readText } from '@/core/read';
import { Button } from '@/kit/button/button';
import { ModalActions } from '@/kit/modal/modal-actions';
import { Radio } from '@/kit/radio/radio';
import { RadioGroup } from '@/kit/radio/radio-group';
import { Text } from '@/kit/text/text';
import { useGetDataOfPerson } from '@/session/signed-in-person';
import { useBottomSheetStore } from '@/shell/bottom-sheet-store';
import type { PropsModal } from '@/shell/notice-types';
import { BusyButton } from './busy-button';
import { codigoConfirmacion } from './one-time-code';

/** Asks where the one-time code shall go. */
export function SelectMethodVerifyCode({ onPressAction }: Pick<PropsModal, 'onPressAction'>) {
  const { persona } = useGetDataOfPerson();
  const [chosen, choose] = useState<boolean>();
  const [isSending, setSending] = useState(false);
  const movil = ocultSensitivyData(readText(persona?.personaNatural?.datosBasicos?.celular || ''));
  const email = ocultSensitivyData(persona?.datosBasicosGenericos?.mail);
  const options = [
    { isTelefono: true, label: movil },
    { isTelefono: false, label: email },
  ].filter(({ label }) => label);
  const isTelefono = chosen ?? options[0]?.isTelefono;

  async function send() {
    setSending(true);
    const isOver = await codigoConfirmacion({ isTelefono, movil, email });
    setSending(isOver);
  }

  return (
    <View>
      <Text>
        Selecciona el <Text bold>número de celular</Text> o <Text bold>correo electrónico</Text>{' '}
        donde deseas recibir el código de confirmación.
      </Text>
      <View role="radiogroup" style={{ marginVertical: 20 }}>
        <RadioGroup value={isTelefono}>
          {options.map(({ isTelefono, label }) => (
            <Radio
              key={label}
              variant="contained"
              label={label}
              value={isTelefono}
              onPress={() => choose(isTelefono)}
            />
          ))}
        </RadioGroup>
      </View>
      <ModalActions>
        <Button
          text="Cancelar"
          variant="outlined"
          onPress={(event) => {
            onPressAction?.(event, 0);
            useBottomSheetStore.getState().closeBottomSheet();
          }}
        />
        <BusyButton
          text="Enviar"
          isBusy={isSending}
          disabled={isTelefono === undefined}
          onPress={(event) => {
            onPressAction?.(event, 1);
            send();
          }}
        />
      </ModalActions>
    </View>
  );
}
