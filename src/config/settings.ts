// The bundler inlines each `process.env.EXPO_PUBLIC_…`, so every name has to be written out.
const pageHost = typeof location === 'undefined' ? undefined : location.host;
/**
 * Replaces `{host}` in the URLs below and is worked out once, when the module loads. An explicit
 * host wins, then the host of the page in a browser, including any port, and last the local
 * default, which applies where there is no global `location`. `||` rather than `??` lets an empty
 * variable, or the empty host of a page without one, fall through to the next choice.
 */
const host = process.env.EXPO_PUBLIC_HOST || pageHost || 'localhost:8080';

/**
 * An unset variable becomes an empty string, so the settings built with this are always strings. A
 * reader therefore tests for emptiness, not for undefined, and cannot tell an unset variable from
 * an empty one.
 */
const string = (value: string | undefined) => value ?? '';
/**
 * Only the exact text "true" switches a flag on. Unset, empty, "1" and "TRUE" all give false, so a
 * feature stays off until its variable is spelled exactly so.
 */
const flag = (value: string | undefined) => value === 'true';
/**
 * Unset and empty both give 0; without the fallback, `Number(undefined)` would be NaN. "12" gives
 * 12, while text that is not a number still gives NaN, which makes every ordering comparison with
 * it false.
 */
const number = (value: string | undefined) => Number(value || 0);
/**
 * With the host 'localhost:8080', "{host}/api" becomes "localhost:8080/api". A value without the
 * placeholder is returned as it is, and an unset one gives an empty string. A string pattern
 * replaces the first match only, so a value can use `{host}` once. `host` has to be declared
 * above, because `settings` calls this while the module is still loading.
 */
const url = (value: string | undefined) => string(value).replace('{host}', host);

/** The deployment's settings; no other module reads them from the environment. */
export const settings = {
  allowUrlOverrides: flag(process.env.EXPO_PUBLIC_ALLOW_URL_OVERRIDES),

  build: {
    VELK_REALM: string(process.env.EXPO_PUBLIC_VELK_REALM),
    VELK_VERSION: string(process.env.EXPO_PUBLIC_VELK_VERSION),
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
    ENVIRONMENT: string(process.env.EXPO_PUBLIC_ENVIRONMENT),
    ALLOW_ENVIRONMENT_SHAKE: flag(process.env.EXPO_PUBLIC_ALLOW_ENVIRONMENT_SHAKE),
    SHOW_APP_VERSION: flag(process.env.EXPO_PUBLIC_SHOW_APP_VERSION),
    USE_NATIVE_DRIVER: flag(process.env.EXPO_PUBLIC_USE_NATIVE_DRIVER),
    DEBUG_SMART_REVIEW: flag(process.env.EXPO_PUBLIC_DEBUG_SMART_REVIEW),
    SMART_REVIEW_MAX_DAY_SCORE: number(process.env.EXPO_PUBLIC_SMART_REVIEW_MAX_DAY_SCORE),
    SMART_REVIEW_MAX_SCORE: number(process.env.EXPO_PUBLIC_SMART_REVIEW_MAX_SCORE),
    E2E_ENABLED: flag(process.env.EXPO_PUBLIC_E2E_ENABLED),
  },

  api: {
    url: {
      production: url(process.env.EXPO_PUBLIC_API_URL_PRODUCTION),
      development: url(process.env.EXPO_PUBLIC_API_URL_DEVELOPMENT),
      qa: url(process.env.EXPO_PUBLIC_API_URL_QA),
      staging: url(process.env.EXPO_PUBLIC_API_URL_STAGING),
      hackathon: url(process.env.EXPO_PUBLIC_API_URL_HACKATHON),
    },
    keys: {
      ANDROID_PHONE: string(process.env.EXPO_PUBLIC_API_KEY_ANDROID_PHONE),
      ANDROID_TABLET: string(process.env.EXPO_PUBLIC_API_KEY_ANDROID_TABLET),
      IOS_PHONE: string(process.env.EXPO_PUBLIC_API_KEY_IOS_PHONE),
      IOS_TABLET: string(process.env.EXPO_PUBLIC_API_KEY_IOS_TABLET),
    },
  },

  assetUrl: url(process.env.EXPO_PUBLIC_ASSET_URL),
  /** Links in the app's texts; `webAppHost` is displayed, so it has no scheme. */
  links: {
    webAppHost: url(process.env.EXPO_PUBLIC_WEB_APP_HOST),
    privacyPolicy: url(process.env.EXPO_PUBLIC_PRIVACY_POLICY_URL),
    termsOfUse: url(process.env.EXPO_PUBLIC_TERMS_OF_USE_URL),
  },

  crashReporterDsn: url(process.env.EXPO_PUBLIC_CRASH_REPORTER_DSN),
  videoAnalyticsHost: url(process.env.EXPO_PUBLIC_VIDEO_ANALYTICS_HOST),
  /** The API base from which a cast receiver reads the programme guide, in every environment. */
  castEpgUrl: url(process.env.EXPO_PUBLIC_CAST_EPG_URL),
  logUrl: url(process.env.EXPO_PUBLIC_LOG_URL),
  performanceResultsDir: string(process.env.EXPO_PUBLIC_PERFORMANCE_RESULTS_DIR),

  search: {
    APP_ID: string(process.env.EXPO_PUBLIC_SEARCH_APP_ID),
    APP_KEY: string(process.env.EXPO_PUBLIC_SEARCH_APP_KEY),
    url: url(process.env.EXPO_PUBLIC_SEARCH_URL),
  },

  realtime: {
    subscribeKey: string(process.env.EXPO_PUBLIC_REALTIME_SUBSCRIBE_KEY),
    vcidSubscribeKey: string(process.env.EXPO_PUBLIC_REALTIME_VCID_SUBSCRIBE_KEY),
    annotationsSubscribeKey: string(process.env.EXPO_PUBLIC_REALTIME_ANNOTATIONS_SUBSCRIBE_KEY),
    url: url(process.env.EXPO_PUBLIC_REALTIME_URL),
  },

  playback: {
    beaconUrl: {
      production: url(process.env.EXPO_PUBLIC_BEACON_URL_PRODUCTION),
      development: url(process.env.EXPO_PUBLIC_BEACON_URL_DEVELOPMENT),
      qa: url(process.env.EXPO_PUBLIC_BEACON_URL_QA),
      staging: url(process.env.EXPO_PUBLIC_BEACON_URL_STAGING),
    },
    muxKeys: {
      DEV: string(process.env.EXPO_PUBLIC_MUX_KEY_DEV),
      PROD: string(process.env.EXPO_PUBLIC_MUX_KEY_PROD),
    },
  },

  companionChat: {
    url: url(process.env.EXPO_PUBLIC_XEO_URL),
    channel: string(process.env.EXPO_PUBLIC_XEO_CHANNEL),
    secret: string(process.env.EXPO_PUBLIC_XEO_SECRET),
  },
} as const;
