import type { GestureResponderEvent } from 'react-native';
import type { Picker, PickerParts } from './picker-types';

const KEYS = [' ', 'Enter'];

/** The input is the control: a browser's screen reader finds value, `required` and error there. */
export const pickerParts = ({ isOpen = false, isDisabled, open }: Picker): PickerParts => ({
  box: {},
  aroundText: { pointerEvents: isDisabled ? 'none' : 'auto' },
  text: {
    role: 'combobox',
    'aria-expanded': isOpen,
    ...{ 'aria-haspopup': 'dialog' },
    onKeyPress: (event) => {
      if (!KEYS.includes(event.nativeEvent.key)) return;
      event.preventDefault();
      open(event as unknown as GestureResponderEvent);
    },
  },
});
