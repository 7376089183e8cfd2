// Turns every script that runs inside a web page (`*.page.ts`) into a text that the application can
// put into one.
const { readdirSync, readFileSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const { buildSync } = require('esbuild');

const source = join(__dirname, '../src');

/** One immediate function, fit to stand between two script tags. */
function pageText(file) {
  const { outputFiles } = buildSync({
    entryPoints: [file],
    bundle: true,
    write: false,
    minify: true,
    // Errors take their names from their classes, and the application reads them.
    keepNames: true,
    format: 'iife',
    platform: 'browser',
    target: 'es2020',
    charset: 'ascii',
    legalComments: 'none',
  });
  return outputFiles[0].text.trim();
}

/** Leaves a file alone when nothing changed, so that caches stay good. */
function buildPages() {
  for (const name of readdirSync(source, { recursive: true })) {
    if (!name.endsWith('.page.ts')) continue;
    const file = join(source, name);
    const target = file.replace(/\.ts$/, '.generated.ts');
    const text = `export const pageScript = ${JSON.stringify(pageText(file))};\n`;
    if (readText(target) !== text) writeFileSync(target, text);
  }
}

function readText(file) {
  try {
    return readFileSync(file, 'utf8');
  } catch {
    return undefined;
  }
}

module.exports = { buildPages, pageText };
