// The app's identity and native set-up; values that differ between builds come from .env.
const { readSettings } = require('./scripts/native/buildSettings');
const { getRealmApp } = require('./scripts/native/realmApp');
const withVendors = require('./scripts/native/withVendors');
const { checkSettingsOnPrebuild } = require('./scripts/releaseSettings');
const withBackgroundDownloads = require('./scripts/withBackgroundDownloads');
const withDesugaring = require('./scripts/withDesugaring');
const withOrientationLock = require('./scripts/withOrientationLock');

const browserBase = process.env.VELK_BROWSER_BASE ?? '/app';
const settings = readSettings();
const app = getRealmApp(settings.EXPO_PUBLIC_VELK_REALM);

module.exports = {
  name: app.name,
  slug: 'velk',
  scheme: app.scheme,
  icon: app.image('icon.png'),
  version: settings.EXPO_PUBLIC_VELK_VERSION,
  platforms: ['android', 'ios', 'web'],
  userInterfaceStyle: 'dark',
  backgroundColor: '#000000',
  android: {
    package: app.id,
    versionCode: 1,
    adaptiveIcon: {
      foregroundImage: app.image('mark.png'),
      monochromeImage: app.image('mark.png'),
      backgroundColor: app.iconColor,
    },
    blockedPermissions: [
      // Without it, the downloader has one service for all files. The jobs that it prefers, one for
      // each file, cannot be started from the background, where a download would soon stop.
      'android.permission.RUN_USER_INITIATED_JOBS',
      // Expo's template requests these, and the app does not use them.
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.WRITE_EXTERNAL_STORAGE',
    ],
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        data: [{ scheme: 'https', host: app.linkDomain }],
      },
    ],
  },
  ios: {
    bundleIdentifier: app.id,
    buildNumber: '1',
    // The app only uses the encryption of HTTPS, which needs no export documents.
    config: { usesNonExemptEncryption: false },
    associatedDomains: [`applinks:${app.linkDomain}`],
    infoPlist: {
      // The system's own dialogs follow the device's language, although the app's texts are not here.
      CFBundleAllowMixedLocalizations: true,
      // The text of the cast library would name the Xcode target instead of the app.
      NSLocalNetworkUsageDescription: `${app.name} looks for TVs on your local network.`,
      // iOS ends an app that shows the tracking prompt without this text.
      NSUserTrackingUsageDescription:
        'Your data helps us to improve the app and to show you more relevant content and ads.',
    },
    supportsTablet: true,
    // iPadOS ignores orientation locks unless the app requires the full screen.
    requireFullScreen: true,
  },
  plugins: [
    checkSettingsOnPrebuild,
    withBackgroundDownloads,
    '@kesha-antonov/react-native-background-downloader',
    'expo-asset',
    [
      'expo-calendar',
      { calendarPermission: 'Events that you choose are added to your calendar and opened there.' },
    ],
    'expo-font',
    'expo-localization',
    'expo-secure-store',
    [
      'react-native-video',
      {
        enableADSExtension: true,
        enableAndroidPictureInPicture: true,
        // Audio-only sources need these two, and so does picture-in-picture on iOS.
        enableBackgroundAudio: true,
        enableNotificationControls: true,
      },
    ],
    withDesugaring,
    withOrientationLock,
    [withVendors, app],
    // After the vendors: plugins run last to first, and this one resets properties that it lacks.
    ['expo-build-properties', { ios: { enableSceneSupport: true } }],
    // After the vendors, so that it edits Android's main activity before Google Cast does. The other
    // way round, its method would end up inside the body of `onCreate`.
    'react-native-orientation-director',
    // The native splash matches the app's own splash screen, so the handover is invisible.
    [
      'expo-splash-screen',
      {
        image: app.image('largeLogo.png'),
        backgroundColor: '#000000',
        imageWidth: 320,
        // Android crops the splash image to a circle.
        android: { image: app.image('largeLogo.png'), imageWidth: 200 },
      },
    ],
  ],
  web: { bundler: 'metro', output: 'single' },
  experiments: { baseUrl: browserBase },
};
