const { resolve } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const root = resolve(__dirname, '..');

/** The Metro configuration of the app, and of the test projects that share its sources. */
module.exports = function createMetroConfig(projectRoot) {
  const config = getDefaultConfig(projectRoot);
  if (projectRoot !== root) {
    config.watchFolders = [root];
    config.resolver.nodeModulesPaths = [resolve(root, 'node_modules')];
  }

  config.resolver.resolveRequest = (context, name, platform) => {
    // `Animated` would pull two unused list components into the first web bundle.
    if (platform === 'web' && /\/Animated(Flat|Section)List$/.test(name)) return { type: 'empty' };
    const path = name.startsWith('@/') ? resolve(root, 'src', name.slice(2)) : name;
    return context.resolveRequest(context, path, platform);
  };
  return config;
};
