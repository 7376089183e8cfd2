import { DataScreen } from '@/shell/screen/data-screen';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { pagoAnticipadoAccess } from '../access';
import { goToPayments } from '../go-to-payments';
import { PaymentTitle } from '../payment-title';
import { readAdvance } from './advance';
import { AdvanceForm } from './advance-form';

/** Several months of the selected contract paid at once. */
export function PagoAnticipado() {
  const advance = useScreenData({
    checks: pagoAnticipadoAccess,
    load: readAdvance,
    leave: goToPayments,
  });
  return (
    <DataScreen
      from={advance}
      empty="No puedes pagar cuotas anticipadas de este contrato."
      subHeader={<PaymentTitle title="Pago anticipado" kind="advance" step={1} />}
      isButtom
      onPress={goToPayments}
    >
      {(found) => <AdvanceForm {...found} />}
    </DataScreen>
  );
}
