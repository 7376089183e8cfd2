// Builds the Android bundle, and finds the images and fonts that it brings along.
const { execFileSync } = require('node:child_process');
const { mkdirSync, readdirSync, readFileSync } = require('node:fs');
const { join } = require('node:path');
const { sandboxSettings } = require('../build-settings');

const root = join(__dirname, '../..');

/** Images and fonts by the names that the bundle calls them, the finest of each. */
function assetsIn(folder) {
  const files = readdirSync(folder, { recursive: true }).map(String);
  const fineness = (file) => file.split('/')[0].length;
  files.sort((one, other) => fineness(one) - fineness(other));
  return Object.fromEntries(
    files.map((file) => [file.replace(/^.*\/|\.\w+$/g, ''), join(folder, file)]),
  );
}

/** What a phone would be given, but as text that this machine can run. */
function buildBundle(folder) {
  const env = { ...sandboxSettings(), EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...process.env };
  const run = (args) =>
    execFileSync(process.execPath, args, {
      cwd: root,
      env,
      stdio: ['ignore', 'ignore', 'inherit'],
    });
  const bundle = join(folder, 'bundle.js');
  const assets = join(folder, 'assets');
  mkdirSync(assets);
  run([
    join(root, 'node_modules/expo/bin/cli'),
    'export:embed',
    ...['--entry-file', 'index.ts', '--platform', 'android', '--dev', 'false'],
    ...['--bundle-output', bundle, '--assets-dest', assets],
  ]);
  return { text: readFileSync(bundle, 'utf8'), assets: assetsIn(assets) };
}

module.exports = { buildBundle };
