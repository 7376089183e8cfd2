import { useRef } from 'react';
import { type GestureResponderEvent, Pressable, type View } from 'react-native';
import { keepPlace } from '@/platform/reading-place';
import type { ControlProps } from './control-props';
import { spoken } from './spoken';

/**
 * Whatever a member presses. It is described as browsers describe it; its role and states reach
 * every screen reader and keyboard in the form that they know.
 */
export function Control({ role = 'button', onPress, ...rest }: ControlProps) {
  const place = useRef<View>(null);
  const press = (event: GestureResponderEvent) => {
    keepPlace(place.current);
    return onPress?.(event);
  };
  return <Pressable ref={place} {...spoken({ role, ...rest, onPress: onPress && press })} />;
}
