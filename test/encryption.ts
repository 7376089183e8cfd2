import { GlobalData } from '@/core/global-data';
import { pageScript } from '@/services/encryption/encryption.page.generated';
import { JweActions } from '@/services/encryption/jwe-actions';

/** What one page keeps for the next. */
export function pageStorage() {
  const entries = new Map<string, string>();
  return {
    getItem: (name: string) => entries.get(name) ?? null,
    setItem: (name: string, text: string) => void entries.set(name, text),
  };
}

/**
 * Lets requests be encrypted without a screen: the page's own script runs here, and at once. It
 * asks for the key with `fetch`, so a test replaces that first.
 */
export function encryptWithoutScreen(): void {
  JweActions.collectionWindow = 0;
  const containerKey = 'without screen';
  const document = { baseURI: `${GlobalData.StringConstants.MIDDLEWARE_URL}/publickey` };
  const localStorage = pageStorage();
  JweActions.subscribeToRequest({
    containerKey,
    callback: (data) => {
      const postMessage = (text: string) => JweActions.handleMessage(containerKey, text);
      const window = { data, localStorage, ReactNativeWebView: { postMessage } };
      new Function('window', 'document', pageScript)(window, document);
    },
  });
  // The web views of screens run no page here: a request given to them would never be encrypted.
  JweActions.subscribeToRequest = () => {};
}
