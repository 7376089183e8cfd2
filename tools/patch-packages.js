// Puts our own changes into freshly installed packages. Each file of patches/ is a diff, named after
// the package and the version that it was made for; one that doesn't fit any more stops the installation.
const { readdirSync, readFileSync, renameSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');

const root = join(__dirname, '..');

/** One side of a part of a diff: "-" as it was, "+" as it shall be. */
const side = (part, sign) =>
  part
    .split('\n')
    .filter((line) => line[0] === ' ' || line[0] === sign)
    .map((line) => `${line.slice(1)}\n`)
    .join('');

function patchFile(file, parts) {
  const patched = parts.reduce(
    (text, part) => {
      const before = side(part, '-');
      if (text.split(before).length !== 2)
        throw new Error(`${file} isn't what the patch was made for`);
      return text.replace(before, () => side(part, '+'));
    },
    readFileSync(file, 'utf8'),
  );
  // A new file in the old one's place: other checkouts may share the old one.
  writeFileSync(`${file}.patched`, patched);
  renameSync(`${file}.patched`, file);
}

for (const name of readdirSync(join(root, 'patches'))) {
  const [, packageName, version] = name.match(/^(.+)@(.+)\.patch$/);
  const folder = join(root, 'node_modules', packageName);
  const installed = require(join(folder, 'package.json')).version;
  if (installed !== version) throw new Error(`${name} is not for version ${installed}`);
  const [, ...files] = readFileSync(join(root, 'patches', name), 'utf8').split(/^--- a\/.*\n/m);
  for (const diff of files) {
    const [heading, ...parts] = diff.split(/^@@.*\n/m);
    patchFile(join(folder, heading.replace('+++ b/', '').trim()), parts);
  }
}
