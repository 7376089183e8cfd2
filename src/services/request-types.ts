export type Headers = Record<string, string | number>;

export interface ServiceRequest {
  /** The constant beginning of the address: all of it that monitoring may know. */
  url: string;
  /** What follows it, with the values of this request. */
  tail?: string;
  method?: 'GET' | 'HEAD' | 'POST' | 'PUT';
  headers?: Headers;
  body?: unknown;
  /** In milliseconds; null for what may take long, such as documents on a slow connection. */
  timeout?: number | null;
  /** Straight to its own address, without envelope and ticket. */
  direct?: boolean;
  /** The answer holds credentials: nothing may report it. */
  secretAnswer?: boolean;
  /** The session in which it was begun, if any: it does not leave in another one. */
  session?: string | null;
  /**
   * The phone has to know the answer: it counts also when that session has ended meanwhile, unless
   * somebody else has signed in.
   */
  outlivesSession?: boolean;
  /** It belongs to no session, and carries no ticket of one. */
  isPublic?: boolean;
  /** The request orders something, which may be done even if no answer comes: see `Unanswered`. */
  isOrder?: boolean;
}

export interface ServiceResult {
  /**
   * Absent when no answer came. Only 200 is success, except for the payments made for a request and the
   * saving of correspondence data.
   */
  status?: number;
  /** Whoever asks takes it apart with the readers of `core/read.ts`. */
  dataBody: unknown;
}

export interface SentResult extends ServiceResult {
  /** What the request was sent with, so that a refused ticket can be told from a newer one. */
  ticket?: string;
  /** Somebody may have received it. */
  hasLeft?: boolean;
  /** The answer as it came: it may be no JSON. */
  text?: string;
  /** When an encrypted request began, had its ticket, had its envelope, and was answered. */
  moments?: number[];
}
