// React Native's native modules. One that isn't named here has every method, and each of them answers
// null.
(() => {
  const { device, host } = globalThis;
  const nothing = () => {};
  const { setTimeout: after, clearTimeout: cancel } = globalThis;
  const window = {
    width: device.width * 3,
    height: device.height * 3,
    scale: 3,
    fontScale: device.scale,
    densityDpi: 480,
  };

  const stored = new Map();
  const storage = {
    multiGet: (keys, done) =>
      after(
        () =>
          done(
            null,
            keys.map((key) => [key, stored.get(key) ?? null]),
          ),
        1,
      ),
    multiSet: (pairs, done) => {
      for (const [key, value] of pairs) stored.set(key, value);
      after(() => done?.(null), 1);
    },
    multiRemove: (keys, done) => {
      for (const key of keys) stored.delete(key);
      after(() => done?.(null), 1);
    },
    getAllKeys: (done) => after(() => done(null, [...stored.keys()]), 1),
    clear: (done) => {
      stored.clear();
      after(() => done?.(null), 1);
    },
  };
  const measures = {
    measure: (node, done) => {
      const [x, y, width, height] = host.frameOf(node.tag);
      done(0, 0, width, height, x, y);
    },
    measureInWindow: (node, done) => done(...host.frameOf(node.tag)),
    measureLayout: (node, parent, _failed, done) => {
      const [x, y, width, height] = host.frameOf(node.tag);
      const [parentX, parentY] = host.frameOf(parent.tag);
      done(x - parentX, y - parentY, width, height);
    },
    getBoundingClientRect: (node) => host.frameOf(node.tag),
    compareDocumentPosition: () => 0,
    setNativeProps: nothing,
  };
  const modules = {
    PlatformConstants: {
      constants: {
        isTesting: false,
        reactNativeVersion: { major: 0, minor: 88, patch: 2, prerelease: null },
        Version: device.level,
        Release: String(device.level - 20),
        Model: 'Phone',
        Brand: 'phone',
        Manufacturer: 'phone',
        uiMode: 'normal',
      },
    },
    DeviceInfo: {
      constants: {
        Dimensions: { windowPhysicalPixels: window, screenPhysicalPixels: window },
        isEdgeToEdge: true,
      },
    },
    SourceCode: { constants: { scriptURL: 'assets://index.android.bundle' } },
    StatusBarManager: { constants: { HEIGHT: device.top, DEFAULT_BACKGROUND_COLOR: '#000000' } },
    I18nManager: {
      constants: { isRTL: false, doLeftAndRightSwapInRTL: true, localeIdentifier: 'es_CO' },
    },
    AppState: {
      constants: { initialAppState: 'active' },
      getCurrentAppState: (done) => done({ app_state: 'active' }),
    },
    ...globalThis.networkModules,
    Appearance: { getColorScheme: () => 'light' },
    RNCSafeAreaContext: {
      constants: {
        initialWindowMetrics: {
          insets: { top: device.top, bottom: device.bottom, left: 0, right: 0 },
          frame: { x: 0, y: 0, width: device.width, height: device.height },
        },
      },
    },
    ReactNativeBlobUtil: {
      constants: {
        CacheDir: '/cache',
        DocumentDir: '/documents',
        DownloadDir: '/downloads',
        LegacyDownloadDir: '/downloads',
      },
    },
    PlatformLocalStorage: storage,
    RNCNetInfo: {
      getCurrentState: () =>
        Promise.resolve({
          type: 'wifi',
          isConnected: true,
          isInternetReachable: true,
          details: { ipAddress: '10.0.0.2' },
        }),
    },
    RNKeychainManager: {
      getGenericPasswordForOptions: () => Promise.resolve(false),
      setGenericPasswordForOptions: () => Promise.resolve({ service: '', storage: '' }),
      resetGenericPasswordForOptions: () => Promise.resolve(true),
      getSupportedBiometryType: () => Promise.resolve('Fingerprint'),
      getSecurityLevel: () => Promise.resolve('SECURE_SOFTWARE'),
    },
    NativeAnimatedModule: globalThis.animated,
    NativeAnimatedTurboModule: globalThis.animated,
    NativeReactNativeFeatureFlagsCxx: new Proxy({}, { get: () => () => false, has: () => true }),
    NativePerformanceCxx: {
      now: host.now,
      timeOrigin: () => 0,
      getSupportedPerformanceEntryTypes: () => [],
    },
    NativeMicrotasksCxx: { queueMicrotask: globalThis.queueMicrotask },
    NativeIdleCallbacksCxx: {
      requestIdleCallback: (run) =>
        after(() => run({ didTimeout: false, timeRemaining: () => 50 }), 1),
      cancelIdleCallback: cancel,
    },
    NativeDOMCxx: {
      ...measures,
      linkRootNode: () => ({}),
      isConnected: () => true,
      getParentNode: ({ tag }) => host.parentOf(tag)?.instance,
      getChildNodes: () => [],
      getTextContent: () => '',
      getTagName: (node) => `RN:${node.viewName}`,
      hasPointerCapture: () => false,
      getOffset: () => [null, 0, 0],
      getScrollPosition: () => [0, 0],
      getScrollSize: () => [0, 0],
      getInnerSize: (node) => host.frameOf(node.tag).slice(2),
      getBorderWidth: () => [0, 0, 0, 0],
    },
  };
  // Development tools that a finished application lacks, and parts that React Native can do without.
  const MISSING = [
    'DevSettings',
    'DevLoadingView',
    'DevMenu',
    'ReactDevToolsSettingsManager',
    'LogBox',
    'RedBox',
    'BugReporting',
    'JSCHeapCapture',
    'HeadlessJsTaskSupport',
    'AnimationsDebugModule',
    'WebSocketModule',
    'FuseboxSessionObserver',
    'NativeViewTransition',
    'ViewTransitionModule',
    'NativeUnimoduleProxy',
    'ExpoGo',
    'ExpoUpdates',
    'ExpoDevMenu',
    'EXDevLauncher',
    'EXDevMenu',
  ];
  const isMissing = (name) => MISSING.includes(name) || (/Cxx$/.test(name) && !modules[name]);

  const withEveryMethod = (own, constants = {}) =>
    new Proxy(own, {
      get(methods, name) {
        if (name in methods) return methods[name];
        if (typeof name !== 'string' || name === 'then' || name === 'toJSON') return undefined;
        if (name === 'getConstants') return () => constants;
        if (name in constants) return constants[name];
        methods[name] = () => Promise.resolve(null);
        return methods[name];
      },
      has: () => true,
    });
  const made = {};
  const moduleOf = (name) => {
    if (isMissing(name)) return null;
    if (name === 'NativeReactNativeFeatureFlagsCxx') return modules[name];
    const { constants, ...own } = modules[name] ?? {};
    made[name] ??= withEveryMethod(own, constants);
    return made[name];
  };
  globalThis.__turboModuleProxy = moduleOf;
  globalThis.nativeModuleProxy = new Proxy(
    {},
    { get: (_, name) => (typeof name === 'string' ? moduleOf(name) : undefined) },
  );

  globalThis.moduleTools = { isMissing, withEveryMethod, measures };
})();
