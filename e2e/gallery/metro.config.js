const { resolve } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

// The gallery draws the app's own sources and shares its packages.
const root = resolve(__dirname, '../..');
const config = getDefaultConfig(__dirname);
config.watchFolders = [root];
config.resolver.nodeModulesPaths = [resolve(root, 'node_modules')];

module.exports = config;
