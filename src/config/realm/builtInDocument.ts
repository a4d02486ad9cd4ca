import { buildConfig } from '@/config/build';
import { settings } from '@/config/settings';
import type { RealmDocument } from './document';
import { fontSettings, realmLanguage, realms } from './realms';
import { signUpFields } from './signUpFields';

const font = (name: string) => `${settings.assetUrl}/fonts/${name}`;
const picture = (name: string) =>
  `${settings.assetUrl}/images/${buildConfig.VELK_REALM}/${name}.png`;

const ostrel: RealmDocument = {
  realm: buildConfig.VELK_REALM,
  domains: ['ostrel.example'],
  dynamicLinks: { createLinkDomain: 'link.ostrel.example' },
  realmLanguages: [{ language: 'en', region: 'US' }],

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
    PRIMARY_FONT_URL: font('InterstateCompressed-Bold'),
    SECONDARY_FONT_URL: font('Interstate-Light'),
    TERTIARY_FONT_URL: font('Interstate-Light'),
    APP_ICON: picture('app-icon'),
    CARD_THUMBNAIL: picture('card-thumbnail'),
    POSTER_THUMBNAIL: picture('poster-thumbnail'),
    SECTION_THUMBNAIL: picture('section-thumbnail'),
    PLAYLIST_THUMBNAIL: picture('playlist-thumbnail'),
    LANDING_BG: picture('landing-background'),
    LANDING_BG_WEB: picture('landing-background-web'),
    LOGO: picture('logo'),
    LOGO_LONG_FORM: picture('logo-long'),
    LOADER: picture('loader'),
    SPLASH_SCREEN: picture('splash'),
    NAVBAR_POSITION: 'TOP',
    WITH_COOKIE_BANNER: 'true',
    WATERMARK_POSITION: 'TOP_LEFT',
  },

  appSettings: {
    IOS: {
      supportedVersion: '1.9.9',
      id: 'vlk.ostrel',
      appleId: '1000000001',
      displayName: 'Ostrel',
      deepLinkUrlPrefix: 'ostrel',
      enableNewAuthflow: 'ENABLED',
      enableAirplay: 'ENABLED',
    },
    ANDROID: {
      supportedVersion: '1.9.9',
      id: 'vlk.ostrel',
      displayName: 'Ostrel',
      deepLinkUrlPrefix: 'ostrel',
      enableNewAuthflow: 'ENABLED',
    },
    CHROMECAST: {},
  },
};

/** What the app knows of its realm until the backend has told more. */
export const builtInRealmDocument = builtFor(buildConfig.VELK_REALM);

function builtFor(realm: string): RealmDocument {
  const own = realms[realm];
  if (!own) return ostrel;
  return {
    ...ostrel,
    ...own.document,
    realmLanguages: own.languages.map(key => realmLanguage(key, font)),
    settings: { ...ostrel.settings, ...fontSettings(own.fonts, font) },
  };
}
