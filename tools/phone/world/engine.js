// What the JavaScript engine of a phone brings along: timers, the log, and React Native's own hooks.
(() => {
  const { host } = globalThis;
  const nothing = () => {};

  const after = (run, ms, ...args) => host.setTimeout(() => run(...args), Number(ms) || 0);
  const every = (run, ms, ...args) => {
    const timer = {};
    const again = () => {
      timer.id = after(
        () => {
          run(...args);
          if (!timer.isOver) again();
        },
        Math.max(Number(ms) || 0, 4),
      );
    };
    again();
    return timer;
  };
  const cancel = (timer) => {
    if (!timer) return;
    timer.isOver = true;
    host.clearTimeout(timer.id ?? timer);
  };
  Object.assign(globalThis, {
    global: globalThis,
    setTimeout: after,
    clearTimeout: cancel,
    setInterval: every,
    clearInterval: cancel,
    setImmediate: (run, ...args) => after(run, 0, ...args),
    clearImmediate: cancel,
    Date: new Proxy(Date, {
      construct: (date, parts, type) =>
        Reflect.construct(date, parts.length > 0 ? parts : [host.now()], type),
      get: (date, name) => (name === 'now' ? host.now : date[name]),
    }),
    requestAnimationFrame: (run) => after(() => run(host.now()), 16),
    cancelAnimationFrame: cancel,
    queueMicrotask: (run) => {
      Promise.resolve().then(run);
    },
    TextEncoder: class {
      encode(text = '') {
        return Uint8Array.from(host.encode(String(text)));
      }
    },
    TextDecoder: class {
      constructor(...settings) {
        this.decode = (bytes = []) => host.decode(Array.from(bytes), ...settings);
      }
    },
    atob: host.atob,
    btoa: host.btoa,
    HermesInternal: {
      hasPromise: () => true,
      useEngineQueue: () => true,
      enablePromiseRejectionTracker: nothing,
      getRuntimeProperties: () => ({}),
    },
    nativePerformanceNow: host.now,
    nativeLoggingHook: (text, level) => host.log(['log', 'log', 'warning', 'error'][level], text),
    RN$Bridgeless: true,
    RN$enableMicrotasksInReact: true,
    RN$hasHandledFatalException: () => false,
    RN$handleException: (error) => {
      host.log('error', error?.stack ?? error);
      return true;
    },
    RN$stopSurface: nothing,
    callable: {},
    RN$registerCallableModule: (name, get) => {
      globalThis.callable[name] = get;
    },
  });
  // Phones lack these.
  delete Array.prototype.toSorted;
  delete Array.fromAsync;
  // React Native makes its own console, which ends in the hook above.
  delete globalThis.console;
})();
