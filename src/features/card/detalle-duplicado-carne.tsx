import { GlobalData } from '@/core/global-data';
import { MainCard } from '@/shell/payments/main-card';
import { PaymentDetail } from '@/shell/payments/payment-detail';
import { withParams } from '@/shell/screen/with-params';
import { useCurrentContract } from '@/shell/use-current-contract';
import { countCards, duplicatesOrder, type OrderParams } from './duplicate-payment';

/** What the cards cost, and how they are paid. */
export const DetalleDuplicadoCarne = withParams<'DetalleDuplicadoCarne'>(
  'beneficiaries',
  'PagoDuplicado',
  OrderPayment,
);

function OrderPayment(params: OrderParams) {
  const { beneficiaries, carnetValues } = params;
  const { numContrato, famUsr } = useCurrentContract();
  const quantity = countCards(beneficiaries);
  return (
    <PaymentDetail
      kind="cards"
      title={GlobalData.StringConstants.TITLE_SOLICITAR_CARNE}
      summary={
        <MainCard
          numContrato={numContrato}
          famUser={famUsr}
          valorNeto={carnetValues.valorBase * quantity}
          valorIva={carnetValues.valorIVA * quantity}
          valorTotal={carnetValues.valorTotal * quantity}
        />
      }
      order={(instalments) => duplicatesOrder(params, instalments)}
    />
  );
}
