export function onUncaughtError(listener: (error: Error) => Promise<void>): void {
  const tell = (error: unknown) => {
    if (error instanceof Error) listener(error);
  };
  window.addEventListener('error', (event) => tell(event.error));
  window.addEventListener('unhandledrejection', (event) => tell(event.reason));
}
