import { namesTable } from '../theme/names-table';

/** What a text field is for; `password` hides what is typed. */
export const InputModeOptions = namesTable(
  'none',
  'text',
  'decimal',
  'numeric',
  'tel',
  'search',
  'email',
  'url',
  'password',
);
export type InputModeOptions = keyof typeof InputModeOptions;

/** The parts of a text field that report presses. */
export const OnPressDecoratorsTypes = namesTable(
  'label',
  'errorText',
  'helperText',
  'startIcon',
  'endIcon',
  'clearValue',
);
export type OnPressDecoratorsTypes = keyof typeof OnPressDecoratorsTypes;
