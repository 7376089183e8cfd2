/*
 * Holds the page bodies that imitate outside parties, together with the tables that drive them.
 * The bodies are rendered once, when the module loads; the bank's is a function, since its amount
 * differs by transaction. Lists of answers turn into buttons here, and the list of plain pages
 * turns into routes in pages.ts. Ids, names and button values are what the page scripts and the
 * payment handler rely on, so they must change together.
 */
import { html } from 'hono/html';

// The pages that belong to others: the card gateway, the bank, shops and public offices.

/** Every answer of the gateway but a saved card. */
const ANSWERS = [
  'close',
  'CardAlreadyAdded',
  'review',
  'rejected',
  'errorInData',
  'dontPaymentezStatus',
  'errorInterno',
  'errorDeCodigo',
  'information',
];

/**
 * card.js gives a click handler to any button that has a value and posts that value as the event.
 * The submit button must stay without one, or a press would post an event as well as send the
 * form. The pattern counts spaces too: the sample has 16 digits and 3 spaces, 19 characters in
 * all, and 19 digits in groups of four reach the limit of 23.
 */
export const cardForm = html`
  <h1>Tarjeta de prueba</h1>
  <p id="owner"></p>
  <form id="card">
    <label for="number">Número de la tarjeta</label>
    <input id="number" name="number" value="4111 1111 1111 1111" inputmode="numeric"
      autocomplete="cc-number" pattern="[0-9 ]{14,23}" title="Son de 14 a 19 números" required>
    <button>Guardar tarjeta</button>
  </form>
  <h2>Otras respuestas</h2>
  <div class="row">
    ${ANSWERS.map((event) => html`<button type="button" class="quiet" value="${event}">${event}</button>`)}
  </div>`;

/** The state that each of the bank's answers gives a transaction. */
export const OUTCOMES = [
  ['10', 'Aprobar el pago'],
  ['7', 'Rechazar el pago'],
  ['1', 'Dejar el pago pendiente'],
];

/**
 * The pressed button alone adds its state to the form, so approving sends state=10. The form has
 * no action and posts to the page's own address, which keeps the transaction's id in the query.
 */
export const bank = (amount: string) => html`
  <h1>Banco de prueba</h1>
  <p>Vas a pagar <strong>${amount}</strong>. Aquí no se mueve dinero de verdad.</p>
  <form method="post">
    ${OUTCOMES.map(([state, text]) => html`<button name="state" value="${state}">${text}</button>`)}
  </form>`;

/**
 * The drawing takes its accessible name from the heading and the distance, so text put there
 * describes the picture too. Points go into the empty group, in a space of 320 by 240 units.
 */
export const map = html`
  <h1 id="office">Oficina</h1>
  <p id="distance"></p>
  <svg viewBox="0 0 320 240" role="img" aria-labelledby="office distance">
    <g id="points"></g>
  </svg>
  <p class="hint">La oficina queda en el punto azul.
    <span id="you" hidden>Tú estás en el verde.</span></p>`;

/**
 * Needs no script: both links lead to the same plain page, and only the query tells success from
 * failure.
 */
export const faceScan = html`
  <h1>Medición con la cámara</h1>
  <p>Aquí se mediría tu bienestar con la cámara.</p>
  <div class="row">
    <a href="/pages/success_deepaffex?results=ok">Terminar la medición</a>
    <a href="/pages/success_deepaffex?error=TOKEN_EXPIRED">Terminar con un error</a>
  </div>`;

/** Pages that only have to be there: path, title, text. */
export const PLAIN = [
  [
    '/BuscadordePuntosBogota',
    'Puntos de pago',
    'Paga en efectivo en cualquier corresponsal de la ciudad. Lleva el número de referencia.',
  ],
  [
    '/teminos-y-condiciones-web',
    'Términos y condiciones',
    'Usa la aplicación solo con tu propia cuenta y no compartas tu contraseña. Tus datos biométricos no salen de tu teléfono.',
  ],
  [
    '/en/politicas-privacidad-app',
    'Derechos y privacidad',
    'Puedes conocer, corregir y borrar los datos que guardamos de ti.',
  ],
  [
    '/ley-de-proteccion-de-datos',
    'Protección de datos',
    'Usamos tus datos solo para cuidar tu salud y administrar tu contrato.',
  ],
  ['/supersalud', 'Superintendencia Nacional de Salud', 'Vigila a las empresas de salud.'],
  ['/tienda/ios', 'Tienda de iOS', 'Aquí se descarga la última versión de la aplicación.'],
  ['/tienda/android', 'Tienda de Android', 'Aquí se descarga la última versión de la aplicación.'],
  [
    '/brimora/findCustomer/external/:type{[0-9]+}/:number/:product',
    'Agenda tu cita',
    'Elige el día y la hora de tu cita.',
  ],
  ['/pages/recaudo', 'Pago', 'Volvemos a la aplicación…'],
  ['/usuarios/web/guest/confirmacion', 'Pago', 'Volvemos a la aplicación…'],
  ['/c/portal/login', 'Pago', 'Volvemos a la aplicación…'],
  ['/whatsapp', 'WhatsApp', 'Aquí se abriría la conversación con quien te orienta.'],
  ['/pages/success_deepaffex', 'Medición terminada', 'Puedes volver a la aplicación.'],
];
