import { useState } from 'react';
import { View } from 'react-native';
import { GlobalData } from '@/core/global-data';
import { Text } from '@/kit/text/text';
import { Instalments } from '@/shell/payments/instalments';
import { formatPlanName } from './debit-notices';
import { DebitSheet } from './debit-sheet';
import { keyOf, type PaidPlan } from './plans';

interface ChangeInstalmentsProps {
  plan: PaidPlan;
  onConfirm: (cuotas: number) => Promise<void>;
}

/** In how many instalments a plan is paid from now on. */
export function ChangeInstalments({ plan, onConfirm }: ChangeInstalmentsProps) {
  const { MSG_TITLE_MODAL_NUMBER_FEES, MSG_DESCRIPTION_MODAL_NUMBER_FEES_2 } =
    GlobalData.StringConstants;
  const [cuotas, setCuotas] = useState(plan.domiciliacion.cuotaCantidad);
  return (
    <DebitSheet
      title={MSG_TITLE_MODAL_NUMBER_FEES}
      description={MSG_DESCRIPTION_MODAL_NUMBER_FEES_2}
      onSave={() => onConfirm(cuotas)}
    >
      <View accessible>
        <Text bold caseType="Title Case">
          {formatPlanName(plan.nombrePlan)}
        </Text>
        <Text>{`Contrato ${keyOf(plan)}`}</Text>
      </View>
      <Instalments label={MSG_TITLE_MODAL_NUMBER_FEES} initial={cuotas} onChange={setCuotas} />
    </DebitSheet>
  );
}
