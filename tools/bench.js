// `npm run bench`: what encryption adds to a request, how long the built page takes to start, and what
// a slow line makes of the ways that members go most.
const { execFileSync } = require('node:child_process');
const { mkdtempSync, readFileSync, rmSync, writeFileSync } = require('node:fs');
const { loadavg, tmpdir } = require('node:os');
const { join } = require('node:path');
const { gzipSync } = require('node:zlib');
const { chromium } = require('@playwright/test');
const { application, sandbox } = require('./addresses');
const { sandboxSettings } = require('./build-settings');
const { chromiumPath } = require('./chromium');
const { startServers } = require('./servers');

const root = join(__dirname, '..');
const REQUEST_RUNS = 40;
const START_RUNS = 9;
const SLOWDOWN = 4;
const LINE_RUNS = 5;
const ANSWER_MS = 200;

/** Screens that ask for much, each with a text that stands there once all has come. */
const SCREENS = {
  InicioVales: 'Comprar vales',
  ComprarVales: 'Vale General',
  InicioMiPlan: 'Beneficiarios',
  MetodosPago: 'Tus tarjetas',
};

/** Builds the application, and beside it each page of the folder `bench` under its own name. */
function build(folder) {
  const env = { ...sandboxSettings(), EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...process.env };
  const options = { cwd: root, env, stdio: ['ignore', 'ignore', 'inherit'] };
  const expo = (...args) => execFileSync(join(root, 'node_modules/.bin/expo'), args, options);
  expo('export', '-p', 'web', '--output-dir', folder);
  const html = readFileSync(join(folder, 'index.html'), 'utf8');
  for (const name of ['empty-page', 'requests-page']) {
    const entry = ['--entry-file', `tools/bench/${name}.tsx`];
    const output = ['--bundle-output', join(folder, `${name}.js`)];
    expo('export:embed', '--platform', 'web', '--dev', 'false', ...entry, ...output);
    writeFileSync(
      join(folder, `${name}.html`),
      html.replace(/<script src="[^"]+"/, `<script src="/${name}.js"`),
    );
  }
  const [, script] = html.match(/<script src="([^"]+)"/);
  const compressed = gzipSync(readFileSync(join(folder, script))).length;
  console.log(`Script of the first page: ${Math.round(compressed / 1000)} KB compressed`);
}

const median = (times) => times.toSorted((a, b) => a - b)[Math.floor(times.length / 2)];

/** The medians of several measurements that take turns, so that a busy machine slows all alike. */
async function medians(runs, measurements) {
  const times = Object.fromEntries(Object.keys(measurements).map((name) => [name, []]));
  // The first round only warms up.
  for (let run = 0; run <= runs; run += 1) {
    for (const [name, measure] of Object.entries(measurements)) {
      const time = await measure();
      if (run > 0) times[name].push(time);
    }
  }
  return Object.fromEntries(Object.entries(times).map(([name, all]) => [name, median(all)]));
}

async function measureRequests(browser) {
  const page = await browser.newPage();
  await page.goto(`${application}/requests-page.html`);
  const time = (count, direct) => () =>
    page.evaluate((order) => globalThis.timeRequests(order), { count, direct });
  const result = await medians(REQUEST_RUNS, {
    'one request, direct': time(1, true),
    'one request, encrypted': time(1, false),
    'twenty at once, direct': time(20, true),
    'twenty at once, encrypted': time(20, false),
  });
  await page.close();
  return result;
}

/** Runs in every page and is measured with it, so it looks only once for each drawn frame. */
function watchForHeading(text) {
  const look = () => {
    const heading = document.querySelector('h1')?.textContent ?? '';
    if (document.readyState === 'complete' && heading.startsWith(text)) {
      globalThis.tellUsable(Date.now());
    } else {
      requestAnimationFrame(look);
    }
  };
  look();
}

/** Has every page of the context tell when the member can use what stands under the heading. */
async function followHeading(context, heading) {
  let tell;
  await context.exposeBinding('tellUsable', (_, time) => tell(time));
  await context.addInitScript(watchForHeading, heading);
  return async (work) => {
    const usable = new Promise((resolve) => {
      tell = resolve;
    });
    const started = Date.now();
    await work();
    return (await usable) - started;
  };
}

/** Measures from the call for a page until the member can use what it shows. */
async function startOf(context, path, heading, slowdown = SLOWDOWN) {
  const timeUntilUsable = await followHeading(context, heading);
  return async () => {
    const page = await context.newPage();
    const device = await context.newCDPSession(page);
    await device.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
    await device.send('Network.setCacheDisabled', { cacheDisabled: true });
    const time = await timeUntilUsable(() =>
      page.goto(application + path, { waitUntil: 'commit' }),
    );
    await page.close();
    return time;
  };
}

/** Somebody who has had the application for a while, but is not signed in. */
async function visitor(browser) {
  const context = await browser.newContext();
  await context.addInitScript(() => localStorage.setItem('yaInstalada', 'true'));
  return context;
}

/** Fills the login page in, and answers the button that sends it. */
async function fillLogin(page) {
  await page.goto(application);
  const login = page.frameLocator('iframe[title="Ingreso a Brimora"]');
  await login.getByLabel('Número de documento').fill('10100001');
  await login.getByLabel('Contraseña').fill('Sandbox.2026');
  return login.getByRole('button', { name: 'Ingresar' });
}

async function member(browser) {
  const context = await visitor(browser);
  const page = await context.newPage();
  await (await fillLogin(page)).click();
  // Two reminders greet a member after the first login only.
  for (const name of ['Continuar', 'Entendido']) await page.getByRole('button', { name }).click();
  await page.close();
  return context;
}

const measureStart = async (browser) =>
  medians(START_RUNS, {
    'an empty application': await startOf(await visitor(browser), '/empty-page.html', 'Listo'),
    'the login page': await startOf(await visitor(browser), '/', 'Qué bueno verte'),
    'the home of a resumed session': await startOf(await member(browser), '/', 'Hola, Elena'),
  });

async function timeLogin(browser) {
  const context = await visitor(browser);
  const timeUntilUsable = await followHeading(context, 'Hola, Elena');
  const button = await fillLogin(await context.newPage());
  const time = await timeUntilUsable(() => button.click());
  await context.close();
  return time;
}

/** Measures from the press on the member's home until the screen shows the text. */
const openingOf = (context, route, text) => async () => {
  const page = await context.newPage();
  await page.goto(application);
  const button = page
    .frameLocator('iframe[title="Inicio"]')
    .getByRole('button', { name: route, exact: true });
  await button.waitFor();
  const started = Date.now();
  await button.click();
  await page.waitForFunction((wanted) => document.body.textContent.includes(wanted), text);
  const time = Date.now() - started;
  await page.close();
  return time;
};

async function measureSlowLine(browser) {
  const elena = await member(browser);
  // Each visit begins at home, and without the answers of the last one.
  await elena.addInitScript(() => {
    for (const key of ['routes', 'queryCache']) localStorage.removeItem(key);
  });
  const rule = { match: '', do: 'delay', ms: ANSWER_MS };
  await fetch(`${sandbox}/sandbox`, { method: 'POST', body: JSON.stringify({ rule }) });
  const screens = Object.entries(SCREENS).map(([name, text]) => [
    name,
    openingOf(elena, name, text),
  ]);
  return medians(LINE_RUNS, {
    'the start': await startOf(await visitor(browser), '/', 'Qué bueno verte', 1),
    'the login': () => timeLogin(browser),
    ...Object.fromEntries(screens),
  });
}

function print(title, times, compare) {
  console.log(`\n${title}`);
  for (const [name, time] of Object.entries(times)) {
    console.log(`  ${name.padEnd(32)}${String(Math.round(time)).padStart(6)} ms  ${compare(time)}`);
  }
}

async function main() {
  const folder = mkdtempSync(join(tmpdir(), 'bench-'));
  process.once('exit', () => rmSync(folder, { recursive: true }));
  build(folder);
  await startServers(folder);
  const browser = await chromium.launch({ executablePath: chromiumPath() });

  const requests = await measureRequests(browser);
  print(`Requests, medians of ${REQUEST_RUNS} runs`, requests, () => '');
  const start = await measureStart(browser);
  const title = `Start on a processor slowed ${SLOWDOWN} times, medians of ${START_RUNS} runs`;
  const empty = start['an empty application'];
  print(title, start, (time) => `${(time / empty).toFixed(1)} times the empty one`);
  const line = await measureSlowLine(browser);
  print(`With ${ANSWER_MS} ms more for each answer, medians of ${LINE_RUNS} runs`, line, () => '');
  console.log(`\nThe machine's load meanwhile: ${loadavg()[0].toFixed(1)}`);
  await browser.close();
}

main().then(
  () => process.exit(0),
  (error) => {
    console.error(error.message);
    process.exit(1);
  },
);
