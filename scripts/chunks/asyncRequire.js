// Runs in the browser: Metro compiles `import()` to a call of this module.
// Expo's version loads one file per import, so this one first loads those that the manifest lists.
// It evaluates nothing until all have loaded, because Metro never runs a module again that has
// failed on a missing dependency.
const expoAsyncRequire = require('expo/internal/async-require-module');

const TIMEOUT = 15_000;
const loads = new Map();
/** The URLs whose requests can still be moved up. */
const loading = new Set();

/** Expo's loader has no timeout, and would cache an error page or a truncated file as loaded. */
function loadScript(url) {
  const script = Object.assign(document.createElement('script'), { src: url });
  loading.add(url);
  return new Promise((resolve, reject) => {
    const timer = setTimeout(fail, TIMEOUT);
    const onSyntaxError = event => event.filename === script.src && fail();
    function cleanUp() {
      loading.delete(url);
      clearTimeout(timer);
      removeEventListener('error', onSyntaxError);
      Object.assign(script, { onload: null, onerror: null }).remove();
    }
    function fail() {
      cleanUp();
      loads.delete(url);
      reject(new Error(`The chunk ${url} failed to load`));
    }
    addEventListener('error', onSyntaxError);
    script.onerror = fail;
    script.onload = () => {
      cleanUp();
      resolve();
    };
    document.head.append(script);
  });
}

function loadChunk(url) {
  if (!loads.has(url)) loads.set(url, loadScript(url));
  return loads.get(url);
}

/** A chunk waits behind images that nobody sees yet. A preload of its URL moves the request up. */
function prioritise(url) {
  if (!loading.delete(url)) return;
  const preload = { rel: 'preload', as: 'script', fetchPriority: 'high', href: url };
  document.head.append(Object.assign(document.createElement('link'), preload));
}

function asyncRequire(moduleId, ...rest) {
  // Only a production export has a manifest (see serializer.js).
  const { urls = [], imports = {} } = globalThis.__chunks ?? {};
  const chunks = (imports[moduleId] ?? []).map(index => urls[index]);
  const module = Promise.all(chunks.map(loadChunk)).then(() => expoAsyncRequire(moduleId, ...rest));
  return Object.assign(module, { prioritise: () => chunks.forEach(prioritise) });
}

module.exports = Object.assign(asyncRequire, expoAsyncRequire);
