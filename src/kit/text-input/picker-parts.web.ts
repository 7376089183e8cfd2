import type { GestureResponderEvent } from 'react-native';
import type { Picker, PickerParts } from './picker-types';

const KEYS = [' ', 'Enter'];

/** Only a text of its own tells a browser's screen reader what is chosen, required and wrong. */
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
