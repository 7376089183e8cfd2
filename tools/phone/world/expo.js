// Expo's side: its base classes, and its modules.
(() => {
  const { device, host } = globalThis;
  const { isMissing, withEveryMethod } = globalThis.moduleTools;

  class EventEmitter {
    listeners = {};
    addListener(name, run) {
      this.listeners[name] = [...(this.listeners[name] ?? []), run];
      return { remove: () => this.removeListener(name, run) };
    }
    removeListener(name, run) {
      this.listeners[name] = (this.listeners[name] ?? []).filter((other) => other !== run);
    }
    removeAllListeners(name) {
      delete this.listeners[name];
    }
    emit(name, ...args) {
      for (const run of this.listeners[name] ?? []) run(...args);
    }
    listenerCount(name) {
      return (this.listeners[name] ?? []).length;
    }
  }
  class NativeModule extends EventEmitter {}
  class SharedObject extends EventEmitter {
    release() {}
  }
  /** The requests of Expo's own `fetch`: they would go past the pinned keys, and can't send a file. */
  class NativeRequest extends SharedObject {
    async start(url) {
      host.log('error', `Expo's own fetch asks for ${url}`);
      throw new Error('No request may leave this way');
    }
  }
  const expoModules = {
    ExpoFetchModule: { NativeRequest, NativeResponse: SharedObject },
    ExpoFontLoader: {
      loadAsync: async (name, address) => host.loadFont(name, address),
      getLoadedFonts: () => [],
    },
    ExponentConstants: {
      manifest: '{"name":"Phone","slug":"phone","version":"1.0.0"}',
      executionEnvironment: 'bare',
      statusBarHeight: device.top,
    },
    // The phone's owner has refused the camera for good.
    ExpoCamera: {
      requestCameraPermissionsAsync: async () => ({ granted: false, canAskAgain: false }),
    },
    ExpoAsset: { downloadAsync: async (address) => address },
  };
  const madeExpo = {};
  globalThis.expo = {
    EventEmitter,
    NativeModule,
    SharedObject,
    SharedRef: class extends SharedObject {},
    uuidv4: () => host.uuid(),
    uuidv5: () => host.uuid(),
    // The attributes of the gradient, the one view of Expo's own that is drawn.
    getViewConfig: () => ({
      validAttributes: { colors: true, locations: true, startPoint: true, endPoint: true },
      directEventTypes: {},
    }),
    cacheDir: '/cache',
    documentsDir: '/documents',
    modules: new Proxy(expoModules, {
      get(all, name) {
        if (typeof name !== 'string' || isMissing(name)) return undefined;
        madeExpo[name] ??= withEveryMethod(Object.assign(new NativeModule(), all[name]));
        return madeExpo[name];
      },
      has: () => true,
    }),
  };
})();
