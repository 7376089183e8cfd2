// Opens screens on the stand-in phone and tells what a member would miss there. `npm test -- phone`
// looks at every route; `node tools/phone/look.js MisDatos` also draws the named ones.
const { mkdirSync } = require('node:fs');
const { tmpdir } = require('node:os');
const { join } = require('node:path');
const { textOf } = require('./phone');
const { preparePhones } = require('./start');
const WAYS = require('./ways');

const { WHO, WIDTH, HEIGHT, SCALE, LEVEL, BUTTONS } = process.env;
const given = (text) => (text ? Number(text) : undefined);

/** Goes the way that a member goes, from the screen where it begins. */
async function arrive(phone, route) {
  const [, { from, steps = [], params } = {}] = WAYS[route];
  if (from) await arrive(phone, from);
  else await phone.open(route, params);
  for (const step of steps) await step(phone);
}

async function problemsOf(phone, route) {
  phone.log.length = 0;
  const [text] = WAYS[route];
  const isShown = () =>
    phone.nodes().some((node) => node.viewName === 'RCTText' && text.test(textOf(node).trim()));
  try {
    await phone.goHome();
    await arrive(phone, route);
    await phone.until(() => phone.route() === route && isShown(), `${text} on ${route}`, 15_000);
  } catch (error) {
    return [`${error.message} (the member is on ${phone.route()})`];
  }
  return [...phone.suspects(), ...phone.log.filter((line) => line.startsWith('error'))];
}

async function main() {
  const named = process.argv.slice(2);
  const unknown = named.filter((route) => !(route in WAYS));
  if (unknown.length > 0) throw new Error(`Not in tools/phone/ways.js: ${unknown.join(', ')}`);
  const startPhone = await preparePhones();
  const phone = await startPhone({
    who: WHO || undefined,
    width: given(WIDTH),
    height: given(HEIGHT),
    scale: given(SCALE),
    level: given(LEVEL),
    buttons: BUTTONS === '1',
  });
  const routes = named.length > 0 ? named : Object.keys(WAYS);
  const folder = join(tmpdir(), 'phone-pictures');
  if (named.length > 0) mkdirSync(folder, { recursive: true });

  let failures = 0;
  for (const route of routes) {
    const problems = await problemsOf(phone, route);
    if (problems.length > 0) failures += 1;
    console.log([route, ...problems.map((line) => line.slice(0, 300))].join('\n    '));
    if (named.length > 0) console.log(await phone.picture(join(folder, `${route}.png`)));
  }
  console.log(`${routes.length - failures} passed, ${failures} failed`);
  process.exit(failures > 0 ? 1 : 0);
}

main().catch((error) => {
  console.error(error);
  process.exit(1);
});
