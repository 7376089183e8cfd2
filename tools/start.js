const { buildPages } = require('./build-pages');
const { startServers } = require('./servers');

async function main() {
  console.log('Starting the sandbox and the application …');
  buildPages();
  const { children, ADDRESSES } = await startServers(process.env.BUILT_PAGE);
  console.log(`
  The application   ${ADDRESSES.application}
  The sandbox       ${ADDRESSES.sandbox}/sandbox (its log, and switches for tests)

  Sign in as        Elena Morales: type "Cédula de ciudadanía" (CC), number 10100001
  Password          Sandbox.2026
  One-time code     123456

  Other members stand in the README. Stop with Ctrl+C.
`);
  for (const child of children) child.once('exit', () => process.exit(1));
}

main().catch((error) => {
  console.error(error.message);
  process.exit(1);
});
