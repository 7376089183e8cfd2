import type { ReactNode } from 'react';
import { namesTable } from '../theme/names-table';

export const CaseTypes = namesTable(
  'UpperCase',
  'LowerCase',
  'Capitalize',
  'Title Case',
  'noChange',
);
export type CaseTypes = keyof typeof CaseTypes;

export function Capitalize(text: string) {
  const lower = text.toLowerCase();
  return lower.charAt(0).toUpperCase() + lower.slice(1);
}

/** Only white space starts a new word. */
export function TitleCase(text: string) {
  return text.toLowerCase().replace(/(^|\s)\S/g, (start) => start.toUpperCase());
}

const transforms: Record<CaseTypes, (text: string) => string> = {
  UpperCase: (text) => text.toUpperCase(),
  LowerCase: (text) => text.toLowerCase(),
  Capitalize,
  'Title Case': TitleCase,
  noChange: (text) => text,
};

/** Changes the case of a plain text; other content comes back as it is. */
export function getCaseType<Content extends ReactNode>(content: Content, caseType?: CaseTypes) {
  return typeof content === 'string' && caseType ? transforms[caseType](content) : content;
}
