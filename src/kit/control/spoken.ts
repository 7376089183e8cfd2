import type { ControlProps } from './control';

/** Android knows all that a control says of itself. */
export const spoken = (control: ControlProps): ControlProps => control;
