import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { laterInSession } from '@/core/current-session';
import { capitalizeFirstLetter } from '@/core/text';
import { Button } from '@/kit/button/button';
import { useTheme } from '@/kit/context/quorvane-context';
import { Icon } from '@/kit/icon/icon';
import { ModalActions } from '@/kit/modal/modal-actions';
import { Radio } from '@/kit/radio/radio';
import { RadioGroup } from '@/kit/radio/radio-group';
import { Text } from '@/kit/text/text';
import { ObserverContracts } from '@/session/observer-contracts';
import { type ContractRecord, isSameContract } from '@/session/records';
import { useBottomSheetStore } from '../bottom-sheet-store';
import { showServiceError } from '../service-error';
import { SheetTitle } from '../sheet-title';
import { useContracts, useCurrentContract } from '../use-current-contract';

const CHANGE_MS = 2000;
const SUCCESS_MS = 3300;

const closeSheet = () => useBottomSheetStore.getState().closeBottomSheet();

const idOf = ({ numContrato = '', famUsr = '' }: ContractRecord) => `${numContrato} - ${famUsr}`;

interface ItemContractProps {
  contract: ContractRecord;
  handleSelect: (contract: ContractRecord) => void;
}

function ItemContract({ contract, handleSelect }: ItemContractProps) {
  return (
    <Radio
      variant="contained"
      label={`${capitalizeFirstLetter(contract.namePlan ?? '')}:\n ${idOf(contract)}`}
      value={idOf(contract)}
      onPress={() => handleSelect(contract)}
    />
  );
}

function ListContracts() {
  const [chosen, choose] = useState<ContractRecord>();
  const [isChanging, setChanging] = useState(false);
  const selected = useCurrentContract();
  const contracts = useContracts();

  function accept() {
    if (!chosen || isSameContract(chosen, selected)) return;
    const { content: selector } = useBottomSheetStore.getState();
    const isDone = () => isSameContract(chosen, ObserverContracts.contractSelected);
    setChanging(true);
    ObserverContracts.notify(chosen);
    laterInSession(() => {
      setChanging(false);
      if (!isDone()) showServiceError();
    }, CHANGE_MS);
    laterInSession(() => {
      const { content } = useBottomSheetStore.getState();
      // A sheet that the rebuilt screen has opened goes first.
      if (!isDone() || (content && content !== selector)) return;
      const success = <SuccessChangeContract />;
      useBottomSheetStore.setState({ isVisible: true, content: success, closeInOverlay: true });
    }, SUCCESS_MS);
  }

  return (
    <View>
      <RadioGroup value={idOf(selected)}>
        {contracts.map((contract) => (
          <ItemContract key={idOf(contract)} contract={contract} handleSelect={choose} />
        ))}
      </RadioGroup>
      <View style={styles.buttons}>
        <ModalActions>
          <Button text="Cerrar" variant="outlined" onPress={closeSheet} />
          <Button text="Aceptar" disabled={isChanging} onPress={accept} />
        </ModalActions>
      </View>
    </View>
  );
}

export function ContractSelector() {
  return (
    <View>
      <SheetTitle title="Selecciona un contrato" />
      <Text style={styles.text}>
        Puedes seleccionar el plan sobre el cual deseas navegar tu Nembra.
      </Text>
      <ListContracts />
    </View>
  );
}

function SuccessChangeContract() {
  const { success } = useTheme().colors.semanticColors;
  return (
    <View>
      <SheetTitle
        icon={<Icon type="solid" name="Circlecheck" width={50} height={50} fill={success} />}
        title="Cambio de contrato exitoso"
      />
      <Text style={styles.text}>
        Has cambiado el contrato sobre el cual vas a navegar. Recuerda que el acceso a las
        funcionalidades depende del tipo de contrato que tengas seleccionado.
      </Text>
      <Button text="Continuar" onPress={closeSheet} />
    </View>
  );
}

const styles = StyleSheet.create({ text: { marginVertical: 20 }, buttons: { marginTop: 20 } });
