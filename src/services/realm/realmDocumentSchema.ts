import { processColor } from 'react-native';
import type {
  AppSettings,
  AuthenticationField,
  AuthenticationProvider,
  AvailabilityState,
  IPartitionStatus,
  MarketingProvider,
  RealmDocument,
  RealmDocumentSettings,
  RealmLanguage,
} from '@/config/realm';
import * as s from '@/utils/schema';

const optionalStrings = s.optional(s.array(s.string));
const optionalStringMap = s.optional(s.record(s.string));
const availability = s.optionalEnum<AvailabilityState>();
const booleanOrFalse = s.withDefault(s.boolean, false);

function isValidSetting([key, value]: [string, unknown]) {
  if (typeof value !== 'string') return key === 'WITH_COOKIE_BANNER' && typeof value === 'boolean';
  // A colour that cannot be parsed makes animated styles throw during render.
  return !key.endsWith('_COLOR') || processColor(value) != null;
}

/** Unknown keys are kept, because the theme set-up downloads every URL among the settings. */
const settings: s.Schema<RealmDocumentSettings> = s.map(s.anyObject, values =>
  Object.fromEntries(Object.entries(values).filter(isValidSetting)),
);

const language: s.Schema<RealmLanguage> = s.object({
  language: s.string,
  region: s.string,
  primaryFontUrl: s.optionalString,
  secondaryFontUrl: s.optionalString,
  tertiaryFontUrl: s.optionalString,
});

const authenticationField: s.Schema<AuthenticationField> = s.object({
  fieldName: s.openEnum<AuthenticationField['fieldName']>(),
  fieldType: s.openEnum<AuthenticationField['fieldType']>(),
  fieldLabel: s.stringOrEmpty,
  invalidMessageLabel: s.stringOrEmpty,
  isRequiredMessageLabel: s.stringOrEmpty,
  order: s.numberOrZero,
  required: booleanOrFalse,
  serverValidated: booleanOrFalse,
  regexValidation: s.optionalString,
});

const authenticationProvider: s.Schema<AuthenticationProvider> = s.object({
  name: s.openEnum<AuthenticationProvider['name']>(),
  order: s.numberOrZero,
  fields: s.arrayOrEmpty(authenticationField),
  clientId: s.optionalString,
  callbackUri: s.optionalString,
  logoUri: s.optionalString,
  openIdClientName: s.optionalString,
});

const marketingProvider: s.Schema<MarketingProvider> = s.object({
  provider: s.openEnum<MarketingProvider['provider']>(),
  id: s.numberOrZero,
  deviceType: s.openEnum<MarketingProvider['deviceType']>(),
  settings: s.withDefault(s.record(s.string), {}),
});

const appSettings: s.Schema<AppSettings> = s.object({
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
  enablePushNotifications: availability,
  enableAirplay: availability,
  kochavaGUID: s.optionalString,
} satisfies Record<keyof AppSettings, unknown>);

const cardTitleFont = s.object({ scale: s.optional(s.number), weight: s.optionalString });

/**
 * Only `realm` and `settings` are required: any other bad field is dropped on its own. The
 * `satisfies` clause makes a new field of `RealmDocument` fail to compile until it is checked here.
 */
export const realmDocumentSchema: s.Schema<RealmDocument> = s.object({
  realm: s.string,
  settings,
  realmLanguages: s.optional(s.array(language)),
  authenticationProviders: s.optional(s.array(authenticationProvider)),
  marketingProviders: s.optional(s.array(marketingProvider)),
  appSettings: s.optional(s.record(appSettings)),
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
  signUpConsentType: s.optionalEnum<RealmDocument['signUpConsentType']>(),
  requiresConfirmation: s.optionalBoolean,
  showWelcomeScreen: s.optionalBoolean,
  pinLoginEnabled: s.optionalBoolean,
  guestsAllowed: s.optionalBoolean,
  fullGuestAccess: s.optionalEnum<RealmDocument['fullGuestAccess']>(),
  allowGuestSchedule: s.optionalBoolean,
  vpnAllowed: s.optionalBoolean,
  geoBlockedContentDisplayMode: s.optionalEnum<RealmDocument['geoBlockedContentDisplayMode']>(),
  geoRestriction: s.optional(
    s.object({ geoRestrictionType: s.string, countries: s.arrayOrEmpty(s.string) }),
  ),

  hasLive: s.optionalBoolean,
  hasVod: s.optionalBoolean,
  hasDvr: s.optionalBoolean,
  hasPromoNotification: s.optionalBoolean,
  scheduleSection: availability,
  epgMatrix: availability,
  epgDvrHoursLive: s.optional(s.number),
  epgPlaybackContentStatus: availability,
  currentProgramPlaybackStatus: s.optionalEnum<RealmDocument['currentProgramPlaybackStatus']>(),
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
} satisfies Record<keyof RealmDocument, unknown>);
