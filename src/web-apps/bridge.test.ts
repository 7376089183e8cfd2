/*
 * Drives the message bridge from both ends: tests register events, send messages as a page would,
 * and read back through heard what the scripts given to view.run tell a page at a chosen address.
 * MicrofrontEvents is one shared object, so events and the MAIN view stay from test to test, and
 * registering 'try' again replaces the earlier event. Recorded calls are cleared before each test.
 */
import { leaveSession } from '@/core/current-session';
import { GlobalData } from '@/core/global-data';
import { settings } from '@/core/settings';
import { heardAt } from '../../test/web-view';
import { getMicrofrontUrl } from './addresses';
import { checkLiveResponse, type HostKey, MicrofrontEvents, setReloadTimeOut } from './bridge';
import { bootText } from './hosts-store';

const view = { run: jest.fn(), reload: jest.fn(), goBack: jest.fn() };
const context = { callerKey: 'PUBLIC' } as const;
const login = getMicrofrontUrl('loggin');

const heard = (page = login) => heardAt(page, view.run);

beforeEach(() => {
  jest.clearAllMocks();
  MicrofrontEvents.addMicrositeRef('PUBLIC', view);
});

test('a request is answered under its own id, with what the event makes of its arguments', async () => {
  // An array is spread into arguments with the context last, so the first call has three and
  // returns the second. An object counts as one argument; those two in all give undefined, which
  // JSON leaves out of the answer.
  const event = jest.fn((...args: unknown[]) => (args.length === 3 ? args[1] : undefined));
  MicrofrontEvents.registerEvent('try', event);
  await MicrofrontEvents.handleEvents(1, 'try', ['k', 'María "x"'], context);
  await MicrofrontEvents.handleEvents({ a: 1 }, 'try', { k: 1 }, context);
  expect(event.mock.calls).toEqual([
    ['k', 'María "x"', context],
    [{ k: 1 }, context],
  ]);
  expect(heard()).toEqual([{ id: 1, payload: 'María "x"' }, { id: { a: 1 } }]);
});

test('a failure is told, an unknown event is not answered', async () => {
  MicrofrontEvents.registerEvent('fail', () => {
    throw { code: '7', msg: 'x' };
  });
  await MicrofrontEvents.handleEvents(1, 'fail', undefined, context);
  // Events are looked up in a Map, so a name that objects inherit finds nothing.
  await MicrofrontEvents.handleEvents(2, 'toString', undefined, context);
  expect(heard()).toEqual([
    {
      id: 1,
      payload: { $isError: true, $error: { code: '7', msg: 'x' }, name: 'GeneralError' },
    },
  ]);
});

test.each([
  ['the home', 'MAIN', []],
  // A login that fails ends a session, too.
  ['a public page', 'PUBLIC', [{ id: 1 }]],
] as const)(
  'what %s has asked before a logout, and is answered after it',
  async (_, callerKey, answers) => {
    MicrofrontEvents.addMicrositeRef('MAIN', view);
    // The session ends after handleEvents has begun to follow it, so the answer is too late for
    // MAIN but still goes to PUBLIC.
    MicrofrontEvents.registerEvent('wait', async () => leaveSession());
    await MicrofrontEvents.handleEvents(1, 'wait', undefined, { callerKey });
    expect(heard(callerKey === 'MAIN' ? getMicrofrontUrl('private') : login)).toEqual(answers);
  },
);

test("only a host's own pages are obeyed, also after their addresses have changed", () => {
  const event = jest.fn();
  MicrofrontEvents.registerEvent('try', event);
  const message = JSON.stringify({ id: 1, type: 'try' });
  const isHeard = (page: string, callerKey: HostKey) => {
    event.mockClear();
    // Needs no await: handleEvents calls the event before its first pause, so the mock has
    // recorded it when handleMessage returns.
    MicrofrontEvents.handleMessage(message, page, { callerKey });
    return event.mock.calls.length > 0;
  };
  GlobalData.addStringConstants({
    PUBLIC_MC_LOGIN: 'https://login.example.com/login',
    PUBLIC_MC_PRIVATE_BACKUP: 'https://home.example.com/',
  });
  // The fifth address begins with the configured login address but continues into another host, so
  // comparing beginnings would let it in. 'null' is how an opaque origin is written.
  for (const [page, byPublic, byMain] of [
    [login, true, true],
    ['https://login.example.com/registro', true, false],
    ['https://home.example.com/', false, true],
    ['https://example.com/login', false, false],
    [`${settings.pages.login}.example.com/login`, false, false],
    ['', false, false],
    ['null', false, false],
  ] as const) {
    expect([page, isHeard(page, 'PUBLIC'), isHeard(page, 'MAIN')]).toEqual([
      page,
      byPublic,
      byMain,
    ]);
  }
  MicrofrontEvents.handleMessage('hola', login, context);
});

test('what is meant for a page of ours stays unheard where a stranger has got into its view', () => {
  MicrofrontEvents.postMessageToWebApp('PUBLIC', 'setQueryClient', { name: 'Elena' });
  expect(heard('https://stranger.example/')).toEqual([]);
  expect(heard(getMicrofrontUrl('register'))).toHaveLength(1);
});

test('a page that can not hear yet is not troubled', () => {
  const script = MicrofrontEvents.buildMessageScript('setQueryClient', {}, 'PUBLIC');
  // A URL has an origin as location does, so the script reaches its case and only the missing
  // onMessageFromRN keeps it silent.
  const run = new Function('window', 'location', script);
  expect(() => run({}, new URL(login))).not.toThrow();
});

test('a page that does not answer after the return is loaded again', () => {
  jest.useFakeTimers();
  const limit = Number(GlobalData.StringConstants.RELOAD_MICROFRONT_TIME_OUT_MS);
  // Answering at once clears the timer. The fake clock must be in place before, because
  // setReloadTimeOut starts the timer itself.
  checkLiveResponse(setReloadTimeOut('PUBLIC'));
  jest.advanceTimersByTime(limit);
  expect(view.reload).not.toHaveBeenCalled();
  setReloadTimeOut('PUBLIC');
  jest.advanceTimersByTime(limit);
  expect(view.reload).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

test('boot data fits into a header and says the same', () => {
  const data = { userName: 'María Ñ “x” 😀' };
  expect(bootText(data)).toMatch(/^[\x20-\x7e]*$/);
  expect(JSON.parse(bootText(data))).toEqual(data);
});
