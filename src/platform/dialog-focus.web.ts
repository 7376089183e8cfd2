import { type RefObject, useEffect, useEffectEvent } from 'react';
import type { View } from 'react-native';
import { readMeanwhile } from './reading-place';

const STOPS = 'a[href], button, input, select, textarea, iframe, [tabindex="0"]';

/**
 * The keyboard comes to the box, goes around in it, closes it with its escape key, and is back in
 * its old place afterwards.
 */
export function useDialogFocus(box: RefObject<View | null>, onClose?: () => void): void {
  const close = useEffectEvent(() => onClose?.());

  useEffect(() => {
    const element = box.current as unknown as HTMLElement;
    const leave = readMeanwhile(box.current);

    const goAround = (event: KeyboardEvent) => {
      if (event.key !== 'Tab') return;
      const stops = [...element.querySelectorAll<HTMLElement>(STOPS)];
      const [from, to] = event.shiftKey ? [stops[0], stops.at(-1)] : [stops.at(-1), stops[0]];
      const isAtEnd = event.target === from || (event.shiftKey && event.target === element);
      if (!isAtEnd) return;
      event.preventDefault();
      to?.focus();
    };
    const isHere = ({ target }: Event) =>
      element.contains(target as Node) ||
      // A window that closes as this one opens takes the keyboard with it.
      (target === document.body && !element.closest('[inert]'));
    // When the key is let go, as windows do: one below would close, too.
    const goAway = (event: KeyboardEvent) => {
      if (event.key !== 'Escape' || !isHere(event)) return;
      event.stopPropagation();
      close();
    };
    element.addEventListener('keydown', goAround);
    document.addEventListener('keyup', goAway, true);
    return () => {
      element.removeEventListener('keydown', goAround);
      document.removeEventListener('keyup', goAway, true);
      leave();
    };
  }, [box]);
}
