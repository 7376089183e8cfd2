// Serves the built page as a web server would: node tools/serve-build.js FOLDER PORT
const { createReadStream, existsSync } = require('node:fs');
const { createServer } = require('node:http');
const { extname, join, normalize } = require('node:path');

const [folder, port] = process.argv.slice(2);

const TYPES = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.gif': 'image/gif',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.ttf': 'font/ttf',
};

createServer((incoming, outgoing) => {
  const path = normalize(decodeURIComponent(new URL(incoming.url, 'http://localhost').pathname));
  const file = join(folder, path === '/' ? 'index.html' : path);
  if (path.includes('..') || !existsSync(file)) {
    outgoing.writeHead(404).end();
    return;
  }
  outgoing.writeHead(200, {
    'Content-Type': TYPES[extname(file)] ?? 'application/octet-stream',
    'Cache-Control': path === '/' ? 'no-cache' : 'max-age=31536000, immutable',
  });
  createReadStream(file).pipe(outgoing);
}).listen(Number(port), 'localhost');
