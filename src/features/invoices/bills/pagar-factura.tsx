import { useState } from 'react';
import { GlobalData } from '@/core/global-data';
import { ObserverContracts } from '@/session/observer-contracts';
import { LayoutActions } from '@/shell/layout-actions';
import { ModalFactories } from '@/shell/modal-factories';
import { navigationRef } from '@/shell/navigation';
import { Refusal } from '@/shell/screen/access';
import { DataScreen } from '@/shell/screen/data-screen';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { pagarFacturaAccess } from '../access';
import { goToPayments } from '../go-to-payments';
import { PaymentTitle } from '../payment-title';
import { BillList } from './bill-list';
import { readBills } from './bills';
import { enrolledNotice, isEnrolled } from './enrolled-notice';

/** What the selected contract owes. */
export function PagarFactura() {
  const [mayEnrol, setMayEnrol] = useState(true);

  async function open() {
    const contract = ObserverContracts.contractSelected;
    const bills = await readBills(contract);
    if (bills.length === 0) {
      throw new Refusal(ModalFactories.dontBillsPendingPay({ onPressClose: goToPayments }));
    }
    // Nobody is kept waiting for this, or from paying.
    isEnrolled(contract).then(
      (found) => found && tellEnrolled(),
      () => {},
    );
    return { contract, bills };
  }

  function tellEnrolled() {
    setMayEnrol(false);
    const isShown = navigationRef.currentRoute()?.name === 'PagarFactura';
    if (isShown) LayoutActions.notifyModal(enrolledNotice);
  }

  const found = useScreenData({ checks: pagarFacturaAccess, load: open, leave: goToPayments });
  return (
    <DataScreen
      from={found}
      empty={GlobalData.StringConstants.MSG_PAGOS_SIN_FACTURAS_PENDIENTES}
      subHeader={<PaymentTitle title="Pagar factura" kind="bill" step={1} />}
      isButtom
      onPress={goToPayments}
    >
      {({ contract, bills }) => <BillList contract={contract} bills={bills} mayEnrol={mayEnrol} />}
    </DataScreen>
  );
}
