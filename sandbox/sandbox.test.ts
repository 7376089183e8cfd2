/*
 * Drives the whole sandbox in process, through app.request and a test client, with no server
 * listening. A test takes its client through start and then login or signIn, turns switches or
 * adds fault rules with steer, and checks the answers and what /sandbox has seen. Clients share
 * one app and its state, so resetSandbox runs before each test; otherwise a fault or an expired
 * token could reach the next one.
 */
import { app, resetSandbox } from './app';
import { encipher, plain } from './cipher';
import { API, PORTAL, PORTALES } from './router';
import { sealed } from './services/lists';
import { steer, testClient } from './test-client';

const ACCESS = `${PORTAL}data-portal-rest/dynamic-list/validate-access`;
const COVER = `${API}user/userManagement/cover/v1.0.0/family`;

// The sandbox warns of every address that it doesn't know.
const warn = jest.spyOn(console, 'warn').mockImplementation();
beforeEach(resetSandbox);

const seen = async () => (await app.request('/sandbox')).json();

const cover = (documentNumber: string | number) => ({
  subject: {
    identifier: [
      { type: 'TIPO_IDENTIFICACION', value: 'CC' },
      { type: 'NUMERO_IDENTIFICACION', value: documentNumber },
    ],
  },
});

it('enciphers as the real lists are enciphered', () => {
  // Fixed results pin the cipher: a round trip alone would not notice a changed key.
  expect(encipher('12')).toBe('cqGj08+5OITsc9UGP/8TAg==');
  expect(encipher('María')).toBe('6LUTDJAIf5glsdlGg0Y0ew==');
  // Sixteen characters give 24 base64 characters, that is 16 bytes, just as '12' does: a full
  // block gets no padding block after it.
  expect(encipher('1234567890123456')).toBe('1B9XgqmpIGWxw2V8SNuWEw==');
  expect(sealed([{ name: 'TIME_INACTIVITY', value: '120000' }])).toBe(
    'a0NVVGVTWG5KdS96RkdIOWhKUXVqSUEzOHJuMVZNQnRzQys2L3Q4c2d5QTJFY1IvV2dDMHo0aTJsVS85bVlyRA==',
  );
  expect(plain('6LUTDJAIf5glsdlGg0Y0ew==')).toBe('María');
  // Text that was never enciphered comes back unchanged, and login relies on that when a password
  // arrives as it is. '10100001' is valid base64 too, but makes only 6 bytes.
  expect(['10100001', '12E3456', 'Sandbox.2026'].map(plain)).toEqual([
    '10100001',
    '12E3456',
    'Sandbox.2026',
  ]);
});

describe('tokens and tickets', () => {
  it('lets a cold start and a login through without a service ticket, and nothing else', async () => {
    const client = testClient();
    const parameters = `${PORTALES}dynamic-list/get-dynamic-data-list?name=Parametros_APP`;
    expect((await client.send('GET', parameters)).status).toBe(401);
    await client.start();
    expect((await client.send('GET', parameters)).status).toBe(200);
    expect((await client.login(10100001)).body.response.responseCode).toBe(200);
    // A successful login is not enough: this route has the access 'session' and wants a service
    // ticket as well.
    expect((await client.send('POST', ACCESS, { optionAccess: 'miCarne' })).status).toBe(401);
  });

  it('refuses a wrong password, an unknown member and a number of another document type', async () => {
    const client = await testClient().start();
    const answers = [
      await client.login('10100001', 'CC', 'Otra.2026'),
      await client.login('99', 'CC'),
      await client.login('10100001', 'CE'),
    ];
    expect(answers.map(({ body }) => body.response.responseCode)).toEqual([402, 402, 402]);
  });

  it('wants new ones after they have expired, for a login too; the session goes on', async () => {
    const client = await testClient().signIn('10100001');
    await steer({ set: { expireTokens: true } });
    expect((await client.send('POST', ACCESS)).status).toBe(401);
    expect((await client.login('10100001')).status).toBe(401);
    // start brings a new bearer and renew a new service ticket. No login is repeated, so the
    // session must have outlived the switch.
    await client.start();
    await client.renew();
    expect((await client.send('POST', ACCESS)).status).toBe(200);
  });

  it('ends one member’s session, also by request, and knows his next one', async () => {
    const elena = await testClient().signIn('10100001');
    const carlos = await testClient().signIn('10100010');
    const ask = async ({ session }: typeof elena) =>
      (await elena.direct('POST', `/cas/v1/tickets/${session}`)).status;
    // The switch takes one document number: her session gives 404 while his still gives 200, and
    // her next signIn is known again.
    await steer({ set: { forgetTickets: '10100001' } });
    expect([await ask(elena), await ask(carlos)]).toEqual([404, 200]);
    await elena.signIn('10100001');
    expect(await ask(elena)).toBe(200);
    await elena.send('POST', `${PORTAL}token-manager-rest/ticketcas/delete-token`, {
      hash: elena.session,
    });
    expect(await ask(elena)).toBe(404);
    expect((await elena.send('POST', ACCESS)).status).toBe(401);
  });

  it('does not take a forged ticket', async () => {
    const client = await testClient().signIn('10100010');
    // The ticket carries the number in the open. If it did not, replace would leave a valid ticket
    // and the 401 would not come.
    client.ticket = client.ticket.replace('10100010', '10100001');
    expect((await client.send('POST', ACCESS)).status).toBe(401);
  });
});

describe('addresses', () => {
  it('undoes the escaping of a GET address once and keeps empty segments', async () => {
    const client = await testClient().signIn('10100001');
    await client.send('GET', '/nada/á b/%20//fin/');
    // '%20' must arrive as these three characters: undoing the escaping a second time would make a
    // blank of it.
    expect((await seen()).unknownPaths).toEqual(['GET /nada/á b/%20//fin/']);
    expect(warn).toHaveBeenCalledWith('No service answers GET /nada/á b/%20//fin/');
    const changes = `${API}afiliados/eps/v1.0.0/novedadesdatosbasicos/codtiponovedad/5/codestadonovedad/null/compania/null/regional/null/perscodigo//fechainicio/null/fechafin/null`;
    // With '/' the path ends in an empty segment, which findRoute drops in its first try. The
    // empty value after perscodigo has to stay, or the segments would be too few.
    for (const end of ['', '/']) {
      expect((await client.send('GET', changes + end)).body).toEqual({ listaNovedades: [] });
    }
  });

  it('answers a browser of another origin, also with an error', async () => {
    const headers = { Origin: 'http://localhost:8081', 'Access-Control-Request-Headers': 'x-a' };
    const preflight = await app.request('/any/where', { method: 'OPTIONS', headers });
    expect(preflight.status).toBe(204);
    expect(preflight.headers.get('Access-Control-Allow-Headers')).toBe('x-a');
    const missing = await app.request('/any/where', { headers });
    expect(missing.status).toBe(404);
    // A browser hides an answer without this header from the page, so a 404 needs it too.
    expect(missing.headers.get('Access-Control-Allow-Origin')).toBe('http://localhost:8081');
  });
});

describe('switched-on faults', () => {
  it('fail as often as asked, for one member only', async () => {
    const client = await testClient().signIn('10100001');
    const rule = { match: 'cover/v1.0.0', member: '10100002', do: 'status', status: 500, times: 1 };
    await steer({ rule });
    const ask = async (number: string) => (await client.send('POST', COVER, cover(number))).status;
    // The first call names another member and does not use up the rule's single time; the second
    // does, and the third is answered as usual.
    expect([await ask('10100001'), await ask('10100002'), await ask('10100002')]).toEqual([
      200, 500, 200,
    ]);
  });

  it('cut the line, replace the answer, and reach the collectors', async () => {
    const client = await testClient().signIn('10100001');
    await steer({ rule: { match: 'validate-access', do: 'drop', times: 1 } });
    await expect(client.send('POST', ACCESS)).rejects.toThrow();
    await steer({ rule: { match: 'validate-access', do: 'body', json: { data: [] } } });
    expect((await client.send('POST', ACCESS)).body).toEqual({ data: [] });
    await steer({ rule: { match: '/sandbox/events', do: 'status', status: 503, times: 1 } });
    const report = () => app.request('/sandbox/events', { method: 'POST', body: '{"name":"a"}' });
    expect([(await report()).status, (await report()).status]).toEqual([503, 200]);
    expect((await seen()).events).toEqual([{ name: 'a' }]);
  });
});

it('moves every date with the clock, in Bogotá’s days', async () => {
  await steer({ set: { now: '2026-03-05T23:30:00' } });
  const client = await testClient().start();
  const [{ contratos, persona }] = (await client.login('10100011')).body.data;
  // At 23:30 in Bogotá it is already 04:30 on 6 March in UTC, so a day taken from UTC would be one
  // too late.
  expect(contratos[0].fechaFinVigencia).toBe('2026-03-05T00:00:00');
  expect(persona.age).toBe(38);
});

it('shows what it saw without passwords, tokens and tickets', async () => {
  const client = await testClient().signIn('10100001');
  await client.send('POST', ACCESS, { optionAccess: 'miCarne' });
  const { log } = await seen();
  expect(log.at(-1)).toMatchObject({
    member: '10100001',
    direct: false,
    payload: { optionAccess: 'miCarne' },
    status: 200,
  });
  const told = JSON.stringify(log);
  // slice(7) cuts off 'Bearer ', since a token logged without that word would otherwise escape the
  // search.
  for (const secret of [client.session, client.ticket, client.bearer.slice(7), 'Sandbox.2026']) {
    expect(told).not.toContain(secret);
  }
});
