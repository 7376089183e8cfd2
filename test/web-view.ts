import { screen, waitFor } from '@testing-library/react-native';
import type { WebViewProps } from 'react-native-webview';

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

type Page = WebViewProps & { source: { uri: string; html: string; baseUrl?: string } };

/** The page that the screen shows, with all that its web view was told. */
export const shownPage = () =>
  waitFor(() => screen.UNSAFE_getByType('WebView' as never).props as Page);
