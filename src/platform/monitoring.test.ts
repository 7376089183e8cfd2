import { setUserData, startRequestMonitoring, trackRequest } from './monitoring';

function request() {
  const headers = { Authorization: 'Bearer 1', tipoConsulta: '1' };
  const tracker = trackRequest('/persona', { method: 'GET', withMiddleware: true, headers });
  tracker.response(200, new Headers({ 'Set-Cookie': 'session=1', 'Content-Type': 'text/plain' }));
  try {
    JSON.parse('TGT-1');
  } catch (error) {
    tracker.error(error as Error);
  }
  tracker.done();
}

it('reports nothing before it is started, and no credential after that', () => {
  const send = jest.fn(async (_url: string, _init: RequestInit) => new Response());
  global.fetch = send as never;
  setUserData('successLogin', true);
  request();
  expect(send).not.toHaveBeenCalled();

  startRequestMonitoring({ url: 'https://collector.test' });
  request();
  const body = String(send.mock.calls[0][1].body);
  expect(JSON.parse(body)).toMatchObject({
    kind: 'request',
    name: '/persona',
    headers: { tipoConsulta: '1' },
    status: 200,
    responseHeaders: { 'content-type': 'text/plain' },
  });
  expect(body).not.toMatch(/Bearer|TGT|session/);
});
