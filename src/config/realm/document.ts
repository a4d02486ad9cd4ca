/*
 * Checks the configuration that the backend serves for a realm and gives it its types. Small
 * schemas for languages, sign-in and marketing providers and app settings are nested in
 * `realmDocumentSchema`, and the exported types are inferred from the schemas, so a field is added
 * in one place. `settings` is the exception: its interface is handwritten, and its entries are
 * filtered one by one through `isValidSetting`. The enums are imported as types only, so the enum
 * schemas get no list of members to compare a value with.
 */
import { processColor } from 'react-native';
import * as s from '@/utils/schema';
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

/** Values are strings: colours as "#rrggbb", flags as "true" or "false", files as URLs. */
export interface RealmDocumentSettings {
  /**
   * The `_COLOR` ending matters: `isValidSetting` chooses the values to parse by it, so a colour
   * under a key with another ending would be kept unparsed.
   */
  PRIMARY_COLOR?: string;
  SECONDARY_COLOR?: string;
  TERTIARY_COLOR?: string;
  BG_COLOR?: string;
  SPLASH_BACKGROUND_COLOR?: string;
  SPLASH_BG_COLOR?: string;
  EPG_COLOR?: string;

  PRIMARY_FONT_URL?: string;
  SECONDARY_FONT_URL?: string;
  /**
   * Holds a URL like its neighbours, although the key does not end in `_URL`: `fontSettings` fills
   * it from the bold font.
   */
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

  /**
   * The union holds at compile time only. `isValidSetting` accepts any string for this key, so an
   * unknown position can still arrive here.
   */
  NAVBAR_POSITION?: NavbarPositions;
  /**
   * The one key whose boolean survives `isValidSetting`, so a reader has to handle `true` as well
   * as "true".
   */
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

const optionalStrings = s.optional(s.array(s.string));
const optionalStringMap = s.optional(s.record(s.string));
const availability = s.optionalEnum<AvailabilityState>();
/**
 * Absent becomes false, so the inferred type has no undefined, unlike the fields that use
 * `s.optionalBoolean`.
 */
const booleanOrFalse = s.withDefault(s.boolean, false);

/**
 * Decides for one entry, so a bad value costs only its own key. PRIMARY_COLOR "#ff0000" stays,
 * PRIMARY_COLOR "reddish" goes, and LOGO 5 goes because it is not a string. The comparison with
 * null is deliberate in effect: `processColor` returns 0 for "transparent", which a truthiness
 * test would reject.
 */
function isValidSetting([key, value]: [string, unknown]) {
  if (typeof value !== 'string') return key === 'WITH_COOKIE_BANNER' && typeof value === 'boolean';
  // A colour that cannot be parsed makes animated styles throw during render.
  return !key.endsWith('_COLOR') || processColor(value) != null;
}

/** Unknown keys are kept, because the theme set-up downloads every URL among the settings. */
const settings: s.Schema<RealmDocumentSettings> = s.map(s.anyObject, values =>
  Object.fromEntries(Object.entries(values).filter(isValidSetting)),
);

/**
 * `realmLanguage` builds the same shape for built-in realms. It sets the primary and secondary
 * font URLs for Arabic only, so readers need a fallback when they are absent.
 */
const language = s.object({
  language: s.string,
  region: s.string,
  primaryFontUrl: s.optionalString,
  secondaryFontUrl: s.optionalString,
  tertiaryFontUrl: s.optionalString,
});

/** A field of a provider's sign-up form. Its label keys go through `getServerLabel`. */
const authenticationField = s.object({
  fieldName: s.openEnum<FieldNames>(),
  fieldType: s.openEnum<FieldTypes>(),
  fieldLabel: s.stringOrEmpty,
  invalidMessageLabel: s.optionalString,
  isRequiredMessageLabel: s.optionalString,
  order: s.numberOrZero,
  required: booleanOrFalse,
  serverValidated: booleanOrFalse,
  regexValidation: s.optionalString,
});

/**
 * `order` and `fields` have defaults, so providers can be sorted and their fields looped over
 * without checks; providers without an order tie at 0.
 */
const authenticationProvider = s.object({
  name: s.openEnum<AuthenticationProviderNames>(),
  order: s.numberOrZero,
  fields: s.arrayOrEmpty(authenticationField),
  clientId: s.optionalString,
  callbackUri: s.optionalString,
  logoUri: s.optionalString,
  openIdClientName: s.optionalString,
});

/**
 * An `id` of 0 can also mean that none was sent. `settings` is always a map, but a key looked up
 * in it may be missing.
 */
const marketingProvider = s.object({
  provider: s.openEnum<MarketingProviderTypes>(),
  id: s.numberOrZero,
  deviceType: s.openEnum<DeviceTypes>(),
  settings: s.withDefault<Record<string, string>>(s.record(s.string), {}),
});

/**
 * The settings of one platform; the document keys them by `APP_SETTINGS_NAMESPACE`. A flag has
 * three states, enabled, disabled and absent, so where absent counts as enabled the test has to be
 * against 'DISABLED'.
 */
const appSettings = s.object({
  supportedVersion: s.optionalString,
  id: s.optionalString,
  appleId: s.optionalString,
  displayName: s.optionalString,
  deepLinkUrlPrefix: s.optionalString,
  enableNewAuthflow: availability,
  enableOneTrust: availability,
  oneTrustDomainId: s.optionalString,
  oneTrustSourceURL: s.optionalString,
  oneTrustAnalyticsConsentId: s.optionalString,
  /** Absent counts as enabled, as for AirPlay. */
  enablePushNotifications: availability,
  enableAirplay: availability,
  kochavaGUID: s.optionalString,
});

const cardTitleFont = s.object({ scale: s.optionalNumber, weight: s.optionalString });

/**
 * The configuration of one realm, as the backend serves it. Only the fields that this app reads are
 * listed. Only `realm` and `settings` are required: any other bad field is dropped on its own.
 */
export const realmDocumentSchema = s.object({
  realm: s.string,
  settings,
  /** The first one is the realm's default. */
  realmLanguages: s.optional(s.array(language)),
  authenticationProviders: s.optional(s.array(authenticationProvider)),
  marketingProviders: s.optional(s.array(marketingProvider)),
  appSettings: s.optional<Partial<Record<APP_SETTINGS_NAMESPACE, AppSettings>>>(
    s.record(appSettings),
  ),
  /** Host names; the first one serves the realm's web app. */
  domains: optionalStrings,
  dynamicLinks: s.optional(
    s.object({ createLinkDomain: s.string, supportedLinkDomains: optionalStrings }),
  ),
  customizations: s.optional(
    s.object({ fonts: s.optional(s.object({ cardTitle: s.optional(cardTitleFont) })) }),
  ),

  allowSelfregistration: s.optionalBoolean,
  signupWithConsent: s.optionalBoolean,
  signupWithCredentials: s.optionalBoolean,
  signUpConsentType: s.optionalEnum<SignUpConsentType>(),
  requiresConfirmation: s.optionalBoolean,
  showWelcomeScreen: s.optionalBoolean,
  pinLoginEnabled: s.optionalBoolean,
  guestsAllowed: s.optionalBoolean,
  fullGuestAccess: s.optionalEnum<GuestAccessType>(),
  allowGuestSchedule: s.optionalBoolean,
  vpnAllowed: s.optionalBoolean,
  geoBlockedContentDisplayMode: s.optionalEnum<'SHOW' | 'HIDE'>(),
  geoRestriction: s.optional(
    s.object({ geoRestrictionType: s.string, countries: s.arrayOrEmpty(s.string) }),
  ),

  hasLive: s.optionalBoolean,
  hasVod: s.optionalBoolean,
  hasDvr: s.optionalBoolean,
  hasPromoNotification: s.optionalBoolean,
  scheduleSection: availability,
  epgMatrix: availability,
  epgDvrHoursLive: s.optionalNumber,
  epgPlaybackContentStatus: availability,
  currentProgramPlaybackStatus: s.optionalEnum<CurrentProgrammePlaybackStatus>(),
  watchlistsEnabled: s.optionalBoolean,
  vcidInjection: availability,
  hideSpoilers: availability,
  optionalPartitionsStatus: availability,
  partitionSettings: s.optional(
    s.object({ status: s.openEnum<IPartitionStatus>(), partitionSearchFacets: optionalStrings }),
  ),

  showSponsorship: s.optionalBoolean,
  sponsorLogo: s.optionalString,
  iosSettings: optionalStringMap,
  androidSettings: optionalStringMap,
  webSettings: optionalStringMap,
});

/**
 * `settings` has the handwritten type here, so an unknown key that was kept exists at run time but
 * is invisible to the compiler.
 */
export type RealmDocument = s.Infer<typeof realmDocumentSchema>;
export type RealmLanguage = s.Infer<typeof language>;
export type AuthenticationProvider = s.Infer<typeof authenticationProvider>;
/**
 * The defaults apply only when the schema parses a value; a field written by hand, as in
 * `signUpFields`, has to state `required` and `serverValidated` itself.
 */
export type AuthenticationField = s.Infer<typeof authenticationField>;
export type MarketingProvider = s.Infer<typeof marketingProvider>;
/**
 * `realmDocumentSchema` uses this type, so it has to come from `appSettings` alone; deriving it
 * from `RealmDocument` would make the two circular.
 */
export type AppSettings = s.Infer<typeof appSettings>;
