import { Keyboard } from 'react-native';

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
