import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Linking } from 'react-native';
import { WebView } from './web-view';
import type { WebViewHandle } from './web-view-props';

const mockReload = jest.fn();

jest.mock('react-native-webview', () => {
  const { useImperativeHandle, useId } = jest.requireActual('react');
  const { View } = jest.requireActual('react-native');
  return {
    WebView: ({ ref, ...props }: { ref: object }) => {
      const id = useId();
      useImperativeHandle(ref, () => ({ reload: () => mockReload(id) }), [id]);
      return <View {...props} testID="page" />;
    },
  };
});

const HOME = 'https://pages.example';
const page = () => screen.getByTestId('page');

test('a link that leads away opens in the system browser; frames inside the page may', () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  render(<WebView source={{ uri: HOME }} keepsTo={(url) => url.startsWith(HOME)} />);
  const follows = (url: string, isTopFrame?: boolean) =>
    page().props.onShouldStartLoadWithRequest({ url, isTopFrame });

  expect(follows(`${HOME}/next`, true)).toBe(true);
  expect(follows('https://map.example', false)).toBe(true);
  expect(openURL).not.toHaveBeenCalled();
  expect(follows('https://iphone.example', true)).toBe(false);
  expect(follows('https://android.example')).toBe(false);
  expect(openURL.mock.calls).toEqual([['https://iphone.example'], ['https://android.example']]);
});

test('only a page that came has a status when it fails', () => {
  const onFail = jest.fn();
  render(<WebView source={{ uri: HOME }} onFail={onFail} />);
  const event = { url: HOME, description: 'why' };
  fireEvent(page(), 'error', { nativeEvent: { ...event, code: -6 } });
  fireEvent(page(), 'httpError', { nativeEvent: { ...event, statusCode: 401 } });
  expect(onFail.mock.calls).toEqual([[event], [{ ...event, status: 401 }]]);
});

test('a page whose process the system ended comes back, on Android in a new view', () => {
  const onEnded = jest.fn();
  const view = createRef<WebViewHandle>();
  render(<WebView ref={view} source={{ uri: HOME }} onEnded={onEnded} />);
  fireEvent(page(), 'contentProcessDidTerminate');
  act(() => page().props.onRenderProcessGone());
  view.current?.reload();
  expect(onEnded).toHaveBeenCalledTimes(2);
  const [[before], [after]] = mockReload.mock.calls;
  expect(after).not.toBe(before);
});
