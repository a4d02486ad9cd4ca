import type { UserPreferences, UserProfile } from '@/api/account';

interface Fetching {
  isFetching: boolean;
  error: boolean;
}

export interface AccountState {
  deleteAccount: Fetching;
  /** After a log-out only the language is known, until the next answer. */
  userPreferences: Fetching & { data: Partial<UserPreferences> };
  userProfile: Fetching & { data: Partial<UserProfile> };
  pinLogin: Fetching;
}
