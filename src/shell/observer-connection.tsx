import { GlobalData } from '@/core/global-data';
import { isOffline } from '@/platform/connection';
import { findInternetAt, getConnection, watchConnection } from '@/platform/network';
import { useBottomSheetStore } from './bottom-sheet-store';
import { GeneralOpenBottomSheet } from './notice';

const SETTLING_MS = 800;

function NoInternet({ onRetry }: { onRetry: () => void }) {
  const { MSG_NO_INTERNET_CONNECTION_TITLE, MSG_NO_INTERNET_CONNECTION_BODY } =
    GlobalData.StringConstants;
  return (
    <GeneralOpenBottomSheet
      propsModal={{
        title: MSG_NO_INTERNET_CONNECTION_TITLE,
        content: MSG_NO_INTERNET_CONNECTION_BODY,
        actions: [{ text: 'Reintentar' }],
        onPressAction: onRetry,
      }}
    />
  );
}

/** Follows whether the internet can be reached. Screens read it before they call a service. */
class ObservableConnection {
  /** Null while it is not known, which counts as no connection. */
  isConnected: boolean | null = null;
  #timer: ReturnType<typeof setTimeout> | undefined;
  readonly #sheet = <NoInternet onRetry={() => this.#ask()} />;
  #waiting: (() => void)[] = [];

  constructor() {
    // Without this host nothing works, whatever else can be reached.
    findInternetAt(`${GlobalData.StringConstants.MIDDLEWARE_URL}/publickey`);
    getConnection()
      .then(({ isConnected }) => {
        this.isConnected = isConnected;
      })
      .catch(() => {});
    watchConnection(({ isInternetReachable }) => {
      clearTimeout(this.#timer);
      this.#timer = setTimeout(() => this.#report(isInternetReachable), SETTLING_MS);
    });
  }

  #ask(): void {
    getConnection()
      .then(({ isInternetReachable }) => this.#report(isInternetReachable))
      .catch(() => {});
  }

  /** For whoever is about to call a service: without a connection the member is told instead. */
  check(): boolean {
    if (!this.isConnected) this.#tell();
    return this.isConnected === true;
  }

  /** For a call that has failed: when the line was cut, the member is told that, and nothing else. */
  async isLost(): Promise<boolean> {
    const isLost = await isOffline();
    if (isLost) this.#report(false);
    return isLost;
  }

  /**
   * After a failure: if the line was cut, runs `goOn` once it is back. False when it wasn't cut.
   * `isConnected` may be older than the failure, so the system is asked as well.
   */
  async goOnWithLine(goOn: () => void): Promise<boolean> {
    if (this.check() && !(await this.isLost())) return false;
    this.#waiting.push(goOn);
    return true;
  }

  #tell(): void {
    useBottomSheetStore.getState().interrupt('noConnection', this.#sheet);
  }

  #report(isReachable: boolean | null): void {
    this.isConnected = isReachable;
    if (isReachable === false) {
      this.#tell();
      return;
    }
    useBottomSheetStore.getState().endInterruption('noConnection');
    if (isReachable) for (const goOn of this.#waiting.splice(0)) goOn();
  }
}

export const ObserverConnection = new ObservableConnection();
