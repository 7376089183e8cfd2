import { type RefObject, useEffect, useRef } from 'react';
import { type GestureResponderEvent, Keyboard, type ScrollView } from 'react-native';

/** What stays between the keyboard and the field that is being filled in. */
const GAP = 80;
const LEAST_OFFSET = 100;

/** Brings the touched field above the keyboard, and the page back once the keyboard has gone. */
export function useKeyboardScroll(view: RefObject<ScrollView | null>) {
  const offset = useRef(0);
  const touch = useRef<{ place: number; offset: number }>(undefined);

  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => {
      if (!touch.current) return;
      const { place, offset: start } = touch.current;
      const below = place - endCoordinates.height;
      const y = below > 0 ? start + below + GAP : Math.max(start, LEAST_OFFSET);
      view.current?.scrollTo({ y, animated: false });
    });
    const hidden = Keyboard.addListener('keyboardDidHide', () => {
      if (touch.current) view.current?.scrollTo({ y: touch.current.offset, animated: true });
    });
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, [view]);

  return {
    keepTouch: ({ nativeEvent }: GestureResponderEvent) => {
      touch.current = { place: nativeEvent.pageY, offset: offset.current };
    },
    keepOffset: (y: number) => {
      offset.current = y;
    },
  };
}
