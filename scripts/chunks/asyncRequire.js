// Runs in the browser: Metro compiles `import()` to a call of this module.
// Expo's version loads one file per import, so this one first loads those that the manifest lists.
// It evaluates nothing until all have loaded, because Metro never runs a module again that has
// failed on a missing dependency.
const expoAsyncRequire = require('expo/internal/async-require-module');

async function asyncRequire(moduleId, ...rest) {
  // Only a production export has a manifest (see serializer.js).
  const { urls = [], imports = {} } = globalThis.__chunks ?? {};
  const loadBundle = globalThis[`${__METRO_GLOBAL_PREFIX__}__loadBundleAsync`];
  await Promise.all((imports[moduleId] ?? []).map(index => loadBundle(urls[index])));
  return expoAsyncRequire(moduleId, ...rest);
}

module.exports = Object.assign(asyncRequire, expoAsyncRequire);
