// Decides which vendor SDKs are in a native build. A vendor that is left out has no config plugin
// (withVendors.js), no autolinking (react-native.config.js) and no import (withoutVendorCode.js).
const { existsSync, readFileSync } = require('node:fs');
const { relative, resolve } = require('node:path');
const { readSettings, root } = require('./buildSettings');

function readCredentials(path, ...fields) {
  const credentials = JSON.parse(readFileSync(path, 'utf8'));
  const missing = fields.filter(name => !credentials[name]);
  if (missing.length > 0)
    throw new Error(`${relative(root, path)} lacks ${missing.join(' and ')}.`);
  return credentials;
}

const UPCOMING_EVENTS_WIDGET = {
  name: 'UpcomingEvents',
  label: 'Coming Up',
  minWidth: '250dp',
  minHeight: '110dp',
  targetCellWidth: 4,
  targetCellHeight: 2,
  resizeMode: 'horizontal|vertical',
  // The shortest period that Android allows; each update drops the events that have ended.
  updatePeriodMillis: 30 * 60 * 1000,
};

/**
 * - `switches`: the vendor is wanted when any of these is on; always if it has none.
 * - `packages`: its libraries, with the native dependencies that only they need.
 * - `platforms`: where it is linked; both by default.
 * - `credentials`: the files it needs in the realm's credentials folder.
 * - `unaskedPlugins`: plugins of other packages that prebuild would apply in a build without it.
 * - `plugins`: its config plugins; `file` resolves a credential file, `app` is the realm's app, and
 *   `env` holds the settings.
 */
const VENDORS = {
  firebase: {
    switches: ['FIREBASE_ENABLED'],
    packages: [
      '@react-native-firebase/app',
      '@react-native-firebase/analytics',
      '@react-native-firebase/messaging',
      // Only push messages are shown as local notifications.
      'expo-notifications',
    ],
    credentials: ['google-services.json', 'GoogleService-Info.plist'],
    plugins: ({ file, app }) => [
      config => ({
        ...config,
        android: { ...config.android, googleServicesFile: file('google-services.json') },
        ios: { ...config.ios, googleServicesFile: file('GoogleService-Info.plist') },
      }),
      ['@react-native-firebase/app', { ios: { disableSPM: true } }],
      [
        'expo-notifications',
        {
          icon: app.image('notificationIcon.png'),
          color: app.iconColor,
          enableBackgroundRemoteNotifications: true,
        },
      ],
      // Listed later so that it runs first: only its manifest entry overrides the library's colour.
      [
        '@react-native-firebase/messaging',
        {
          android: {
            notificationIcon: app.image('notificationIcon.png'),
            notificationColor: app.iconColor,
          },
        },
      ],
      [
        'expo-build-properties',
        {
          ios: {
            useFrameworks: 'static',
            forceStaticLinking: [
              'RNFBApp',
              'RNFBAnalytics',
              'RNFBMessaging',
              // Its headers include React Native's, which a framework with Swift code cannot.
              'react-native-onetrust-cmp',
            ],
          },
        },
      ],
    ],
  },
  facebook: {
    switches: ['FACEBOOK_LOGIN_ENABLED', 'FACEBOOK_ANALYTICS_ENABLED'],
    packages: ['react-native-fbsdk-next'],
    credentials: ['facebook.json'],
    plugins({ file, app }) {
      const { appId, clientToken } = readCredentials(file('facebook.json'), 'appId', 'clientToken');
      const options = {
        appID: appId,
        clientToken,
        displayName: app.name,
        // On Android, the adapter starts the SDK. Consent turns the collection on.
        isAutoInitEnabled: false,
        autoLogAppEventsEnabled: false,
        advertiserIDCollectionEnabled: false,
      };
      return [['react-native-fbsdk-next', options]];
    },
  },
  google: {
    switches: ['GOOGLE_LOGIN_ENABLED'],
    packages: ['@react-native-google-signin/google-signin'],
    credentials: ['google-sign-in.json'],
    plugins({ file }) {
      const { iosClientId } = readCredentials(file('google-sign-in.json'), 'iosClientId');
      const iosUrlScheme = iosClientId.split('.').reverse().join('.');
      return [['@react-native-google-signin/google-signin', { iosUrlScheme }]];
    },
  },
  apple: {
    switches: ['APPLE_LOGIN_ENABLED'],
    packages: ['@invertase/react-native-apple-authentication'],
    // iOS uses the system dialog, for which the app's id needs the capability that this plugin adds.
    platforms: ['android'],
    unaskedPlugins: ['expo-apple-authentication'],
    plugins: () => ['expo-apple-authentication'],
  },
  // Serves downloaded videos to the iOS player, and keeps them out of the backups. Android plays them
  // from their files, and its backups have none of them.
  loopback: {
    switches: [],
    packages: ['@dr.pogodin/react-native-static-server', '@dr.pogodin/react-native-fs'],
    platforms: ['ios'],
  },
  googleCast: {
    switches: ['CHROMECAST_ENABLED'],
    packages: ['react-native-google-cast'],
    plugins: ({ env }) => [
      [
        'react-native-google-cast',
        {
          receiverAppId: env.EXPO_PUBLIC_CAST_RECEIVER_APP_ID,
          androidPlayServicesCastFrameworkVersion: '22.1.0',
          // The cast button shows only once a receiver has been found.
          iosStartDiscoveryAfterFirstTapOnCastButton: false,
          // The app has an expanded controller of its own.
          expandedController: false,
        },
      ],
    ],
  },
  mixpanel: {
    switches: ['MIXPANEL_ENABLED'],
    packages: ['mixpanel-react-native', 'react-native-get-random-values'],
  },
  kochava: {
    switches: ['KOCHAVA_ENABLED'],
    packages: ['react-native-kochava-tracker'],
    plugins: () => ['react-native-kochava-tracker/expo-kochava.js'],
  },
  oneTrust: {
    switches: ['ONE_TRUST_ENABLED'],
    packages: ['react-native-onetrust-cmp'],
    plugins: () => ['./scripts/native/withOneTrust.js'],
  },
  widget: {
    switches: ['UPCOMING_WIDGET_ENABLED'],
    packages: ['react-native-android-widget'],
    platforms: ['android'],
    plugins: () => [['react-native-android-widget', { widgets: [UPCOMING_EVENTS_WIDGET] }]],
  },
};

/** Returns every vendor, with `isIncluded` and the `missingFiles` that keep a wanted one out. */
function resolveVendors(env = readSettings()) {
  const folder = resolve(root, env.VELK_CREDENTIALS_DIR || 'credentials');
  const file = name => resolve(folder, env.EXPO_PUBLIC_VELK_REALM ?? '', name);
  return Object.entries(VENDORS).map(([name, vendor]) => {
    const { switches, credentials = [], platforms = ['android', 'ios'] } = vendor;
    const isWanted =
      switches.length === 0 || switches.some(key => env[`EXPO_PUBLIC_${key}`] === 'true');
    const missingFiles = (isWanted ? credentials.map(file) : [])
      .filter(path => !existsSync(path))
      .map(path => relative(root, path));
    return {
      name,
      packages: vendor.packages,
      unaskedPlugins: [...vendor.packages, ...(vendor.unaskedPlugins ?? [])],
      platforms,
      missingFiles,
      isIncluded: isWanted && missingFiles.length === 0,
      getPlugins: app => vendor.plugins?.({ file, app, env }) ?? [],
    };
  });
}

const getExcludedVendors = platform =>
  resolveVendors().filter(vendor => !(vendor.isIncluded && vendor.platforms.includes(platform)));

const getExcludedPackages = platform =>
  getExcludedVendors(platform).flatMap(vendor => vendor.packages);

module.exports = { getExcludedPackages, getExcludedVendors, resolveVendors, VENDORS };
