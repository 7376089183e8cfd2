// Puts our own changes into freshly installed packages. Each file of patches/ is a diff, named after
// the package and the version that it was made for; one that doesn't fit any more stops the installation.
// `git diff --no-index --no-prefix a b` makes one, with the package as it was in `a` and as it shall be in `b`.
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

/** Every patched file, with its changed parts as they were and as they shall be. */
function readPatches() {
  return readdirSync(join(root, 'patches')).flatMap((name) => {
    const [, packageName, version] = name.match(/^(.+)@(.+)\.patch$/);
    const folder = join(root, 'node_modules', packageName);
    const installed = require(join(folder, 'package.json')).version;
    if (installed !== version) throw new Error(`${name} is not for version ${installed}`);
    const [, ...files] = readFileSync(join(root, 'patches', name), 'utf8').split(/^--- a\/.*\n/m);
    return files.map((diff) => {
      const [heading, ...parts] = diff.split(/^@@.*\n/m);
      const file = join(folder, heading.replace('+++ b/', '').trim());
      return { file, parts: parts.map((part) => [side(part, '-'), side(part, '+')]) };
    });
  });
}

function applyPatches() {
  for (const { file, parts } of readPatches()) {
    const patched = parts.reduce(
      (text, [before, after]) => {
        if (text.split(before).length !== 2) {
          throw new Error(`${file} isn't what the patch was made for`);
        }
        return text.replace(before, () => after);
      },
      readFileSync(file, 'utf8'),
    );
    // A new file in the old one's place: other checkouts may share the old one.
    writeFileSync(`${file}.patched`, patched);
    renameSync(`${file}.patched`, file);
  }
}

/** Stops a build whose packages were installed without our patches. */
function checkPatches() {
  for (const { file, parts } of readPatches()) {
    const text = readFileSync(file, 'utf8');
    if (!parts.every(([, after]) => text.includes(after))) {
      throw new Error(`${file} lacks our patch: install the packages with tools/install.sh`);
    }
  }
}

if (require.main === module) applyPatches();

module.exports = { checkPatches };
