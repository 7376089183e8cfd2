import { reportFirebaseEvent } from './analytics';
import { FIREBASE_EVENTS } from './analytics-events';
import { settings } from './settings';

const network = jest.spyOn(globalThis, 'fetch');
const sentEvents = () => network.mock.calls.map(([, request]) => JSON.parse(String(request?.body)));

beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2024, 2, 5, 14, 7, 42) });
  settings.analyticsUrl = 'https://collector.test/events';
  network.mockReset().mockResolvedValue(new Response());
});
afterEach(() => jest.useRealTimers());

it('sends the event with the date first, which the caller may replace', async () => {
  await reportFirebaseEvent(FIREBASE_EVENTS.VIEW_HELP_SCREEN, { description: 'Vio la ayuda' });
  await reportFirebaseEvent(FIREBASE_EVENTS.RECOVER_PASSWORD);
  await reportFirebaseEvent(FIREBASE_EVENTS.VIEW_HELP_SCREEN, { fecha: 'ayer' });
  expect(sentEvents()).toMatchObject([
    {
      name: 'view_help_screen',
      params: { fecha: '05/03/2024 14:07:42', description: 'Vio la ayuda' },
    },
    { name: 'Recuperar_Contrasena', params: { fecha: 'Tue Mar 05 2024' } },
    { name: 'view_help_screen', params: { fecha: 'ayer' } },
  ]);
  const [first, ...others] = sentEvents();
  expect(first).toMatchObject({ version: expect.any(String), system: 'ios 18.1' });
  // One run of the application.
  for (const { run } of others) expect(run).toBe(first.run);
});

it('sends nothing without a name or without a collector', async () => {
  await reportFirebaseEvent({ key: '', format: 'YYYY' });
  settings.analyticsUrl = '';
  await reportFirebaseEvent(FIREBASE_EVENTS.VIEW_HELP_SCREEN);
  expect(network).not.toHaveBeenCalled();
});

it('neither fails nor waits when the collector is down, silent or given nonsense', async () => {
  const limit = jest.spyOn(AbortSignal, 'timeout');
  network.mockRejectedValueOnce(new TypeError('Network request failed'));
  await reportFirebaseEvent(FIREBASE_EVENTS.VIEW_HELP_SCREEN);
  network.mockReturnValueOnce(new Promise(() => {}));
  await reportFirebaseEvent(FIREBASE_EVENTS.VIEW_HELP_SCREEN);
  await reportFirebaseEvent(FIREBASE_EVENTS.VIEW_HELP_SCREEN, { amount: 1n });
  expect(network).toHaveBeenCalledTimes(2);
  // The silent one's line is free for others after that time.
  expect(limit.mock.calls[1]).toEqual([5000]);
  expect(network.mock.lastCall?.[1]?.signal).toBe(limit.mock.results[1].value);
});
