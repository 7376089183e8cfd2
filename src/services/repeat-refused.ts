import { type Credential, forgetCredential, storedTicket } from './tickets';
import { withTimeLimit } from './time-limit';

const MOST_REPEATS = 2;

const WORD_MS = 10_000;

/** Whether the member has access, for each screen about which the server is being asked. */
const words = new Set<Promise<boolean>>();

/**
 * Screens read while the server may still refuse the member. His session ends when credentials can't
 * be renewed, so for what he may not see nobody tries: requests that begin from now on wait for the
 * word before they do. Without one they go on.
 */
export function renewOnlyWith(access: Promise<boolean>): void {
  const word = withTimeLimit(WORD_MS, () => access).catch(() => true);
  words.add(word);
  word.then(() => words.delete(word));
}

function followWords(): () => Promise<boolean> {
  const awaited = [...words];
  return async () => (await Promise.all(awaited)).every(Boolean);
}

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
  const mayRenew = followWords();
  const session = await storedTicket();
  for (let repeats = 0; ; repeats += 1) {
    const { result, credentials } = await send(session);
    if (result.status !== 401 || !credentials) return result;
    // Others may have renewed them meanwhile, so it is repeated in any case.
    const refused = (await mayRenew()) ? (repeats === 0 ? firstRenews : renews) : [];
    for (const key of refused) await forgetCredential(key, credentials[key]);
    if (repeats === MOST_REPEATS) return result;
  }
}
