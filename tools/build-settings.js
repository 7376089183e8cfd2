// What a build must be told from outside. The names are those of the sandbox's own file.
const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');
const { join } = require('node:path');
const { sandbox } = require('./addresses');

/** A build may lack these settings: it then lacks only what each is for. */
const OPTIONAL = [
  'EXPO_PUBLIC_ANALYTICS_URL',
  'EXPO_PUBLIC_REPORTS_URL',
  'EXPO_PUBLIC_TEST_DOCUMENT_URL',
  'EXPO_PUBLIC_MICROFRONT_LOCAL_URL',
  'EXPO_PUBLIC_TRACKING_SERVER_URL',
];

/** Used as they are. No path follows these addresses, so they may end in a slash. */
const WHOLE = [
  'EXPO_PUBLIC_AGENT_COLLECTOR_URL',
  'EXPO_PUBLIC_ANALYTICS_URL',
  'EXPO_PUBLIC_REPORTS_URL',
  'EXPO_PUBLIC_TEST_DOCUMENT_URL',
  'EXPO_PUBLIC_REGULATOR_URL',
  'EXPO_PUBLIC_IOS_STORE_URL',
  'EXPO_PUBLIC_ANDROID_STORE_URL',
  'EXPO_PUBLIC_IP_LOOKUP_URL',
  'EXPO_PUBLIC_TRAVEL_SALES_URL',
  'EXPO_PUBLIC_ASSISTANT_CHAT_URL',
];

/** The halves of the client credential that each environment leaves unused. */
const UNUSED_HALVES = {
  PRE: ['EXPO_PUBLIC_OBSIDIAN2', 'EXPO_PUBLIC_UMBRA2'],
  PROD: ['EXPO_PUBLIC_UMBRA', 'EXPO_PUBLIC_OBSIDIAN'],
};

/** Each build mode, and which hosts its web applications come from. The bundler can't load this source. */
function buildModes() {
  const source = readFileSync(join(__dirname, '../src/core/build-modes.ts'), 'utf8');
  const modes = source.matchAll(/\bmode\('(\w+)', '(\w+)'/g);
  return Object.fromEntries([...modes].map(([, name, hosts]) => [name, hosts]));
}

/** The settings with which the application talks to the sandbox. */
function sandboxSettings() {
  const text = readFileSync(join(__dirname, '../sandbox/build-settings.env'), 'utf8');
  const rows = text.split('\n').filter((line) => /^[A-Z]/.test(line));
  return Object.fromEntries(
    rows.map((row) => {
      const value = row.slice(row.indexOf('=') + 1);
      return [row.slice(0, row.indexOf('=')), value.replace('http://localhost:4321', sandbox)];
    }),
  );
}

/** What is wrong with the settings of a build, each as a sentence. */
function faultsIn(env) {
  const { EXPO_PUBLIC_AMBIENTE: environment = '', EXPO_PUBLIC_BUILD_MODE: mode = '' } = env;
  const modes = buildModes();
  const unneeded = [...OPTIONAL, ...(UNUSED_HALVES[environment] ?? [])];
  const isNeeded = (name) =>
    !unneeded.includes(name) && (modes[mode] === 'vercel' || !name.endsWith('_PREVIEW_URL'));

  const names = Object.keys(sandboxSettings());
  const missing = names.filter((name) => !env[name] && isNeeded(name));
  const slashed = names.filter(
    (name) => name.endsWith('_URL') && !WHOLE.includes(name) && env[name]?.endsWith('/'),
  );
  return [
    missing.length > 0 &&
      `These build settings are missing from the environment: ${missing.join(', ')}`,
    slashed.length > 0 &&
      `A path follows these addresses, so they must not end in "/": ${slashed.join(', ')}`,
    environment && !UNUSED_HALVES[environment] && 'EXPO_PUBLIC_AMBIENTE must be PRE or PROD',
    mode &&
      !modes[mode] &&
      `EXPO_PUBLIC_BUILD_MODE must be one of ${Object.keys(modes).join(', ')}`,
  ].filter(Boolean);
}

/** Stops a build whose settings can't be right; answers a text that changes whenever a setting does. */
function checkBuildSettings(env = process.env) {
  const faults = faultsIn(env);
  if (faults.length > 0) throw new Error(faults.join('\n'));
  const settings = Object.entries(env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
  return createHash('sha256').update(JSON.stringify(settings.sort())).digest('hex');
}

module.exports = { sandboxSettings, checkBuildSettings };
