import type { AppSettings, RealmDocument } from '@/config/realm/document';
import { CONDENSED, fontSettings, realmLanguage, realms } from '@/config/realm/realms';
import { signUpFields } from '@/config/realm/signUpFields';
import type { Identity } from './identities';

/** The language keys of a realm; the first is its default. */
export const getRealmLanguages = (id: string) => realms[id]?.languages ?? ['en_US'];

/** The document that a realm's app starts from; `origin` is where this backend was asked. */
export function realmDocument(id: string, identity: Identity, origin: string): RealmDocument {
  const picture = (name: string) => `${origin}/assets/images/${id}/${name}.png`;
  const font = (name: string) => `${origin}/assets/fonts/${name}`;
  const { name, primary, background, surface } = identity;
  const app: AppSettings = {
    supportedVersion: '1.9.9',
    id,
    displayName: name,
    deepLinkUrlPrefix: id.replace('vlk.', ''),
    enableNewAuthflow: 'ENABLED',
    ...identity.appSettings,
  };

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
    dynamicLinks: { createLinkDomain: 'link.velk.example', supportedLinkDomains: [] },
    authenticationProviders: [
      { name: 'ID', order: 0, fields: signUpFields },
      ...(identity.otherProviders ?? []),
    ],
    marketingProviders: [],
    realmLanguages: getRealmLanguages(id).map(key => realmLanguage(key, font)),
    ...realms[id]?.document,
    ...identity.switches,
    settings: {
      PRIMARY_COLOR: primary,
      SECONDARY_COLOR: '#FFFFFF',
      TERTIARY_COLOR: surface,
      BG_COLOR: background,
      SPLASH_BACKGROUND_COLOR: background,
      EPG_COLOR: surface,
      ...fontSettings(realms[id]?.fonts ?? CONDENSED, font),
      APP_ICON: picture('app-icon'),
      LOGO: picture('logo'),
      LARGE_LOGO: picture('logo-large'),
      LOGO_LONG_FORM: picture('logo-long'),
      LOADER: picture('loader'),
      SPLASH_SCREEN: picture('splash'),
      LANDING_BG: picture('landing-background'),
      LANDING_BG_WEB: picture('landing-background-web'),
      CARD_THUMBNAIL: picture('card-thumbnail'),
      POSTER_THUMBNAIL: picture('poster-thumbnail'),
      SECTION_THUMBNAIL: picture('section-thumbnail'),
      PLAYLIST_THUMBNAIL: picture('playlist-thumbnail'),
      NAVBAR_POSITION: 'TOP',
      WITH_COOKIE_BANNER: 'false',
      WATERMARK_POSITION: 'TOP_LEFT',
      ...identity.settings,
    },
    appSettings: {
      IOS: { ...app, appleId: '0000000000', enableAirplay: 'ENABLED' },
      ANDROID: app,
    },
  };
}
