/*
 * Checks, through requests made straight to the sandbox's app, that a hosted page names its own
 * HTTP status in its first script tag, and that an unknown address still answers in JSON when no
 * HTML was asked for.
 */
import { app, resetSandbox } from './app';
import { steer } from './test-client';

// The sandbox warns of every address that it doesn't know.
jest.spyOn(console, 'warn').mockImplementation();
beforeEach(resetSandbox);

async function visit(path: string) {
  const answer = await app.request(path, { headers: { Accept: 'text/html,*/*;q=0.8' } });
  const text = await answer.text();
  return {
    status: answer.status,
    frames: answer.headers.get('Content-Security-Policy'),
    // What the first script tells the application.
    told: /<script src="\/pages\/shim.js" data-status="(\d+)">/.exec(text)?.[1],
  };
}

it('tells the application around a page how its request ended', async () => {
  // The rule lasts for one request: the first visit to /login gets 503 and the second 200.
  await steer({ rule: { match: '/login', do: 'status', status: 503, times: 1 } });
  const visits = [await visit('/login'), await visit('/login'), await visit('/no-such-page')];
  expect(visits.map(({ status, told }) => [status, told])).toEqual([
    [503, '503'],
    [200, '200'],
    [404, '404'],
  ]);
  for (const { frames } of visits) expect(frames).toContain('frame-ancestors');
});

it('answers a service failure as the service does, not with a page', async () => {
  const answer = await app.request('/no-such-service');
  expect(await answer.json()).toHaveProperty('message');
});
