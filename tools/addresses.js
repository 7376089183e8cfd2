// Where the application's page and the sandbox answer. With other ports, two checkouts run at once.
const { PAGE_PORT = '8081', SANDBOX_PORT = '4321' } = process.env;

module.exports = {
  application: `http://localhost:${PAGE_PORT}`,
  sandbox: `http://localhost:${SANDBOX_PORT}`,
};
