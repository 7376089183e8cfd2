/** A picture as an address. The services break some texts into lines, which no iPhone draws. */
export const pictureAddress = (type: 'jpg' | 'png', base64: string): string =>
  `data:image/${type};base64,${base64.replace(/\s/g, '')}`;

const ALPHABET = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/';

/** The value of each character, by its code; whole documents pass through here. */
const VALUES: (number | undefined)[] = [];
for (let value = 0; value < 64; value += 1) VALUES[ALPHABET.charCodeAt(value)] = value;

export function bytesToBase64(bytes: Uint8Array): string {
  let text = '';
  for (let at = 0; at < bytes.length; at += 3) {
    const group = (bytes[at] << 16) | ((bytes[at + 1] ?? 0) << 8) | (bytes[at + 2] ?? 0);
    text += ALPHABET[group >> 18] + ALPHABET[(group >> 12) & 63];
    text += at + 1 < bytes.length ? ALPHABET[(group >> 6) & 63] : '=';
    text += at + 2 < bytes.length ? ALPHABET[group & 63] : '=';
  }
  return text;
}

/** Characters outside the alphabet are skipped, though they count for the length. */
export function base64ToBytes(text: string): Uint8Array {
  const body = text.replace(/=+$/, '');
  if (body.length % 4 === 1) {
    throw new Error("'atob' failed: The string to be decoded is not correctly encoded.");
  }
  const bytes = new Uint8Array(Math.ceil((body.length * 3) / 4));
  let length = 0;
  let bits = 0;
  let held = 0;
  for (let at = 0; at < body.length; at += 1) {
    const value = VALUES[body.charCodeAt(at)];
    if (value === undefined) continue;
    bits = ((bits << 6) | value) & 0xffff;
    held += 6;
    if (held >= 8) {
      held -= 8;
      bytes[length] = (bits >> held) & 255;
      length += 1;
    }
  }
  return bytes.slice(0, length);
}

/** Texts whose characters are bytes, as `btoa` and `atob` take and give them. */
export const Base64 = {
  btoa(text = ''): string {
    const bytes = Uint8Array.from(text, (character) => {
      const code = character.charCodeAt(0);
      if (code > 255) {
        throw new Error(
          "'btoa' failed: The string to be encoded contains characters outside of the Latin1 range.",
        );
      }
      return code;
    });
    return bytesToBase64(bytes);
  },
  atob(text = ''): string {
    let decoded = '';
    for (const byte of base64ToBytes(text)) decoded += String.fromCharCode(byte);
    return decoded;
  },
};
