/*
 * Opens GenericWebView in a navigator, with a bare 'WebView' element in place of the native one,
 * and plays the page by firing message events at it. A good message must end as a file on the
 * simulated phone, a bad one as an error alert without a file.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useAlertStore } from '@/shell/alert-store';
import { phone } from '../../test/device';
import { GenericWebView } from './generic-web-view';

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

const Stack = createNativeStackNavigator();
const document = { html: '<p>…</p>', nameFile: 'historia-', title: 'Historia de salud' };

/**
 * Returns a function that speaks as the page; params override the fields of the default document.
 */
function open(params: object = {}) {
  render(
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen
          name="GenericWebView"
          component={GenericWebView}
          initialParams={{ ...document, ...params }}
        />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const view = screen.UNSAFE_getByType('WebView' as never);
  return (data: string) =>
    fireEvent(view, 'message', { nativeEvent: { data, url: 'about:blank' } });
}

it('saves the PDF of a message under the name that the page gave', async () => {
  const say = open();
  say(JSON.stringify({ base64: btoa('%PDF-1.4'), size: 8 }));
  await waitFor(() => expect(phone.files.size).toBe(1));
  // The thirteen digits are Date.now() in milliseconds, which savePdf puts between nameFile and
  // the extension.
  expect([...phone.files.keys()][0]).toMatch(/^\/documents\/historia-\d{13}\.pdf$/);
});

// The first two fail in JSON.parse and 'null' in the destructuring; the others parse, but their
// base64 is empty, a list or absent.
it.each(['', 'hola', '{"base64":""}', '{"base64":["JVBERg=="]}', 'null', '[]'])(
  'tells the member that the message %j holds no PDF',
  async (message) => {
    useAlertStore.setState({ show: false });
    open()(message);
    expect(useAlertStore.getState()).toMatchObject({ show: true, type: 'error' });
    expect(phone.files.size).toBe(0);
  },
);

it('says whose document it is only when it knows both relationship and identifier', () => {
  open({ subtitle: 'ANDRÉS LUNA', relationship: 'hijo', userId: '123' });
  expect(screen.getByText('Hijo:')).toBeVisible();
  expect(screen.getByText('Andrés Luna')).toBeVisible();
  screen.unmount();
  // Without userId no user is built, so the relationship has nowhere to appear.
  open({ relationship: 'hijo' });
  expect(screen.queryByText('Hijo:')).toBeNull();
});
