/**
 * Everything that a deployment decides, read here and nowhere else. The bundler replaces each
 * `process.env.EXPO_PUBLIC_…` by its text, so every name has to be written out.
 */
const pageHost = typeof location === 'undefined' ? undefined : location.host;
const host = process.env.EXPO_PUBLIC_HOST || pageHost || 'localhost:8080';

const text = (value: string | undefined) => value ?? '';
const flag = (value: string | undefined) => value === 'true';
const count = (value: string | undefined) => Number(value || 0);
const address = (value: string | undefined) => text(value).replace('{host}', host);

export const settings = {
  allowUrlOverrides: flag(process.env.EXPO_PUBLIC_ALLOW_URL_OVERRIDES),

  build: {
    VELK_REALM: text(process.env.EXPO_PUBLIC_VELK_REALM),
    VELK_VERSION: text(process.env.EXPO_PUBLIC_VELK_VERSION),
    APPLE_LOGIN_ENABLED: flag(process.env.EXPO_PUBLIC_APPLE_LOGIN_ENABLED),
    CHROMECAST_ENABLED: flag(process.env.EXPO_PUBLIC_CHROMECAST_ENABLED),
    FACEBOOK_ANALYTICS_ENABLED: flag(process.env.EXPO_PUBLIC_FACEBOOK_ANALYTICS_ENABLED),
    FACEBOOK_ENABLED: flag(process.env.EXPO_PUBLIC_FACEBOOK_ENABLED),
    FACEBOOK_LOGIN_ENABLED: flag(process.env.EXPO_PUBLIC_FACEBOOK_LOGIN_ENABLED),
    FIREBASE_ENABLED: flag(process.env.EXPO_PUBLIC_FIREBASE_ENABLED),
    GOOGLE_LOGIN_ENABLED: flag(process.env.EXPO_PUBLIC_GOOGLE_LOGIN_ENABLED),
    KOCHAVA_ENABLED: flag(process.env.EXPO_PUBLIC_KOCHAVA_ENABLED),
    MIXPANEL_ENABLED: flag(process.env.EXPO_PUBLIC_MIXPANEL_ENABLED),
    ONE_TRUST_ENABLED: flag(process.env.EXPO_PUBLIC_ONE_TRUST_ENABLED),
    UNITY_SCOREFOLD_ENABLED: flag(process.env.EXPO_PUBLIC_UNITY_SCOREFOLD_ENABLED),
    NEW_RELIC_ENABLED: flag(process.env.EXPO_PUBLIC_NEW_RELIC_ENABLED),
    LUMO_OVERLAY_ENABLED: flag(process.env.EXPO_PUBLIC_LUMO_OVERLAY_ENABLED),
    UPCOMING_WIDGET_ENABLED: flag(process.env.EXPO_PUBLIC_UPCOMING_WIDGET_ENABLED),
  },

  environment: {
    ENVIRONMENT: text(process.env.EXPO_PUBLIC_ENVIRONMENT),
    ALLOW_ENVIRONMENT_SHAKE: flag(process.env.EXPO_PUBLIC_ALLOW_ENVIRONMENT_SHAKE),
    SHOW_APP_VERSION: flag(process.env.EXPO_PUBLIC_SHOW_APP_VERSION),
    USE_NATIVE_DRIVER: flag(process.env.EXPO_PUBLIC_USE_NATIVE_DRIVER),
    DEBUG_SMART_REVIEW: flag(process.env.EXPO_PUBLIC_DEBUG_SMART_REVIEW),
    SMART_REVIEW_MAX_DAY_SCORE: count(process.env.EXPO_PUBLIC_SMART_REVIEW_MAX_DAY_SCORE),
    SMART_REVIEW_MAX_SCORE: count(process.env.EXPO_PUBLIC_SMART_REVIEW_MAX_SCORE),
    E2E_ENABLED: flag(process.env.EXPO_PUBLIC_E2E_ENABLED),
  },

  api: {
    url: {
      production: address(process.env.EXPO_PUBLIC_API_URL_PRODUCTION),
      development: address(process.env.EXPO_PUBLIC_API_URL_DEVELOPMENT),
      qa: address(process.env.EXPO_PUBLIC_API_URL_QA),
      staging: address(process.env.EXPO_PUBLIC_API_URL_STAGING),
      hackathon: address(process.env.EXPO_PUBLIC_API_URL_HACKATHON),
    },
    keys: {
      ANDROID_PHONE: text(process.env.EXPO_PUBLIC_API_KEY_ANDROID_PHONE),
      ANDROID_TABLET: text(process.env.EXPO_PUBLIC_API_KEY_ANDROID_TABLET),
      IOS_PHONE: text(process.env.EXPO_PUBLIC_API_KEY_IOS_PHONE),
      IOS_TABLET: text(process.env.EXPO_PUBLIC_API_KEY_IOS_TABLET),
    },
  },

  assetUrl: address(process.env.EXPO_PUBLIC_ASSET_URL),
  /** Where texts of the app send people; the web app's host is shown as it stands. */
  links: {
    webAppHost: address(process.env.EXPO_PUBLIC_WEB_APP_HOST),
    privacyPolicy: address(process.env.EXPO_PUBLIC_PRIVACY_POLICY_URL),
    termsOfUse: address(process.env.EXPO_PUBLIC_TERMS_OF_USE_URL),
  },

  crashReporterDsn: address(process.env.EXPO_PUBLIC_CRASH_REPORTER_DSN),
  logUrl: address(process.env.EXPO_PUBLIC_LOG_URL),

  search: {
    APP_ID: text(process.env.EXPO_PUBLIC_SEARCH_APP_ID),
    APP_KEY: text(process.env.EXPO_PUBLIC_SEARCH_APP_KEY),
    url: address(process.env.EXPO_PUBLIC_SEARCH_URL),
  },

  realtime: {
    subscribeKey: text(process.env.EXPO_PUBLIC_REALTIME_SUBSCRIBE_KEY),
    vcidSubscribeKey: text(process.env.EXPO_PUBLIC_REALTIME_VCID_SUBSCRIBE_KEY),
    annotationsSubscribeKey: text(process.env.EXPO_PUBLIC_REALTIME_ANNOTATIONS_SUBSCRIBE_KEY),
    url: address(process.env.EXPO_PUBLIC_REALTIME_URL),
  },

  companionChat: {
    url: address(process.env.EXPO_PUBLIC_XEO_URL),
    secret: text(process.env.EXPO_PUBLIC_XEO_SECRET),
  },
} as const;
