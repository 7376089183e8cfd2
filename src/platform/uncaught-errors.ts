const LAST_WORDS_MS = 1000;

type Handler = (error: Error, isFatal?: boolean) => void;

declare const ErrorUtils: {
  getGlobalHandler(): Handler;
  setGlobalHandler(handler: Handler): void;
};

/** The system's own handler, which ends the application, waits a moment for the listener. */
export function onUncaughtError(listener: (error: Error) => Promise<void>): void {
  const next = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler(async (error, isFatal) => {
    const atLatest = new Promise((resolve) => setTimeout(resolve, LAST_WORDS_MS));
    await Promise.race([listener(error), atLatest]);
    next(error, isFatal);
  });
}
