import { spoken } from '../control/spoken';
import type { Picker, PickerParts } from './picker-types';

/** The whole field is one control, not a text that can't be typed. */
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
  // It takes no touch either, so that scrolling over it opens nothing.
  aroundText: { 'aria-hidden': true, pointerEvents: 'none' },
  text: { tabIndex: -1 },
});
