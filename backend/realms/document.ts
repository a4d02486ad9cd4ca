/*
 * Turns a brand and its realm's configuration into the settings document that describes the realm
 * to a client. Defaults come first, and the configuration and the brand are laid over them. Images
 * and fonts go in as URLs under the given origin, which the asset routes answer when a client
 * follows them.
 */
import type { AppSettings, RealmDocument } from '@/config/realm/document';
import { fontSettings, realmLanguage } from '@/config/realm/fonts';
import { findRealmConfig } from '@/config/realm/realmConfig';
import { CONDENSED } from '@/config/realm/realms';
import { signUpFields } from '@/config/realm/signUpFields';
import type { Brand } from './brands';

/** Returns a realm's language keys, with its default first. */
export const getRealmLanguages = (id: string) => findRealmConfig(id).languages;

/** Builds a realm's settings document, with asset URLs under `origin`. */
export function realmDocument(id: string, brand: Brand, origin: string): RealmDocument {
  // For "logo" in "vlk.tarn" the path is /assets/images/vlk.tarn/logo.png. The image route drops
  // ".png" and looks up the rest, so each name used below must be a key of REALM_IMAGES.
  const image = (name: string) => `${origin}/assets/images/${id}/${name}.png`;
  const font = (name: string) => `${origin}/assets/fonts/${name}`;
  // The braces without a dollar sign are not filled in here: {streamType} and {videoId} stay in
  // the URL as placeholders for whoever requests the tag.
  const adTag = `${origin}/ads/tag?stream={streamType}&video={videoId}`;
  const { name, primary, background, surface } = brand;
  // fonts falls back to CONDENSED only when the configuration leaves it undefined.
  const { scheme, linkDomain, languages, fonts = CONDENSED, document } = findRealmConfig(id);
  // The base for both platforms, to which IOS adds keys of its own.
  const app: AppSettings = {
    supportedVersion: '1.9.9',
    id,
    displayName: name,
    deepLinkUrlPrefix: scheme,
    enableNewAuthflow: 'ENABLED',
    // Used only by a build whose ONE_TRUST_ENABLED switch is on.
    enableOneTrust: 'ENABLED',
    oneTrustSourceURL: 'consent.velk.example',
    oneTrustDomainId: id,
    oneTrustAnalyticsConsentId: 'analytics',
    ...brand.appSettings,
  };

  // Later spreads win: defaults, then the configuration's document, then the brand's switches.
  // epgDvrHoursLive starts at 0, for example, and the switches of "vlk.corvel" make it 24. The
  // merge is shallow, so an override such as partitionSettings replaces the whole object. Optional
  // groups such as the ad tags spread nothing when their flag is unset. origin must be an absolute
  // URL, because new URL throws on anything else.
  return {
    realm: id,
    allowSelfregistration: true,
    signupWithConsent: true,
    signUpConsentType: 'POPUP',
    requiresConfirmation: false,
    showWelcomeScreen: true,
    fullGuestAccess: 'DISALLOWED',
    guestsAllowed: true,
    vpnAllowed: true,
    hasVod: true,
    hasLive: true,
    hasDvr: true,
    epgDvrHoursLive: 0,
    epgPlaybackContentStatus: 'DISABLED',
    currentProgramPlaybackStatus: 'DISABLED',
    scheduleSection: 'ENABLED',
    epgMatrix: 'DISABLED',
    watchlistsEnabled: false,
    vcidInjection: 'DISABLED',
    geoBlockedContentDisplayMode: 'HIDE',
    hideSpoilers: 'DISABLED',
    pinLoginEnabled: false,
    optionalPartitionsStatus: 'DISABLED',
    partitionSettings: {
      status: 'NOT_PARTITIONED',
    },
    domains: [new URL(origin).host],
    dynamicLinks: { createLinkDomain: linkDomain, supportedLinkDomains: [] },
    authenticationProviders: [
      { name: 'ID', order: 0, fields: brand.signUpFields ?? signUpFields },
      ...(brand.otherProviders ?? []).map(provider =>
        provider.openIdClientName ? { ...provider, logoUri: image('app-icon') } : provider,
      ),
    ],
    marketingProviders: [],
    realmLanguages: languages.map(key => realmLanguage(key, font)),
    ...document,
    ...brand.switches,
    settings: {
      PRIMARY_COLOR: primary,
      SECONDARY_COLOR: '#FFFFFF',
      TERTIARY_COLOR: surface,
      BG_COLOR: background,
      SPLASH_BACKGROUND_COLOR: background,
      EPG_COLOR: surface,
      ...fontSettings(fonts, font),
      APP_ICON: image('app-icon'),
      LOGO: image('logo'),
      LARGE_LOGO: image('logo-large'),
      LOGO_LONG_FORM: image('logo-long'),
      LOADER: image('loader'),
      SPLASH_SCREEN: image('splash'),
      LANDING_BG: image('landing-background'),
      LANDING_BG_WEB: image('landing-background-web'),
      CARD_THUMBNAIL: image('card-thumbnail'),
      POSTER_THUMBNAIL: image('poster-thumbnail'),
      SECTION_THUMBNAIL: image('section-thumbnail'),
      PLAYLIST_THUMBNAIL: image('playlist-thumbnail'),
      NAVBAR_POSITION: 'TOP',
      WITH_COOKIE_BANNER: 'false',
      WATERMARK_POSITION: 'TOP_LEFT',
      ...(brand.hasAds && {
        CSAI_VOD_VAST_URL: adTag,
        CSAI_LIVE_VAST_URL: adTag,
        WATERMARK_URL: image('logo'),
      }),
      ...(brand.hasCalendar && { SEASONAL_CALENDAR: `${origin}/football/calendar.ics` }),
      ...brand.settings,
    },
    appSettings: {
      IOS: { ...app, appleId: '0000000000', enableAirplay: 'ENABLED' },
      ANDROID: app,
    },
  };
}
