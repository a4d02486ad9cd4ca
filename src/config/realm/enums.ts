/*
 * Defines the fixed strings of the realm document, each set as a constant object and a union type
 * of the same name. A type-only import gets the union and costs nothing at run time, while a
 * normal import also gets the object. Because the members are plain string literals, data such as
 * `epgMatrix: 'ENABLED'` fits the types without a conversion; without `as const` the unions would
 * widen to string.
 */
import type { ValueOf } from '@/utils/valueOf';

/**
 * Both values are non-empty strings and therefore truthy, so a flag has to be compared with a
 * member, not tested by itself.
 */
export const AvailabilityState = { ENABLED: 'ENABLED', DISABLED: 'DISABLED' } as const;
export type AvailabilityState = ValueOf<typeof AvailabilityState>;

export const GuestAccessType = { ALLOWED: 'ALLOWED', DISALLOWED: 'DISALLOWED' } as const;
export type GuestAccessType = ValueOf<typeof GuestAccessType>;

export const IPartitionStatus = {
  PARTITIONED: 'PARTITIONED',
  NOT_PARTITIONED: 'NOT_PARTITIONED',
} as const;
export type IPartitionStatus = ValueOf<typeof IPartitionStatus>;

export const CurrentProgrammePlaybackStatus = {
  DISABLED: 'DISABLED',
  RESTART: 'RESTART',
  SKIP_TO_LIVE: 'SKIP_TO_LIVE',
} as const;
export type CurrentProgrammePlaybackStatus = ValueOf<typeof CurrentProgrammePlaybackStatus>;

export const SignUpConsentType = { POPUP: 'POPUP', INLINE: 'INLINE', NONE: 'NONE' } as const;
export type SignUpConsentType = ValueOf<typeof SignUpConsentType>;

/**
 * Keys and values differ for APPLE ('APPLE_ID') and OPEN_ID ('OPENID_CONNECT'), so data has to be
 * matched against the values.
 */
export const AuthenticationProviderNames = {
  ADOBE: 'ADOBE',
  APPLE: 'APPLE_ID',
  FACEBOOK: 'FACEBOOK',
  GOOGLE: 'GOOGLE',
  ID: 'ID',
  RUSK: 'RUSK',
  QIRO: 'QIRO',
  VARNEL: 'VARNEL',
  OPEN_ID: 'OPENID_CONNECT',
} as const;
export type AuthenticationProviderNames = ValueOf<typeof AuthenticationProviderNames>;

export const FieldNames = {
  ADDRESS: 'address',
  BIRTH_DATE: 'birthDate',
  DATE: 'date',
  FIRST_NAME: 'firstName',
  FULL_NAME: 'fullName',
  GENDER: 'gender',
  LAST_NAME: 'lastName',
  PHONE_NUMBER: 'phoneNumber',
  EMAIL: 'email',
} as const;
export type FieldNames = ValueOf<typeof FieldNames>;

export const FieldTypes = {
  ADDRESS: 'ADDRESS',
  DATE: 'DATE',
  EMAIL: 'EMAIL',
  GENDER: 'GENDER',
  PASSWORD: 'PASSWORD',
  TEXT: 'TEXT',
} as const;
export type FieldTypes = ValueOf<typeof FieldTypes>;

export const APP_SETTINGS_NAMESPACE = {
  IOS: 'IOS',
  TVOS: 'TVOS',
  ANDROID: 'ANDROID',
  ANDROID_TV: 'ANDROID_TV',
  FIRE_TV: 'FIRE_TV',
  CHROMECAST: 'CHROMECAST',
  WEB: 'WEB',
  LG_TV: 'LG_TV',
  SAMSUNG_TV: 'SAMSUNG_TV',
  XBOX: 'XBOX',
} as const;
export type APP_SETTINGS_NAMESPACE = ValueOf<typeof APP_SETTINGS_NAMESPACE>;

export const NavbarPositions = {
  RIGHT: 'RIGHT',
  LEFT: 'LEFT',
  TOP: 'TOP',
  BOTTOM: 'BOTTOM',
  HAMBURGER: 'HAMBURGER',
  TOP_LEFT: 'TOP_LEFT',
} as const;
export type NavbarPositions = ValueOf<typeof NavbarPositions>;

export const DeviceTypes = { WEB: 'WEB', IOS: 'IOS', ANDROID: 'ANDROID' } as const;
export type DeviceTypes = ValueOf<typeof DeviceTypes>;

/**
 * CATCH_MEDIA has the value 'CATCHMEDIA', without the underscore.
 */
export const MarketingProviderTypes = {
  ADOBE: 'ADOBE',
  CATCH_MEDIA: 'CATCHMEDIA',
  MIXPANEL: 'MIXPANEL',
  GOOGLE: 'GOOGLE',
} as const;
export type MarketingProviderTypes = ValueOf<typeof MarketingProviderTypes>;
