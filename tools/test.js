// `npm test` runs every step; `npm test -- lint unit` runs the named ones.
const { spawn } = require('node:child_process');
const { join } = require('node:path');
const { sandboxSettings } = require('./build-settings');
const { chromiumPath } = require('./chromium');

const root = join(__dirname, '..');
const built = join(root, 'dist');

const STEPS = {
  types: [
    ['tsc', '--noEmit', '-p', 'tsconfig.json'],
    ['tsc', '--noEmit', '-p', 'tsconfig.web.json'],
  ],
  lint: [
    ['biome', 'check', '--error-on-warnings', '.'],
    ['knip', '--production'],
  ],
  unit: [['jest', ...(process.env.CI ? ['--ci'] : [])]],
  bundles: [
    ['expo', 'export', '-p', 'all', '--output-dir', built],
    ['node', 'tools/check-bundles.js', built],
  ],
  native: [['node', 'tools/check-native.js']],
  phone: [['node', 'tools/phone/look.js']],
  journeys: [
    ['expo', 'export', '-p', 'web', '--output-dir', built],
    ['playwright', 'test'],
  ],
};

function run([command, ...args], env) {
  const file = command === 'node' ? process.execPath : join(root, 'node_modules/.bin', command);
  return new Promise((resolve) => {
    spawn(file, args, { cwd: root, env, stdio: 'inherit' }).once('exit', resolve);
  });
}

async function main() {
  const asked = process.argv.slice(2);
  const unknown = asked.filter((name) => !(name in STEPS));
  if (unknown.length > 0) {
    throw new Error(`No step "${unknown[0]}". There are: ${Object.keys(STEPS).join(', ')}.`);
  }
  const names = asked.length > 0 ? asked : Object.keys(STEPS);
  const env = { ...sandboxSettings(), EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...process.env };
  if (names.includes('journeys')) {
    env.CHROMIUM_PATH = chromiumPath();
    env.BUILT_PAGE = built;
  }
  await run(['node', 'tools/build-pages.js'], env);
  for (const name of names) {
    const started = Date.now();
    console.log(`\n── ${name}`);
    for (const command of STEPS[name]) {
      if ((await run(command, env)) !== 0) throw new Error(`The step "${name}" failed.`);
    }
    console.log(`── ${name}: ${Math.round((Date.now() - started) / 1000)} s`);
  }
}

main().catch((error) => {
  console.error(error.message);
  process.exit(1);
});
