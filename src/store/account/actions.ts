import type { UserPreferences } from '../../api/account';
import { type ActionOf, createAction } from '../createAction';

export const AccountActionTypes = {
  FETCH_USER_PREFERENCES_REQUEST: '[Account] FETCH_USER_PREFERENCES_REQUEST',
  FETCH_USER_PREFERENCES_SUCCESS: '[Account] FETCH_USER_PREFERENCES_SUCCESS',
  FETCH_USER_PREFERENCES_FAILURE: '[Account] FETCH_USER_PREFERENCES_FAILURE',
} as const;

export const AccountActions = {
  fetchUserPreferencesRequest: () =>
    createAction(AccountActionTypes.FETCH_USER_PREFERENCES_REQUEST),
  fetchUserPreferencesSuccess: (preferences: Partial<UserPreferences>) =>
    createAction(AccountActionTypes.FETCH_USER_PREFERENCES_SUCCESS, preferences),
  fetchUserPreferencesFailure: () =>
    createAction(AccountActionTypes.FETCH_USER_PREFERENCES_FAILURE),
};
export type AccountAction = ActionOf<typeof AccountActions>;
