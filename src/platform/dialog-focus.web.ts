import { type RefObject, useEffect, useEffectEvent } from 'react';

const STOPS = 'a[href], button, input, select, textarea, iframe, [tabindex="0"]';

/**
 * The keyboard comes to the box, goes around in it, closes it with its escape key, and is back in
 * its old place afterwards.
 */
export function useDialogFocus(box: RefObject<unknown>, onClose?: () => void): void {
  const close = useEffectEvent(() => onClose?.());

  useEffect(() => {
    const element = box.current as HTMLElement;
    const before = document.activeElement;
    element.tabIndex = -1;
    element.style.outline = 'none';
    element.focus({ preventScroll: true });

    const press = (event: KeyboardEvent) => {
      if (event.key === 'Escape') close();
      if (event.key !== 'Tab') return;
      const stops = [...element.querySelectorAll<HTMLElement>(STOPS)];
      const [from, to] = event.shiftKey ? [stops[0], stops.at(-1)] : [stops.at(-1), stops[0]];
      const isAtEnd = event.target === from || (event.shiftKey && event.target === element);
      if (!isAtEnd) return;
      event.preventDefault();
      to?.focus();
    };
    element.addEventListener('keydown', press);
    return () => {
      element.removeEventListener('keydown', press);
      const isLost =
        element.contains(document.activeElement) || document.activeElement === document.body;
      if (isLost && before instanceof HTMLElement) before.focus({ preventScroll: true });
    };
  }, [box]);
}
