import { type RefObject, useEffect } from 'react';
import { type GestureResponderEvent, Keyboard, type ScrollView } from 'react-native';

/** Where a finger last came down on any screen: the field that is being filled in. */
let lastTouch: number | undefined;

export const keepTouch = ({ nativeEvent }: GestureResponderEvent) => {
  lastTouch = nativeEvent.pageY;
};

/** Brings the touched field above the keyboard, and the page back once the keyboard has gone. */
export function useKeyboardScroll(view: RefObject<ScrollView | null>): void {
  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', (event) => {
      Keyboard.scheduleLayoutAnimation(event);
      if (lastTouch === undefined) return;
      const target = lastTouch - event.endCoordinates.height;
      view.current?.scrollTo({ y: target > 0 ? target + 80 : 100, animated: false });
    });
    const hidden = Keyboard.addListener('keyboardDidHide', (event) => {
      Keyboard.scheduleLayoutAnimation(event);
      view.current?.scrollTo({ y: 0, animated: true });
    });
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, [view]);
}
