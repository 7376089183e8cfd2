import { useBottomSheetStore } from '@/core/bottom-sheet-store';
import { capitalizeFirstLetter } from '@/core/text';
import { AppBarSelector } from '@/kit/app-bar/app-bar';
import { useVerifyViewMessagePay } from '../reminders/new-method-pay';
import { useContracts, useCurrentContract } from '../use-current-contract';
import { ContractSelector } from './contract-selector';

/** A notice that the member has not read yet goes first. */
async function choose(): Promise<void> {
  const notice = useVerifyViewMessagePay.getState;
  if (!notice().visibleMessageInfoPay) {
    await notice()
      .openMessageInfoPay()
      .catch(() => {});
  }
  if (notice().visibleMessageInfoPay) return;
  useBottomSheetStore.getState().openBottomSheet(<ContractSelector />);
}

/** Names the contract that the member is navigating. With several, a press lets him choose. */
export function NombreContrato() {
  const { numContrato, famUsr = '', namePlan = '' } = useCurrentContract();
  const hasChoice = useContracts().length > 1;
  if (!numContrato) return null;
  return (
    <AppBarSelector
      variant="AppBarSelectorV2"
      title={capitalizeFirstLetter(namePlan)}
      subtitle={`Contrato: ${numContrato} - ${famUsr}`}
      withIconMenu={hasChoice}
      onPress={hasChoice ? choose : undefined}
    />
  );
}
