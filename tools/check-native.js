// Generates both native projects in a folder of its own and reads what they ask of a phone.
const { execFileSync } = require('node:child_process');
const { cpSync, existsSync, mkdtempSync, readdirSync, readFileSync } = require('node:fs');
const { rmSync, symlinkSync } = require('node:fs');
const { tmpdir } = require('node:os');
const { join } = require('node:path');

const root = join(__dirname, '..');
const packages = join(root, 'node_modules');
const { android } = require('../app.json').expo;

/** All that the application may ask of an Android phone, and no less. */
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

/** What an iPhone tells its owner when the application asks. Without its text the application ends. */
const USAGE_TEXTS = [
  'Camera',
  'FaceID',
  'LocationWhenInUse',
  'PhotoLibrary',
  'PhotoLibraryAdd',
  'UserTracking',
];

const BUILD_NUMBER = '4711';

function generate() {
  const copy = mkdtempSync(join(tmpdir(), 'native-'));
  process.once('exit', () => rmSync(copy, { recursive: true }));
  for (const name of ['package.json', 'app.json', 'patches', 'src/assets', 'tools']) {
    cpSync(join(root, name), join(copy, name), { recursive: true });
  }
  symlinkSync(packages, join(copy, 'node_modules'));
  execFileSync(join(packages, '.bin/expo'), ['prebuild', '--no-install'], {
    cwd: copy,
    env: { ...process.env, BUILD_NUMBER },
    stdio: 'inherit',
  });
  return (file) => readFileSync(join(copy, file), 'utf8');
}

/** A build adds what each package's own manifest asks for. */
function packageManifests() {
  return readdirSync(packages)
    .flatMap((name) =>
      name.startsWith('@') ? readdirSync(join(packages, name)).map((own) => join(name, own)) : name,
    )
    .map((name) => join(packages, name, 'android/src/main/AndroidManifest.xml'))
    .filter((file) => existsSync(file))
    .map((file) => readFileSync(file, 'utf8'));
}

const names = (text, pattern) => [...text.matchAll(pattern)].map(([, name]) => name);

function askedPermissions(manifest) {
  const tags = (text) => text.match(/<uses-permission[^>]*>/g) ?? [];
  const nameOf = (tag) => tag.match(/android:name="(?:android\.permission\.)?([^"]+)"/)[1];
  const removed = tags(manifest).filter((tag) => tag.includes('tools:node="remove"'));
  const asked = new Set([manifest, ...packageManifests()].flatMap(tags).map(nameOf));
  for (const tag of removed) asked.delete(nameOf(tag));
  return [...asked];
}

function compare(what, found, wanted) {
  return [
    ...wanted.filter((name) => !found.includes(name)).map((name) => `${what} ${name} is missing.`),
    ...found
      .filter((name) => !wanted.includes(name))
      .map((name) => `${what} ${name} is there, and nothing needs it.`),
  ];
}

/** A file, the text that must stand in it, and what is wrong without that. */
const FACTS = [
  [
    'android/app/src/main/AndroidManifest.xml',
    'android:allowBackup="false"',
    'Backups are allowed.',
  ],
  [
    'android/app/src/main/AndroidManifest.xml',
    'android:dataExtractionRules="@xml/data_extraction_rules"',
    "A member's data moves to his next phone.",
  ],
  [
    'android/app/src/main/AndroidManifest.xml',
    'WRITE_EXTERNAL_STORAGE" android:maxSdkVersion="28"',
    'Newer phones are asked for a permission that they have no need of.',
  ],
  [
    'android/app/src/main/AndroidManifest.xml',
    'com.google.android.gms.permission.AD_ID" tools:node="remove"',
    'A package may ask for the advertising identifier.',
  ],
  [
    `android/app/src/main/java/${android.package.replaceAll('.', '/')}/MainApplication.kt`,
    'NetworkingModule.setCustomClientBuilder(co.brimora.members.SendsOnce)',
    'A charge is sent twice when the line breaks.',
  ],
  [
    'android/gradle.properties',
    'edgeToEdgeEnabled=true',
    'The screens expect to reach under the bars.',
  ],
  [
    'android/gradle.properties',
    'android.enableMinifyInReleaseBuilds=false',
    'Shortened code loses what the packages look for by its name.',
  ],
  [
    'android/gradle.properties',
    'expo.camera.barcode-scanner-enabled=false',
    "The camera brings Google's scanner for bar codes.",
  ],
  [
    'android/gradle.properties',
    'expo.camera.document-scanner-enabled=false',
    "The camera brings Google's scanner for documents.",
  ],
  ['package.json', '"buildFromSource"', "The camera is taken ready-made, with Google's scanners."],
  [
    'android/app/src/main/AndroidManifest.xml',
    'android:usesCleartextTraffic="false"',
    'Clear text is allowed up to Android 8.1.',
  ],
  [
    'android/app/src/main/AndroidManifest.xml',
    'android:supportsRtl="false"',
    'A phone in Arabic or Hebrew mirrors the screens.',
  ],
  [
    'android/app/src/main/AndroidManifest.xml',
    '|navigation"',
    'What a member has typed is lost when he plugs in a keyboard.',
  ],
  [
    'android/app/build.gradle',
    `versionCode ${BUILD_NUMBER}`,
    'The build has no number of its own.',
  ],
  [
    'android/app/build.gradle',
    'outputs.upToDateWhen { false }',
    'A package may carry the settings of the one before it.',
  ],
  [
    'ios/Brimora/Info.plist',
    `<string>${BUILD_NUMBER}</string>`,
    'The build has no number of its own.',
  ],
  // An iPhone finds the class that draws the window by the name that its source gives it, or stays black.
  [
    'ios/Brimora/Info.plist',
    '<string>SceneDelegate</string>',
    'The class of the window has another name.',
  ],
  [
    'ios/Brimora/SceneDelegate.swift',
    '@objc(SceneDelegate)',
    'The class of the window has another name than in Info.plist.',
  ],
];

function findings(read) {
  const manifest = read('android/app/src/main/AndroidManifest.xml');
  const rules = read('android/app/src/main/res/xml/data_extraction_rules.xml');
  const plist = read('ios/Brimora/Info.plist');
  const found = [
    ...compare('Android: the permission', askedPermissions(manifest), PERMISSIONS),
    ...compare('iOS: the usage text', names(plist, /<key>NS(\w+)UsageDescription</g), USAGE_TEXTS),
    ...FACTS.filter(([file, text]) => !read(file).includes(text)).map(
      ([file, , fault]) => `${file}: ${fault}`,
    ),
  ];
  for (const way of ['cloud-backup', 'device-transfer']) {
    const excluded = names(rules.split(`${way}>`)[1], /<exclude domain="(\w+)" path="\."/g);
    const kinds = ['root', 'file', 'database', 'sharedpref', 'external'];
    found.push(...compare(`Android: the rule that keeps from ${way}`, excluded, kinds));
  }
  if (plist.includes('>Allow $(PRODUCT_NAME)')) found.push('iOS: a usage text is in English.');
  if (/NSAllowsArbitraryLoads<\/key>\s*<true/.test(plist))
    found.push('iOS: clear text is allowed.');
  return found;
}

const found = findings(generate());
for (const line of found) console.error(line);
process.exit(found.length > 0 ? 1 : 0);
