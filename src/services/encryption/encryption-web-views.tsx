import { useEffect, useId, useState } from 'react';
import { GlobalData } from '@/core/global-data';
import { WebView } from '@/platform/web-view';
import { pageScript } from './encryption.page.generated';
import { JweActions, type JweBatchItem } from './jwe-actions';

const html = `<!doctype html><script>${pageScript}</script>`;

const pageFor = (batch: JweBatchItem[]) => ({
  script: `window.data = ${JSON.stringify(batch)};true;`,
  // The page belongs to the key's own address: there it may ask for the key, and keep it.
  baseUrl: `${GlobalData.StringConstants.MIDDLEWARE_URL}/publickey`,
});

/** A hidden page that encrypts one batch of requests. The next batch gets a new page. */
function Jwe() {
  const containerKey = useId();
  const [page, setPage] = useState(() => ({ ...pageFor([]), count: 0 }));

  useEffect(() => {
    const callback = (batch: JweBatchItem[]) => {
      try {
        const next = pageFor(batch);
        setPage(({ count }) => ({ ...next, count: count + 1 }));
      } catch {
        // What JSON can't hold is never sent: these requests end at their time limit.
      }
    };
    JweActions.subscribeToRequest({ containerKey, callback });
    return () => JweActions.unsuscribeToRequest(containerKey);
  }, [containerKey]);

  return (
    <WebView
      key={page.count}
      hidden
      source={{ html, baseUrl: page.baseUrl, trusted: true }}
      scriptBeforeLoad={page.script}
      onMessage={(text) => JweActions.handleMessage(containerKey, text)}
      onEnded={() => JweActions.offerAgain(containerKey)}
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
      <Jwe />
      <Jwe />
      <Jwe />
    </>
  );
}
