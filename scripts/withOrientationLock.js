const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

const NAME = 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY';

/** An Expo config plugin: Android 16 otherwise ignores the app's orientation lock on tablets. */
module.exports = config =>
  withAndroidManifest(config, modConfig => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(modConfig.modResults);
    const others = (application.property ?? []).filter(({ $ }) => $['android:name'] !== NAME);
    application.property = [...others, { $: { 'android:name': NAME, 'android:value': 'true' } }];
    return modConfig;
  });
