import { type Credential, forgetCredential, storedTicket } from './tickets';
import { withTimeLimit } from './time-limit';

const MOST_REPEATS = 2;

const ACCESS_DECISION_MS = 10_000;

/** The server's decisions, still on their way, whether the member may open a screen. */
const pendingAccessDecisions = new Set<Promise<boolean>>();

/**
 * A screen reads its data while the server still decides whether the member may open it. If he may
 * not, those requests are refused as well, though his credentials are good, and renewing them could
 * end his session. So a refused request waits for the decisions that were pending when it began. One
 * that fails or takes too long counts as a yes.
 */
export function renewOnlyWith(access: Promise<boolean>): void {
  const decision = withTimeLimit(ACCESS_DECISION_MS, () => access).catch(() => true);
  pendingAccessDecisions.add(decision);
  decision.then(() => pendingAccessDecisions.delete(decision));
}

/** To be called when a request begins. The result tells, after a refusal, whether to renew credentials. */
function followAccessDecisions(): () => Promise<boolean> {
  const awaited = [...pendingAccessDecisions];
  return async () => (await Promise.all(awaited)).every(Boolean);
}

interface Attempt<Result> {
  result: Result;
  /** The member's credentials that the request was sent with; absent when it had another party's. */
  credentials?: Partial<Record<Credential, string | null>>;
}

/**
 * Sends a refused request again with fresh credentials: the server hasn't acted on it yet. `send` gets
 * the session that the request belongs to, and must not send it in another one.
 */
export async function repeatRefused<Result extends { status?: number }>(
  send: (session: string | null) => Promise<Attempt<Result>>,
  renews: readonly Credential[] = ['access_token', 'ticket_st'],
  firstRenews = renews,
): Promise<Result> {
  const mayRenew = followAccessDecisions();
  const session = await storedTicket();
  for (let repeats = 0; ; repeats += 1) {
    const { result, credentials } = await send(session);
    if (result.status !== 401 || !credentials) return result;
    // Another request may have renewed the credentials, so this one is repeated in any case.
    const refused = (await mayRenew()) ? (repeats === 0 ? firstRenews : renews) : [];
    for (const key of refused) await forgetCredential(key, credentials[key]);
    if (repeats === MOST_REPEATS) return result;
  }
}
