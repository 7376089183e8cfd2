import type { ControlProps } from './control-props';

/** Android knows all that a control says of itself. */
export const spoken = (control: ControlProps): ControlProps => control;
