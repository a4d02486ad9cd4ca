import { FONTS, type Identity } from './identities';

/** The document that a realm's app starts from; `origin` is where this backend was asked. */
export function realmDocument(id: string, identity: Identity, origin: string) {
  const picture = (name: string) => `${origin}/assets/${id}/${name}`;
  const font = (name: string) => `${origin}/assets/fonts/${name}`;
  const { name, primary, background, surface, languages } = identity;
  const fonts = FONTS[identity.fonts];
  const app = {
    supportedVersion: '1.9.9',
    id,
    displayName: name,
    deepLinkUrlPrefix: id.replace('vlk.', ''),
    enableNewAuthflow: 'ENABLED',
    ...identity.appSettings,
  };

  return {
    realm: id,
    realmFullName: name,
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
      partitions: {},
      partitionNames: [],
      requestedPartitions: {},
    },
    domains: [new URL(origin).host],
    dynamicLinks: { createLinkDomain: 'link.velk.example', supportedLinkDomains: [] },
    authenticationProviders: [{ name: 'ID', order: 0, fields: SIGN_UP_FIELDS }],
    marketingProviders: [],
    realmLanguages: languages.map(key => {
      const [language, region] = key.split('_');
      const arabic = {
        primaryFontUrl: font('Cairo-Bold'),
        secondaryFontUrl: font('Cairo-Regular'),
      };
      return { language, region, ...(language === 'ar' && arabic) };
    }),
    ...identity.switches,
    settings: {
      MAIN_TITLE: name,
      PRIMARY_COLOR: primary,
      SECONDARY_COLOR: '#FFFFFF',
      TERTIARY_COLOR: surface,
      BG_COLOR: background,
      SPLASH_BACKGROUND_COLOR: background,
      EPG_COLOR: surface,
      PRIMARY_FONT_URL: font(fonts.title),
      SECONDARY_FONT_URL: font(fonts.text),
      SECONDARY_FONT_BOLD: font(fonts.bold),
      TERTIARY_FONT_URL: font(fonts.text),
      APP_ICON: picture('app-icon.png'),
      LOGO: picture('logo.png'),
      LARGE_LOGO: picture('large-logo.png'),
      LOGO_LONG_FORM: picture('long-logo.png'),
      LOADER: picture('loader.png'),
      SPLASH_SCREEN: picture('splash.jpg'),
      LANDING_BG: picture('landing.jpg'),
      LANDING_BG_WEB: picture('landing-web.jpg'),
      CARD_THUMBNAIL: picture('card.jpg'),
      POSTER_THUMBNAIL: picture('poster.jpg'),
      SECTION_THUMBNAIL: picture('section.jpg'),
      PLAYLIST_THUMBNAIL: picture('playlist.jpg'),
      NAVBAR_POSITION: 'TOP',
      WITH_COOKIE_BANNER: 'false',
      WATERMARK_POSITION: 'TOP_LEFT',
      ...identity.settings,
    },
    appSettings: {
      IOS: { ...app, appleId: '0000000000', enableAirplay: 'ENABLED' },
      ANDROID: app,
      CHROMECAST: { appId: 'VELKCAST' },
    },
  };
}

const SIGN_UP_FIELDS = [
  {
    fieldName: 'fullName',
    fieldType: 'TEXT',
    fieldLabel: 'fullNameField',
    invalidMessageLabel: 'fullNameFieldIsInvalid',
    isRequiredMessageLabel: 'fullNameFieldIsRequired',
    order: 1,
    required: false,
    serverValidated: false,
  },
  {
    fieldName: 'address',
    fieldType: 'ADDRESS',
    fieldLabel: 'addressField',
    invalidMessageLabel: 'addressFieldIsInvalid',
    isRequiredMessageLabel: 'addressFieldIsRequired',
    order: 2,
    required: true,
    serverValidated: true,
  },
];
