import type { RealmDocument, RealmDocumentSettings } from '@/config/realm';
import { getLanguageFont } from './fonts';
import type { RealmTheme } from './types';

/** The realm document in the form that screens read. */
export type RealmData = ReturnType<typeof transform>;
export type RealmSettings = RealmData['settings'];

/** Converts a realm document to the data that screens read. The locale is a key such as "en_US". */
export function transform(document: RealmDocument, defaultTheme: RealmTheme, locale: string) {
  const appSettings = document.appSettings ?? {};
  return {
    name: document.realm,
    languages: document.realmLanguages ?? [],
    theme: getTheme(document, defaultTheme, locale),
    settings: getSettings(document),
    appSettings: {
      android: appSettings.ANDROID ?? {},
      ios: appSettings.IOS ?? {},
      fire_tv: appSettings.FIRE_TV ?? {},
      chromecast: appSettings.CHROMECAST ?? {},
      samsung_tv: appSettings.SAMSUNG_TV ?? {},
      lg_tv: appSettings.LG_TV ?? {},
      xbox: appSettings.XBOX ?? {},
      android_tv: appSettings.ANDROID_TV ?? {},
      tvos: appSettings.TVOS ?? {},
    },
    authenticationProviders: document.authenticationProviders ?? [],
    marketingProviders: document.marketingProviders ?? [],
    domains: document.domains ?? [],
    dynamicLinks: document.dynamicLinks,
    geoBlockedContentDisplayMode: document.geoBlockedContentDisplayMode,
    geoRestriction: document.geoRestriction,
  };
}

function getTheme(document: RealmDocument, theme: RealmTheme, locale: string): RealmTheme {
  const { settings } = document;
  const { colors } = theme;
  const [languageCode = '', languageRegion = ''] = locale.split('_');
  return {
    colors: {
      primary: settings.PRIMARY_COLOR || colors.primary,
      secondary: settings.SECONDARY_COLOR || colors.secondary,
      tertiary: settings.TERTIARY_COLOR || colors.tertiary,
      background: settings.BG_COLOR || colors.background,
      splashBackground:
        settings.SPLASH_BACKGROUND_COLOR || settings.SPLASH_BG_COLOR || colors.splashBackground,
      epg: settings.EPG_COLOR || colors.epg,
    },
    fonts: getLanguageFont({ realmDataRaw: document, languageCode, languageRegion, theme }),
    images: {
      appIcon: settings.APP_ICON,
      cardThumbnail: settings.CARD_THUMBNAIL,
      posterThumbnail: settings.POSTER_THUMBNAIL,
      sectionThumbnail: settings.SECTION_THUMBNAIL,
      landingBackground: settings.LANDING_BG,
      landingBackgroundWeb: settings.LANDING_BG_WEB,
      largeLogo: settings.LARGE_LOGO,
      logo: settings.LOGO,
      longLogoForm: settings.LOGO_LONG_FORM,
      loader: settings.LOADER,
      playlistThumbnail: settings.PLAYLIST_THUMBNAIL,
      splashScreen: settings.SPLASH_SCREEN,
    },
    positions: { navbar: settings.NAVBAR_POSITION },
  };
}

const toBoolean = (value: RealmDocumentSettings['WITH_COOKIE_BANNER']) =>
  typeof value === 'string' ? value === 'true' : value;

function getSettings(document: RealmDocument) {
  const { settings } = document;
  return {
    showSponsorship: document.showSponsorship,
    sponsorLogo: document.sponsorLogo,
    showWelcomeScreen: document.showWelcomeScreen,
    vpnAllowed: document.vpnAllowed,
    hasDvr: document.hasDvr,
    hasVod: document.hasVod,
    hasLive: document.hasLive,
    allowSelfRegistration: document.allowSelfregistration,
    requiresConfirmation: document.requiresConfirmation,
    signUpWithConsent: document.signupWithConsent,
    signUpWithCredentials: document.signupWithCredentials,
    hasPromoNotification: document.hasPromoNotification,
    withCookieBanner: toBoolean(settings.WITH_COOKIE_BANNER),
    redirectOnSplashScreenUrl: settings.REDICRECT_ON_SPLASH_SCREEN_URL,
    ios: document.iosSettings,
    android: document.androidSettings,
    web: document.webSettings,
    guestsAllowed: document.guestsAllowed,
    customizations: document.customizations,
    fullGuestAccess: document.fullGuestAccess,
    allowGuestSchedule: document.allowGuestSchedule,
    pinLoginEnabled: document.pinLoginEnabled,
    vcidInjection: document.vcidInjection,
    partitionSettings: document.partitionSettings,
    optionalPartitionsStatus: document.optionalPartitionsStatus,
    seasonalCalendar: settings.SEASONAL_CALENDAR,
    epgMatrix: document.epgMatrix,
    epgMatrixHeaderImage: settings.EPG_MATRIX_HEADER_IMAGE,
    scheduleSection: document.scheduleSection,
    hideSpoilers: document.hideSpoilers,
    gamProductName: settings.GAM_PRODUCT_NAME,
    gamNetworkId: settings.GAM_NETWORK_ID,
    animateSplashScreen: settings.ANIMATE_SPLASH_SCREEN,
    animateSplashScreenConfig: settings.ANIMATE_SPLASH_SCREEN_CONFIG,
    videoAnalyticsKey: settings.VIDEO_ANALYTICS_KEY,
    apsTestMode: settings.APS_TEST_MODE,
    vastVodURL: settings.CSAI_VOD_VAST_URL,
    vastLiveURL: settings.CSAI_LIVE_VAST_URL,
    watermarkPosition: settings.WATERMARK_POSITION,
    watermarkUrl: settings.WATERMARK_URL,
    signUpConsentType: document.signUpConsentType,
    currentProgramPlaybackStatus: document.currentProgramPlaybackStatus,
    epgDvrHoursLive: document.epgDvrHoursLive,
    epgPlaybackContentStatus: document.epgPlaybackContentStatus,
  };
}
