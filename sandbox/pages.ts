/*
 * Serves the hosted web pages, their static files and a small payment exchange as one router. A
 * table of pages becomes GET routes, and each of these asks for an injected fault before it wraps
 * its body in the common shell. A middleware around the routes swaps failed answers for an error
 * page when the client accepts HTML. It must be registered ahead of the routes, because Hono runs
 * handlers in the order of registration.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { Hono } from 'hono';
import { html } from 'hono/html';
import { pageScript as shim } from '../src/platform/web-view-frame.page.generated';
import { application } from '../tools/addresses';
import { faultFor } from './faults';
import { findByNumber } from './members';
import { healthHistory, home } from './pages/home';
import { bank, cardForm, faceScan, map, OUTCOMES, PLAIN } from './pages/outside';
import { account, inactivity, login, onboarding } from './pages/public';
import { pdf, pdfBytes } from './pdf';
import { portrait } from './portrait';
import { findTransaction, settle } from './transactions';

type Body = ReturnType<typeof html>;

// A page holds tickets: only the application and these pages may frame it, or stand in its frames.
const FRAMES = `'self' ${application}`;
const HEADERS = {
  'Content-Security-Policy': `frame-ancestors ${FRAMES}; frame-src ${FRAMES}`,
  'Content-Type': 'text/html; charset=utf-8',
};
const STATIC = join(__dirname, 'pages/static');
const TYPES: Record<string, string> = { css: 'text/css', js: 'text/javascript' };

/**
 * A script is named without folder or ending: 'home' loads /pages/home.js. Addresses that share a
 * body also share a script, and home.js and account.js choose what to show by the address, so a
 * new address needs a matching branch there.
 */
const PAGES: [path: string, title: string, body: Body, script?: string][] = [
  ['/onBoarding', 'Bienvenida', onboarding, 'onboarding'],
  ['/login', 'Ingresar', login, 'login'],
  ['/inactividad', 'Ingresar', inactivity, 'login'],
  ['/registro', 'Crear cuenta', account, 'account'],
  ['/cambiarClave', 'Cambiar contraseña', account, 'account'],
  ['/seleccionarMetodo', 'Código de seguridad', account, 'account'],
  ['/ingresarOtp', 'Código de seguridad', account, 'account'],
  ['/', 'Inicio', home, 'home'],
  ['/historialSalud', 'Historia de salud', home, 'home'],
  ['/autorizaciones', 'Autorizaciones', home, 'home'],
  ['/autorizaciones/users/:task', 'Autorizaciones', home, 'home'],
  ['/map', 'Mapa', map, 'map'],
  ['/paymentez-tokenizacion-app', 'Guardar tarjeta', cardForm, 'card'],
  ['/pages/paymentez-tokenizacion-app', 'Guardar tarjeta', cardForm, 'card'],
  ['/pages/anura', 'Medición', faceScan],
  ...PLAIN.map(([path, title, text]): [string, string, Body] => [
    path,
    title,
    html`<h1>${title}</h1><p>${text}</p>`,
  ]),
];

/**
 * The preload lets the browser fetch bridge.js at once, not just after it has read the page script
 * that imports it. Module scripts wait until the document is parsed, so they find the body's
 * elements.
 */
const scriptTags = (name: string) => html`<link rel="modulepreload" href="/pages/bridge.js">
    <script type="module" src="/pages/${name}.js"></script>`;

/**
 * The shim is a plain script in the head, so it runs before the deferred module scripts. It reads
 * the HTTP status from data-status, which must therefore match the status that the answer is sent
 * with.
 */
const page = (title: string, body: Body, script?: string, status = 200) => html`<!doctype html>
<html lang="es">
  <head>
    <meta charset="utf-8">
    <meta name="viewport" content="width=device-width, initial-scale=1">
    <title>${title}</title>
    <script src="/pages/shim.js" data-status="${status}"></script>
    ${script && scriptTags(script)}
    <link rel="stylesheet" href="/pages/style.css">
  </head>
  <body><main><p role="alert"></p>${body}</main></body>
</html>`;

/** The hosted pages, and the error page of whatever else a browser wants to show. */
export const pages = new Hono();

// Works on the way back, once the route has set the status. A 503 for a client that accepts
// text/html becomes the error page with data-status 503; a client that asks for JSON keeps the
// original body.
pages.use(async (c, next) => {
  await next();
  const { status } = c.res;
  if (status >= 400 && c.req.header('Accept')?.includes('text/html')) {
    const text = html`<h1>No pudimos abrir esta página</h1><p>Inténtalo de nuevo en unos minutos.</p>`;
    // The html helper may give a promise, so the page is awaited before it becomes text.
    c.res = new Response(String(await page('Error', text, undefined, status)), {
      status,
      headers: HEADERS,
    });
  }
});

for (const [path, title, body, script] of PAGES) {
  // Hono tells /login from /login/, so both spellings are registered.
  pages.on('GET', [path, `${path}/`], async (c) => {
    const fault = await faultFor(c.req.path);
    // A body that isn't text is dropped, but the fault's status stays, and from 400 up the
    // middleware can still act on it. The cast only satisfies the type checker.
    if (fault) return c.html(typeof fault.body === 'string' ? fault.body : '', fault.status as 500);
    return c.html(page(title, body, script), 200, HEADERS);
  });
}

/** What the pages load, by address; the hosted components have addresses of their own. */
const FILES: Record<string, string> = {
  '/pages/directorio.css': 'style.css',
  '/telerehabilitation-microfront.css': 'style.css',
  '/telerehabilitation-microfront.js': 'telerehabilitation.js',
  ...Object.fromEntries(readdirSync(STATIC).map((name) => [`/pages/${name}`, name])),
};

// The folder is listed once at start, but a file's content is read at each request: an edit shows
// on the next load, while a new file needs a restart.
for (const [path, name] of Object.entries(FILES)) {
  // Takes the part after the first dot: 'style.css' gives 'css' and so text/css. A new kind of
  // file needs an entry in TYPES.
  const type = TYPES[name.split('.')[1]];
  pages.get(path, (c) => c.body(readFileSync(join(STATIC, name)), 200, { 'Content-Type': type }));
}

pages.get('/pages/shim.js', (c) => c.body(shim, 200, { 'Content-Type': TYPES.js }));

pages.get('/pages/historia-salud', (c) => c.html(healthHistory(pdf('Historia de salud'))));

pages.get('/pages/cobertura.pdf', (c) =>
  c.body(new Uint8Array(pdfBytes('Cobertura del plan')), 200, {
    'Content-Type': 'application/pdf',
  }),
);

// The pattern wants word characters that end in a digit: 'A12' matches, 'abc' doesn't. A number
// that belongs to no member still gets an image, made by portrait.
pages.get('/pages/portrait/:number{\\w*[0-9]}', (c) => {
  const number = c.req.param('number');
  const image = findByNumber(number)?.portrait ?? portrait(number);
  return c.body(Buffer.from(image, 'base64'), 200, { 'Content-Type': 'image/png' });
});

pages.get('/pages/pse', (c) => {
  const transaction = findTransaction(c.req.query('t') ?? '');
  if (!transaction) return c.notFound();
  // Colombian grouping puts dots between thousands: 50000 reads $50.000.
  const amount = `$${transaction.amount.toLocaleString('es-CO')}`;
  return c.html(page('Banco', bank(amount)), 200, HEADERS);
});

pages.post('/pages/pse', async (c) => {
  const id = c.req.query('t') ?? '';
  const { state } = await c.req.parseBody();
  // Checked before settle, so an answer that the bank page doesn't offer changes nothing.
  if (!OUTCOMES.some(([known]) => known === state)) return c.text('Unknown answer', 400);
  settle(id, String(state));
  // The application knows a return by `id_pago` as the first parameter; others may follow.
  return c.redirect(`/pages/recaudo?id_pago=${encodeURIComponent(id)}&x=1`, 303);
});
