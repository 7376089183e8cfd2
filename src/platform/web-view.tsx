import { useImperativeHandle, useRef, useState } from 'react';
import { Linking, StyleSheet, View } from 'react-native';
import { WebView as PhoneWebView } from 'react-native-webview';
import { ownPageScript } from './page-script';
import type { WebViewProps } from './web-view-props';

/** The first web view of a process takes long: it pays to show one before it is needed. */
export const startsSlowly = true;

/** A web page inside the application. */
export function WebView({
  ref,
  source,
  hidden = false,
  style,
  loading,
  userAgent,
  scriptBeforeLoad,
  keepsTo,
  onMessage,
  onAddressChange,
  onFail,
  onEnded,
  phone,
}: WebViewProps) {
  const view = useRef<PhoneWebView>(null);
  const [life, setLife] = useState(0);
  const run = (script: string) => view.current?.injectJavaScript(`${script};true;`);

  useImperativeHandle(
    ref,
    () => ({
      reload: () => view.current?.reload(),
      goBack: () => view.current?.goBack(),
      run,
    }),
    [],
  );

  return (
    <View style={hidden ? styles.hidden : [styles.visible, style]} aria-hidden={hidden}>
      <PhoneWebView
        {...phone}
        key={life}
        ref={view}
        source={'uri' in source ? source : { html: source.html, baseUrl: source.baseUrl }}
        userAgent={userAgent}
        injectedJavaScriptBeforeContentLoaded={ownPageScript({ source, scriptBeforeLoad })}
        startInLoadingState={loading !== undefined}
        renderLoading={() => <View style={StyleSheet.absoluteFill}>{loading}</View>}
        // Without it the member reads the library's own words, in English.
        renderError={() => <View style={StyleSheet.absoluteFill} />}
        onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data, nativeEvent.url)}
        onNavigationStateChange={({ url }) => onAddressChange?.(url)}
        onError={({ nativeEvent: { url, description } }) => onFail?.({ url, description })}
        onHttpError={({ nativeEvent: { url, statusCode, description } }) =>
          onFail?.({ url, status: statusCode, description })
        }
        onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
          // Android asks for the page itself only, and doesn't say so.
          if (isTopFrame === false || !keepsTo || keepsTo(url)) return true;
          Linking.openURL(url).catch(() => {});
          return false;
        }}
        onOpenWindow={({ nativeEvent: { targetUrl } }) => {
          // There is no second window, and Android would show none of the page.
          if (/^https?:/i.test(targetUrl)) run(`location.href = ${JSON.stringify(targetUrl)}`);
        }}
        onContentProcessDidTerminate={() => {
          view.current?.reload();
          onEnded?.();
        }}
        onRenderProcessGone={() => {
          // Android's view can't be used again.
          setLife((count) => count + 1);
          onEnded?.();
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  visible: { flex: 1 },
  hidden: { position: 'absolute', width: 0, height: 0, opacity: 0 },
});
