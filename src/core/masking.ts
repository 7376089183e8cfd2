const SHOWN = 3;

/**
 * A phone number or mail address that its owner recognises and nobody else can use: 310****567,
 * ele***@correo.co. What is too short for that is hidden altogether.
 */
export function ocultSensitivyData(value: unknown): string {
  if (typeof value !== 'string') return '';
  const at = value.indexOf('@');
  const hiddenTo = at < 0 ? value.length - SHOWN : at;
  if (hiddenTo < SHOWN) {
    const end = at < 0 ? value.length : at;
    return '*'.repeat(end) + value.slice(end);
  }
  return value.slice(0, SHOWN) + '*'.repeat(hiddenTo - SHOWN) + value.slice(hiddenTo);
}
