import { CompactEncrypt, importSPKI } from 'jose';
import { app } from './app';
import { PASSWORD } from './members';
import { PORTAL, PORTALES } from './router';

const ORIGIN = 'http://localhost:4321';
const APPLICATION = {
  client: `Basic ${btoa('sandbox-client:worthless-secret-of-the-sandbox-for-its-own-account')}`,
  username: 'sandbox-application-user',
  password: 'sandbox-application-password',
};

// biome-ignore lint/suspicious/noExplicitAny: tests look into whatever comes back
type Reply = { status: number; body: any };

async function read(response: Response): Promise<Reply> {
  const text = await response.text();
  const json = response.headers.get('Content-Type')?.includes('json');
  return { status: response.status, body: json ? JSON.parse(text) : text };
}

/** Steers the sandbox: `steer({ rule: { … } })`, `steer({ set: { … } })`. */
export const steer = async (change: object) =>
  read(await app.request('/sandbox', { method: 'POST', body: JSON.stringify(change) }));

/** Somebody who sends encrypted requests, as the application does. */
export function testClient() {
  const client = {
    bearer: '',
    ticket: '',
    /** The ticket-granting ticket. */
    session: '',

    async direct(method: string, path: string, body?: string) {
      const headers = { Authorization: client.bearer };
      return read(await app.request(ORIGIN + path, { method, headers, body }));
    },

    async send(method: string, path: string, payload: unknown = {}, headers: object = {}) {
      const address = ORIGIN + path;
      const letter = {
        headers: { Authorization: client.bearer, ...headers },
        payload,
        jwe: {
          jwe_st: client.ticket,
          jwe_method: method,
          jwe_date: Date.now(),
          jwe_endpoint: method === 'GET' ? encodeURI(address) : address,
        },
      };
      const pem = (await client.direct('GET', '/jwe/publickey')).body;
      const body = await new CompactEncrypt(new TextEncoder().encode(JSON.stringify(letter)))
        .setProtectedHeader({ alg: 'RSA-OAEP-256', enc: 'A128GCM' })
        .encrypt(await importSPKI(pem, 'RSA-OAEP-256'));
      const type = { 'Content-Type': 'text/plain' };
      return read(await app.request(`${ORIGIN}/jwe`, { method: 'POST', headers: type, body }));
    },

    /** Takes a general bearer, as a cold start does. */
    async start() {
      const { client: Authorization, ...account } = APPLICATION;
      const payload = { grant_type: 'password', ...account };
      const { body } = await client.send('POST', '/token', payload, { Authorization });
      client.bearer = `${body.token_type} ${body.access_token}`;
      return client;
    },

    async login(documentNumber: string | number, documentType = 'CC', password = PASSWORD) {
      const payload = { documentType, documentNumber, password };
      return client.send('POST', `${PORTALES}security/validate-authentication`, payload);
    },

    /** Exchanges the ticket-granting ticket for a private bearer and a service ticket. */
    async renew() {
      const path = `${PORTAL}token-manager-rest/ticketcas/token`;
      const { body } = await client.send('POST', path, { hash: client.session, company: 'DODEV' });
      const token = JSON.parse(body.data[0].TokenApiManager.body_response);
      client.bearer = `${token.token_type} ${token.access_token}`;
      client.ticket = (await client.direct('POST', `/cas/v1/tickets/${client.session}`)).body;
    },

    async signIn(documentNumber: string | number, documentType?: string) {
      await client.start();
      const { body } = await client.login(documentNumber, documentType);
      client.session = body.data[0].ticket;
      await client.renew();
      return client;
    },
  };
  return client;
}
