// Stands in for a device's native side in the context of a bundle (see launchApp.ts). A module
// that the app can do without is a stub, which accepts every call.
const { host } = globalThis;
const isIos = host.os === 'ios';
/**
 * One object serves as both window and screen. nativeViews.ts has the same 390 by 844 for views
 * without a fixed size, so change them together.
 */
const screen = { width: 390, height: 844, scale: 3, fontScale: 1, densityDpi: 480 };
// Hermes has no other parts of Intl.
const INTL = ['Collator', 'DateTimeFormat', 'NumberFormat', 'getCanonicalLocales'];
// The members of Intl are not enumerable, so `Object.keys` would find none of them to delete.
for (const name of Object.getOwnPropertyNames(Intl)) if (!INTL.includes(name)) delete Intl[name];

// The clock skips the time in which the app only waits.
globalThis.Date = class extends Date {
  /**
   * Only a call without arguments takes the host's time. `new Date(0)` is still the start of 1970.
   */
  constructor(...args) {
    super(...(args.length > 0 ? args : [host.now()]));
  }
  static now = host.now;
};

const storage = new Map();
const secrets = new Map();
/**
 * The text of each response by request id, which is also its blob id. Entries stay, because iOS
 * takes its next id from the size of the map.
 */
const responses = new Map();
const callableModules = {};
/**
 * The registered value is a function that loads the module, hence the call before `emit`. It works
 * only once the bundle has registered the emitter.
 */
const emit = (name, payload) => callableModules.RCTDeviceEventEmitter().emit(name, payload);

class EventEmitter {
  addListener() {
    return { remove() {} };
  }
}

/**
 * Members that are listed win, and the name decides what the others are: `getToken` gives a
 * promise of null, `onTokenRefresh` a subscription to remove, and a capitalised name a class that
 * can be extended.
 */
const stub = members =>
  new Proxy(members, {
    get(_, name) {
      // `then` has to stay undefined. With a function there, `await` would take the stub for a
      // promise and wait forever, as nothing would resolve it.
      if (name in members || typeof name !== 'string' || name === 'then') return members[name];
      if (name === 'getConstants') return () => ({});
      if (/^[A-Z]/.test(name)) return EventEmitter;
      if (name.endsWith('PermissionsAsync')) {
        return async () => ({ status: 'granted', granted: true });
      }
      return () =>
        /^(on[A-Z]|add\w*Listener)/.test(name) ? { remove() {} } : Promise.resolve(null);
    },
  });

/** Modules that only exist in other kinds of builds. */
const ABSENT = /^(EXDevLauncher|ExpoGo|ExpoUpdates|NativeModulesProxy|NativeUnimoduleProxy)$/;

/** Creates each module when it is first required. */
function createRegistry(create) {
  const modules = {};
  return new Proxy(modules, {
    get(_, name) {
      // These have to be undefined, since any other name gets a module and would look installed.
      if (typeof name !== 'string' || ABSENT.test(name)) return undefined;
      // Keeps the module, so that each later request for the name gets the same object.
      modules[name] ??= create(name);
      return modules[name];
    },
  });
}

async function sendRequest(id, method, url, headers, data) {
  const { status, responseHeaders, text } = JSON.parse(
    await host.fetch(url, method, JSON.stringify(headers), data?.string),
  );
  // Stored before the events, because the app reads the body by its blob id in answer to them.
  responses.set(id, text);
  emit('didReceiveNetworkResponse', [id, status, responseHeaders, url]);
  emit('didReceiveNetworkData', [id, { blobId: id, offset: 0, size: text.length }]);
  // Status 0 means that the host got no response, and becomes an error. A status such as 404 is a
  // completed request, so its error is null.
  emit('didCompleteNetworkResponse', [id, status ? null : 'Offline', false]);
}

const asyncStorage = {
  // The callbacks take an error first. A key that was never set gives null, not undefined.
  multiGet: (keys, done) =>
    done(
      null,
      keys.map(key => [key, storage.get(key) ?? null]),
    ),
  multiSet(entries, done) {
    for (const [key, value] of entries) storage.set(key, value);
    done(null);
  },
  multiRemove(keys, done) {
    for (const key of keys) storage.delete(key);
    done(null);
  },
};

const animations = {
  // The animation ends without any steps in between. The timer keeps `onEnd` from running inside
  // the call that starts the animation.
  startAnimatingNode: (_id, _node, _config, onEnd) =>
    host.setTimeout(() => onEnd({ finished: true }), 0),
};

/** Firebase only finds functions that it can enumerate. */
const listFunctions = (...names) =>
  Object.fromEntries(names.map(name => [name, () => Promise.resolve(null)]));

const turboModules = {
  AndroidWidget: { getWidgetInfo: async () => [] },
  // An alert's last button confirms it.
  AlertManager: {
    // Each button is an object with its id as the only key, so `[{ 0: 'Cancel' }, { 1: 'Delete'
    // }]` answers with '1'.
    alertWithArgs: ({ buttons }, onPress) => onPress(Object.keys(buttons.at(-1))[0]),
  },
  AppState: { getConstants: () => ({ initialAppState: 'active' }) },
  DeviceInfo: {
    getConstants: () => ({
      Dimensions: isIos
        ? { window: screen, screen }
        : { windowPhysicalPixels: screen, screenPhysicalPixels: screen },
    }),
  },
  DialogManagerAndroid: {
    getConstants: () => ({ buttonClicked: 'click', buttonPositive: -1 }),
    // Has to match the two constants above, with which React Native compares the action and the
    // button. It makes an alert's last button the positive one.
    showAlert: (_options, _onError, onAction) => onAction('click', -1),
  },
  ExceptionsManager: { reportException: ({ message }) => host.reportError(message) },
  FileReaderModule: {
    // Blobs have no store of their own: the id leads back to the text of the response.
    readAsText: async ({ blobId }) => responses.get(blobId),
    readAsDataURL: async ({ blobId }) => `data:;base64,${btoa(responses.get(blobId))}`,
  },
  NativeAnimatedModule: animations,
  NativeAnimatedTurboModule: animations,
  NativeDOMCxx: { ...host.uiManager, linkRootNode: () => ({}) },
  NativeIdleCallbacksCxx: { requestIdleCallback: task => host.setTimeout(task, 0) },
  NativeMicrotasksCxx: { queueMicrotask: task => void Promise.resolve().then(task) },
  NativeRNFBTurboApp: {
    getConstants: () => ({
      NATIVE_FIREBASE_APPS: [{ appConfig: { name: '[DEFAULT]' }, options: {} }],
      FIREBASE_RAW_JSON: '{}',
    }),
  },
  NativeRNFBTurboAnalytics: listFunctions(
    'logEvent',
    'setAnalyticsCollectionEnabled',
    'setUserId',
    'setUserProperty',
  ),
  NativeRNFBTurboMessaging: listFunctions('getInitialNotification', 'getToken'),
  // React Native uses its own default for every flag that is null.
  NativeReactNativeFeatureFlagsCxx: new Proxy({}, { has: () => true, get: () => () => null }),
  NativePerformanceCxx: { now: host.now },
  Networking: {
    sendRequest: isIos
      ? ({ method, url, headers, data }, onStart) => {
          // iOS expects the native side to choose the id, while Android passes one in. The empty
          // entry reserves it, so two requests under way get 1 and 2. `onStart` tells the app the
          // id before any event carries it.
          const id = responses.size + 1;
          responses.set(id, '');
          onStart(id);
          sendRequest(id, method, url, headers, data);
        }
      : (method, url, id, headers, data) =>
          sendRequest(id, method, url, Object.fromEntries(headers), data),
  },
  PlatformConstants: {
    getConstants: () => ({ interfaceIdiom: 'phone', osVersion: '18', reactNativeVersion: {} }),
  },
  PlatformLocalStorage: asyncStorage,
  RNCAsyncStorage: asyncStorage,
  RNCNetInfo: { getCurrentState: async () => ({ type: 'wifi', isConnected: true }) },
  // The app catches most errors, and reports them with an event among the lines of an envelope.
  RNSentry: {
    async captureEnvelope(envelope) {
      for (const line of atob(envelope).split('\n')) {
        const { exception } = line.startsWith('{') ? JSON.parse(line) : {};
        for (const { type, value, stacktrace } of exception?.values ?? []) {
          // Sentry lists the outermost call first. Reversed, the frames `main`, `render`,
          // `getName` read as `getName < render < main`, with the place of the error in front.
          const callers = stacktrace?.frames.map(frame => frame.function).reverse();
          host.reportError(`${type}: ${value}, in ${callers?.join(' < ')}`);
        }
      }
    },
  },
  SourceCode: { getConstants: () => ({ scriptURL: 'file:///main.jsbundle' }) },
};

/**
 * A module without an entry becomes a stub with no members of its own, so an entry is needed only
 * where the app depends on an answer.
 */
const turboRegistry = createRegistry(name => stub(turboModules[name] ?? {}));

const files = new Map();
/**
 * Files and directories share this class and the map of texts by URI. Only a write, a move or a
 * download makes `exists` true, as `create` does nothing.
 */
class File extends EventEmitter {
  constructor(uri) {
    super();
    this.uri = uri;
  }
  get exists() {
    return files.has(this.uri);
  }
  create() {}
  validatePath() {}
  write(text) {
    files.set(this.uri, text);
  }
  async text() {
    return files.get(this.uri);
  }
  moveSync({ uri }) {
    files.set(uri, files.get(this.uri));
    files.delete(this.uri);
  }
  delete() {
    files.delete(this.uri);
  }
}

/** Modules that have only what is listed, so that their constants can be missing. */
const bareModules = {
  ExpoApplication: {
    androidId: 'id',
    getIosIdForVendorAsync: async () => 'id',
    nativeApplicationVersion: '4.2.1',
  },
  ExpoDevice: {},
  ExponentConstants: {},
};
const expoModules = {
  ExpoCrypto: { getRandomBytes: count => new Uint8Array(count).fill(7) },
  ExpoLocalization: { getLocales: () => [{ languageCode: 'en' }], getCalendars: () => [{}] },
  ExpoNotificationsEmitter: { getLastNotificationResponse: () => null },
  ExpoSecureStore: {
    getValueWithKeyAsync: async key => secrets.get(key) ?? null,
    setValueWithKeyAsync: async (value, key) => void secrets.set(key, value),
    deleteValueWithKeyAsync: async key => void secrets.delete(key),
  },
  FileSystem: {
    FileSystemFile: File,
    FileSystemDirectory: File,
    documentDirectory: 'file:///d',
    async downloadFileAsync(url, { uri }) {
      // Nothing is downloaded: the URL itself becomes the content, which is enough for the file to
      // exist.
      files.set(uri, url);
      return uri;
    },
  },
};

/** The views without a codegen spec, with their events. */
const legacyViews = {
  RCTVideo: {
    directEventTypes: Object.fromEntries(
      ['VideoLoad', 'VideoProgress', 'VideoPlaybackStateChanged'].map(name => [
        `top${name}`,
        { registrationName: `on${name}` },
      ]),
    ),
  },
  RNGoogleCastButton: {},
};

Object.assign(globalThis, {
  global: globalThis,
  HermesInternal: stub({ hasPromise: () => true }),
  RN$Bridgeless: true,
  // Keeps the loader without calling it, so the module is loaded when it is first used.
  RN$registerCallableModule(name, load) {
    callableModules[name] = load;
  },
  // The function and the object below read the same registry, so a module is one instance
  // whichever way the app asks for it.
  __turboModuleProxy: name => turboRegistry[name],
  nativeModuleProxy: turboRegistry,
  nativeFabricUIManager: stub(host.uiManager),
  __nativeComponentRegistry__hasComponent: () => true,
  // Android asks for one view at a time, iOS for all.
  RN$LegacyInterop_UIManager_getConstants: () => legacyViews,
  RN$LegacyInterop_UIManager_getConstantsForViewManager: name => legacyViews[name],
  // React Native logs errors at level 3 and warnings at 2, so only errors are reported.
  nativeLoggingHook: (message, level) => level > 2 && host.reportError(message),
  nativePerformanceNow: host.now,
  setTimeout: host.setTimeout,
  clearTimeout: host.clear,
  setInterval: host.setInterval,
  clearInterval: host.clear,
  // Fewer frames than on a device, to save time.
  requestAnimationFrame: task => host.setTimeout(task, 100),
  cancelAnimationFrame: host.clear,
  expo: {
    EventEmitter,
    NativeModule: EventEmitter,
    SharedObject: EventEmitter,
    SharedRef: EventEmitter,
    modules: createRegistry(name => bareModules[name] ?? stub(expoModules[name] ?? {})),
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
  },
  // Needs the bundle to have run first, because that is what registers `AppRegistry` and the app
  // named main.
  start: () =>
    callableModules.AppRegistry().runApplication('main', { rootTag: 1, fabric: true }, 1),
  emit,
});
