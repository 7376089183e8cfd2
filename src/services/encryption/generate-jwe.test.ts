/*
 * Runs generateJWE against the real JweActions under fake timers, with three scripted web views in
 * place of encryption pages. A request enters through `request`, is collected into a batch that a
 * view records, and settles when the test makes that view answer or fail, or when the clock runs
 * out. JweActions is one object shared by all the tests, so each test registers its views first
 * and must leave no request or view behind.
 */
import { generateJWE } from './generate-jwe';
import { JweActions, type JweBatchItem } from './jwe-actions';

const URL = 'https://back.end/person/10100001';
/**
 * Reassigned when a test replaces the views, so that the cleanup closes those that are registered
 * last.
 */
let views: ReturnType<typeof openView>[];

/** An encryption web view whose page does what the test tells it. */
function openView(containerKey: string) {
  const batches: JweBatchItem[][] = [];
  const view = {
    batches,
    pages: 0,
    isHealthy: false,
    // Passing undefined as `jwe` yields the default text, so this helper cannot play a page that
    // gives no envelope.
    answer: (
      { key: reqKey, endpoint }: JweBatchItem,
      jwe: string | undefined = `jwe of ${endpoint}`,
    ) => JweActions.notifyJweReady({ containerKey, reqKey, jwe }),
    fail: (reqKey: string, name: string) =>
      JweActions.notifyError({ containerKey, reqKey, error: { name, message: 'why' } }),
    /** The page has no batch, though one may have been sent. */
    ask: () =>
      JweActions.handleMessage(
        containerKey,
        JSON.stringify({ event: 'info', data: { message: 'NO HAY DATA' } }),
      ),
    close: () => JweActions.unsuscribeToRequest(containerKey),
  };
  JweActions.subscribeToRequest({
    containerKey,
    prepare: () => {
      view.pages += 1;
    },
    callback: (batch) => {
      // The generator hands over a copy, so a recorded batch stays whole after its items are
      // answered.
      batches.push(batch);
      if (view.isHealthy) for (const item of batch) view.answer(item);
    },
  });
  return view;
}

/** The outcome as it stands now: undefined while the request waits. */
function request(url = URL) {
  // Returned before the promise settles and filled in later, so read `now` only after letting time
  // pass.
  const outcome: { now?: string } = {};
  generateJWE({ url, method: 'GET' }).then(
    (jwe) => {
      outcome.now = jwe;
    },
    (error) => {
      outcome.now = error.name;
    },
  );
  return outcome;
}

/**
 * The async variant also runs promise callbacks between timers, so `pass(0)` is enough to let an
 * answer reach its outcome.
 */
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

beforeEach(() => {
  jest.useFakeTimers();
  views = ['one', 'two', 'three'].map(openView);
});

afterEach(async () => {
  // Longer than the 15 seconds a request may take, so whatever a test left waiting has failed and
  // been withdrawn. Closing the views earlier would put those items back among the pending ones,
  // and the next test's first view would receive them.
  await pass(20_000);
  for (const view of views) view.close();
  jest.useRealTimers();
});

test('requests of one moment share a page; a later one does not wait for it', async () => {
  const outcomes = [request('a')];
  // The first view collects from 0 to 100 ms, so 'b' at 30 still joins 'a'. At 150 that batch has
  // left, so 'c' opens one on the second view, which leaves at 250.
  await pass(30);
  outcomes.push(request('b'));
  await pass(120);
  outcomes.push(request('c'));
  await pass(100);

  const [one, two, three] = views;
  expect(one.batches.map((batch) => batch.map(({ endpoint }) => endpoint))).toEqual([['a', 'b']]);
  expect(two.batches.map((batch) => batch.map(({ endpoint }) => endpoint))).toEqual([['c']]);
  expect(three.batches).toEqual([]);

  // The answers come in any order, and each finds its own request.
  one.answer(one.batches[0][1]);
  two.answer(two.batches[0][0]);
  one.answer(one.batches[0][0]);
  await pass(0);
  expect(outcomes.map(({ now }) => now)).toEqual(['jwe of a', 'jwe of b', 'jwe of c']);
});

test('each batch has a page of its own, which loads while the batch is collected', async () => {
  const [view] = views;
  request('a');
  // No time has passed: the page is prepared in the same call that places the first item.
  expect(view.pages).toBe(1);
  // Ignored, as the batch is still being collected. Once it is sent, the same question brings the
  // same batch again.
  view.ask();
  expect(view.batches).toEqual([]);
  await pass(100);
  // A slow page was not there yet.
  view.ask();
  expect(view.batches.map((batch) => batch.map(({ endpoint }) => endpoint))).toEqual([
    ['a'],
    ['a'],
  ]);

  view.answer(view.batches[0][0]);
  await pass(0);
  request('b');
  expect(view.pages).toBe(2);
});

test('equal requests under a stopped clock get each their own envelope', async () => {
  // With the clock fixed, the two keys differ in nothing but the attempt count at their end.
  jest.spyOn(performance, 'now').mockReturnValue(5);
  const outcomes = [request(), request()];
  await pass(100);
  const [first, second] = views[0].batches[0];
  views[0].answer(first, 'first');
  views[0].answer(second, 'second');
  await pass(0);
  expect(outcomes.map(({ now }) => now)).toEqual(['first', 'second']);
});

test('a silent page costs one wait, then another page is asked', async () => {
  views[1].isHealthy = true;
  const outcome = request();
  // The first attempt gives up at 4000 ms. The second goes to the next view, is collected for 100
  // ms and is answered at 4100, which is 3999 + 101.
  await pass(3999);
  expect(outcome.now).toBeUndefined();
  await pass(101);
  expect(outcome.now).toBe(`jwe of ${URL}`);
});

test('when no page answers the request fails in time, and the next one works again', async () => {
  const outcomes = [request(), request()];
  // The second attempt gets what the first left over, 15,000 - 4000 = 11,000 ms, so both requests
  // fail at exactly 15,000.
  await pass(14_999);
  expect(outcomes.map(({ now }) => now)).toEqual([undefined, undefined]);
  await pass(1);
  expect(outcomes.map(({ now }) => now)).toEqual(['TimeOutError', 'TimeOutError']);

  for (const view of views) view.isHealthy = true;
  const next = request();
  await pass(100);
  expect(next.now).toBe(`jwe of ${URL}`);
});

test.each([
  ['GeneralError', 'ImportError', ['ImportError', 'ImportError']],
  ['GeneralError', 'onError', ['onError', 'onError']],
  // Of a kind that says nothing about the requests: they are tried again elsewhere.
  ['GeneralError', 'TypeError', [undefined, undefined]],
  ['the first item', 'FetchPemError', ['FetchPemError', 'FetchPemError']],
  ['the first item', 'OperationError', ['OperationError', undefined]],
])('an error for %s named %s', async (concerned, name, expected) => {
  const outcomes = [request('a'), request('b')];
  await pass(100);
  const [one] = views;
  const [[first, second]] = one.batches;
  // "GeneralError" in place of an item's key reports on the page itself; the other label stands
  // for the key of the first item.
  one.fail(concerned === 'GeneralError' ? concerned : first.key, name);
  await pass(0);
  expect(outcomes.map(({ now }) => now)).toEqual(expected);

  // The second item still occupies the page after an error for the first alone. Unless it is
  // answered, the view stays busy and 'c' would go to another one, which is silent.
  if (expected[1] === undefined && concerned !== 'GeneralError') one.answer(second);
  await pass(0);
  one.isHealthy = true;
  const next = request('c');
  await pass(100);
  expect(next.now).toBe('jwe of c');
});

test('with every page busy a request leaves with the first that is free', async () => {
  for (const url of ['a', 'b', 'c']) {
    // Each request finds the earlier views waiting for their pages, so the three take one view
    // each and 'd' has to wait outside any batch.
    request(url);
    await pass(100);
  }
  const late = request('d');
  await pass(500);
  const [, two] = views;
  // Emptying the batch reopens the view, which at once starts collecting what was pending; 'd'
  // leaves after another 100 ms.
  two.answer(two.batches[0][0]);
  await pass(100);
  expect(two.batches[1].map(({ endpoint }) => endpoint)).toEqual(['d']);
  two.answer(two.batches[1][0]);
  await pass(0);
  expect(late.now).toBe('jwe of d');
});

// Android draws everything anew when the size of letters or the language changes, these pages, too.
test.each(['before', 'after'])(
  'requests wait no longer when the new pages come %s the old ones end',
  async (order) => {
    const old = views;
    const outcomes = [request('a')];
    await pass(100);
    outcomes.push(request('b'));
    // Halfway through the second view's window: 'a' has been sent and 'b' is still being
    // collected, so both states are covered.
    await pass(50);
    const begin = () => {
      views = [openView('new')];
      views[0].isHealthy = true;
    };
    // Each closed view passes its items on to the next one that takes any, so they travel down the
    // old views and end in the new one, or wait for it if it isn't there yet.
    const end = () => old.map((view) => view.close());
    for (const step of order === 'before' ? [begin, end] : [end, begin]) step();
    // This view is no longer registered, so its answer must not settle 'a'.
    old[0].answer(old[0].batches[0][0], 'late');
    await pass(100);
    expect(outcomes.map(({ now }) => now)).toEqual(['jwe of a', 'jwe of b']);
    // That one is the batch with 'a'. The other old views were emptied before their windows ended,
    // so they sent nothing.
    expect(old.flatMap(({ batches }) => batches)).toHaveLength(1);
  },
);

test('what a page says about a batch that was given up is ignored', async () => {
  const [one] = views;
  request('old');
  // At 4000 ms 'old' moves to the second view and is withdrawn from the first, which is then free
  // to collect 'new'.
  await pass(4000);
  const [[old]] = one.batches;
  const outcome = request('new');
  await pass(50);
  one.answer(old);
  one.fail(old.key, 'FetchPemError');
  // A report on the whole page counts only while a batch is sent. Here one is being collected, so
  // 'new' stays in it.
  one.fail('GeneralError', 'ImportError');
  await pass(50);
  expect(outcome.now).toBeUndefined();
  one.answer(one.batches[1][0]);
  await pass(0);
  expect(outcome.now).toBe('jwe of new');
});

test('an error tells nothing that the address says about a member', async () => {
  // Attached before the clock moves, so that the rejection finds a handler. The pattern allows
  // only the clock and the count after the host, so the path with the member's number would break
  // it.
  const failed = expect(generateJWE({ url: URL, method: 'GET' })).rejects.toThrow(
    /^TimeOut Exception for request: https:\/\/back\.end-[\d.]+-\d+$/,
  );
  await pass(15_000);
  await failed;
});
