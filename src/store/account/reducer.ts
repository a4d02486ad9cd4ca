import { type AccountAction, AccountActionTypes } from './actions';
import type { AccountState } from './types';

const idle = { isFetching: false, error: false };

export const SECTION_INITIAL_STATE = { data: {}, ...idle };

export const INITIAL_STATE: AccountState = {
  deleteAccount: idle,
  userPreferences: {
    ...SECTION_INITIAL_STATE,
    data: {
      hideSpoilers: false,
      language: '',
      newsletterSubscription: true,
      notificationEmail: false,
      notificationLive: false,
      notificationPush: false,
      preferredMeasurementUnit: 'imperial',
      subTitleLanguage: '',
      subTitles: false,
      videoMobileData: false,
      videoSocial: true,
    },
  },
  userProfile: SECTION_INITIAL_STATE,
  pinLogin: idle,
};

export function accountReducer(state = INITIAL_STATE, action: AccountAction): AccountState {
  const { userPreferences } = state;
  switch (action.type) {
    case AccountActionTypes.FETCH_USER_PREFERENCES_REQUEST:
      return { ...state, userPreferences: { ...userPreferences, isFetching: true, error: false } };
    case AccountActionTypes.FETCH_USER_PREFERENCES_SUCCESS: {
      const data = { ...userPreferences.data, ...action.payload };
      return { ...state, userPreferences: { data, ...idle } };
    }
    case AccountActionTypes.FETCH_USER_PREFERENCES_FAILURE:
      return { ...state, userPreferences: { ...userPreferences, isFetching: false, error: true } };
    default:
      return state;
  }
}
