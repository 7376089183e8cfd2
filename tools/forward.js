// Leads from the application's address to the sandbox. No page needs it any more: only Playwright asks for
// /pages/style.css, which answers once both servers are there.
const { request } = require('node:http');
const { sandbox } = require('./addresses');

/** Hands what is asked for under /pages/ on to the sandbox; answers false for everything else. */
function forwardPages(incoming, outgoing) {
  if (!incoming.url.startsWith('/pages/')) return false;
  const { method, headers } = incoming;
  const forwarded = request(sandbox + incoming.url, { method, headers }, (answer) => {
    outgoing.writeHead(answer.statusCode, answer.headers);
    answer.pipe(outgoing);
  });
  forwarded.once('error', () => outgoing.writeHead(502).end());
  incoming.pipe(forwarded);
  return true;
}

module.exports = { forwardPages };
