/** The fields of a form body. Their names come from outside, so the record inherits none. */
export function convertFormUrlEncodedToJson(text: string): Record<string, string> {
  const fields: Record<string, string> = Object.create(null);
  for (const piece of text.replace(/\s/g, '').split('&').filter(Boolean)) {
    const [name, value = ''] = piece.split('=');
    fields[name] = decodeURIComponent(value);
  }
  return fields;
}
