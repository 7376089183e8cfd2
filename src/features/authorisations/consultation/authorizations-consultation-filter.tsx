import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GlobalData } from '@/core/global-data';
import { Button } from '@/kit/button/button';
import { ModalActions } from '@/kit/modal/modal-actions';
import { Radio } from '@/kit/radio/radio';
import { RadioGroup } from '@/kit/radio/radio-group';
import { Text } from '@/kit/text/text';
import { useBottomSheetStore } from '@/shell/bottom-sheet-store';
import { DayFields, FilterCalendar } from '@/shell/forms/day-fields';
import type { DayRange } from '@/shell/forms/day-range';
import { PickedField } from '@/shell/forms/picked-field';
import { SheetTitle } from '@/shell/sheet-title';
import { authorizationRangeErrors } from '../day-range';
import { type ConsultationFilter, NO_FILTER } from './use-authorization-search';

interface AuthorizationsConsultationFilterProps {
  /** The filter in force. */
  filter: ConsultationFilter;
  onApply: (filter: ConsultationFilter) => void;
}

/** Filters by state, by the days of authorisation, or by both. Its choices open in the filter's place. */
export function AuthorizationsConsultationFilter({
  filter,
  onApply,
}: AuthorizationsConsultationFilterProps) {
  const [chosen, setChosen] = useState(filter);
  const [errors, setErrors] = useState<Partial<DayRange>>({});
  const [choosing, choose] = useState<keyof ConsultationFilter>();
  const goBack = () => choose(undefined);

  function select(change: Partial<ConsultationFilter>) {
    setChosen({ ...chosen, ...change });
    setErrors({});
  }

  function close(next: ConsultationFilter) {
    useBottomSheetStore.getState().closeBottomSheet();
    onApply(next);
  }

  function apply() {
    const isStateAlone = chosen.stateAuth && !chosen.initialDate && !chosen.finalyDate;
    const found = isStateAlone ? undefined : authorizationRangeErrors(chosen);
    if (found) setErrors(found);
    else close(chosen);
  }

  if (choosing === 'stateAuth') {
    return (
      <StateChoice
        value={chosen.stateAuth}
        onSelect={(stateAuth) => {
          select({ stateAuth });
          goBack();
        }}
        onClose={goBack}
      />
    );
  }
  if (choosing) {
    return (
      <FilterCalendar
        day={choosing}
        range={chosen}
        onSelect={(day) => select({ [choosing]: day })}
        onClose={goBack}
      />
    );
  }
  return (
    <View style={styles.sheet}>
      <SheetTitle title="Filtrar autorizaciones" />
      <Text>{GlobalData.StringConstants.SUBTITLE_FILTER}</Text>
      <DayFields range={chosen} errors={errors} onPress={choose} />
      <PickedField
        label="Estado"
        placeholder="Selecciona el estado de la solicitud"
        value={chosen.stateAuth}
        onPress={() => choose('stateAuth')}
      />
      <ModalActions>
        <Button text="Cancelar" variant="outlined" onPress={() => close(NO_FILTER)} />
        <Button text="Aplicar" onPress={apply} />
      </ModalActions>
    </View>
  );
}

interface StateChoiceProps {
  value: string;
  onSelect: (state: string) => void;
  onClose: () => void;
}

function StateChoice({ value, onSelect, onClose }: StateChoiceProps) {
  const [state, setState] = useState(value);
  return (
    <View style={styles.sheet}>
      <SheetTitle title="Selecciona el tipo de servicio" />
      <View>
        <RadioGroup value={state}>
          {GlobalData.StringConstants.LIST_STATE_AUTHORIZATIONS.split(',').map((label) => (
            <Radio
              key={label}
              variant="contained"
              label={label}
              value={label}
              onPress={() => setState(label)}
            />
          ))}
        </RadioGroup>
      </View>
      <ModalActions>
        <Button text="Cerrar" variant="outlined" onPress={onClose} />
        <Button text="Aceptar" disabled={!state} onPress={() => onSelect(state)} />
      </ModalActions>
    </View>
  );
}

const styles = StyleSheet.create({ sheet: { gap: 20 } });
