// Looks for what a member would miss on a phone. `npm test -- phone` opens every screen and what opens
// over them on two phones; `node tools/phone/look.js MisDatos` draws what is named, on one.
const { mkdirSync } = require('node:fs');
const { tmpdir } = require('node:os');
const { join } = require('node:path');
const { textOf } = require('./phone');
const { preparePhones } = require('./start');
const { SCREENS, SHEETS, REMINDERS } = require('./ways');

const WAYS = { ...SCREENS, ...SHEETS };

const PHONES = {
  'an ordinary phone': {},
  'a small phone with large letters': {
    ...{ width: 320, height: 640, scale: 2, level: 30, buttons: true },
  },
};

/** The phone that the environment describes, if it does. */
function ownPhone({ WHO, WIDTH, HEIGHT, SCALE, LEVEL, BUTTONS }) {
  const sizes = { width: WIDTH, height: HEIGHT, scale: SCALE, level: LEVEL };
  const given = Object.entries(sizes).filter(([, text]) => text);
  return {
    ...Object.fromEntries(given.map(([name, text]) => [name, Number(text)])),
    ...(WHO && { who: WHO }),
    ...(BUTTONS && { buttons: BUTTONS === '1' }),
  };
}

/** Goes the way that a member goes, from the screen where it begins. */
async function follow(phone, name) {
  const [, { from, steps = [], params } = {}] = WAYS[name];
  if (from) await follow(phone, from);
  else await phone.open(name, params);
  for (const step of steps) await step(phone);
}

/** Leaves out what has not faded in yet, or never does. */
const seenOf = (nodes) =>
  nodes
    .filter(({ props }) => props.opacity !== 0)
    .flatMap((node) => [node, ...seenOf(node.children)]);

async function arrive(phone, name) {
  const [text] = WAYS[name];
  const isText = (node) => node.viewName === 'RCTText' && text.test(textOf(node).trim());
  const isThere = () => name in SHEETS || phone.route() === name;
  await phone.goHome();
  await follow(phone, name);
  await phone.until(() => isThere() && seenOf(phone.tree()).some(isText), `${text} on ${name}`);
}

async function problemsAfter(phone, arrival) {
  phone.log.length = 0;
  try {
    await arrival();
  } catch (error) {
    return [`${error.message} (the member is on ${phone.route()})`];
  }
  return [...phone.suspects(), ...phone.log.filter((line) => line.startsWith('error'))];
}

/** Answers how much has failed. */
async function lookAt(phone, isWanted, draw) {
  let failures = 0;
  async function tell(name, arrival) {
    const problems = await problemsAfter(phone, arrival);
    if (problems.length > 0) failures += 1;
    console.log([name, ...problems.map((line) => line.slice(0, 300))].join('\n    '));
    if (draw) console.log(await draw(name));
  }
  for (const [name, button] of Object.entries(REMINDERS)) {
    const arrival = () => phone.until(() => phone.find(button), name);
    if (isWanted(name)) await tell(name, arrival);
    await phone.press(button);
  }
  for (const name of Object.keys(WAYS).filter(isWanted)) {
    await tell(name, () => arrive(phone, name));
  }
  return failures;
}

async function main() {
  const named = process.argv.slice(2);
  const unknown = named.filter((name) => !(name in WAYS || name in REMINDERS));
  if (unknown.length > 0) throw new Error(`Not in tools/phone/ways.js: ${unknown.join(', ')}`);
  const isWanted = (name) => named.length === 0 || named.includes(name);
  const own = ownPhone(process.env);
  const isOwn = named.length > 0 || Object.keys(own).length > 0;
  const folder = join(tmpdir(), 'phone-pictures');
  if (named.length > 0) mkdirSync(folder, { recursive: true });

  const startPhone = await preparePhones();
  let failures = 0;
  for (const [name, settings] of Object.entries(isOwn ? { 'your phone': own } : PHONES)) {
    console.log(`\nOn ${name}`);
    const phone = await startPhone(settings);
    const draw = (what) => phone.picture(join(folder, `${what}.png`));
    failures += await lookAt(phone, isWanted, named.length > 0 && draw);
  }
  console.log(failures > 0 ? `\n${failures} failed` : '\nNothing is missing');
  process.exit(failures > 0 ? 1 : 0);
}

main().catch((error) => {
  console.error(error);
  process.exit(1);
});
