// Starts a stand-in phone with the application's own Android bundle, and a sandbox for it.
const { spawn } = require('node:child_process');
const { randomUUID } = require('node:crypto');
const { mkdtempSync, rmSync, writeFileSync } = require('node:fs');
const { createServer } = require('node:net');
const { tmpdir } = require('node:os');
const { join } = require('node:path');
const { pathToFileURL } = require('node:url');
const { chromium } = require('@playwright/test');
const fontkit = require('fontkit');
const ADDRESSES = require('../addresses');
const { chromiumPath } = require('../chromium');
const { buildBundle } = require('./bundle');
const { drawPage } = require('./draw');
const { createScreen } = require('./layout');
const { createPhone } = require('./phone');
const { suspects } = require('./suspects');

const root = join(__dirname, '../..');

function freePort() {
  return new Promise((resolve, reject) => {
    const server = createServer().once('error', reject);
    server.listen(0, 'localhost', () => {
      const { port } = server.address();
      server.close(() => resolve(port));
    });
  });
}

async function startSandbox() {
  const port = String(await freePort());
  const address = `http://localhost:${port}`;
  // Without the launcher in between, the process to end later is the sandbox itself.
  const server = spawn(process.execPath, ['--import', 'tsx', 'sandbox/server.ts'], {
    cwd: root,
    env: { ...process.env, SANDBOX_PORT: port },
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  process.once('exit', () => server.kill());
  while (!(await fetch(`${address}/sandbox`).catch(() => undefined))) {
    if (server.exitCode !== null) throw new Error('The sandbox stopped before it was ready.');
    await new Promise((resolve) => setTimeout(resolve, 100));
  }
  return address;
}

/** Builds once, and answers what starts phones with that bundle: each is a new installation. */
async function preparePhones() {
  const folder = mkdtempSync(join(tmpdir(), 'phone-'));
  process.once('exit', () => rmSync(folder, { recursive: true }));
  // npm repeats the signal. With `once`, that would end this process before it has stopped the sandbox.
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit(1));
  const { text, assets } = buildBundle(folder);
  const { loadYoga } = await import('yoga-layout/load');
  const yoga = await loadYoga();
  let browser;

  return async function startPhone({
    who = '10100001',
    width = 390,
    height = 844,
    scale = 1,
    level = 35,
    buttons = false,
  } = {}) {
    const address = await startSandbox();
    const bundle = text.replaceAll(ADDRESSES.sandbox, address);
    const device = { width, height, scale, level, top: 24, bottom: buttons ? 48 : 24 };
    const screen = createScreen({ yoga, fontkit, device, assets });
    const phone = createPhone({ bundle, device, screen, home: `${address}/` });
    const measuredTree = () => {
      const tree = phone.tree();
      screen.layout(tree);
      return tree;
    };

    /** Draws the screen into a file, and answers its name. */
    async function picture(file) {
      const args = ['--allow-file-access-from-files', '--no-sandbox'];
      browser ??= await chromium.launch({ executablePath: chromiumPath(), args });
      const page = await browser.newPage({
        viewport: { width, height },
        deviceScaleFactor: 1.5,
      });
      // A file of its own: only such a page may load the application's images and fonts.
      const source = join(folder, `${randomUUID()}.html`);
      writeFileSync(source, drawPage(measuredTree(), screen, phone.animatedProps));
      await page.goto(String(pathToFileURL(source)));
      await page.evaluate(() => document.fonts.ready);
      await page.screenshot({ path: file });
      await page.close();
      return file;
    }

    await phone.signIn(who);
    return { ...phone, picture, suspects: () => suspects(measuredTree(), device) };
  };
}

module.exports = { preparePhones };
