/*
 * Assembles a complete realm document from fixed defaults, the build's realm config and asset
 * URLs. The order of its parts decides which value wins. `realm.document` is spread after the
 * feature switches and can replace them, but the providers, `settings` and `appSettings` below it
 * replace its entries of those names as a whole, without merging. Inside `settings`, the realm's
 * own fonts come after the default font URLs and override them in the same way.
 */
import { buildConfig, getRealmConfig } from '@/config/build';
import { settings } from '@/config/settings';
import type { RealmDocument } from './document';
import { fontSettings, realmLanguage } from './fonts';
import { signUpFields } from './signUpFields';

/**
 * Read once, when the module loads, so the build's realm has to be settled before the first
 * import. The name, domain, languages and app IDs below all come from this one object.
 */
const realm = getRealmConfig();
/**
 * Adds no file extension, so `Interstate-Light` gives a URL ending in `/fonts/Interstate-Light`.
 * It is also handed to `realmLanguage` and `fontSettings`, which keeps the default, language and
 * realm fonts under one base URL.
 */
const getFontUrl = (name: string) => `${settings.assetUrl}/fonts/${name}`;
/**
 * Unlike fonts, images have a folder for each realm: with a realm called `demo`, `logo` ends in
 * `/images/demo/logo.png`. A new realm therefore needs its own file for each image name used
 * below.
 */
const getImageUrl = (name: string) =>
  `${settings.assetUrl}/images/${buildConfig.VELK_REALM}/${name}.png`;

/** The realm document used until the backend responds. */
export const builtInRealmDocument: RealmDocument = {
  realm: buildConfig.VELK_REALM,
  domains: [realm.domain],
  dynamicLinks: { createLinkDomain: realm.linkDomain },
  realmLanguages: realm.languages.map(key => realmLanguage(key, getFontUrl)),

  allowSelfregistration: true,
  signupWithConsent: true,
  signupWithCredentials: false,
  signUpConsentType: 'POPUP',
  requiresConfirmation: false,
  showWelcomeScreen: true,
  pinLoginEnabled: false,
  guestsAllowed: true,
  fullGuestAccess: 'DISALLOWED',
  allowGuestSchedule: false,
  vpnAllowed: true,
  geoBlockedContentDisplayMode: 'HIDE',
  geoRestriction: { geoRestrictionType: 'BLACKLIST', countries: [] },

  hasLive: true,
  hasVod: true,
  hasDvr: true,
  hasPromoNotification: false,
  scheduleSection: 'ENABLED',
  epgMatrix: 'DISABLED',
  epgDvrHoursLive: 0,
  epgPlaybackContentStatus: 'DISABLED',
  currentProgramPlaybackStatus: 'DISABLED',
  watchlistsEnabled: false,
  vcidInjection: 'DISABLED',
  hideSpoilers: 'DISABLED',
  optionalPartitionsStatus: 'DISABLED',
  partitionSettings: { status: 'NOT_PARTITIONED', partitionSearchFacets: [] },

  ...realm.document,

  authenticationProviders: [
    {
      name: 'ID',
      order: 0,
      fields: signUpFields,
    },
  ],
  marketingProviders: [{ provider: 'GOOGLE', id: 1, deviceType: 'WEB', settings: {} }],

  settings: {
    PRIMARY_COLOR: '#939598',
    SECONDARY_COLOR: '#ffffff',
    TERTIARY_COLOR: '#000000',
    BG_COLOR: '#000000',
    SPLASH_BACKGROUND_COLOR: '#000000',
    PRIMARY_FONT_URL: getFontUrl('InterstateCompressed-Bold'),
    SECONDARY_FONT_URL: getFontUrl('Interstate-Light'),
    TERTIARY_FONT_URL: getFontUrl('Interstate-Light'),
    ...(realm.fonts && fontSettings(realm.fonts, getFontUrl)),
    APP_ICON: getImageUrl('app-icon'),
    CARD_THUMBNAIL: getImageUrl('card-thumbnail'),
    POSTER_THUMBNAIL: getImageUrl('poster-thumbnail'),
    SECTION_THUMBNAIL: getImageUrl('section-thumbnail'),
    PLAYLIST_THUMBNAIL: getImageUrl('playlist-thumbnail'),
    LANDING_BG: getImageUrl('landing-background'),
    LANDING_BG_WEB: getImageUrl('landing-background-web'),
    LOGO: getImageUrl('logo'),
    LOGO_LONG_FORM: getImageUrl('logo-long'),
    LOADER: getImageUrl('loader'),
    SPLASH_SCREEN: getImageUrl('splash'),
    NAVBAR_POSITION: 'TOP',
    WITH_COOKIE_BANNER: 'true',
    WATERMARK_POSITION: 'TOP_LEFT',
  },

  appSettings: {
    IOS: {
      supportedVersion: '1.9.9',
      id: realm.id,
      appleId: '1000000001',
      displayName: realm.name,
      deepLinkUrlPrefix: realm.scheme,
      enableNewAuthflow: 'ENABLED',
      enableAirplay: 'ENABLED',
    },
    ANDROID: {
      supportedVersion: '1.9.9',
      id: realm.id,
      displayName: realm.name,
      deepLinkUrlPrefix: realm.scheme,
      enableNewAuthflow: 'ENABLED',
    },
    CHROMECAST: {},
  },
};
