/** In the order of their back-office numbers, from 1. */
const CODES = [
  'CC',
  'CE',
  'MS',
  'NI',
  'NU',
  'PA',
  'RC',
  'TI',
  'CD',
  'CN',
  'SC',
  'PD',
  'PE',
  'AS',
  'PT',
] as const;

export type DocumentTypeCode = (typeof CODES)[number];

export function NumberOfTypeDocument(code: string): number | undefined {
  return CODES.indexOf(code as DocumentTypeCode) + 1 || undefined;
}

export function TypeDocumentForNumber(number: number | string): DocumentTypeCode | undefined {
  return CODES[Number(number) - 1];
}

/**
 * Documents that only minors have. Two payments ask by shorter lists of their own, on purpose: see
 * `solicitud-inclusion.tsx` and `pago-contrato-nuevo.tsx`.
 */
const OF_MINORS: readonly string[] = ['MS', 'RC', 'TI', 'CN'] satisfies DocumentTypeCode[];

export const isDocumentOfMinors = (code: string) => OF_MINORS.includes(code);

/** The number as the other back office writes it, which doesn't know PE. */
export function NumberOfTypeDocumentOther(code: string, prefix = ''): string | undefined {
  const number = NumberOfTypeDocument(code);
  if (!number || code === 'PE') return undefined;
  return number < 10 ? `${prefix}${number}` : String(number);
}
