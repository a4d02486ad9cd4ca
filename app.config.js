// The app's identity and native set-up; values that differ between builds come from .env.
const withVendors = require('./scripts/native/withVendors');
const { checkSettingsOnPrebuild } = require('./scripts/releaseSettings');
const withDesugaring = require('./scripts/withDesugaring');

const browserBase = process.env.VELK_BROWSER_BASE ?? '/app';

module.exports = {
  name: 'Velk',
  slug: 'velk',
  scheme: 'ostrel',
  version: '4.2.1',
  platforms: ['android', 'ios', 'web'],
  userInterfaceStyle: 'dark',
  backgroundColor: '#000000',
  android: { package: 'vlk.ostrel' },
  ios: {
    bundleIdentifier: 'vlk.ostrel',
    supportsTablet: true,
    // iPadOS ignores orientation locks unless the app requires the full screen.
    requireFullScreen: true,
  },
  plugins: [
    checkSettingsOnPrebuild,
    'expo-apple-authentication',
    'expo-asset',
    'expo-calendar',
    'expo-font',
    'expo-localization',
    'expo-secure-store',
    'react-native-orientation-director',
    ['react-native-permissions', { iosPermissions: ['Calendars'] }],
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
    withVendors,
    // The native splash matches the app's own splash screen, so the handover is invisible.
    [
      'expo-splash-screen',
      {
        image: './src/assets/images/largeLogo.png',
        backgroundColor: '#000000',
        imageWidth: 320,
        // Android crops the splash image to a circle.
        android: { image: './src/assets/images/largeLogo.png', imageWidth: 200 },
      },
    ],
  ],
  web: { bundler: 'metro', output: 'single' },
  experiments: { baseUrl: browserBase },
};
