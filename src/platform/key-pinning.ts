import {
  addSslPinningErrorListener,
  initializeSslPinning,
  type PinningOptions,
} from 'react-native-ssl-public-key-pinning';

/** It fits no key. An iPhone refuses all hosts when one of them comes with a single key. */
const SECOND_KEY = `${'A'.repeat(43)}=`;

/** From now on the hosts named there are trusted only with one of their known keys. */
export async function startKeyPinning(hosts: object): Promise<void> {
  const entries = Object.entries(hosts as PinningOptions).map(([host, options]) => {
    const publicKeyHashes = [...options.publicKeyHashes, SECOND_KEY];
    return [host, { ...options, publicKeyHashes }];
  });
  if (entries.length > 0) await initializeSslPinning(Object.fromEntries(entries));
}

/** Returns what ends the listening. */
export function onKeyPinningError(listener: () => void): () => void {
  const subscription = addSslPinningErrorListener(listener);
  return () => subscription.remove();
}
