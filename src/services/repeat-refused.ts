import { type Credential, forgetCredential, storedTicket } from './tickets';

const MOST_REPEATS = 2;

interface Attempt<Result> {
  result: Result;
  /** What of the member's it went out with; nothing when the credentials were another party's. */
  credentials?: Partial<Record<Credential, string | null>>;
}

/**
 * Sends a refused request again with fresh credentials: it has done nothing yet. `send` is told the
 * session that the request belongs to, which it must not leave in another one's name.
 */
export async function repeatRefused<Result extends { status?: number }>(
  send: (session: string | null) => Promise<Attempt<Result>>,
  renews: readonly Credential[] = ['access_token', 'ticket_st'],
  firstRenews = renews,
): Promise<Result> {
  const session = await storedTicket();
  for (let repeats = 0; ; repeats += 1) {
    const { result, credentials } = await send(session);
    if (result.status !== 401 || !credentials) return result;
    for (const key of repeats === 0 ? firstRenews : renews) {
      await forgetCredential(key, credentials[key]);
    }
    if (repeats === MOST_REPEATS) return result;
  }
}
