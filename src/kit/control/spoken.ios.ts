import type { PressableProps } from 'react-native';
import type { ControlProps } from './control-props';

/**
 * An iPhone has no words for most roles, and React Native would say "checked" and "expanded" in
 * English. VoiceOver itself speaks of buttons, switches and what is selected.
 */
export function spoken(control: ControlProps): PressableProps {
  const {
    role,
    'aria-checked': checked,
    'aria-selected': selected = checked === true || undefined,
    'aria-expanded': expanded,
    'aria-valuetext': value,
    ...rest
  } = control;
  if (role === 'checkbox') return { ...rest, role: 'switch', 'aria-checked': checked };
  const words = [value, expanded !== undefined && (expanded ? 'abierto' : 'cerrado')];
  return {
    ...rest,
    role: role === 'link' ? role : 'button',
    'aria-selected': selected,
    'aria-valuetext': words.filter(Boolean).join(', ') || undefined,
  };
}
