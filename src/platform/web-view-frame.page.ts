// The first script of every page that the application shows in a browser's frame. It gives the page
// what a phone's web view would give it, and speaks for it with the application around it.
import { watchActivity } from './page-activity';

/** What the application writes into the frame's name. */
export interface FrameBoot {
  userAgent?: string;
  script?: string;
  /** Links to other origins are for the application to decide. */
  asksBeforeLeaving: boolean;
}

/** What the page says of itself when it starts. With it comes the port for all that follows. */
export interface FrameGreeting {
  url: string;
  status: number;
}

export type FrameReport =
  | { type: 'here' }
  | { type: 'message'; text: string }
  | { type: 'address'; url: string }
  | { type: 'leave'; url: string }
  | { type: 'activity' };

function run(script: string): void {
  const element = document.createElement('script');
  element.textContent = script;
  document.documentElement.append(element);
  element.remove();
}

/**
 * The application's origin, when it is the application that holds this frame. A stranger's page
 * could write a script into the frame's name, too: only the same machine is believed.
 */
function findHost(): string | undefined {
  const host = location.ancestorOrigins?.[0];
  if (!host) return undefined;
  const isOwnText = location.protocol === 'about:';
  return isOwnText || new URL(host).hostname === location.hostname ? host : undefined;
}

function start(host: string): void {
  const { userAgent, script, asksBeforeLeaving }: FrameBoot = JSON.parse(window.name);
  const { port1: port, port2 } = new MessageChannel();
  const report = (message: FrameReport) => port.postMessage(message);

  if (userAgent !== undefined) {
    Object.defineProperty(navigator, 'userAgent', { value: userAgent });
  }
  Object.assign(window, {
    ReactNativeWebView: {
      postMessage: (text: unknown) => report({ type: 'message', text: String(text) }),
    },
  });
  // An empty message asks whether the page is still there.
  port.onmessage = ({ data }) => (data ? run(data) : report({ type: 'here' }));

  const status = Number(document.currentScript?.dataset.status ?? 200);
  window.parent.postMessage({ url: location.href, status } satisfies FrameGreeting, host, [port2]);

  watchActivity(['pointerdown', 'keydown', 'wheel'], () => report({ type: 'activity' }));
  // Told when the page leaves for an address, as on a phone: it may never arrive there.
  window.navigation?.addEventListener('navigate', (event) => {
    const { url } = event.destination;
    if (!/^https?:/.test(url)) return;
    const leaves = event.cancelable && new URL(url).origin !== location.origin;
    if (asksBeforeLeaving && leaves) event.preventDefault();
    report({ type: asksBeforeLeaving && leaves ? 'leave' : 'address', url });
  });
  if (script) run(script);
}

const host = window.name && findHost();
if (host) start(host);
