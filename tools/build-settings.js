// What a build must be told from outside: every name that the sandbox's own file sets.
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

/** Stops a build that lacks a setting; answers a text that changes whenever a setting does. */
function checkBuildSettings(env = process.env) {
  const missing = Object.keys(sandboxSettings()).filter(
    (name) => !env[name] && !OPTIONAL.includes(name),
  );
  if (missing.length > 0) {
    throw new Error(`These build settings are missing from the environment: ${missing.join(', ')}`);
  }
  const settings = Object.entries(env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
  return createHash('sha256').update(JSON.stringify(settings.sort())).digest('hex');
}

module.exports = { sandboxSettings, checkBuildSettings };
