import type { PressableProps } from 'react-native';

export type ControlProps = Omit<PressableProps, 'role'> & {
  role?: 'button' | 'checkbox' | 'radio' | 'tab' | 'menuitem' | 'combobox' | 'link';
};
