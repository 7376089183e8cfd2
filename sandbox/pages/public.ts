/*
 * Composes the pages of the public area from shared pieces of form: document, security code,
 * password and trust. A change to one piece reaches the pages that include it, and the markup is
 * rendered once, when the module loads. The page scripts find their way by id and read the answers
 * by field name. Parts marked hidden stay out of sight until a script shows them.
 */
import { html } from 'hono/html';
import { documentTypes } from '../document-types';

// The pages of the public area: before the member is signed in.

const documentFields = html`
  <label for="documentType">Tipo de documento</label>
  <select id="documentType" name="documentType">
    ${documentTypes.map(({ code, label }) => html`<option value="${code}">${label}</option>`)}
  </select>
  <label for="documentNumber">Número de documento</label>
  <input id="documentNumber" name="documentNumber" autocomplete="username" maxlength="20" required>`;

/**
 * Used by the trust form and by the last step of the account page, which never share a page, so
 * the ids stay unique. It is a text field, so a code such as 012345 keeps its leading zero.
 */
const codeField = html`
  <p id="sent"></p>
  <label for="verificationCode">Código de seguridad</label>
  <input id="verificationCode" name="verificationCode" inputmode="numeric"
    autocomplete="one-time-code" pattern="[0-9]{6}" title="Son seis números" maxlength="6" required>`;

/**
 * Goes inside a form, where the button without a type submits it. A box left unticked is missing
 * from the form's data altogether, so scripts read undefined rather than false.
 */
const signIn = html`
  <label for="password">Contraseña</label>
  <input id="password" name="password" type="password" autocomplete="current-password" required>
  <label class="choice"><input type="checkbox" name="trust"> Confiar en este teléfono</label>
  <label class="choice" id="biometrics" hidden>
    <input type="checkbox" name="biometrics"> La próxima vez, usar mi huella o mi rostro
  </label>
  <button>Ingresar</button>`;

/**
 * Stays outside the sign-in form. bridge.js looks for data-page once, as it loads, so these
 * buttons must already be in the markup by then.
 */
const aroundSignIn = html`
  <div class="row">
    <button type="button" class="quiet" id="finger" hidden>Usar mi huella o mi rostro</button>
    <button type="button" class="quiet" data-page="/cambiarClave">Olvidé mi contraseña</button>
  </div>`;

/**
 * Placed beside the welcome block and not within it, so that one can be hidden while the other
 * shows. "Ahora no" has the type button, so it neither sends the form nor demands a code.
 */
const trustForm = html`
  <form id="trust" hidden>
    ${codeField}
    <button>Confirmar</button>
    <button type="button" class="quiet" id="later">Ahora no</button>
  </form>`;

export const onboarding = html`
  <h1>Tu salud, a la mano</h1>
  <p>Pide citas y autorizaciones, encuentra a tu médico, lleva tu carné y paga tu plan, donde estés.</p>
  <p>Solo necesitas tu documento y tu contraseña.</p>
  <button type="button" id="start">Comenzar</button>`;

export const login = html`
  <div id="welcome">
    <h1>Qué bueno verte</h1>
    <p>Ingresa con los datos de tu cuenta.</p>
    <form id="login">${documentFields}${signIn}</form>
    ${aroundSignIn}
    <h2>¿Es tu primera vez aquí?</h2>
    <button type="button" class="quiet" data-page="/registro">Crear mi cuenta</button>
  </div>
  ${trustForm}`;

/**
 * Shares the login script and the form's id with the login page, but has no document fields: the
 * form's data brings only the password and the ticked boxes. No space precedes the name, so the
 * text put there must bring its own separator, as in ", Ana".
 */
export const inactivity = html`
  <div id="welcome">
    <h1>Hola de nuevo<span id="name"></span></h1>
    <p>Escribe tu contraseña para seguir.</p>
    <form id="login">${signIn}</form>
    ${aroundSignIn}
    <h2>¿No eres tú?</h2>
    <button type="button" class="quiet" data-page="/login">Usar otro documento</button>
  </div>
  ${trustForm}`;

/** Registration and change of password: the same three steps, each with an address of its own. */
export const account = html`
  <h1 id="title"></h1>
  <form id="person" hidden>
    <p>Primero, dinos quién eres.</p>
    ${documentFields}
    <button>Continuar</button>
  </form>
  <form id="method" hidden>
    <p>¿A dónde te enviamos el código de seguridad?</p>
    <div id="methods" role="radiogroup" aria-label="A dónde enviar el código"></div>
    <button>Enviar código</button>
  </form>
  <form id="secret" hidden>
    ${codeField}
    <label for="password">Nueva contraseña</label>
    <input id="password" name="password" type="password" autocomplete="new-password"
      pattern="(?=.*[a-z])(?=.*[A-Z])(?=.*[0-9])(?=.*[^a-zA-Z0-9]).{8,20}" title="Mira la regla de abajo"
      aria-describedby="rule" required>
    <p id="rule" class="hint">De 8 a 20 caracteres, con una mayúscula, una minúscula, un número y un símbolo.</p>
    <label for="again">Repite la contraseña</label>
    <input id="again" name="again" type="password" autocomplete="new-password" required>
    <button>Guardar contraseña</button>
  </form>
  <button type="button" class="quiet" data-page="/login">Ir a ingresar</button>`;
