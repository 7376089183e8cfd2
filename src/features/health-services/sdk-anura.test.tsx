/*
 * Opens the camera measurement screen with different uri parameters and looks at the props its web
 * view receives. Calling those props by hand stands for what a real web view would do: asking
 * before a navigation, or reporting a failed load.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openScreens } from '../../../test/screen';
import { shownPage } from '../../../test/web-view';
import { SdkAnura } from './sdk-anura';

test('the measurement may lead on to other hosts', async () => {
  const uri = 'https://scan.example/start?id=1';
  openScreens({ SdkAnura }, { params: { uri } });
  const { source, onShouldStartLoadWithRequest } = await shownPage();
  expect(source).toEqual({ uri });
  // A host other than the one in uri, so a page bound to its first origin would answer false here.
  const next = { url: 'https://results.example/' } as never;
  expect(onShouldStartLoadWithRequest?.(next)).toBe(true);
});

test('a page that does not load can be asked for again', async () => {
  openScreens({ SdkAnura }, { params: { uri: 'https://scan.example/' } });
  const { onError } = await shownPage();
  act(() => onError?.({ nativeEvent: { url: '', description: '' } } as never));
  fireEvent.press(screen.getByRole('button', { name: 'Reintentar' }));
  // shownPage is asked again, since pressing Reintentar has to bring back a page with the same
  // source.
  expect((await shownPage()).source).toEqual({ uri: 'https://scan.example/' });
});

// A missing parameter, a script and a local file end alike: the error text appears and no WebView
// is drawn.
test.each([undefined, 'javascript:alert(1)', 'file:///data'])('%s is no page', async (uri) => {
  openScreens({ SdkAnura }, { params: { uri }, others: ['Microfront'] });
  expect(await screen.findByText('Algo salió mal')).toBeOnTheScreen();
  expect(screen.UNSAFE_queryByType('WebView' as never)).toBeNull();
});
