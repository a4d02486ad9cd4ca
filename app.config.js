// The app's identity and native set-up. What differs between builds comes from the settings file.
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
  ios: { bundleIdentifier: 'vlk.ostrel', supportsTablet: true },
  plugins: [
    'expo-apple-authentication',
    'expo-asset',
    'expo-font',
    'expo-localization',
    'expo-secure-store',
  ],
  web: { bundler: 'metro', output: 'single' },
  experiments: { baseUrl: browserBase },
};
