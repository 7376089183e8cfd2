import { spoken } from '../control/spoken';
import type { Picker, PickerParts } from './picker-types';

/** To screen readers the field is one control, its text hidden. */
export const pickerParts = ({ name, value, hint, isOpen }: Picker): PickerParts => ({
  box: spoken({
    accessible: true,
    tabIndex: 0,
    role: 'combobox',
    'aria-label': name,
    'aria-valuetext': value,
    'aria-expanded': isOpen,
    accessibilityHint: hint,
  }),
  // A touch on the text would open the list while the member scrolls.
  aroundText: { 'aria-hidden': true, pointerEvents: 'none' },
  text: { tabIndex: -1 },
});
