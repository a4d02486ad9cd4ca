import { http } from '@/services/dependencyManager';
import * as s from '@/utils/schema';
import type { ValueOf } from '@/utils/valueOf';
import { getApiUrl } from './endPoints';
import { parseBody } from './responseBody';

export interface UserPreferences {
  hideSpoilers: boolean;
  /** A code such as "en-US", or empty for none. */
  language: string;
  newsletterSubscription: boolean;
  notificationEmail: boolean;
  notificationLive: boolean;
  notificationPush: boolean;
  preferredMeasurementUnit: string;
  subTitleLanguage: string;
  subTitles: boolean;
  videoMobileData: boolean;
  videoSocial: boolean;
  downloadPreferredQuality?: 'HIGH' | 'MEDIUM' | 'LOW';
  downloadPreferredLanguage?: string;
  downloadWifiOnly?: boolean;
}

interface Names {
  firstName?: string;
  lastName?: string;
  fullName?: string;
}

export interface UserProfile extends Names {
  id: string;
  contactEmail: string;
  /** Some accounts carry the names here instead. */
  name?: Names;
}

export const ParentalControlStatus = {
  RESTRICTED: 'RESTRICTED',
  NON_RESTRICTED: 'NON_RESTRICTED',
} as const;

export interface ParentalControl {
  status: ValueOf<typeof ParentalControlStatus>;
}

/** An invalid preference is dropped, so the store keeps its previous value. */
export const userPreferencesSchema: s.Schema<Partial<UserPreferences>> = s.object({
  hideSpoilers: s.optionalBoolean,
  language: s.withDefault(s.string, ''),
  newsletterSubscription: s.optionalBoolean,
  notificationEmail: s.optionalBoolean,
  notificationLive: s.optionalBoolean,
  notificationPush: s.optionalBoolean,
  preferredMeasurementUnit: s.optionalString,
  subTitleLanguage: s.optionalString,
  subTitles: s.optionalBoolean,
  videoMobileData: s.optionalBoolean,
  videoSocial: s.optionalBoolean,
  downloadPreferredQuality: s.optional(s.oneOf(['HIGH', 'MEDIUM', 'LOW'])),
  downloadPreferredLanguage: s.optionalString,
  downloadWifiOnly: s.optionalBoolean,
});

const names = {
  firstName: s.optionalString,
  lastName: s.optionalString,
  fullName: s.optionalString,
};

export const userProfileSchema: s.Schema<Partial<UserProfile>> = s.object({
  ...names,
  id: s.optionalString,
  contactEmail: s.optionalString,
  name: s.optional(s.object(names)),
});

export const AccountApi = {
  deleteAccount: () => http().delete(getApiUrl('v4', '/user')),

  getUserPreferences: () =>
    parseBody(userPreferencesSchema, http().get('/user/preferences'), 'preferences'),

  /** Updates only the given fields. */
  updateUserPreferences: (preferences: Partial<UserPreferences>) =>
    http().put('/user/preferences', preferences),

  getUserProfile: () => parseBody(userProfileSchema, http().get('/user/profile'), 'profile'),

  /** Signs in the TV that shows this code. */
  pinLogin: (request: { pin: string }) => http().post('/token/alt/pin/redeem', request),

  updateParentalControl: (request: ParentalControl) =>
    http().post(getApiUrl('v1', '/parental-control'), request),

  parentalControlForgottenPin: () => http().post(getApiUrl('v1', '/parental-control/pin'), ''),
};
