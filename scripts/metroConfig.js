const { resolve } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { withChunkSplitting } = require('./chunks/serializer');
const { readSettings } = require('./native/buildSettings');

const root = resolve(__dirname, '..');
const webAsyncRequire = resolve(__dirname, 'chunks/asyncRequire.js');
const devicePolyfill = resolve(__dirname, 'native/useReactNativeFetch.js');
const realmFolder = resolve(root, 'public/realms', readSettings().EXPO_PUBLIC_VELK_REALM ?? '');

/**
 * Replacer functions keep a `$` in a folder's name literal.
 */
const expandAlias = name =>
  name.replace(/^@\//, () => `${root}/src/`).replace(/^@realm\//, () => `${realmFolder}/`);

/** The Metro configuration of the app, and of the test projects that share its sources. */
module.exports = function createMetroConfig(projectRoot) {
  const config = getDefaultConfig(projectRoot);
  // A test project lies below the root, so Metro must be told to watch the shared sources and
  // where the packages are.
  if (projectRoot !== root) {
    config.watchFolders = [root];
    config.resolver.nodeModulesPaths = [resolve(root, 'node_modules')];
  }

  config.resolver.resolveRequest = (context, name, platform) => {
    // `Animated` would pull two unused list components into the first web bundle.
    if (platform === 'web' && /\/Animated(Flat|Section)List$/.test(name)) return { type: 'empty' };
    const isAsyncRequire = name === config.transformer.asyncRequireModulePath;
    // The origin check lets the replacement itself import Expo's module; otherwise that name would
    // lead back to the replacement.
    if (platform === 'web' && isAsyncRequire && context.originModulePath !== webAsyncRequire) {
      return { type: 'sourceFile', filePath: webAsyncRequire };
    }
    return context.resolveRequest(context, expandAlias(name), platform);
  };
  // Taken out before the property is overwritten, or the new function would call itself.
  const { getPolyfills } = config.serializer;
  config.serializer.getPolyfills = ({ platform }) => [
    ...getPolyfills({ platform }),
    ...(platform === 'android' || platform === 'ios' ? [devicePolyfill] : []),
  ];
  config.serializer.customSerializer = withChunkSplitting(config);
  return config;
};
