// Generates both native projects in a folder of its own and reads what they ask of a phone.
const { execFileSync } = require('node:child_process');
const { cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync } = require('node:fs');
const { tmpdir } = require('node:os');
const { join } = require('node:path');

const root = join(__dirname, '..');

const PERMISSIONS = [
  'ACCESS_COARSE_LOCATION',
  'ACCESS_FINE_LOCATION',
  'ACCESS_NETWORK_STATE',
  'ACCESS_WIFI_STATE',
  'CAMERA',
  'INTERNET',
  'USE_BIOMETRIC',
  'USE_FINGERPRINT',
  'WRITE_EXTERNAL_STORAGE',
];

function generate() {
  const copy = mkdtempSync(join(tmpdir(), 'native-'));
  process.once('exit', () => rmSync(copy, { recursive: true }));
  for (const name of ['package.json', 'app.json', 'src/assets']) {
    cpSync(join(root, name), join(copy, name), { recursive: true });
  }
  symlinkSync(join(root, 'node_modules'), join(copy, 'node_modules'));
  execFileSync(join(root, 'node_modules/.bin/expo'), ['prebuild', '--no-install'], {
    cwd: copy,
    stdio: 'inherit',
  });
  return copy;
}

function findings(copy) {
  const manifest = readFileSync(join(copy, 'android/app/src/main/AndroidManifest.xml'), 'utf8');
  const asked = [...manifest.matchAll(/<uses-permission[^>]*>/g)]
    .map(([tag]) => tag)
    .filter((tag) => !tag.includes('tools:node="remove"'))
    .map((tag) => tag.match(/android:name="(?:android\.permission\.)?([^"]+)"/)[1]);
  const found = asked
    .filter((name) => !PERMISSIONS.includes(name))
    .map((name) => `Android: the permission ${name} is asked for and not used.`);
  if (!manifest.includes('android:allowBackup="false"'))
    found.push('Android: backups are allowed.');
  if (manifest.includes('android:usesCleartextTraffic="true"')) {
    found.push('Android: clear text traffic is allowed.');
  }
  const ios = readFileSync(join(copy, 'ios/Brimora/Info.plist'), 'utf8');
  if (/NSAllowsArbitraryLoads<\/key>\s*<true/.test(ios)) found.push('iOS: clear text is allowed.');
  return found;
}

const found = findings(generate());
for (const line of found) console.error(line);
process.exit(found.length > 0 ? 1 : 0);
