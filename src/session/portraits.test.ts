/*
 * Runs the portrait query against the sandbox, which is steered to give chosen answers and lists
 * the requests it received. The cases cover enciphered and clear bodies, people without a picture,
 * and how long an answer is reused. A member is signed in before each test.
 */
import { GlobalData } from '@/core/global-data';
import { exportQueries } from '@/core/query-client';
import { requestsTo, signIn, steer, useSandbox } from '../../test/sandbox';
import { cambiarFoto } from './account-services';
import { consultarFotosUsuario } from './portraits';

useSandbox();
beforeEach(() => signIn('10100001'));

const ELENA = { documentType: 'CC', documentNumber: '10100001' };
const PORTRAITS = 'get-portraits';

it('enciphers the people whose portraits it asks for, anew for a repeat', async () => {
  // The single 401 forces a second attempt, so both bodies can be searched below for the clear
  // number and type.
  await steer({ rule: { match: PORTRAITS, do: 'status', status: 401, times: 1 } });
  const { data } = await consultarFotosUsuario([ELENA]);
  expect(data).toEqual([{ documentNumber: '10100001', urlPhoto: expect.any(String) }]);
  const requests = await requestsTo(PORTRAITS);
  expect(requests.map(({ direct, status }) => [direct, status])).toEqual([
    [true, 401],
    [true, 200],
  ]);
  for (const { payload } of requests) {
    expect(payload).toHaveLength(1);
    expect(JSON.stringify(payload)).not.toMatch(/10100001|"CC"/);
  }
});

it('gives no picture of somebody who has none', async () => {
  const json = { data: [{ documentNumber: 10100001, urlPhoto: null }] };
  await steer({ rule: { match: PORTRAITS, do: 'body', json } });
  expect(await consultarFotosUsuario([ELENA])).toEqual({ data: [] });
});

it('sends them in clear when the remote switch says so', async () => {
  GlobalData.addStringConstants({ CONSULTA_ENCRIPTADA_FOTO: 'false' });
  await consultarFotosUsuario([ELENA]);
  // Switched back before the expectation, so that a failed one doesn't leave the clear mode on for
  // the next test.
  GlobalData.addStringConstants({ CONSULTA_ENCRIPTADA_FOTO: 'true' });
  expect((await requestsTo(PORTRAITS))[0].payload).toEqual([ELENA]);
});

it('asks about the same people once, until a portrait changes or another member comes', async () => {
  // Returns the running total of requests, not the new ones: 1 and 1 means that the second call
  // was answered from the cache.
  const asked = async () => {
    await consultarFotosUsuario([ELENA]);
    return (await requestsTo(PORTRAITS)).length;
  };
  expect([await asked(), await asked()]).toEqual([1, 1]);
  await cambiarFoto({ portrait: 'AAAA', userId: 'CC10100001' });
  expect([await asked(), await asked()]).toEqual([2, 2]);
  // The question is still about the same person, so the third request comes from the change of
  // member alone.
  await signIn('10100002');
  expect(await asked()).toBe(3);
  expect(JSON.stringify(exportQueries())).not.toContain('urlPhoto');
});
