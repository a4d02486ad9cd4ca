const { withAppDelegate } = require('expo/config-plugins');

const METHOD = /\n {2}func application\([^)]*handleEventsForBackgroundURLSession.*?\n {2}}\n/s;
const END_OF_APP_DELEGATE = /}\s+class ReactNativeDelegate/;

/**
 * An Expo config plugin, to be listed before the downloader's so that it runs after it. That one adds
 * its method to the last class of the file, but iOS only calls it on the app delegate.
 */
module.exports = config =>
  withAppDelegate(config, modConfig => {
    const file = modConfig.modResults;
    const method = file.contents.match(METHOD)?.[0];
    if (!method) return modConfig;
    const others = file.contents.replace(METHOD, '');
    if (!END_OF_APP_DELEGATE.test(others)) throw new Error('AppDelegate.swift has changed');
    file.contents = others.replace(
      END_OF_APP_DELEGATE,
      end => method.replace('func', 'public override func') + end,
    );
    return modConfig;
  });
