import type { ReactElement, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { WebViewProps as PhoneSettings } from 'react-native-webview';

export interface WebViewHandle {
  reload: () => void;
  /** One page back in the view's own history. */
  goBack: () => void;
  /** Runs in the page that is open now; without one it does nothing. */
  run: (script: string) => void;
}

export interface PageFailure {
  url: string;
  /** Absent when no page came at all. */
  status?: number;
  description: string;
}

interface HtmlSource {
  html: string;
  /** Relative addresses start here. On a phone the page also belongs to this origin. */
  baseUrl?: string;
  /**
   * A page of our own making: in a browser it shares the application's origin, and so its cookies.
   * Any other page gets an origin without rights.
   */
  trusted?: boolean;
}

export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  source: { uri: string } | HtmlSource;
  /** What a screen reader calls the page. */
  label?: string;
  /** Works without being seen. */
  hidden?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Covers the view until its first page has loaded. */
  loading?: ReactElement;
  /** ASCII only: it travels as a header. */
  userAgent?: string;
  /**
   * Runs before the page's own scripts, as a function: what the page shall see goes to `window`. No
   * other page that opens in the view gets to see it.
   */
  scriptBeforeLoad?: string;
  /**
   * Where links may lead. Every other web address opens in the system's browser, unless a server leads there
   * before any page has begun: that is a failure.
   */
  keepsTo?: (url: string) => boolean;
  /** Links may open any application of the phone, not only the dialler, the chat and their like. */
  opensApplications?: boolean;
  /**
   * The page may use the camera and the position, if the member has allowed them to the application. The
   * pages that it leads to may not.
   */
  usesSensors?: boolean;
  /** `sender` is an address of the origin that the message came from. */
  onMessage?: (text: string, sender: string) => void;
  /** A page begins: the first one, the next one, or the same one anew. */
  onStart?: () => void;
  /** May tell the same address again. */
  onAddressChange?: (url: string) => void;
  onFail?: (failure: PageFailure) => void;
  /** The system ended the page's process. The view already loads the page again. */
  onEnded?: () => void;
  /** What only a phone's web view can be told: bouncing, nested scrolling, layers … */
  phone?: PhoneSettings;
}
