import { useContext, useEffect, useState } from 'react';
import { Keyboard, type KeyboardEventListener, Platform } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

const isAndroid = () => Platform.OS === 'android';

/** Tells that the keyboard came or went. Returns what ends the listening. */
export function watchKeyboard(listener: () => void): () => void {
  const subscriptions = [
    Keyboard.addListener('keyboardDidShow', listener),
    Keyboard.addListener('keyboardDidHide', listener),
  ];
  return () => {
    for (const subscription of subscriptions) subscription.remove();
  };
}

/**
 * On an iPhone the keyboard may be open already when a component begins to watch it, for a web page. On
 * Android each window gets a keyboard of its own.
 */
const openHeight = () => (isAndroid() ? 0 : (Keyboard.metrics()?.height ?? 0));

/**
 * How much of the window the keyboard covers, from its lower edge. No window makes room by itself:
 * those of Android reach under the system's bars, and so under the keyboard.
 */
export function useKeyboardHeight(): number {
  const bottom = useContext(SafeAreaInsetsContext)?.bottom ?? 0;
  const [height, setHeight] = useState(openHeight);
  useEffect(() => {
    const cover: KeyboardEventListener = (event) => setHeight(event.endCoordinates.height);
    // Only the events of an opening keyboard tell a height that can be relied on.
    const free = () => setHeight(0);
    const along =
      (move: KeyboardEventListener): KeyboardEventListener =>
      (event) => {
        Keyboard.scheduleLayoutAnimation(event);
        move(event);
      };
    const subscriptions = [
      // Only iPhones tell it in advance, which lets the window move along.
      Keyboard.addListener('keyboardWillShow', along(cover)),
      Keyboard.addListener('keyboardWillHide', along(free)),
      // A keyboard that was on its way already when this began tells only that it has come or gone.
      Keyboard.addListener('keyboardDidShow', cover),
      Keyboard.addListener('keyboardDidHide', free),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);
  // Android doesn't count the bar that lies under its keyboard.
  return height && isAndroid() ? height + bottom : height;
}

/** The same for screens and pages, which an iPhone moves above the keyboard by itself. */
export const useKeyboardRoom = isAndroid() ? useKeyboardHeight : () => 0;
