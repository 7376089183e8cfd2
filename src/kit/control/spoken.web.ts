import type { PressableProps } from 'react-native';
import type { ControlProps } from './control-props';

interface Key {
  key: string;
  repeat: boolean;
  preventDefault: () => void;
  currentTarget: { click: () => void };
}

/** Keys press buttons by themselves, and the return key everything else. */
function pressBySpace(event: Key): void {
  if (event.key !== ' ') return;
  event.preventDefault();
  if (!event.repeat) event.currentTarget.click();
}

/** Only a tab may be selected in a browser; a button is the current one. */
export function spoken({ 'aria-selected': selected, ...rest }: ControlProps): PressableProps {
  if (rest.role === 'button') return { ...rest, ...{ 'aria-current': selected } };
  return { ...rest, 'aria-selected': selected, ...{ onKeyDown: pressBySpace } };
}
