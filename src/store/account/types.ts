import type { UserPreferences, UserProfile } from '@/api/account';

interface RequestState {
  isFetching: boolean;
  error: boolean;
}

export interface AccountState {
  deleteAccount: RequestState;
  /** After a log-out, only the language remains until the next fetch. */
  userPreferences: RequestState & { data: Partial<UserPreferences> };
  userProfile: RequestState & { data: Partial<UserProfile> };
  pinLogin: RequestState;
}
