import { http } from '@/services/dependencyManager';
import type { ValueOf } from '@/utils/valueOf';
import { getApiUrl } from './endPoints';
import { getBody } from './responseBody';

export interface UserPreferences {
  hideSpoilers: boolean;
  /** As in "en-US"; empty for none. */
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
  /** Where some accounts carry the names instead. */
  name?: Names;
}

export const ParentalControlStatus = {
  RESTRICTED: 'RESTRICTED',
  NON_RESTRICTED: 'NON_RESTRICTED',
} as const;

export interface ParentalControl {
  status: ValueOf<typeof ParentalControlStatus>;
}

export const AccountApi = {
  deleteAccount: () => http().delete(getApiUrl('v4', '/user')),

  getUserPreferences: () => http().get<UserPreferences>('/user/preferences'),

  /** Changes the given members and leaves the others. */
  updateUserPreferences: (preferences: Partial<UserPreferences>) =>
    http().put('/user/preferences', preferences),

  getUserProfile: () => getBody(http().get<UserProfile>('/user/profile')),

  /** Signs in the TV that shows this code. */
  pinLogin: (request: { pin: string }) => http().post('/token/alt/pin/redeem', request),

  updateParentalControl: (request: ParentalControl) =>
    http().post(getApiUrl('v1', '/parental-control'), request),

  parentalControlForgottenPin: () => http().post(getApiUrl('v1', '/parental-control/pin'), ''),
};
