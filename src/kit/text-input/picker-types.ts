import type {
  GestureResponderEvent,
  PressableProps,
  TextInputProps,
  ViewProps,
} from 'react-native';

export interface Picker {
  name?: string;
  value?: string;
  /** That the field is required, and what is wrong with it. */
  hint?: string;
  isOpen?: boolean;
  isDisabled: boolean;
  open: (event: GestureResponderEvent) => void;
}

/** What the parts of a field that opens something say and feel. */
export interface PickerParts {
  box: PressableProps;
  aroundText: ViewProps;
  text: TextInputProps;
}
