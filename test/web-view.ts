import { screen, waitFor } from '@testing-library/react-native';
import type { WebViewProps } from 'react-native-webview';

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

type Page = WebViewProps & { source: { uri: string; html: string; baseUrl?: string } };

/** The page that the screen shows, with all that its web view was told. */
export const shownPage = () =>
  waitFor(() => screen.UNSAFE_getByType('WebView' as never).props as Page);

interface Message {
  id: unknown;
  payload?: unknown;
}

/** What a page at this address has heard of all that the application ran in it. */
export function heardAt(address: string, run: jest.Mock): Message[] {
  const messages: Message[] = [];
  const window = { onMessageFromRN: (text: string) => messages.push(JSON.parse(text)) };
  for (const [script] of run.mock.calls) {
    new Function('window', 'location', script)(window, new URL(address));
  }
  return messages;
}
