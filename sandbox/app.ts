/*
 * Puts the back end together as one Hono application. Calls reach it sealed in an envelope at /jwe
 * or directly through the catch-all route, and both ways end in dispatch, whose answer send turns
 * into an HTTP response. Routes match in the order of their registration, so the control routes
 * and the pages must stand before the catch-all. What throws on the way ends in the error handler
 * at the bottom, a deliberately cut line included.
 */
import type { HttpBindings } from '@hono/node-server';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import { type Context, Hono } from 'hono';
import { cors } from 'hono/cors';
import { control, resetSandbox } from './control';
import { dispatch } from './dispatch';
import { openEnvelope, parsed } from './envelope';
import { publicKey } from './envelope-keys';
import { faultFor, LineCut } from './faults';
import { seen } from './log';
import { pages } from './pages';
import type { Answer } from './router';

export { resetSandbox };

type Env = { Bindings: Partial<HttpBindings> };

/** The whole back end: `app.request(address, init)` answers without a port. */
export const app = new Hono<Env>();

app.use(
  cors({
    origin: (asking) => asking || '*',
    allowMethods: ['GET', 'POST', 'PUT', 'DELETE', 'OPTIONS'],
  }),
);

function send({ status, body }: Answer) {
  if (body instanceof Uint8Array) return new Response(body as BodyInit, { status });
  // Response.json throws on undefined, so an answer without a body goes out as null.
  if (typeof body !== 'string') return Response.json(body ?? null, { status });
  const type = body.startsWith('<!doctype') ? 'text/html' : 'text/plain';
  return new Response(body, { status, headers: { 'Content-Type': `${type}; charset=utf-8` } });
}

const originOf = (c: Context) => new URL(c.req.url).origin;

app.get('/jwe/publickey', async (c) =>
  send((await faultFor(c.req.path)) ?? { status: 200, body: publicKey }),
);

app.post('/jwe', async (c) => {
  // It takes a while to open. By then the next test may have begun, with a log of its own.
  const log = seen;
  // A text that can't be opened becomes undefined here and gives a 400, not the 500 of the error
  // handler.
  const request = await openEnvelope(await c.req.text()).catch(() => undefined);
  return request ? send(await dispatch(request, log)) : c.json({ message: 'Not an envelope' }, 400);
});

app.route('/sandbox', control);
app.route('/', pages);

async function readBody(c: Context) {
  const type = c.req.header('Content-Type') ?? '';
  // Of an uploaded file, its name is enough.
  if (type.includes('multipart/form-data')) {
    const form = await c.req.formData();
    // One object for each field, so a name that comes twice keeps both values.
    return [...form].map(([name, value]) => ({
      [name]: typeof value === 'string' ? value : value.name,
    }));
  }
  const text = await c.req.text();
  return type.includes('x-www-form-urlencoded')
    ? Object.fromEntries(new URLSearchParams(text))
    : parsed(text);
}

app.all('*', async (c) => {
  // Taken before the body is read: a reset in between replaces seen, and this call belongs to the
  // earlier log.
  const log = seen;
  // No ticket is set, and by that dispatch knows a direct call.
  const request = {
    method: c.req.method,
    path: c.req.path.split('/'),
    query: c.req.query(),
    headers: c.req.header(),
    payload: await readBody(c),
    origin: originOf(c),
  };
  return send(await dispatch(request, log));
});

app.onError((error, c) => {
  if (!(error instanceof LineCut)) {
    console.error(error);
    return c.json({ message: 'The sandbox failed' }, 500);
  }
  const socket = c.env?.incoming?.socket;
  // Without a port there is no line to cut: the request itself fails.
  if (!socket) throw error;
  socket.destroy();
  // Tells the Node server that it has no response to write on the destroyed socket.
  return RESPONSE_ALREADY_SENT;
});
