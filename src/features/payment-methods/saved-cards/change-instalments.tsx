/*
 * Asks for a new number of instalments for a plan that is already debited. The choice stays local
 * to the sheet and reaches `onConfirm` only on saving, so cancelling changes nothing.
 */
import { useState } from 'react';
import { GlobalData } from '@/core/global-data';
import { Fact } from '@/kit/fact/fact';
import { TitleCase } from '@/kit/text/case-types';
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
  // A `PaidPlan` has its `domiciliacion`, so no fallback is needed. With 2 instalments in force
  // the sheet opens at 2, and after one step up `onConfirm` gets 3.
  const [cuotas, setCuotas] = useState(plan.domiciliacion.cuotaCantidad);
  return (
    <DebitSheet
      title={MSG_TITLE_MODAL_NUMBER_FEES}
      description={MSG_DESCRIPTION_MODAL_NUMBER_FEES_2}
      onSave={() => onConfirm(cuotas)}
    >
      <Fact
        boldLabel
        label={TitleCase(formatPlanName(plan.nombrePlan))}
        value={`Contrato ${keyOf(plan)}`}
      />
      <Instalments label={MSG_TITLE_MODAL_NUMBER_FEES} initial={cuotas} onChange={setCuotas} />
    </DebitSheet>
  );
}
