import { Pressable, type PressableProps } from 'react-native';
import { spoken } from './spoken';

export type ControlProps = Omit<PressableProps, 'role'> & {
  role?: 'button' | 'checkbox' | 'radio' | 'tab' | 'menuitem' | 'combobox' | 'link';
};

/**
 * Whatever a member presses. It is described as browsers describe it; its role and states reach
 * every screen reader and keyboard in the form that they know.
 */
export function Control({ role = 'button', ...rest }: ControlProps) {
  return <Pressable {...spoken({ role, ...rest })} />;
}
