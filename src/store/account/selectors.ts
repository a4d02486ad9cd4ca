/*
 * Reads the account slice from the root state; the make functions return the same shared selectors
 * on each call and create nothing new.
 */
import type { RootState } from '@/store/slices';

const getState = (state: RootState) => state.account;
const getUserPreferencesState = (state: RootState) => getState(state).userPreferences;
const getUserProfileState = (state: RootState) => getState(state).userProfile;

export const AccountSelectors = {
  getState,
  getUserPreferencesState,
  getUserProfileState,

  makeGetState: () => getState,
  makeGetUserPreferencesState: () => getUserPreferencesState,
  makeGetUserProfileState: () => getUserProfileState,
};
