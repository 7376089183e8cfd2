// `npm test` runs every step; `npm test -- lint unit` runs the named ones, and
// `npm test -- journeys e2e/checkout.spec.ts` only the named files of a step.
const { spawn } = require('node:child_process');
const { join } = require('node:path');
const { buildPages } = require('./build-pages');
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

/** The steps that take names of files, each with the command that gets them. */
const TESTS = { unit: 'jest', journeys: 'playwright' };

function run([command, ...args], env) {
  const file = command === 'node' ? process.execPath : join(root, 'node_modules/.bin', command);
  return new Promise((resolve) => {
    spawn(file, args, { cwd: root, env, stdio: 'inherit' }).once('exit', resolve);
  });
}

async function main() {
  const asked = process.argv.slice(2);
  const files = asked.filter((name) => !(name in STEPS));
  const steps = asked.filter((name) => name in STEPS);
  if (files.length > 0 && !steps.some((name) => name in TESTS)) {
    throw new Error(`No step "${files[0]}". There are: ${Object.keys(STEPS).join(', ')}.`);
  }
  const names = steps.length > 0 ? steps : Object.keys(STEPS);
  const env = { ...sandboxSettings(), EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...process.env };
  if (names.includes('journeys')) {
    env.CHROMIUM_PATH = chromiumPath();
    env.BUILT_PAGE = built;
  }
  buildPages();
  for (const name of names) {
    const started = Date.now();
    console.log(`\n── ${name}`);
    for (const command of STEPS[name]) {
      const only = command[0] === TESTS[name] ? files : [];
      if ((await run([...command, ...only], env)) !== 0)
        throw new Error(`The step "${name}" failed.`);
    }
    console.log(`── ${name}: ${Math.round((Date.now() - started) / 1000)} s`);
  }
}

main().catch((error) => {
  console.error(error.message);
  process.exit(1);
});
