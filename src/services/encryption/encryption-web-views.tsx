import { useEffect, useId, useRef, useState } from 'react';
import { GlobalData } from '@/core/global-data';
import { startsSlowly, WebView } from '@/platform/web-view';
import type { WebViewHandle } from '@/platform/web-view-props';
import { pageScript } from './encryption.page.generated';
import { JweActions } from './jwe-actions';

const html = `<!doctype html><script>${pageScript}</script>`;

/** A hidden page that encrypts one batch of requests. The next batch gets a new page. */
function Jwe({ early = false }) {
  const containerKey = useId();
  const view = useRef<WebViewHandle>(null);
  const [pageCount, setPageCount] = useState(early ? 1 : 0);

  useEffect(() => {
    JweActions.subscribeToRequest({
      containerKey,
      prepare: () => setPageCount((count) => count + 1),
      callback: (batch) => {
        try {
          view.current?.run(`window.data = ${JSON.stringify(batch)}`);
        } catch {
          // What JSON can't hold is never sent: these requests end at their time limit.
        }
      },
    });
    return () => JweActions.unsuscribeToRequest(containerKey);
  }, [containerKey]);

  if (pageCount === 0) return null;
  // The page belongs to the key's own address: there it may ask for the key, and keep it.
  const baseUrl = `${GlobalData.StringConstants.MIDDLEWARE_URL}/publickey`;
  return (
    <WebView
      key={pageCount}
      ref={view}
      hidden
      source={{ html, baseUrl, trusted: true }}
      onMessage={(text) => JweActions.handleMessage(containerKey, text)}
      onFail={({ status, description }) => {
        if (status !== undefined) return;
        const error = { name: 'onError', message: description };
        JweActions.notifyError({ containerKey, reqKey: 'GeneralError', error });
      }}
    />
  );
}

/** To stand once in the application, for all of its life: without them no request can leave. */
export function EncryptionWebViews() {
  return (
    <>
      <Jwe early={startsSlowly} />
      <Jwe />
      <Jwe />
    </>
  );
}
