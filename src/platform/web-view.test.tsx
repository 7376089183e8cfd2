import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Linking } from 'react-native';
import { InactivityDetector } from './inactivity-detector';
import { WebView } from './web-view';
import type { WebViewHandle } from './web-view-props';

/* The library's own script runs; only its native side is replaced. */

const mockAnswer = jest.fn();
const mockReload = jest.fn();

jest.mock('react-native-webview/lib/RNCWebViewNativeComponent', () => {
  const { View } = jest.requireActual('react-native');
  return {
    __esModule: true,
    default: (props: object) => <View {...props} testID="page" />,
    Commands: { reload: () => mockReload() },
  };
});
jest.mock('react-native-webview/lib/NativeRNCWebViewModule', () => ({
  __esModule: true,
  default: { shouldStartLoadWithLockIdentifier: (mayLoad: boolean) => mockAnswer(mayLoad) },
}));

const HOME = 'https://pages.example';
const page = () => screen.getByTestId('page');

/** Android doesn't say whether a frame asks. */
function follow(url: string, isTopFrame?: boolean): boolean {
  mockAnswer.mockClear();
  page().props.onShouldStartLoadWithRequest({
    nativeEvent: { url, isTopFrame, lockIdentifier: 1 },
  });
  return mockAnswer.mock.calls[0][0];
}

const opened = jest.spyOn(Linking, 'openURL');
const leftTo = () => opened.mock.calls.splice(0).map(([url]) => url);

beforeEach(() => {
  opened.mockReset().mockResolvedValue(true);
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(false);
});

test('a link that leads away opens in the system browser; frames inside the page may', () => {
  render(<WebView source={{ uri: HOME }} keepsTo={(url) => url.startsWith(HOME)} />);
  beginPage();
  expect(follow(`${HOME}/next`, true)).toBe(true);
  expect(follow('https://map.example', false)).toBe(true);
  expect(follow('about:blank', true)).toBe(true);
  expect(leftTo()).toEqual([]);
  expect(follow('https://iphone.example', true)).toBe(false);
  expect(follow('https://android.example')).toBe(false);
  expect(leftTo()).toEqual(['https://iphone.example', 'https://android.example']);
});

test('a page whose server leads elsewhere at once has failed, also when it was there before', () => {
  const onFail = jest.fn();
  const source = { uri: `${HOME}/login` };
  render(<WebView source={source} keepsTo={(url) => url.startsWith(HOME)} onFail={onFail} />);
  for (const loadAgain of ['contentProcessDidTerminate', 'renderProcessGone']) {
    onFail.mockClear();
    expect(follow('https://moved.example')).toBe(false);
    expect(onFail).toHaveBeenCalledWith(expect.objectContaining({ url: source.uri }));
    beginPage();
    fireEvent(page(), loadAgain, { nativeEvent: {} });
  }
  expect(leftTo()).toEqual([]);
});

const FALLBACK = 'https://bank.example/app';
const intent = (scheme: string, fallback = FALLBACK) =>
  `intent://pay?id=1#Intent;scheme=${scheme};package=co.bank;S.browser_fallback_url=${encodeURIComponent(fallback)};end`;

test.each<[link: string, fromAnyPage: string[], fromTheBank: string[]]>([
  ['tel:601 487 1920', ['tel:6014871920'], ['tel:6014871920']],
  ['whatsapp://send?text=Hola', ['whatsapp://send?text=Hola'], ['whatsapp://send?text=Hola']],
  ['mibanco://pagar?id=1', [], ['mibanco://pagar?id=1']],
  [intent('mibanco'), [], ['mibanco://pay?id=1']],
  [intent('javascript'), [], [FALLBACK]],
  [intent('file', 'content://contacts'), [], []],
  ['javascript:alert(1)', [], []],
  ['file:///data/secret', [], []],
  ['content://contacts', [], []],
])('the phone, not the page, opens %s', async (link, fromAnyPage, fromTheBank) => {
  const { rerender } = render(<WebView source={{ uri: HOME }} />);
  expect(follow(link)).toBe(false);
  await act(async () => {});
  expect(leftTo()).toEqual(fromAnyPage);

  rerender(<WebView source={{ uri: HOME }} opensApplications />);
  expect(follow(link)).toBe(false);
  await act(async () => {});
  expect(leftTo()).toEqual(fromTheBank);
});

test('where the bank has no application, its own page opens', async () => {
  opened.mockRejectedValueOnce(new Error('No Activity found'));
  render(<WebView source={{ uri: HOME }} opensApplications />);
  follow(intent('mibanco'));
  await act(async () => {});
  expect(leftTo()).toEqual(['mibanco://pay?id=1', FALLBACK]);
});

test('a page gets the camera only when it may have it, and none to which it leads on does', () => {
  const { rerender } = render(<WebView source={{ uri: HOME }} />);
  const camera = () => page().props.mediaCapturePermissionGrantType;
  const arriveAt = (url: string) => fireEvent(page(), 'loadingStart', { nativeEvent: { url } });
  expect(camera()).toBe('deny');
  rerender(<WebView source={{ uri: HOME }} usesSensors />);
  arriveAt(`${HOME}/scan`);
  expect(camera()).toBe('grantIfSameHostElseDeny');
  arriveAt('https://results.example');
  expect(camera()).toBe('deny');
});

const say = (data: string) =>
  fireEvent(page(), 'message', { nativeEvent: { data, url: `${HOME}/next` } });

/** Does what the view does for each new page, and gives what its script listens to. */
function beginPage() {
  const listeners: Record<string, (event: object) => void> = {};
  const addEventListener = (name: string, listener: () => void) => {
    listeners[name] = listener;
  };
  const window = { addEventListener, ReactNativeWebView: { postMessage: say } };
  const script = page().props.injectedJavaScriptBeforeContentLoaded;
  new Function('window', 'location', script)(window, new URL(HOME));
  return listeners;
}

test('a press inside a page is a sign of life, and no word of the page; what it presses itself is none', () => {
  const onTouch = jest.fn();
  const onMessage = jest.fn();
  render(
    <InactivityDetector idleTime={1000} onAction={() => {}} onTouch={onTouch}>
      <WebView source={{ uri: HOME }} onMessage={onMessage} />
    </InactivityDetector>,
  );
  const { click } = beginPage();
  click({ isTrusted: false });
  expect(onTouch).not.toHaveBeenCalled();
  click({ isTrusted: true });
  expect(onTouch).toHaveBeenCalledTimes(1);
  expect(onMessage).not.toHaveBeenCalled();
  say('{"id":1}');
  expect(onMessage).toHaveBeenCalledWith('{"id":1}', `${HOME}/next`);
});

test('a page begins when its own script runs or it is brought back, not when it changes its address', () => {
  const onStart = jest.fn();
  render(<WebView source={{ uri: HOME }} onStart={onStart} />);
  const { pageshow } = beginPage();
  // As Android tells of it while the page loads.
  const event = { url: `${HOME}/pagos`, loading: true };
  fireEvent(page(), 'loadingStart', { nativeEvent: event });
  pageshow({ persisted: false });
  expect(onStart).toHaveBeenCalledTimes(1);
  pageshow({ persisted: true });
  expect(onStart).toHaveBeenCalledTimes(2);
});

test('only a page that came has a status when it fails', () => {
  const onFail = jest.fn();
  render(<WebView source={{ uri: HOME }} onFail={onFail} />);
  const event = { url: HOME, description: 'why' };
  const native = { persist: () => {}, isDefaultPrevented: () => false };
  fireEvent(page(), 'loadingError', { ...native, nativeEvent: { ...event, code: -6 } });
  fireEvent(page(), 'httpError', { nativeEvent: { ...event, statusCode: 401 } });
  expect(onFail.mock.calls).toEqual([[event], [{ ...event, status: 401 }]]);
});

test.each([
  ['an address', { uri: HOME }, 'contentProcessDidTerminate', 'is loaded again'],
  ['an address', { uri: HOME }, 'renderProcessGone', 'begins anew'],
  [
    'a text',
    { html: '<p>Historia</p>', baseUrl: HOME },
    'contentProcessDidTerminate',
    'begins anew',
  ],
])('%s whose page the system has ended (%3$s) %4$s', (_, source, event, way) => {
  mockReload.mockClear();
  const onEnded = jest.fn();
  render(<WebView source={source} onEnded={onEnded} />);
  const before = page();
  fireEvent(before, event, { nativeEvent: {} });
  expect(onEnded).toHaveBeenCalledTimes(1);
  expect(mockReload).toHaveBeenCalledTimes(way === 'is loaded again' ? 1 : 0);
  expect(page() === before).toBe(way === 'is loaded again');
});

test('a page can be asked for again', () => {
  const view = createRef<WebViewHandle>();
  render(<WebView ref={view} source={{ uri: HOME }} />);
  act(() => view.current?.reload());
  expect(mockReload).toHaveBeenCalled();
});
