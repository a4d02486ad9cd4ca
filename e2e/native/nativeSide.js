// Stands in for a device's native side in the context of a bundle (see launchBundle.ts). A module
// that the launch does not depend on is a stub, which accepts every call.
const { host } = globalThis;
const isIos = host.os === 'ios';
const screen = { width: 390, height: 844, scale: 3, fontScale: 1, densityDpi: 480 };
// Hermes has no other parts of Intl.
const INTL = ['Collator', 'DateTimeFormat', 'NumberFormat', 'getCanonicalLocales'];
for (const name of Object.getOwnPropertyNames(Intl)) if (!INTL.includes(name)) delete Intl[name];

const storage = new Map();
const responses = new Map();
const callableModules = {};
const emit = (name, payload) => callableModules.RCTDeviceEventEmitter().emit(name, payload);

class EventEmitter {
  addListener() {
    return { remove() {} };
  }
}

const stub = members =>
  new Proxy(members, {
    get(_, name) {
      if (name in members || typeof name !== 'string' || name === 'then') return members[name];
      if (name === 'getConstants') return () => ({});
      if (/^[A-Z]/.test(name)) return EventEmitter;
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
      if (typeof name !== 'string' || ABSENT.test(name)) return undefined;
      modules[name] ??= create(name);
      return modules[name];
    },
  });
}

async function sendRequest(id, method, url, headers) {
  const { status, responseHeaders, text } = JSON.parse(
    await host.fetch(url, method, JSON.stringify(headers)),
  );
  responses.set(id, text);
  emit('didReceiveNetworkResponse', [id, status, responseHeaders, url]);
  emit('didReceiveNetworkData', [id, { blobId: id, offset: 0, size: text.length }]);
  emit('didCompleteNetworkResponse', [id, status ? null : 'Offline', false]);
}

const asyncStorage = {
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
  startAnimatingNode: (_id, _node, _config, onEnd) =>
    host.setTimeout(() => onEnd({ finished: true }), 0),
};

const turboModules = {
  AppState: { getConstants: () => ({ initialAppState: 'active' }) },
  DeviceInfo: {
    getConstants: () => ({
      Dimensions: isIos
        ? { window: screen, screen }
        : { windowPhysicalPixels: screen, screenPhysicalPixels: screen },
    }),
  },
  ExceptionsManager: { reportException: ({ message }) => host.reportError(message) },
  FileReaderModule: {
    readAsText: async ({ blobId }) => responses.get(blobId),
    readAsDataURL: async ({ blobId }) => `data:;base64,${btoa(responses.get(blobId))}`,
  },
  NativeAnimatedModule: animations,
  NativeAnimatedTurboModule: animations,
  NativeDOMCxx: { linkRootNode: () => ({}) },
  NativeIdleCallbacksCxx: { requestIdleCallback: task => host.setTimeout(task, 0) },
  NativeMicrotasksCxx: { queueMicrotask: task => void Promise.resolve().then(task) },
  NativeRNFBTurboApp: {
    getConstants: () => ({
      NATIVE_FIREBASE_APPS: [{ appConfig: { name: '[DEFAULT]' }, options: {} }],
      FIREBASE_RAW_JSON: '{}',
    }),
  },
  // React Native uses its own default for every flag that is null.
  NativeReactNativeFeatureFlagsCxx: new Proxy({}, { has: () => true, get: () => () => null }),
  NativePerformanceCxx: { now: () => Date.now() },
  Networking: {
    sendRequest: isIos
      ? ({ method, url, headers }, onStart) => {
          const id = responses.size + 1;
          responses.set(id, '');
          onStart(id);
          sendRequest(id, method, url, headers);
        }
      : (method, url, id, headers) => sendRequest(id, method, url, Object.fromEntries(headers)),
  },
  PlatformConstants: { getConstants: () => ({ interfaceIdiom: 'phone', osVersion: '18' }) },
  PlatformLocalStorage: asyncStorage,
  RNCAsyncStorage: asyncStorage,
  RNCNetInfo: { getCurrentState: async () => ({ type: 'wifi', isConnected: true }) },
  SourceCode: { getConstants: () => ({ scriptURL: 'file:///main.jsbundle' }) },
};

const turboRegistry = createRegistry(name => stub(turboModules[name] ?? {}));

const files = new Set();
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
  write() {
    files.add(this.uri);
  }
  moveSync({ uri }) {
    files.add(uri);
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
  FileSystem: { FileSystemFile: File, FileSystemDirectory: File, documentDirectory: 'file:///d' },
};

const clone = (node, props, children = node.children) => ({
  ...node,
  props: { ...node.props, ...props },
  children,
});
let root = [];
const uiManager = {
  createNode: (_tag, view, _root, props) => ({ view, props, children: [] }),
  cloneNode: node => clone(node),
  cloneNodeWithNewProps: (node, props) => clone(node, props),
  cloneNodeWithNewChildren: node => clone(node, {}, []),
  cloneNodeWithNewChildrenAndProps: (node, props) => clone(node, props, []),
  createChildSet: () => [],
  appendChild(parent, child) {
    parent.children.push(child);
    // React checks this in development only, and a device crashes.
    if (child.view === 'RCTRawText' && !parent.view.includes('Text')) {
      host.reportError(`"${child.props.text}" is outside of a Text`);
    }
  },
  appendChildToSet: (set, child) => void set.push(child),
  completeRoot(_root, set) {
    root = set;
  },
  unstable_DiscreteEventPriority: 2,
  unstable_ContinuousEventPriority: 8,
  unstable_DefaultEventPriority: 32,
  unstable_IdleEventPriority: 2 ** 28,
  unstable_getCurrentEventPriority: () => 32,
};

const readTexts = node => [node.props?.text ?? [], ...node.children.map(readTexts)].flat();

Object.assign(globalThis, {
  global: globalThis,
  HermesInternal: stub({ hasPromise: () => true }),
  RN$Bridgeless: true,
  RN$registerCallableModule(name, load) {
    callableModules[name] = load;
  },
  __turboModuleProxy: name => turboRegistry[name],
  nativeModuleProxy: turboRegistry,
  nativeFabricUIManager: stub(uiManager),
  __nativeComponentRegistry__hasComponent: () => true,
  RN$LegacyInterop_UIManager_getConstants: () => ({}),
  RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({}),
  nativeLoggingHook: (message, level) => level > 2 && host.reportError(message),
  nativePerformanceNow: () => Date.now(),
  setTimeout: host.setTimeout,
  clearTimeout: host.clearTimeout,
  setInterval: host.setInterval,
  clearInterval: host.clearInterval,
  requestAnimationFrame: task => host.setTimeout(task, 16),
  cancelAnimationFrame: host.clearTimeout,
  expo: {
    EventEmitter,
    NativeModule: EventEmitter,
    SharedObject: EventEmitter,
    SharedRef: EventEmitter,
    modules: createRegistry(name => bareModules[name] ?? stub(expoModules[name] ?? {})),
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
  },
  start: () =>
    callableModules.AppRegistry().runApplication('main', { rootTag: 1, fabric: true }, 1),
  getTexts: () => root.flatMap(readTexts).join('\n'),
});
