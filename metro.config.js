const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The browser's first bundle would carry two kinds of list that only `Animated` knows of.
config.resolver.resolveRequest = (context, name, platform) =>
  platform === 'web' && /\/Animated(Flat|Section)List$/.test(name)
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);

module.exports = config;
