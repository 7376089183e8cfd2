// Searches the phones' bundles for what must not be in them: node tools/check-bundles.js FOLDER
const { readFileSync } = require('node:fs');
const { join } = require('node:path');

const folder = process.argv[2];

/** Native modules of packages that must not travel along, by their names. */
const UNWANTED = [
  [
    'ExpoFetchModule',
    "the framework's own `fetch` is in React Native's place: see metro.config.js",
  ],
];

const { fileMetadata } = JSON.parse(readFileSync(join(folder, 'metadata.json'), 'utf8'));
const found = ['android', 'ios'].flatMap((system) => {
  const bundle = readFileSync(join(folder, fileMetadata[system].bundle));
  return UNWANTED.filter(([name]) => bundle.includes(name)).map(
    ([, fault]) => `${system}: ${fault}.`,
  );
});
for (const line of found) console.error(line);
process.exit(found.length > 0 ? 1 : 0);
