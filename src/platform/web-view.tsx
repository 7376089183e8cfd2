import { useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView as PhoneWebView } from 'react-native-webview';
import { tellOfLife } from './inactivity-detector';
import { openAddress, openApplication } from './links';
import { ACTIVITY, BEGINNING } from './page-activity';
import { ownPageScript } from './page-script';
import { pageScript as phoneScript } from './web-view-phone.page.generated';
import type { WebViewProps } from './web-view-props';

/** The first web view of a process takes long: it pays to show one before it is needed. */
export const startsSlowly = true;

const EVERY_ADDRESS = ['*'];
const isWebAddress = (url: string) => /^https?:/i.test(url);
/** All that a web view can show. The rest is for the phone's other applications. */
const isPage = (url: string) => /^(https?|about|data|blob):/i.test(url);
const originOf = (url: string) => (URL.canParse(url) ? new URL(url).origin : undefined);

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
  opensApplications = false,
  usesSensors = false,
  onMessage,
  onStart,
  onAddressChange,
  onFail,
  onEnded,
  phone,
}: WebViewProps) {
  const view = useRef<PhoneWebView>(null);
  const [life, setLife] = useState(0);
  const [hasStrayed, setStrayed] = useState(false);
  /** Before a page has begun in this view, nobody can have pressed a link. */
  const hasBegun = useRef(false);
  const isHtml = 'html' in source;
  const run = (script: string) => view.current?.injectJavaScript(`${script};true;`);
  /** A page that was given as text has no address to load again: it gets a new view. */
  function reload(inNewView = isHtml): void {
    hasBegun.current = false;
    if (inNewView) setLife((count) => count + 1);
    else view.current?.reload();
  }

  useImperativeHandle(
    ref,
    () => ({ reload: () => reload(), goBack: () => view.current?.goBack(), run }),
    [isHtml],
  );

  /** Whether an address belongs to the site that the view was opened for: its links may lead to others. */
  const isHome =
    keepsTo ?? ((url: string) => 'uri' in source && originOf(url) === originOf(source.uri));

  function leave(url: string): void {
    const open = opensApplications ? openApplication : openAddress;
    open(url).catch(() => {});
  }

  return (
    <View style={hidden ? styles.hidden : [styles.visible, style]} aria-hidden={hidden}>
      <PhoneWebView<object>
        // Within something that scrolls, a finger on the page moves the page.
        nestedScrollEnabled
        {...phone}
        key={life}
        ref={view}
        source={isHtml ? { html: source.html, baseUrl: source.baseUrl } : source}
        userAgent={userAgent}
        injectedJavaScriptBeforeContentLoaded={`${ownPageScript({ source, scriptBeforeLoad })};${phoneScript}`}
        mediaCapturePermissionGrantType={
          // On Android a page that was given as text has no host that could be compared.
          !usesSensors || hasStrayed ? 'deny' : isHtml ? 'grant' : 'grantIfSameHostElseDeny'
        }
        downloadingMessage="Descargando"
        lackPermissionToDownloadMessage="Sin tu permiso no podemos guardar el archivo"
        // For addresses that aren't listed here, the library never calls `onShouldStartLoadWithRequest`.
        originWhitelist={EVERY_ADDRESS}
        startInLoadingState={loading !== undefined}
        renderLoading={() => <View style={StyleSheet.absoluteFill}>{loading}</View>}
        // Without it the member reads the library's own words, in English.
        renderError={() => <View style={StyleSheet.absoluteFill} />}
        onMessage={({ nativeEvent: { data, url } }) => {
          if (data === ACTIVITY) tellOfLife();
          // `onLoadStart` also comes when a page that is already there changes its address.
          else if (data === BEGINNING) {
            hasBegun.current = true;
            onStart?.();
          } else onMessage?.(data, url);
        }}
        onNavigationStateChange={({ url }) => {
          setStrayed(isWebAddress(url) && !isHome(url));
          onAddressChange?.(url);
        }}
        onError={({ nativeEvent: { url, description } }) => onFail?.({ url, description })}
        onHttpError={({ nativeEvent: { url, statusCode, description } }) =>
          onFail?.({ url, status: statusCode, description })
        }
        onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
          // Android leaves `isTopFrame` out: of web addresses, it only asks about the page's own.
          const isOfPage = isTopFrame !== false && isWebAddress(url);
          if (isPage(url) && (!isOfPage || !keepsTo || keepsTo(url))) return true;
          if (isPage(url) && !hasBegun.current) {
            // The server leads elsewhere at once. By the address that failed the caller finds the one in reserve.
            const asked = 'uri' in source ? source.uri : url;
            onFail?.({ url: asked, description: 'The page has moved' });
          } else leave(url);
          return false;
        }}
        onOpenWindow={({ nativeEvent: { targetUrl } }) => {
          // The page opens in this view: Android would open a window that nobody sees.
          if (isWebAddress(targetUrl)) run(`location.href = ${JSON.stringify(targetUrl)}`);
          else leave(targetUrl);
        }}
        onContentProcessDidTerminate={() => {
          reload();
          onEnded?.();
        }}
        onRenderProcessGone={() => {
          // Android's view can't be used again.
          reload(true);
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
