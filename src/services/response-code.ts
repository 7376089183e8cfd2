import { readAt, readNumber } from '@/core/read';

/** What the portal's services say beside the HTTP status; 200 when they have done what they were asked. */
export const responseCode = (answer: unknown): number | undefined =>
  readNumber(readAt(answer, 'response', 'responseCode'));
