import { followSession } from '@/core/current-session';
import { GlobalData } from '@/core/global-data';
import { GeneralError } from '@/core/objects';
import { isPageOf, originsOf } from './addresses';

export type HostKey = 'PUBLIC' | 'MAIN';

export const microfrontsKeys = { PUBLIC: 'PUBLIC', MAIN: 'MAIN' } as const;

/** What the bridge needs of a host's web view. */
interface HostedView {
  run: (script: string) => void;
  reload: () => void;
  goBack: () => void;
}

export interface BridgeContext {
  callerKey: HostKey;
}

// biome-ignore lint/suspicious/noExplicitAny: a page's arguments are checked by each event
export type BridgeEvent = (...args: any[]) => unknown;

interface LogEntry {
  type: string;
  timestamp: number;
}

const MOST_LOG_ENTRIES = 200;

class MicrofrontEventsManagger {
  readonly micrositesRefs = new Map<HostKey, HostedView | null>();
  /** Names and times only: arguments hold passwords and members' data. */
  readonly logs: LogEntry[] = [];
  readonly #events = new Map<string, BridgeEvent>();

  #log(type: string): void {
    this.logs.push({ type, timestamp: Date.now() });
    if (this.logs.length > MOST_LOG_ENTRIES) this.logs.shift();
  }

  addMicrositeRef(key: HostKey, view: HostedView | null): void {
    this.micrositesRefs.set(key, view);
  }

  /** Another view may have taken the place of this one by then. */
  removeMicrositeRef(key: HostKey, view: HostedView | null): void {
    if (this.micrositesRefs.get(key) === view) this.micrositesRefs.delete(key);
  }

  registerEvent(name: string, event: BridgeEvent): void {
    this.#events.set(name, event);
  }

  checkEventExist(name: string): boolean {
    return this.#events.has(name);
  }

  /** A page's message. Only the host's own pages are obeyed, and only text that is JSON. */
  handleMessage(text: string, pageAddress: string, context: BridgeContext): void {
    if (!text || !isPageOf(context.callerKey, pageAddress)) return;
    try {
      const { id, type, fnParams } = JSON.parse(text);
      this.handleEvents(id, type, fnParams, context);
    } catch {
      // not a message of the bridge
    }
  }

  async handleEvents(id: unknown, type: string, fnParams: unknown, context: BridgeContext) {
    const event = this.#events.get(type);
    if (!event) return;
    this.#log(type);
    const args = Array.isArray(fnParams) ? fnParams : [fnParams];
    const goesOn = followSession();
    const answer = (payload: unknown) => {
      // Pages number their questions alike: the next member's home would take it for an answer to its own.
      // The login page goes on, though a login that fails ends a session, too.
      if (context.callerKey === 'PUBLIC' || goesOn()) {
        this.postMessageToWebApp(context.callerKey, id, payload);
      }
    };
    try {
      answer(await event(...args, context));
    } catch (error) {
      answer(new GeneralError(error));
    }
  }

  /**
   * Nobody but the host's own pages hears it: another one may have got into the view. There every
   * function may be a stranger's, so the origin is compared without one. A page that is still loading
   * can't hear yet.
   */
  buildMessageScript(id: unknown, payload: unknown, key: HostKey): string {
    const ownPages = originsOf(key).map((origin) => `case ${JSON.stringify(origin)}:`);
    const message = JSON.stringify(JSON.stringify({ id, payload }));
    const tell = `if (window.onMessageFromRN) window.onMessageFromRN(${message});`;
    return `switch (location.origin) { ${ownPages.join(' ')} ${tell} }`;
  }

  /** False when nothing could be handed over; it never fails. */
  postMessageToWebApp(key: HostKey, id: unknown, payload?: unknown): boolean {
    const view = this.micrositesRefs.get(key);
    if (!view) return false;
    try {
      view.run(this.buildMessageScript(id, payload, key));
      return true;
    } catch {
      return false;
    }
  }

  reload(key: HostKey): void {
    this.postMessageToWebApp(key, 'reload');
  }

  goBack(key: HostKey): void {
    this.micrositesRefs.get(key)?.goBack();
  }
}

export const MicrofrontEvents = new MicrofrontEventsManagger();

const liveChecks = new Map<number, ReturnType<typeof setTimeout>>();
let lastCheck = 0;

/** Asks a page for a sign of life. One that is dead, or has not loaded yet, stays silent. */
export function checkLive(key: HostKey, limit: number, onSilence: () => void): number {
  lastCheck += 1;
  liveChecks.set(lastCheck, setTimeout(onSilence, limit));
  MicrofrontEvents.postMessageToWebApp(key, 'checkLive', lastCheck);
  return lastCheck;
}

/** After a return to the foreground: a page that doesn't answer in time is reloaded. */
export function setReloadTimeOut(key: HostKey): number {
  const limit = Number(GlobalData.StringConstants.RELOAD_MICROFRONT_TIME_OUT_MS) || 0;
  return checkLive(key, limit, () => MicrofrontEvents.micrositesRefs.get(key)?.reload());
}

export function checkLiveResponse(check: number): void {
  clearTimeout(liveChecks.get(check));
  liveChecks.delete(check);
}
