import type { PressableProps } from 'react-native';
import type { ControlProps } from './control-props';

interface Key {
  key: string;
  repeat: boolean;
  preventDefault: () => void;
  currentTarget: { click: () => void };
}

/** A browser's space bar presses buttons only: this adds all other controls. */
function pressBySpace(event: Key): void {
  if (event.key !== ' ') return;
  event.preventDefault();
  if (!event.repeat) event.currentTarget.click();
}

/** Browsers ignore `aria-selected` on buttons: those get `aria-current`. */
export function spoken({ 'aria-selected': selected, ...rest }: ControlProps): PressableProps {
  if (rest.role === 'button') return { ...rest, ...{ 'aria-current': selected } };
  return { ...rest, 'aria-selected': selected, ...{ onKeyDown: pressBySpace } };
}
