import { http } from '../services/dependencyManager';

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

export const AccountApi = {
  getUserPreferences: () => http().get<UserPreferences>('/user/preferences'),
};
