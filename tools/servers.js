// Starts the sandbox and the application's page, and tells when both answer.
const { spawn } = require('node:child_process');
const { connect } = require('node:net');
const { join } = require('node:path');
const ADDRESSES = require('./addresses');
const { sandboxSettings } = require('./build-settings');

const root = join(__dirname, '..');
const bin = (name) => join(root, 'node_modules/.bin', name);

function isTaken(port) {
  const tries = ['127.0.0.1', '::1'].map(
    (host) =>
      new Promise((resolve) => {
        const socket = connect({ port, host });
        socket.once('connect', () => resolve(true)).once('error', () => resolve(false));
        socket.once('connect', () => socket.destroy());
      }),
  );
  return Promise.all(tries).then((answers) => answers.includes(true));
}

async function answers(address) {
  return fetch(address).then(
    (response) => response.ok && response.text(),
    () => false,
  );
}

async function waitFor(address, child, name) {
  for (;;) {
    if (child.exitCode !== null) throw new Error(`${name} stopped before it was ready.`);
    const text = await answers(address);
    if (text) return text;
    await new Promise((resolve) => setTimeout(resolve, 200));
  }
}

/** Asking for the script makes the bundler build it, so that the first visitor doesn't wait. */
async function buildScript(html) {
  const [, script] = html.match(/<script src="([^"]+)"/) ?? [];
  if (!script) return;
  const response = await fetch(new URL(script, ADDRESSES.application));
  const text = await response.text();
  // The page comes as soon as the source is mended, so this doesn't stop the servers.
  if (!response.ok) console.error(JSON.parse(text).message.split('\n    at ')[0]);
}

/**
 * Settings of the environment win over the sandbox's own. `builtPage` is the folder of a built page to
 * serve. Without it the page follows the source, in the mode QA: that of the shops would keep the
 * browser's console empty.
 */
async function startServers(builtPage) {
  for (const address of Object.values(ADDRESSES)) {
    if (await isTaken(Number(new URL(address).port))) {
      throw new Error(
        `Something already answers at ${address}. Stop it, or choose other ports with PAGE_PORT and SANDBOX_PORT.`,
      );
    }
  }
  const env = {
    ...sandboxSettings(),
    ...(!builtPage && { EXPO_PUBLIC_BUILD_MODE: 'QA' }),
    EXPO_OFFLINE: '1',
    EXPO_NO_TELEMETRY: '1',
    BROWSER: 'none',
    // Otherwise the bundler refuses Android emulators, which call this machine by another address. It goes
    // on listening on this machine alone, and `metro.config.js` refuses foreign names in Expo's place. Expo
    // may drop this setting one day.
    REACT_NATIVE_PACKAGER_HOSTNAME: 'localhost',
    ...process.env,
  };
  const { port } = new URL(ADDRESSES.application);
  const options = { cwd: root, env, stdio: ['ignore', 'ignore', 'inherit'], detached: true };
  const children = [];
  const stop = () => {
    for (const child of children) {
      if (child.exitCode !== null) continue;
      try {
        // The whole group: both start processes of their own. They have nothing to save, and their
        // ports must be free for the next start.
        process.kill(-child.pid, 'SIGKILL');
      } catch {
        // This server has already ended; the other one must still stop.
      }
    }
  };
  process.once('exit', stop);
  // npm repeats the signal. With `once`, that would end this process before it has stopped the servers.
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit(0));

  const sandbox = spawn(bin('tsx'), ['sandbox/server.ts'], {
    ...options,
    stdio: ['ignore', 'inherit', 'inherit'],
  });
  children.push(sandbox);
  await waitFor(`${ADDRESSES.sandbox}/sandbox`, sandbox, 'The sandbox');
  // Whoever waits for the page, as the journeys do, finds the sandbox there, too.
  const page = builtPage
    ? spawn(process.execPath, ['tools/serve-build.js', builtPage, port], options)
    : spawn(bin('expo'), ['start', '--web', '--localhost', '--port', port], options);
  children.push(page);
  await buildScript(await waitFor(ADDRESSES.application, page, 'The application'));
  return { children, ADDRESSES };
}

module.exports = { startServers };
