import { GlobalData } from '@/core/global-data';
import { readBills } from '@/session/bills';
import { ObserverContracts } from '@/session/observer-contracts';
import { ModalFactories } from '@/shell/modal-factories';
import { PaymentTitle } from '@/shell/payments/payment-title';
import { Refusal } from '@/shell/screen/access';
import { DataScreen } from '@/shell/screen/data-screen';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { pagarFacturaAccess } from '../access';
import { goToPayments } from '../go-to-payments';
import { BillList } from './bill-list';
import { checkDebit } from './debit-check';

/** Only for who has access: nobody asks for the invoices of a refused member. */
async function open() {
  const contract = ObserverContracts.contractSelected;
  const found = await readBills(contract);
  if (found.bills.length === 0) {
    throw new Refusal(ModalFactories.dontBillsPendingPay({ onPressClose: goToPayments }));
  }
  // The member can see and pay his bills while this is being asked.
  checkDebit(contract);
  return { contract, ...found };
}

/** What the selected contract owes. */
export function PagarFactura() {
  const found = useScreenData({ checks: pagarFacturaAccess, load: open, leave: goToPayments });
  return (
    <DataScreen
      from={found}
      empty={GlobalData.StringConstants.MSG_PAGOS_SIN_FACTURAS_PENDIENTES}
      subHeader={<PaymentTitle of="bill" at="start" />}
      isButtom
      onPress={goToPayments}
    >
      {(owed) => <BillList {...owed} />}
    </DataScreen>
  );
}
