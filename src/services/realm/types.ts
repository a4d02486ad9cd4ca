import type {
  AppSettings,
  AuthenticationProvider,
  AvailabilityState,
  MarketingProvider,
  NavbarPositions,
  RealmDocument,
  RealmLanguage,
} from '@/config/realm';

type Platform =
  | 'android'
  | 'ios'
  | 'fire_tv'
  | 'chromecast'
  | 'samsung_tv'
  | 'lg_tv'
  | 'xbox'
  | 'android_tv'
  | 'tvos';

/** The realm document in the form that screens read. */
export interface RealmData {
  name: string;
  languages: RealmLanguage[];
  theme: RealmTheme;
  settings: RealmSettings;
  appSettings: Record<Platform, AppSettings>;
  authenticationProviders: AuthenticationProvider[];
  marketingProviders: MarketingProvider[];
  domains: string[];
  dynamicLinks: RealmDocument['dynamicLinks'];
  geoBlockedContentDisplayMode: RealmDocument['geoBlockedContentDisplayMode'];
  geoRestriction: RealmDocument['geoRestriction'];
}

export interface RealmTheme {
  colors: RealmColors;
  fonts: RealmFonts;
  images: RealmImages;
  positions: { navbar?: NavbarPositions };
}

interface RealmColors {
  primary: string;
  secondary: string;
  tertiary: string;
  background: string;
  splashBackground: string;
  epg: string;
}

export interface RealmFonts {
  primaryUrl: string;
  primaryName: string;
  secondaryUrl: string;
  secondaryName: string;
  secondaryBoldUrl: string;
  secondaryBoldName: string;
  tertiaryUrl: string;
  tertiaryName: string;
}

interface RealmImages {
  appIcon?: string;
  cardThumbnail?: string;
  posterThumbnail?: string;
  sectionThumbnail?: string;
  landingBackground?: string;
  landingBackgroundWeb?: string;
  largeLogo?: string;
  logo?: string;
  longLogoForm?: string;
  loader?: string;
  playlistThumbnail?: string;
  splashScreen?: string;
}

type CopiedSettings = Pick<
  RealmDocument,
  | 'showSponsorship'
  | 'sponsorLogo'
  | 'showWelcomeScreen'
  | 'vpnAllowed'
  | 'hasDvr'
  | 'hasVod'
  | 'hasLive'
  | 'requiresConfirmation'
  | 'hasPromoNotification'
  | 'guestsAllowed'
  | 'customizations'
  | 'fullGuestAccess'
  | 'allowGuestSchedule'
  | 'pinLoginEnabled'
  | 'vcidInjection'
  | 'partitionSettings'
  | 'optionalPartitionsStatus'
  | 'epgMatrix'
  | 'scheduleSection'
  | 'hideSpoilers'
  | 'signUpConsentType'
  | 'currentProgramPlaybackStatus'
  | 'epgDvrHoursLive'
  | 'epgPlaybackContentStatus'
>;

export interface RealmSettings extends CopiedSettings {
  allowSelfRegistration?: boolean;
  signUpWithConsent?: boolean;
  signUpWithCredentials?: boolean;
  withCookieBanner?: boolean;
  redirectOnSplashScreenUrl?: string;
  ios?: Record<string, string>;
  android?: Record<string, string>;
  web?: Record<string, string>;
  seasonalCalendar?: string;
  epgMatrixHeaderImage?: string;
  gamProductName?: string;
  gamNetworkId?: string;
  animateSplashScreen?: AvailabilityState;
  animateSplashScreenConfig?: string;
  videoAnalyticsKey?: string;
  apsTestMode?: string;
  vastVodURL?: string;
  vastLiveURL?: string;
  watermarkPosition?: string;
  watermarkUrl?: string;
}
