import type {
  APP_SETTINGS_NAMESPACE,
  AuthenticationProviderNames,
  AvailabilityState,
  CurrentProgrammePlaybackStatus,
  DeviceTypes,
  FieldNames,
  FieldTypes,
  GuestAccessType,
  IPartitionStatus,
  MarketingProviderTypes,
  NavbarPositions,
  SignUpConsentType,
} from './enums';

/**
 * The configuration of one realm, as the backend serves it. Only the fields that this app reads are
 * listed.
 */
export interface RealmDocument {
  realm: string;
  settings: RealmDocumentSettings;
  /** The first one is the realm's default. */
  realmLanguages?: RealmLanguage[];
  authenticationProviders?: AuthenticationProvider[];
  marketingProviders?: MarketingProvider[];
  appSettings?: Partial<Record<APP_SETTINGS_NAMESPACE, AppSettings>>;
  /** Host names; the first one serves the realm's web app. */
  domains?: string[];
  dynamicLinks?: { createLinkDomain: string; supportedLinkDomains?: string[] };
  customizations?: RealmCustomizations;

  allowSelfregistration?: boolean;
  signupWithConsent?: boolean;
  signupWithCredentials?: boolean;
  signUpConsentType?: SignUpConsentType;
  requiresConfirmation?: boolean;
  showWelcomeScreen?: boolean;
  pinLoginEnabled?: boolean;
  guestsAllowed?: boolean;
  fullGuestAccess?: GuestAccessType;
  allowGuestSchedule?: boolean;
  vpnAllowed?: boolean;
  geoBlockedContentDisplayMode?: 'SHOW' | 'HIDE';
  geoRestriction?: { geoRestrictionType: string; countries: string[] };

  hasLive?: boolean;
  hasVod?: boolean;
  hasDvr?: boolean;
  hasPromoNotification?: boolean;
  scheduleSection?: AvailabilityState;
  epgMatrix?: AvailabilityState;
  epgDvrHoursLive?: number;
  epgPlaybackContentStatus?: AvailabilityState;
  currentProgramPlaybackStatus?: CurrentProgrammePlaybackStatus;
  watchlistsEnabled?: boolean;
  vcidInjection?: AvailabilityState;
  hideSpoilers?: AvailabilityState;
  optionalPartitionsStatus?: AvailabilityState;
  partitionSettings?: PartitionSettings;

  showSponsorship?: boolean;
  sponsorLogo?: string;
  iosSettings?: Record<string, string>;
  androidSettings?: Record<string, string>;
  webSettings?: Record<string, string>;
}

/** Values are strings: colours as "#rrggbb", flags as "true" or "false", files as URLs. */
export interface RealmDocumentSettings {
  PRIMARY_COLOR?: string;
  SECONDARY_COLOR?: string;
  TERTIARY_COLOR?: string;
  BG_COLOR?: string;
  SPLASH_BACKGROUND_COLOR?: string;
  SPLASH_BG_COLOR?: string;
  EPG_COLOR?: string;

  PRIMARY_FONT_URL?: string;
  SECONDARY_FONT_URL?: string;
  SECONDARY_FONT_BOLD?: string;
  TERTIARY_FONT_URL?: string;

  APP_ICON?: string;
  CARD_THUMBNAIL?: string;
  POSTER_THUMBNAIL?: string;
  SECTION_THUMBNAIL?: string;
  PLAYLIST_THUMBNAIL?: string;
  LANDING_BG?: string;
  LANDING_BG_WEB?: string;
  LARGE_LOGO?: string;
  LOGO?: string;
  LOGO_LONG_FORM?: string;
  LOADER?: string;
  SPLASH_SCREEN?: string;
  SPONSORSHIP_LOGO?: string;

  NAVBAR_POSITION?: NavbarPositions;
  WITH_COOKIE_BANNER?: string | boolean;
  ANIMATE_SPLASH_SCREEN?: AvailabilityState;
  ANIMATE_SPLASH_SCREEN_CONFIG?: string;
  REDICRECT_ON_SPLASH_SCREEN_URL?: string;
  WATERMARK_POSITION?: string;
  WATERMARK_URL?: string;
  CSAI_VOD_VAST_URL?: string;
  CSAI_LIVE_VAST_URL?: string;
  GAM_NETWORK_ID?: string;
  GAM_PRODUCT_NAME?: string;
  APS_TEST_MODE?: string;
  VIDEO_ANALYTICS_KEY?: string;
  LUMO?: AvailabilityState;
  SEASONAL_CALENDAR?: string;
  EPG_MATRIX_HEADER_IMAGE?: string;
}

export interface RealmLanguage {
  language: string;
  region: string;
  primaryFontUrl?: string;
  secondaryFontUrl?: string;
  tertiaryFontUrl?: string;
}

export interface AuthenticationProvider {
  name: AuthenticationProviderNames;
  order: number;
  fields: AuthenticationField[];
  clientId?: string;
  callbackUri?: string;
  logoUri?: string;
  openIdClientName?: string;
}

/** A field of a provider's sign-up form. Its label keys go through `getServerLabel`. */
export interface AuthenticationField {
  fieldName: FieldNames;
  fieldType: FieldTypes;
  fieldLabel: string;
  invalidMessageLabel: string;
  isRequiredMessageLabel: string;
  order: number;
  required: boolean;
  serverValidated: boolean;
  regexValidation?: string;
}

export interface MarketingProvider {
  provider: MarketingProviderTypes;
  id: number;
  deviceType: DeviceTypes;
  settings: Record<string, string>;
}

export interface AppSettings {
  supportedVersion?: string;
  id?: string;
  appleId?: string;
  displayName?: string;
  deepLinkUrlPrefix?: string;
  enableNewAuthflow?: AvailabilityState;
  enableOneTrust?: AvailabilityState;
  oneTrustDomainId?: string;
  oneTrustSourceURL?: string;
  oneTrustAnalyticsConsentId?: string;
  /** Absent counts as enabled, as for AirPlay. */
  enablePushNotifications?: AvailabilityState;
  enableAirplay?: AvailabilityState;
  kochavaGUID?: string;
}

interface PartitionSettings {
  status: IPartitionStatus;
  partitionSearchFacets?: string[];
}

interface RealmCustomizations {
  fonts?: { cardTitle?: { scale?: number; weight?: string } };
}
