/*
 * Takes a call from arrival to answer, whether it came in an envelope or directly. dispatch finds
 * the member, notes the call, and lets a switched-on fault answer in the service's place or runs
 * the matching route. Access is checked once the route is known, so an unknown path gives 404 even
 * without a token.
 */
import { faultFor } from './faults';
import { type Log, masked, note, noteUnknown } from './log';
import { findByNumber, type Person, personNamedIn } from './members';
import { withOddFields } from './odd-fields';
import { type Access, type Answer, answer, findRoute } from './router';
import { routes } from './routes';
import { settings } from './switches';
import { inspect } from './tokens';

/** A request as it arrived, through the middleware or directly. */
export type Request = {
  method: string;
  /** Unescaped segments; the first is empty. */
  path: string[];
  query: Record<string, string>;
  headers: Record<string, string>;
  payload: unknown;
  origin: string;
  /** Absent from direct calls. */
  ticket?: string;
};

function mayAsk(access: Access, { headers, ticket }: Request) {
  if (access === 'open') return true;
  if (!inspect('AT', headers.authorization)?.valid) return false;
  // Early routes and direct calls need no more than the authorization header; all others need a
  // valid ticket as well.
  const isTicketless = access === 'early' || ticket === undefined;
  return isTicketless || Boolean(inspect('ST', ticket)?.valid);
}

async function serve(request: Request, path: string, member?: Person) {
  const found = findRoute(routes, request.method, request.path);
  if (!found) {
    noteUnknown(request.method, path);
    return answer({ message: 'No service here' }, 404);
  }
  if (!mayAsk(found.route.access, request)) return answer({ message: 'Unauthorized' }, 401);
  return found.route.handle({ ...request, params: found.params, member });
}

async function respond(request: Request, path: string, member?: Person) {
  // Holds the running service call. A fault may carry out the work and then give no answer of its
  // own, as a delay does; the second work() then gets the same promise, and nothing is done twice.
  let served: ReturnType<typeof serve> | undefined;
  const work = () => {
    served ??= serve(request, path, member);
    return served;
  };
  return (await faultFor(path, member?.number, work)) ?? work();
}

/** Answers a service call and writes it into the log that was open when it arrived. */
export async function dispatch(request: Request, log: Log): Promise<Answer> {
  const { method, query, headers, payload, ticket } = request;
  const search = Object.entries(query).map((pair) => pair.join('='));
  const path = request.path.join('/') + (search.length > 0 ? `?${search.join('&')}` : '');
  const holder = inspect('ST', ticket)?.holder || inspect('AT', headers.authorization)?.holder;
  // A person named in the request goes before the holder of the ticket or token. The path is
  // searched first, the headers last.
  const member = personNamedIn([request.path, query, payload, headers]) ?? findByNumber(holder);
  const direct = ticket === undefined;
  // Noted before the answer is worked out, so a call that hangs or is cut stays in the log with
  // status 0.
  const entry = note(
    { method, path, direct, member: member?.number, headers, payload, status: 0 },
    log,
  );
  const result = await respond(request, path, member);
  entry.status = result.status;
  if (!settings.oddFields) return result;
  // The log gets the answer as the service gave it, before fields are made odd.
  entry.answer = masked(result.body);
  return withOddFields(`${method} ${entry.path}`, result, settings.oddFields);
}
