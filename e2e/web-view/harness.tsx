import { createRef, useState } from 'react';
import { AppRegistry, View } from 'react-native';
import { WebView } from '../../src/platform/web-view';
import type { WebViewHandle, WebViewProps } from '../../src/platform/web-view-props';

// One web view that a test sets up, steers and listens to.

const heard: unknown[][] = [];
const view = createRef<WebViewHandle>();

const hear =
  (name: string) =>
  (...details: unknown[]): void => {
    heard.push([name, ...details]);
  };

function Harness() {
  const [props, setProps] = useState<WebViewProps>();
  const [home, setHome] = useState<string>();
  const show = (props: WebViewProps, home?: string) => {
    setProps(props);
    setHome(home);
  };
  window.harness = { heard, view, show };
  return (
    <View
      style={{ height: 400 }}
      onStartShouldSetResponderCapture={() => {
        heard.push(['touch']);
        return false;
      }}
    >
      {props && (
        <WebView
          {...props}
          ref={view}
          keepsTo={home ? (url) => url.startsWith(home) : undefined}
          onMessage={hear('message')}
          onAddressChange={hear('address')}
          onFail={hear('fail')}
        />
      )}
    </View>
  );
}

declare global {
  interface Window {
    harness: {
      heard: unknown[][];
      view: typeof view;
      /** `home` is the beginning of all addresses that the page may lead to. */
      show: (props: WebViewProps, home?: string) => void;
    };
  }
}

AppRegistry.registerComponent('harness', () => Harness);
AppRegistry.runApplication('harness', { rootTag: document.body });
