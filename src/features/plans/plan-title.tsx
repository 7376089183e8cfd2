import { ScreenTitle } from '@/shell/screen/screen-title';
import type { PlanEntry } from './plan-entry';

/** Every plan goes by the same name here; its number tells it apart. */
export const PlanTitle = ({ plan }: { plan: PlanEntry }) => (
  <ScreenTitle title="Brimora integral" text={`Contrato No ${plan.contratoNumber}`} />
);
