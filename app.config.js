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
  ios: {
    bundleIdentifier: 'vlk.ostrel',
    supportsTablet: true,
    // Without it an iPad turns the app as it likes, whatever a screen asks for.
    requireFullScreen: true,
  },
  plugins: [
    'expo-apple-authentication',
    'expo-asset',
    'expo-font',
    'expo-localization',
    'expo-secure-store',
    // The picture that stands until the app's own splash, which looks the same, has been drawn.
    [
      'expo-splash-screen',
      {
        image: './src/assets/images/largeLogo.png',
        backgroundColor: '#000000',
        imageWidth: 320,
        // Android shows what fits into a circle only.
        android: { image: './src/assets/images/largeLogo.png', imageWidth: 200 },
      },
    ],
  ],
  web: { bundler: 'metro', output: 'single' },
  experiments: { baseUrl: browserBase },
};
