/*
 * Leads a person through registration or a change of password in three steps: the document, where
 * to send the code, then the code with a new password. The address at load picks the flow, and
 * later steps change the address without a reload, so what was typed lasts in memory. A step moves
 * on only after the application's answer passes the check; a refusal throws its code, which onSend
 * turns into a warning.
 */
import { ask, onSend, warn } from './bridge.js';

const FLOWS = {
  '/registro': {
    title: 'Crea tu cuenta',
    messageKey: 'registerUser',
    send: 'postRegisterUser',
    done: 'Tu cuenta está lista. Ya puedes ingresar.',
  },
  '/cambiarClave': {
    title: 'Cambia tu contraseña',
    messageKey: 'changePassword',
    send: 'postUpdatePassword',
    done: 'Tu contraseña quedó cambiada. Ya puedes ingresar.',
  },
};
/**
 * Keyed by the response code that check throws as the error's message; a code without an entry
 * gets onSend's general text.
 */
const REFUSALS = {
  301: 'Ese no es el código. Revísalo e inténtalo de nuevo.',
  402: 'Esa es tu contraseña de antes. Escribe una nueva.',
  403: 'Esa es tu contraseña de antes. Escribe una nueva.',
  404: 'No encontramos a nadie con ese documento. Revísalo e inténtalo de nuevo.',
};
const STEPS = { '/seleccionarMetodo': 'method', '/ingresarOtp': 'secret' };
const byId = (id) => document.getElementById(id);
const flow = FLOWS[location.pathname];
const data = {};

/**
 * Called without a step, it hides every form, as the end of the flow needs.
 */
function show(step) {
  for (const form of document.forms) {
    form.hidden = form.id !== step;
  }
  warn();
  byId(step)?.querySelector('input, select, button').focus();
}

/**
 * pushState fires no popstate event, so the step must be shown by hand.
 */
function go(path) {
  history.pushState(null, '', path);
  show(STEPS[path]);
}

/** Throws by the answer's own code: a refusal comes with the HTTP status 200, too. */
function check({ response }) {
  if (Number(response?.responseCode) !== 200) {
    throw new Error(response?.responseCode);
  }
}

function addMethod(name, value) {
  const label = document.createElement('label');
  const input = document.createElement('input');
  Object.assign(input, { type: 'radio', name: 'method', value: name, required: true });
  label.className = 'choice';
  // The contact is added as plain text, so markup in it isn't interpreted.
  label.append(input, value);
  byId('methods').append(label);
}

onSend(
  byId('person'),
  async ({ documentType, documentNumber }) => {
    Object.assign(data, { documentType, documentNumber: documentNumber.trim() });
    const answer = await ask('queryContactMethods', { data: { ...data, password: '' } });
    check(answer);
    const { movil, mail } = answer.data[0];
    // Someone may come back and send another document; without this, the old choices would stay
    // beside the new.
    byId('methods').replaceChildren();
    if (movil) addMethod('movil', movil);
    if (mail) addMethod('mail', mail);
    go('/seleccionarMetodo');
  },
  REFUSALS,
);

onSend(byId('method'), async ({ method }) => {
  check(
    await ask('querySendOtp', {
      data: {
        ...data,
        methodContactMail: method === 'mail',
        methodContactMovil: method === 'movil',
        messageKey: flow.messageKey,
      },
    }),
  );
  byId('sent').textContent = 'Te enviamos un código de seis números.';
  go('/ingresarOtp');
});

onSend(
  byId('secret'),
  async ({ verificationCode, password, again }) => {
    if (password !== again) {
      warn('Las dos contraseñas no son iguales. Escríbelas de nuevo.');
      return;
    }
    const answer = await ask(flow.send, { data: { ...data, verificationCode, password } });
    // This answer carries its response one level deeper, inside data, unlike the two before it.
    check(answer.data);
    show();
    byId('title').textContent = flow.done;
  },
  REFUSALS,
);

if (flow) {
  byId('title').textContent = flow.title;
  show('person');
} else {
  // A later step opened by itself knows nobody: begin at the beginning.
  location.replace('/cambiarClave');
}
// The flow's first address isn't in STEPS, so going back to /registro shows the person form.
addEventListener('popstate', () => show(STEPS[location.pathname] ?? 'person'));
