import { useContext, useEffect, useState } from 'react';
import { Keyboard, Platform } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

const isAndroid = Platform.OS === 'android';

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
 * How much of the window the keyboard covers, from its lower edge. No window makes room by itself:
 * those of Android reach under the system's bars, and so under the keyboard.
 */
export function useKeyboardHeight(): number {
  const bottom = useContext(SafeAreaInsetsContext)?.bottom ?? 0;
  const [height, setHeight] = useState(0);
  useEffect(() => {
    // Only the coming tells a height that can be relied on.
    const subscriptions = [
      Keyboard.addListener(isAndroid ? 'keyboardDidShow' : 'keyboardWillShow', (event) => {
        Keyboard.scheduleLayoutAnimation(event);
        setHeight(event.endCoordinates.height);
      }),
      Keyboard.addListener(isAndroid ? 'keyboardDidHide' : 'keyboardWillHide', (event) => {
        Keyboard.scheduleLayoutAnimation(event);
        setHeight(0);
      }),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);
  // Android doesn't count the bar that lies under its keyboard.
  return height && isAndroid ? height + bottom : height;
}

/** The same for screens and pages, which an iPhone moves above the keyboard by itself. */
export const useKeyboardRoom = isAndroid ? useKeyboardHeight : () => 0;
