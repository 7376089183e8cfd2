import { app, resetSandbox } from '../app';
import { CREDENTIALS } from '../remote-lists/parameters';
import { FILES } from '../router';

beforeEach(resetSandbox);

/** The invoices' credentials, without the padding that some senders leave out. */
const Authorization = `Basic ${btoa(
  `${CREDENTIALS.HEADER_MTF_USER_PAYLOAD_ID_CONSULTAR_FACTURA}:${CREDENTIALS.HEADER_MTF_PASSWORD_PAYLOAD_ID_CONSULTAR_FACTURA}`,
).replace(/=+$/, '')}`;

const ask = (address: string, body?: object) =>
  app.request(address, {
    method: body ? 'POST' : 'GET',
    headers: { Authorization },
    body: body && JSON.stringify(body),
  });

async function openForm(name: string) {
  const answer = await ask(`http://localhost:4321${FILES}/rest/forms/v1/${name}/payload`);
  return { status: answer.status, links: (await answer.json()).data };
}

it('leads from a form to the invoice, and lets no link work twice', async () => {
  const { links } = await openForm('ConsultarDocumento');
  const query = { NITFacturador: '900', numeroDocumento: 'FE200100' };
  const { data } = await (await ask(links.submitFormLink, query)).json();
  const file = await (await ask(data.files[0].link)).arrayBuffer();
  expect(Buffer.from(file).toString('latin1')).toMatch(/^%PDF-.*%%EOF$/s);
  expect((await ask(links.submitFormLink, query)).status).toBe(410);
  expect((await app.request(data.files[0].link)).status).toBe(401);
});

it("refuses a form to another form's credentials", async () => {
  expect((await openForm('file_connect')).status).toBe(401);
});
