export interface SessionEnd {
  /** The ticket-granting ticket of the session that is over. */
  ticket: string;
  reason: 'private-token' | 'unknown-ticket';
}

let listener: (end: SessionEnd) => Promise<void> = async () => {};
const ending = new Set<string>();

/** The services only find out that a session is over; whoever listens here ends it. */
export function onSessionEnd(listen: typeof listener): void {
  listener = listen;
}

export const isEnding = (ticket: string) => ending.has(ticket);

/** One end for each ticket, however many requests find out at the same time. */
export function announceSessionEnd(end: SessionEnd): void {
  if (ending.has(end.ticket)) return;
  ending.add(end.ticket);
  listener(end)
    .catch(() => {})
    .finally(() => ending.delete(end.ticket));
}
