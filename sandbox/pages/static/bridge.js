// What every hosted page shares: how it talks with the application around it, and with the member.

const asked = new Map();
const notices = new Map();
// A late reply can reach the next page, so each page makes ids of its own.
const pageId = Date.now().toString(36);
let count = 0;

/** What the application says about the member: it comes as the text of the user agent. */
export const boot = readBoot();

function readBoot() {
  try {
    return JSON.parse(navigator.userAgent);
  } catch {
    return {};
  }
}

/** Asks the application to do something, and answers with its result. */
export function ask(type, fnParams) {
  return new Promise((resolve, reject) => {
    count += 1;
    const id = `${pageId}-${count}`;
    asked.set(id, { resolve, reject });
    window.ReactNativeWebView.postMessage(JSON.stringify({ id, type, fnParams }));
  });
}

/** Runs whenever the application sends the notice of that name. */
export function hear(name, run) {
  notices.set(name, run);
}

window.onMessageFromRN = (text) => {
  const { id, payload } = JSON.parse(text);
  const question = asked.get(id);
  if (!question) {
    notices.get(id)?.(payload);
    return;
  }
  asked.delete(id);
  if (payload?.$isError) {
    question.reject(new Error(payload.$error?.message ?? payload.$error?.msg ?? payload.$error));
  } else {
    question.resolve(payload);
  }
};

hear('checkLive', (timer) => ask('checkLiveResponse', timer));
hear('reload', () => location.reload());

/** Moves the member to another page of the public area. */
export function openPage(path) {
  const uri = location.origin + path;
  return ask('navigate', { type: 'navigate', view: 'MicrofrontPublic', uri });
}

/** Tells the member what went wrong; without a text, takes the last warning away. */
export function warn(text = '') {
  document.querySelector('[role=alert]').textContent = text;
}

/**
 * Sends a form, and ignores further presses until the answer. `texts` tells the member what he can do
 * about a failure, by the failure's message.
 */
export function onSend(form, send, texts = {}) {
  form.addEventListener('submit', async (event) => {
    event.preventDefault();
    if (form.ariaBusy === 'true') {
      return;
    }
    warn();
    form.ariaBusy = 'true';
    try {
      await send(Object.fromEntries(new FormData(form)));
    } catch (error) {
      warn(
        texts[error.message] ?? 'Algo salió mal. Por favor, inténtalo de nuevo en unos minutos.',
      );
    }
    form.ariaBusy = 'false';
  });
}

for (const link of document.querySelectorAll('[data-page]')) {
  link.addEventListener('click', () => openPage(link.dataset.page));
}

if (!window.ReactNativeWebView) {
  warn('Esta página funciona dentro de la aplicación. Ábrela desde allí.');
  // Ends the page's own script, too.
  throw new Error('There is no application around this page.');
}
