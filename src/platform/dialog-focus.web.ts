import { type RefObject, useEffect, useEffectEvent } from 'react';
import type { View } from 'react-native';
import { readMeanwhile } from './reading-place';

const STOPS = 'a[href], button, input, select, textarea, iframe, [tabindex="0"]';

/**
 * The keyboard's focus moves into the box, goes around in it, and returns to its old place afterwards.
 * The escape key closes the box.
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
      // A window that closes as this box opens takes the focus away from it.
      (target === document.body && !element.closest('[inert]'));
    // On keyup, as windows do: if the box closed on keydown, the keyup would close a window below.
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
