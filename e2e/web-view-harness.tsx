import { createRef } from 'react';
import { createRoot } from 'react-dom/client';
import { View } from 'react-native';
import { WebView } from '@/platform/web-view';
import type { WebViewHandle, WebViewProps } from '@/platform/web-view-props';
import { EncryptionWebViews } from '@/services/encryption/encryption-web-views';
import { generateJWE } from '@/services/encryption/generate-jwe';

const root = createRoot(document.body);
const view = createRef<WebViewHandle>();
const heard: unknown[][] = [];
const hear = (name: string) => (...details: unknown[]) => heard.push([name, ...details]);

const harness = {
  view,
  heard,
  generateJWE,
  encrypt: () => root.render(<EncryptionWebViews />),
  show: (props: WebViewProps & { stays?: string }) =>
    root.render(
      <View style={{ height: 300 }} onTouchStart={hear('touch')} onStartShouldSetResponderCapture={() => (hear('touch')(), false)}>
        <WebView
          {...props}
          ref={view}
          keepsTo={props.stays ? (url) => url.startsWith(props.stays ?? '') : undefined}
          onMessage={hear('message')}
          onAddressChange={hear('address')}
          onFail={hear('fail')}
        />
      </View>,
    ),
};

declare global {
  interface Window {
    harness: typeof harness;
  }
}
window.harness = harness;
