/*
 * Reads and changes a user's account: preferences, profile, parental control, TV sign-in and
 * deletion. Reads hand the pending response to parseBody with a schema and a label, while writes
 * return the client's result unparsed. The exported types are inferred from the same schemas, so a
 * field added to a schema also appears in its type. http() is called anew for each request, not
 * once when the module loads.
 */
import { http } from '@/services/dependencyManager';
import * as s from '@/utils/schema';
import type { ValueOf } from '@/utils/valueOf';
import { getApiUrl } from './endPoints';
import { parseBody } from './responseBody';

export const ParentalControlStatus = {
  RESTRICTED: 'RESTRICTED',
  NON_RESTRICTED: 'NON_RESTRICTED',
} as const;

export interface ParentalControl {
  /**
   * One of the values of the object above, so a status added there is accepted here too.
   */
  status: ValueOf<typeof ParentalControlStatus>;
}

/** An invalid preference is dropped, so the store keeps its previous value. */
export const userPreferencesSchema = s.object({
  hideSpoilers: s.optionalBoolean,
  /** A code such as "en-US", or empty for none. */
  language: s.optionalString,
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
export type UserPreferences = s.Infer<typeof userPreferencesSchema>;

/**
 * Shared by the two places where a profile can carry names: { firstName: 'Ann' } and { name: {
 * firstName: 'Ann' } } both fit userProfileSchema, so code that shows a name has to look in both.
 */
const names = {
  firstName: s.optionalString,
  lastName: s.optionalString,
  fullName: s.optionalString,
};

export const userProfileSchema = s.object({
  ...names,
  id: s.optionalString,
  contactEmail: s.optionalString,
  /** Some accounts carry the names here instead. */
  name: s.optional(s.object(names)),
});
export type UserProfile = s.Infer<typeof userProfileSchema>;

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

  // Takes no arguments and posts an empty string as the body.
  parentalControlForgottenPin: () => http().post(getApiUrl('v1', '/parental-control/pin'), ''),
};
