import { onSend, warn } from './bridge.js';

// The kind of card by its first digits, in the gateway's own abbreviations.
const KINDS = [
  [/^4/, 'vi'],
  [/^(5[1-5]|2[2-7])/, 'mc'],
  [/^3[47]/, 'ax'],
  [/^3[068]/, 'di'],
  [/^(5|6)/, 'ms'],
];
// The application defines these before the page's own scripts run.
const { APPLICATION_CODE, APPLICATION_KEY, cardKeys = '', rezaDo } = window;

const post = (event, data) =>
  window.ReactNativeWebView.postMessage(JSON.stringify({ event, data }));

onSend(document.querySelector('#card'), async ({ number }) => {
  const digits = number.replace(/\D/g, '');
  const kind = KINDS.find(([beginning]) => beginning.test(digits))?.[1];
  if (cardKeys.split(',').includes(kind)) {
    post('success', { bin: digits.slice(0, 6), number: digits.slice(-4) });
  } else {
    warn(window.invalid_card_type_message);
  }
});

for (const button of document.querySelectorAll('button[value]')) {
  button.addEventListener('click', () => post(button.value, {}));
}

if (APPLICATION_CODE && APPLICATION_KEY && rezaDo) {
  document.querySelector('#owner').textContent = `La guardamos para ${rezaDo.email}.`;
} else {
  warn('Faltan datos para guardar la tarjeta. Vuelve atrás e inténtalo de nuevo.');
}
