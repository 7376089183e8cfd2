// Shows what a member loses when a service answers oddly: opens each screen again and again, with some
// fields of the answers null, missing, a number for a text (or the other way round), or one record for
// a list. Such a field may take itself away, nothing else. By hand, while `npm start` runs:
// `node e2e/odd-answers.js login MiCarne` tries what is named, by its route; without a name, all.
// `WHO` is the member's number, `ONLY` a part of the address of the services that answer oddly.
require('tsx/cjs');
const { chromium } = require('@playwright/test');
const { enter, home, openLogin, resetSandbox, sandboxRecord, tellSandbox } = require('./member');
const { application } = require('../tools/addresses');
const { chromiumPath } = require('../tools/chromium');
const { SCREENS } = require('../tools/phone/ways');

const { WHO = '10100001', ONLY = '' } = process.env;
/** Screens that read what a login has stored. */
const AFTER_LOGIN = ['MisDatos', 'MiCarne', 'PagarFactura', 'MetodosPago', 'activateInsurance'];
/** Answers with tickets are left as they are: without a ticket nobody can sign in. */
const IS_TICKET = /\/cas\/|token/i;
const ALARM = /Algo salió mal|No pudimos|Inactivo|Sin datos|No way on|\b(undefined|null|NaN)\b/i;
const TOGETHER = 16;

const CAN_BE = {
  null: ({ value }) => value !== null,
  missing: ({ path }) => typeof path.at(-1) === 'string',
  'number or text': ({ value }) => typeof value === 'number' || /^[1-9]\d*$/.test(value),
  'one for a list': ({ value }) => Array.isArray(value) && value.length > 0,
};

/** Runs in the page. Router and query cache are found in what React attaches to it. */
function helpPage() {
  const wait = window.setTimeout.bind(window);
  if (window !== window.top) return;
  // Pauses, repeats and time limits take a fifth of their time.
  window.setTimeout = (run, ms, ...rest) => wait(run, ms > 40 ? ms / 5 : ms, ...rest);

  function findParts() {
    const keyOf = (element) => Object.keys(element).find((name) => /^__reactContainer/.test(name));
    const root = [...document.querySelectorAll('div')].find(keyOf);
    const parts = {};
    const fibers = [root[keyOf(root)]];
    while (fibers.length > 0) {
      const { memoizedProps, sibling, child } = fibers.pop();
      if (memoizedProps?.value?.getRootState) parts.router = memoizedProps.value;
      if (memoizedProps?.client?.getQueryCache) parts.client = memoizedProps.client;
      fibers.push(...[sibling, child].filter(Boolean));
    }
    return parts;
  }

  const seen = (selector) =>
    [...document.querySelectorAll(selector)].filter((one) => one.checkVisibility());
  const look = () =>
    [
      ...seen('[dir=auto]').map(({ textContent }) => textContent.trim()),
      ...seen('input, textarea').map(({ value }) => value),
      ...seen('img, [role=img]').map(({ alt, ariaLabel }) => alt || ariaLabel),
      ...seen('[role=progressbar]').map(() => 'loading …'),
    ].filter(Boolean);

  window.trial = {
    look,
    goHome() {
      const isClosing = (one) => /^(Cerrar|Aceptar)$/i.test(one.ariaLabel ?? one.textContent);
      for (const button of seen('[role=button], button').filter(isClosing)) button.click();
      findParts().router.navigate('Microfront', undefined, { pop: true });
    },
    open([name, params]) {
      const { router, client } = findParts();
      client.clear();
      router.navigate(name, params);
    },
    /** The lines of the page once they stand still; sooner when they are the expected ones. */
    async settle(expected = []) {
      let [lines, since] = [[], Date.now()];
      for (const end = Date.now() + 9000; Date.now() < end; ) {
        await new Promise((resolve) => wait(resolve, 50));
        const now = look();
        if (now.join() !== lines.join()) [lines, since] = [now, Date.now()];
        const pause = now.join() === expected.join() ? 100 : 500;
        if (Date.now() - since > pause && !now.includes('loading …')) break;
      }
      return lines;
    },
  };
}

let browser;
let page;
let homeLines;

const inPage = (name, value) =>
  page.evaluate(([helper, given]) => window.trial[helper](given), [name, value]);

async function signIn() {
  await page?.context().close();
  const context = await browser.newContext({ baseURL: application, locale: 'es-CO' });
  await context.addInitScript(helpPage);
  page = await context.newPage();
  page.setDefaultTimeout(4000);
  await openLogin(page);
  await enter(page, WHO);
  await home(page).getByRole('heading', { name: /^Hola/ }).waitFor();
  for (const name of ['Continuar', 'Entendido']) {
    const reminder = page.getByRole('button', { name });
    await reminder.click({ timeout: 1500 }).catch(() => {});
  }
  return inPage('settle');
}

/** Signs in anew only when something stays in the way. */
async function startFromHome() {
  const goHome = async () => {
    await inPage('goHome');
    return inPage('settle', homeLines);
  };
  const lines = page && (await goHome().catch(() => []));
  if (lines?.join() !== homeLines?.join() || !lines) homeLines = await signIn();
}

/** Presses and types what `tools/phone/ways.js` asks for on the way to a screen. */
const hand = {
  async press(name) {
    const named = page.getByText(name).or(page.getByLabel(name));
    await named.filter({ visible: true }).last().click();
    await inPage('settle');
  },
  type: (name, text) => page.getByRole('textbox', { name }).fill(text),
};

async function follow(route, expected) {
  const [, { from, steps = [], params } = {}] = SCREENS[route];
  if (from) await follow(from);
  else await inPage('open', [route, params]);
  if (steps.length > 0) await inPage('settle');
  for (const step of steps) await step(hand);
  return inPage('settle', expected);
}

/** Goes to a screen while these fields are odd. Answers the lines that it shows, and the requests. */
async function go(name, oddFields, expected) {
  if (name !== 'login') await startFromHome();
  await resetSandbox();
  await tellSandbox({ set: { oddFields } });
  try {
    const lines = await (name === 'login' ? signIn() : follow(name, expected));
    const { log } = await sandboxRecord();
    for (const route of name === 'login' ? AFTER_LOGIN : []) {
      await inPage('goHome');
      lines.push(...(await follow(route)).map((line) => `${route}: ${line}`));
    }
    return { lines, log };
  } catch ({ message }) {
    const [reason] = message.split('\n');
    return { lines: [`No way on: ${reason}`, ...(await inPage('look').catch(() => []))] };
  }
}

/** Every field of an answer; of long lists those of the first, the middle and the last record. */
function fieldsOf(value, path = []) {
  if (typeof value !== 'object' || value === null) return [{ path, value }];
  const names = Array.isArray(value) ? [...value.keys()] : Object.keys(value);
  const isLong = Array.isArray(value) && names.length > 4;
  const some = isLong ? [0, names.length >> 1, names.length - 1] : names;
  return [{ path, value }, ...some.flatMap((name) => fieldsOf(value[name], [...path, name]))];
}

/** The fields of all answers in the log, but of each kind of request only one answer. */
function fieldsIn(log) {
  const asked = log.filter(({ path }) => path.includes(ONLY) && !IS_TICKET.test(path));
  const kinds = new Map(asked.map((one) => [one.path.replace(/\d+/g, '#'), one]));
  return [...kinds.values()].flatMap(({ method, path: address, answer }) =>
    fieldsOf(answer)
      .filter(({ path }) => path.length > 0)
      .map((field) => ({ call: `${method} ${address}`, ...field })),
  );
}

const without = (lines, others) => lines.filter((line) => !others.includes(line));

async function tryOn(name) {
  const { lines: first } = await go(name, []);
  const { lines: plain, log } = await go(name, []);
  if (!log) return console.log(`\n${name}: ${plain[0]}`);
  const fields = fieldsIn(log);
  // Lines that change without any odd field prove nothing.
  const loose = [...without(first, plain), ...without(plain, first)];
  console.log(`\n${name}: ${fields.length} fields`);

  async function test(some, as) {
    const odd = some.map(({ call, path }) => ({ call, path, as }));
    const { lines } = await go(name, odd, plain);
    const lost = without(plain, [...lines, ...loose]);
    const gained = without(lines, [...plain, ...loose]);
    if (lost.length + gained.length === 0) return;
    if (some.length > 1) {
      const half = some.length >> 1;
      await test(some.slice(0, half), as);
      await test(some.slice(half), as);
      return;
    }
    const [field] = some;
    field.isSeen = true;
    if (lost.length < 3 && !gained.some((line) => ALARM.test(line))) return;
    field.isHarmful = true;
    const service = field.call.replace(/\/\w+\/null/g, '').slice(-60);
    const shown = gained.join(' · ').replace(/\s+/g, ' ').slice(0, 120);
    console.log(`  ${field.path.join('.')}, ${as} (…${service})`);
    console.log(`    ${lost.length} lines less. ${shown}`);
  }

  for (const [as, canBe] of Object.entries(CAN_BE)) {
    const odd = fields.filter((field) => !field.isHarmful && canBe(field));
    // Tries fields of one depth together: an odd record would hide the fields inside it.
    for (const depth of new Set(odd.map(({ path }) => path.length))) {
      const level = odd.filter(({ path }) => path.length === depth);
      const hidden = level.filter(({ isSeen }) => !isSeen);
      for (const field of level.filter(({ isSeen }) => isSeen)) await test([field], as);
      while (hidden.length > 0) await test(hidden.splice(0, TOGETHER), as);
    }
  }
}

async function main() {
  const named = process.argv.slice(2);
  browser = await chromium.launch({ executablePath: chromiumPath() });
  for (const name of named.length > 0 ? named : ['login', ...Object.keys(SCREENS)]) {
    await tryOn(name);
  }
  await resetSandbox();
  await browser.close();
}

main();
