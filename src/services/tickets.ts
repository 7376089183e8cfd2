import { GlobalData } from '@/core/global-data';
import {
  getValueFromAsyncStorage,
  removeValueFromAsyncStorage,
  setValueFromAsyncStorage,
} from '@/core/stored-values';
import { pathValue } from './address';
import { announceSessionEnd, isEnding, type SessionEnd } from './session-end';
import { withTimeLimit } from './time-limit';

const TICKET_TIMEOUT_MS = 10_000;

export type Credential = 'access_token' | 'ticket_st';

/** The ticket-granting ticket: it stands for the member's session. */
export const storedTicket = () => getValueFromAsyncStorage<string>('ticket_tgt');

/** Whoever asks while an answer is on its way waits for that one, unless the session has changed. */
export function sharedInSession<Session extends string | null, Answer>(
  ask: (session: Session) => Promise<Answer>,
): (session: Session) => Promise<Answer> {
  let underWay: { session: Session; answer: Promise<Answer> } | undefined;
  return (session) => {
    if (underWay?.session !== session) {
      const answer = ask(session).finally(() => {
        if (underWay?.answer === answer) underWay = undefined;
      });
      underWay = { session, answer };
    }
    return underWay.answer;
  };
}

export class SessionOver extends Error {}

/**
 * To be called when a request leaves and when it is answered. Throws when the request's session is over:
 * otherwise it would leave in the next member's name, or show him the answer. With `isSameMember` an
 * answer counts as long as nobody else has signed in.
 */
export async function stayInSession(
  session: string | null,
  isSameMember?: () => Promise<boolean>,
): Promise<void> {
  const current = await storedTicket();
  if (!session || current === session) return;
  if (isSameMember && (!current || (await isSameMember()))) return;
  throw new SessionOver('La sesión terminó');
}

/** Removes a credential that was refused, unless another one has taken its place since. */
export async function forgetCredential(
  key: Credential,
  refused: string | null | undefined,
): Promise<void> {
  if (refused && (await getValueFromAsyncStorage(key)) === refused) {
    await removeValueFromAsyncStorage(key);
  }
}

/** Ignores an answer about an earlier session, which may come late: the present one must go on. */
export async function endSession(end: SessionEnd): Promise<void> {
  if ((await storedTicket()) === end.ticket) announceSessionEnd(end);
}

/** A ticket is a single word. Anything longer, such as a web page or a record, is a server's notice. */
const isTicket = (text: unknown): text is string =>
  typeof text === 'string' && /^\w\S*$/.test(text);

/** Asks for a ticket to the service that the form names. */
export const requestServiceTicket = (address: string, session: string, form?: string) =>
  withTimeLimit(TICKET_TIMEOUT_MS, async ({ signal }) => {
    const response = await fetch(address + pathValue(session, false), {
      method: 'POST',
      headers: { 'Content-Type': GlobalData.StringConstants.CONTENT_TYPE_URLENCODE },
      body: form,
      signal,
    });
    const { status } = response;
    const text = (await response.text()).trim();
    return { status, ticket: status === 200 && isTicket(text) ? text : undefined };
  });

const newTicket = sharedInSession(async (session: string) => {
  const { URL_TOKEN_ST, BODY_TOKEN_ST } = GlobalData.StringConstants;
  if (!URL_TOKEN_ST) return undefined;
  const { status, ticket } = await requestServiceTicket(URL_TOKEN_ST, session, BODY_TOKEN_ST);
  if (status === 404) await endSession({ ticket: session, reason: 'unknown-ticket' });
  if (!ticket || (await storedTicket()) !== session) return undefined;
  // A phone that is full can't keep the ticket, which is good for its request all the same.
  await setValueFromAsyncStorage('ticket_st', ticket).catch(() => {});
  return ticket;
});

/** The stored service ticket, else a new one; nothing when there is none to be had. */
export async function getTokenST(): Promise<string | undefined> {
  try {
    const session = await storedTicket();
    if (session && isEnding(session)) return undefined;
    const stored = await getValueFromAsyncStorage('ticket_st');
    if (isTicket(stored)) return stored;
    return session ? await newTicket(session) : undefined;
  } catch {
    return undefined;
  }
}
