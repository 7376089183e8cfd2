// Finds a Chromium for the journeys, or has one installed.
const { spawnSync } = require('node:child_process');
const { existsSync } = require('node:fs');
const { homedir } = require('node:os');
const { chromium } = require('@playwright/test');

const COMMANDS = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

/** On a Mac no command leads to them. */
const MAC_APPLICATIONS = ['Google Chrome', 'Chromium'].flatMap((name) =>
  ['', homedir()].map((folder) => `${folder}/Applications/${name}.app/Contents/MacOS/${name}`),
);

function commandPath(name) {
  const { status, stdout } = spawnSync('sh', ['-c', `command -v ${name}`], { encoding: 'utf8' });
  return status === 0 ? stdout.trim() : undefined;
}

function find() {
  if (process.env.CHROMIUM_PATH) return process.env.CHROMIUM_PATH;
  for (const name of COMMANDS) {
    const path = commandPath(name);
    if (path) return path;
  }
  return [...MAC_APPLICATIONS, chromium.executablePath()].find((path) => existsSync(path));
}

const run = (command, ...args) => spawnSync(command, args, { stdio: 'inherit' });

function installSystemPackage() {
  if (process.getuid?.() !== 0 || !commandPath('apt-get')) return;
  console.log('No Chromium found: installing the system package …');
  run('apt-get', 'update', '-qq');
  run('apt-get', 'install', '-y', '-qq', 'chromium');
}

function installOwn() {
  console.log("No Chromium found: downloading Playwright's …");
  run(process.execPath, require.resolve('@playwright/test/cli'), 'install', 'chromium');
}

function chromiumPath() {
  for (const install of [() => {}, installSystemPackage, installOwn]) {
    install();
    const path = find();
    if (path) return path;
  }
  throw new Error(
    'The journeys need Chromium, and it can\'t be downloaded here: install your system\'s "chromium" package, or name one in CHROMIUM_PATH.',
  );
}

module.exports = { chromiumPath };
