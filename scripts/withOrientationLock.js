const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/** An Expo config plugin: Android 16 otherwise ignores the app's orientation lock on tablets. */
module.exports = config =>
  withAndroidManifest(config, modConfig => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(modConfig.modResults);
    application.property = [
      {
        $: {
          'android:name': 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY',
          'android:value': 'true',
        },
      },
    ];
    return modConfig;
  });
