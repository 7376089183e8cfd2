/** Random enough to identify a device: the phone's own generator, or the browser's. */
export function uuidv4(): string {
  return globalThis.expo?.uuidv4?.() ?? globalThis.crypto.randomUUID();
}
