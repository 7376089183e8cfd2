import {
  addSslPinningErrorListener,
  initializeSslPinning,
  type PinningOptions,
} from 'react-native-ssl-public-key-pinning';

/** From now on the hosts named there are trusted only with one of their known keys. */
export const startKeyPinning = (hosts: object): Promise<void> =>
  initializeSslPinning(hosts as PinningOptions);

/** Returns what ends the listening. */
export function onKeyPinningError(listener: () => void): () => void {
  const subscription = addSslPinningErrorListener(listener);
  return () => subscription.remove();
}
