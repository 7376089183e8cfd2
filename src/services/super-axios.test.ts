import { settings } from '@/core/settings';
import { getMultipleValuesInAsyncStorage } from '@/core/stored-values';
import { requestsTo, signIn, steer, useSandbox } from '../../test/sandbox';
import { superAxios } from './super-axios';

useSandbox();
beforeEach(() => signIn('10100001'));

const SERVICE = 'get-secure-device';
const url = `${settings.gatewayUrl}/ulvex/api/portalservicedxp/v1.0.0/data-portal-rest/security/${SERVICE}`;
const credentials = () => getMultipleValuesInAsyncStorage(['ticket_st', 'access_token']);

it('answers with nothing of the request, which holds credentials', async () => {
  const answer = await superAxios().get(`${url}?documentType=CC&documentNumber=10100001`);
  expect(Object.keys(answer)).toEqual(['status', 'statusText', 'headers', 'data']);
  expect(answer.data).toMatchObject({ response: { responseCode: 200 } });
});

it('fails when fresh credentials are refused too, with nothing of the request either', async () => {
  await steer({ rule: { match: SERVICE, do: 'status', status: 401 } });
  const failure = await superAxios()
    .get(url)
    .catch((error) => error);
  expect(failure).toMatchObject({ response: { status: 401 } });
  expect(JSON.stringify(failure)).not.toMatch(/ST-|Bearer/);
  expect(await credentials()).toEqual({ ticket_st: null, access_token: null });
  expect(await requestsTo(SERVICE)).toHaveLength(3);
});

it("keeps credentials that a stranger's refusal says nothing about", async () => {
  await superAxios().get(url);
  const before = await credentials();
  await steer({ rule: { match: SERVICE, do: 'status', status: 401 } });
  await expect(superAxios({ useJwe: false, useBearer: false }).get(url)).rejects.toThrow('401');
  expect(await credentials()).toEqual(before);
});

it('sends nothing that was cancelled while it was being encrypted', async () => {
  const cancelling = new AbortController();
  const outcome = superAxios().post(url, {}, { signal: cancelling.signal });
  cancelling.abort();
  await expect(outcome).rejects.toThrow();
  expect(await requestsTo(SERVICE)).toEqual([]);
});

it('leaves cookies out of what goes to disk and to pages', async () => {
  const headers = { 'Set-Cookie': 'session=1', 'Content-Type': 'application/json' };
  jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(new Response('{}', { headers }));
  const answer = await superAxios({ useJwe: false, useBearer: false }).get(url);
  expect(answer.headers).toEqual({ 'content-type': 'application/json' });
});
