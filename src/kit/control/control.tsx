import { Pressable } from 'react-native';
import type { ControlProps } from './control-props';
import { spoken } from './spoken';

/**
 * Whatever a member presses. It is described as browsers describe it; its role and states reach
 * every screen reader and keyboard in the form that they know.
 */
export function Control({ role = 'button', ...rest }: ControlProps) {
  return <Pressable {...spoken({ role, ...rest })} />;
}
