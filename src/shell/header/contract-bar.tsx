import { isObjEmpty } from '@/core/objects';
import { capitalizeFirstLetter } from '@/core/text';
import { AppBarSelector } from '@/kit/app-bar/app-bar';
import { useVerifyViewMessagePay } from '../reminders/new-method-pay';
import { useScreenSheets } from '../screen/use-screen-sheets';
import { useContracts, useCurrentContract } from '../use-current-contract';
import { ContractSelector } from './contract-selector';

/** A notice that the member has not read yet goes first. */
async function isNoticeDue(): Promise<boolean> {
  const notice = useVerifyViewMessagePay.getState;
  if (!notice().visibleMessageInfoPay) {
    await notice()
      .openMessageInfoPay()
      .catch(() => {});
  }
  return notice().visibleMessageInfoPay;
}

/** Names the contract that the member is navigating. With several, a press lets him choose. */
export function NombreContrato() {
  const contract = useCurrentContract();
  const { numContrato, famUsr = '', namePlan = '' } = contract;
  const hasChoice = useContracts().length > 1;
  const { openSheet } = useScreenSheets();

  async function choose() {
    if (!(await isNoticeDue())) await openSheet(<ContractSelector />);
  }

  if (isObjEmpty(contract)) return null;
  return (
    <AppBarSelector
      variant="AppBarSelectorV2"
      title={capitalizeFirstLetter(namePlan)}
      subtitle={numContrato ? `Contrato: ${numContrato} - ${famUsr}` : 'Contrato sin número'}
      withIconMenu={hasChoice}
      onPress={hasChoice ? choose : undefined}
    />
  );
}
