import { useEffectEvent, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ownPageScript } from './page-script';
import type { FrameBoot, FrameGreeting, FrameReport } from './web-view-frame.page';
import { pageScript as frameScript } from './web-view-frame.page.generated';
import type { WebViewProps } from './web-view-props';

/** How long a page may take to greet after its frame has "loaded", which failures do as well. */
const GREETING_MS = 2000;

// A frame's name holds tickets and stays with it wherever it goes: strangers get no frame.
const policy = document.createElement('meta');
policy.httpEquiv = 'Content-Security-Policy';
policy.content = `frame-src ${location.protocol}//${location.hostname}:* blob:`;
document.head.append(policy);

function pageText(html: string, baseUrl = ''): string {
  const base = baseUrl.replaceAll('&', '&amp;').replaceAll('"', '&quot;');
  return `${base && `<base href="${base}">`}<script>${frameScript}</script>${html}`;
}

export const startsSlowly = false;

/** A web page inside the application: here a frame, whose page must load the frame script first. */
export function WebView(props: WebViewProps) {
  const { ref, source, label, hidden = false, style, loading, keepsTo } = props;
  const uri = 'uri' in source ? source.uri : undefined;
  const frame = useRef<HTMLIFrameElement>(null);
  const page = useRef<MessagePort>(undefined);
  const hasGreeted = useRef(false);
  /** Runs from a load without a greeting on, until the page says a word. */
  const silence = useRef<ReturnType<typeof setTimeout>>(undefined);
  const endSilence = () => {
    clearTimeout(silence.current);
    silence.current = undefined;
  };
  const address = useRef(uri);
  const [life, setLife] = useState(0);
  const [isLoading, setIsLoading] = useState(true);
  const boot: FrameBoot = {
    userAgent: props.userAgent,
    script: ownPageScript(props),
    asksBeforeLeaving: keepsTo !== undefined,
  };

  useImperativeHandle(ref, () => {
    const run = (script: string) => page.current?.postMessage(script);
    return {
      run,
      reload: () => (page.current ? run('location.reload()') : setLife((count) => count + 1)),
      goBack: () => run('if (window.navigation?.canGoBack) navigation.back()'),
    };
  }, []);

  const hear = useEffectEvent((report: FrameReport, sender: string) => {
    endSilence();
    switch (report.type) {
      case 'message':
        props.onMessage?.(report.text, sender);
        break;
      case 'address':
        address.current = report.url;
        props.onAddressChange?.(report.url);
        break;
      case 'leave':
        if (!/^https?:/.test(report.url)) break;
        if (keepsTo?.(report.url)) frame.current?.contentWindow?.location.assign(report.url);
        else window.open(report.url, '_blank', 'noopener');
        break;
      case 'activity':
        // A touch inside a frame isn't felt outside it, where the inactivity detector waits for one.
        for (const type of ['mousedown', 'mouseup']) {
          frame.current?.dispatchEvent(new MouseEvent(type, { bubbles: true }));
        }
    }
  });

  const greet = useEffectEvent(({ source: sender, origin, ports, data }: MessageEvent) => {
    if (!ports[0] || sender !== frame.current?.contentWindow) return;
    const { url, status }: FrameGreeting = data;
    // Whoever greets after his frame has loaded mustn't speak for the next load.
    hasGreeted.current = !silence.current;
    endSilence();
    page.current = ports[0];
    // The frame of a page that was given as HTML has no origin that could be told.
    const isGivenPage = 'html' in source && url.startsWith('about:');
    const speaker = isGivenPage ? (source.baseUrl ?? '') : origin;
    page.current.onmessage = (event) => hear(event.data, speaker);
    props.onStart?.();
    if (status >= 400) props.onFail?.({ url, status, description: '' });
    else props.onAddressChange?.(url);
  });

  useLayoutEffect(() => {
    const listen = (event: MessageEvent) => greet(event);
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, []);

  useLayoutEffect(() => {
    address.current = uri;
    return endSilence;
  }, [uri, life]);

  const checkPage = () => {
    setIsLoading(false);
    endSilence();
    if (hasGreeted.current) {
      hasGreeted.current = false;
      return;
    }
    // A step back within a page "loads" it as well, without starting it anew.
    page.current?.postMessage('');
    silence.current = setTimeout(() => {
      page.current = undefined;
      props.onFail?.({ url: address.current ?? '', description: 'The page did not load' });
    }, GREETING_MS);
  };

  return (
    <View style={!hidden && [styles.visible, style]}>
      <iframe
        key={`${life} ${uri}`}
        ref={frame}
        title={label}
        hidden={hidden}
        name={JSON.stringify(boot)}
        src={uri}
        srcDoc={'html' in source ? pageText(source.html, source.baseUrl) : undefined}
        sandbox={
          'html' in source && !source.trusted ? 'allow-scripts allow-forms allow-popups' : undefined
        }
        allow={props.usesSensors ? 'camera' : undefined}
        style={{ flex: 1, width: '100%', border: 0 }}
        onLoad={checkPage}
      />
      {isLoading && loading && <View style={StyleSheet.absoluteFill}>{loading}</View>}
    </View>
  );
}

const styles = StyleSheet.create({ visible: { flex: 1 } });
