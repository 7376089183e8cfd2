import { createHmac } from 'node:crypto';

// Tokens carry their own proof, so a browser keeps its session when the sandbox starts again.
// The key protects nothing: whoever reads it may sign in here as anybody anyway.
const KEY = 'sandbox';

/** TGT ticket-granting ticket, ST service ticket, AT bearer. */
type Kind = 'TGT' | 'ST' | 'AT';
type Token = { kind: Kind; serial: number; session: number; holder: string };

let last = 0;
let expired = 0;
let forgotten: { holder?: string; upTo: number }[] = [];
const ended = new Set<number>();

const nextSerial = () => {
  last = Math.max(Date.now(), last + 1);
  return last;
};

const proof = (text: string) => createHmac('sha256', KEY).update(text).digest('hex').slice(0, 24);

const write = ({ kind, serial, session, holder }: Token) => {
  const text = [kind, serial, session, holder].join('-');
  return `${text}-${proof(text)}`;
};

function read(kind: Kind, text: string): Token | undefined {
  const [, body, name, serial, session, holder, mark] =
    /^((\w+)-(\d+)-(\d+)-(\w*))-(\w+)$/.exec(text) ?? [];
  if (name !== kind || mark !== proof(body)) return undefined;
  return { kind, serial: Number(serial), session: Number(session), holder };
}

/** Starts a member's session. */
export function openSession(holder: string) {
  const serial = nextSerial();
  return write({ kind: 'TGT', serial, session: serial, holder });
}

/** The session of a ticket-granting ticket that is still good. */
export function session(ticket: string) {
  const token = read('TGT', ticket);
  if (!token || ended.has(token.session)) return undefined;
  const gone = forgotten.some(
    ({ holder, upTo }) => token.serial <= upTo && (!holder || holder === token.holder),
  );
  return gone ? undefined : token;
}

export const endSession = (ticket: string) => {
  const token = session(ticket);
  if (token) ended.add(token.session);
  return token !== undefined;
};

/** A service ticket or a bearer of a session; a bearer without one is everybody's. */
export const issue = (kind: 'ST' | 'AT', owner?: Token) =>
  write({
    kind,
    serial: nextSerial(),
    session: owner?.session ?? 0,
    holder: owner?.holder ?? '',
  });

/** Whose a bearer or a service ticket is; `undefined` when it was never issued here. */
export function inspect(kind: 'ST' | 'AT', text = '') {
  const token = read(kind, text.replace(/^Bearer /i, ''));
  return (
    token && { holder: token.holder, valid: token.serial > expired && !ended.has(token.session) }
  );
}

/** Whatever has been issued so far answers 401 from now on. */
export function expireTokens() {
  expired = nextSerial();
}

/** The sessions so far, or those of one member, are no longer known. */
export function forgetTickets(holder?: string) {
  forgotten.push({ holder, upTo: nextSerial() });
}

export function resetTokens() {
  expired = 0;
  forgotten = [];
  ended.clear();
}

/** The same text with every token and ticket in it hidden. */
export const maskTokens = (text: string) => text.replace(/\b(TGT|ST|AT)-\d[\w-]*/g, '$1-•••');
