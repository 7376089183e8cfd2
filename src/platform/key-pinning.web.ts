/** A browser checks certificates itself and lets nobody pin their keys. */
export async function startKeyPinning(_hosts: object): Promise<void> {}

/** Nothing raises this event but a test or a person in the browser's console. */
export function onKeyPinningError(listener: () => void): () => void {
  window.addEventListener('key-pinning-error', listener);
  return () => window.removeEventListener('key-pinning-error', listener);
}
