import { PaymentTitle } from '@/shell/payments/payment-title';
import { DataScreen } from '@/shell/screen/data-screen';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { pagoAnticipadoAccess } from '../access';
import { goToPayments } from '../go-to-payments';
import { readAdvance } from './advance';
import { AdvanceForm } from './advance-form';

/** Several months of the selected contract paid at once. */
export function PagoAnticipado() {
  const advance = useScreenData({
    checks: pagoAnticipadoAccess,
    read: readAdvance,
    leave: goToPayments,
  });
  return (
    <DataScreen
      from={advance}
      empty="No puedes pagar cuotas anticipadas de este contrato."
      subHeader={<PaymentTitle of="advance" at="start" title="Pago anticipado" />}
      isButtom
      onPress={goToPayments}
    >
      {(found) => <AdvanceForm {...found} />}
    </DataScreen>
  );
}
