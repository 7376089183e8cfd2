// What app.json has no word for in the native projects. `expo prebuild` runs it.
const { copyFileSync, mkdirSync, writeFileSync } = require('node:fs');
const { dirname, join } = require('node:path');
const {
  AndroidConfig,
  withAppBuildGradle,
  withAndroidManifest,
  withDangerousMod,
  withGradleProperties,
  withMainApplication,
} = require('expo/config-plugins');
const { checkPatches } = require('./patch-packages');

/** From Android 10 on, saving a file needs no permission. */
const LAST_LEVEL_THAT_ASKS = '28';

const EVERYTHING = ['root', 'file', 'database', 'sharedpref', 'external']
  .map((domain) => `    <exclude domain="${domain}" path="."/>`)
  .join('\n');

/** Since Android 12 `allowBackup` alone doesn't keep a member's data from moving to another phone. */
const EXTRACTION_RULES = `<?xml version="1.0" encoding="utf-8"?>
<data-extraction-rules>
  <cloud-backup>
${EVERYTHING}
  </cloud-backup>
  <device-transfer>
${EVERYTHING}
  </device-transfer>
</data-extraction-rules>
`;

/** The shops take each number once. */
function buildNumber() {
  const { BUILD_NUMBER } = process.env;
  if (!/^[1-9]\d*$/.test(BUILD_NUMBER)) {
    throw new Error('BUILD_NUMBER must hold a whole number, higher than that of the last upload');
  }
  return BUILD_NUMBER;
}

function withOwnManifest(config) {
  return withAndroidManifest(config, (project) => {
    const { manifest } = project.modResults;
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    application.$['android:dataExtractionRules'] = '@xml/data_extraction_rules';
    // Up to Android 8.1 clear text is allowed unless this forbids it. Debug builds have a manifest of
    // their own, which allows it again.
    application.$['android:usesCleartextTraffic'] = 'false';
    // A phone in Arabic would mirror the Spanish screens.
    application.$['android:supportsRtl'] = 'false';
    // A keyboard that is plugged in would have all screens drawn anew, without what was typed.
    const activity = AndroidConfig.Manifest.getMainActivityOrThrow(project.modResults).$;
    const changes = activity['android:configChanges'].split('|');
    activity['android:configChanges'] = [...new Set([...changes, 'navigation'])].join('|');
    for (const { $: permission } of manifest['uses-permission']) {
      if (permission['android:name'] === 'android.permission.WRITE_EXTERNAL_STORAGE') {
        permission['android:maxSdkVersion'] = LAST_LEVEL_THAT_ASKS;
      }
    }
    return project;
  });
}

function withExtractionRules(config) {
  return withDangerousMod(config, [
    'android',
    (project) => {
      const folder = join(project.modRequest.platformProjectRoot, 'app/src/main/res/xml');
      mkdirSync(folder, { recursive: true });
      writeFileSync(join(folder, 'data_extraction_rules.xml'), EXTRACTION_RULES);
      return project;
    },
  ]);
}

const GRADLE_PROPERTIES = {
  // Shortened code loses what is found by its name only: several packages look for their classes and
  // fields so, and don't say which must stay.
  'android.enableMinifyInReleaseBuilds': 'false',
  // The camera brings scanners that tell Google of their use; app.json leaves out the one for bar codes.
  // Both settings count only where the camera is built from source, as package.json asks.
  'expo.camera.document-scanner-enabled': 'false',
};

function withGradleSettings(config) {
  return withGradleProperties(config, (project) => {
    const others = project.modResults.filter(({ key }) => !(key in GRADLE_PROPERTIES));
    const own = Object.entries(GRADLE_PROPERTIES).map(([key, value]) => ({
      type: 'property',
      key,
      value,
    }));
    project.modResults = [...others, ...own];
    return project;
  });
}

/** The settings of a build are in no file that Gradle compares: it would pack those of the build before. */
const ALWAYS_BUNDLE = `
tasks.matching { it.name.startsWith("createBundle") }.configureEach { outputs.upToDateWhen { false } }
`;

function withFreshBundles(config) {
  return withAppBuildGradle(config, (project) => {
    const { contents } = project.modResults;
    if (!contents.includes(ALWAYS_BUNDLE)) project.modResults.contents = contents + ALWAYS_BUNDLE;
    return project;
  });
}

function withRequestsSentOnce(config) {
  return withMainApplication(config, (project) => {
    const { path, contents } = project.modResults;
    copyFileSync(join(__dirname, 'SendsOnce.kt'), join(dirname(path), 'SendsOnce.kt'));
    const start = 'loadReactNative(this)\n';
    const setting =
      '    com.facebook.react.modules.network.NetworkingModule.setCustomClientBuilder(co.brimora.members.SendsOnce)\n';
    if (!contents.includes(setting)) {
      project.modResults.contents = contents.replace(start, start + setting);
    }
    return project;
  });
}

/** Every build reads this, also one in a folder that was generated long ago. */
module.exports = (config) => {
  checkPatches();
  const number = buildNumber();
  config.android.versionCode = Number(number);
  config.ios.buildNumber = number;
  const changes = [
    withExtractionRules,
    withOwnManifest,
    withGradleSettings,
    withFreshBundles,
    withRequestsSentOnce,
  ];
  return changes.reduce((changed, change) => change(changed), config);
};
