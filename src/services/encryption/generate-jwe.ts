import { TimeOutError } from './errors';
import { JweActions } from './jwe-actions';

export interface JweRequest {
  url: string;
  method: string;
  headers?: Record<string, string | number>;
  payload?: object | string;
  /** The service ticket. */
  jwe_st?: string;
  /** Further members of the envelope's protected header. */
  jwe_headers?: object;
  /** The whole time that the request may take, in milliseconds. */
  abort_timer?: number;
}

const FIRST_WAIT_MS = 4000;

let attempts = 0;

/** Browsers round their clock, so only the count tells two attempts apart for certain. */
function newKey(url: string): string {
  attempts += 1;
  // The key ends up in error reports: what follows the host may name a member.
  const [origin] = /^\w+:\/\/[^/?#]*/.exec(url) ?? [''];
  return `${origin}-${performance.now()}-${attempts}`;
}

function attempt(request: JweRequest, limit: number) {
  const key = newKey(request.url);
  const envelope = new Promise<string>((resolve, reject) => {
    const giveUp = () => reject(new TimeOutError(`TimeOut Exception for request: ${key}`));
    const timer = setTimeout(giveUp, limit);
    JweActions.subscribeToResponse({
      key,
      func: (result) => {
        clearTimeout(timer);
        if (typeof result === 'string') resolve(result);
        else reject(result);
      },
    });
  });
  JweActions.generateJwe({
    key,
    endpoint: request.url,
    method: request.method,
    headers: request.headers ?? {},
    payload: request.payload ?? {},
    jwe_st: request.jwe_st ?? '',
    jwe_headers: request.jwe_headers ?? {},
  });
  return { key, envelope };
}

/** The request as a compact JWE. A page that keeps silent costs one wait, then another is tried. */
export async function generateJWE(request: JweRequest): Promise<string> {
  const { abort_timer = 15_000 } = request;
  let current = attempt(request, FIRST_WAIT_MS);
  try {
    return await current.envelope.catch((error) => {
      if (error.name !== 'TimeOutError') throw error;
      const first = current;
      current = attempt(request, abort_timer - FIRST_WAIT_MS);
      // Not before the second is placed, or it would go to the same silent page.
      JweActions.withdraw(first.key);
      return current.envelope;
    });
  } catch (error) {
    JweActions.withdraw(current.key);
    throw error;
  }
}
