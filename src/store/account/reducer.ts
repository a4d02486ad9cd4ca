/*
 * Keeps the preferences and profile loaded so far, and a request status for each section. A
 * request marks its section as fetching, and the success or failure that follows settles it. Data
 * survives both: a successful payload is merged over it and a failure leaves it alone. Changes are
 * made on copies, so sections that an action does not concern keep their identity, except on a
 * reset.
 */
import type { UserPreferences, UserProfile } from '@/api/account';
import { type AccountAction, AccountActionTypes } from './actions';

/**
 * The reducer sets one of three pairs, idle, fetching or failed, so the two flags are never true
 * together.
 */
interface RequestState {
  isFetching: boolean;
  error: boolean;
}

export interface AccountState {
  deleteAccount: RequestState;
  /** After a log-out, only the language remains until the next sign-in. */
  userPreferences: RequestState & { data: Partial<UserPreferences> };
  userProfile: RequestState & { data: Partial<UserProfile> };
  pinLogin: RequestState;
}

/**
 * Several sections share this one object, which works because the reducer replaces sections and
 * never mutates them.
 */
const idle = { isFetching: false, error: false };

export const SECTION_INITIAL_STATE = { ...idle, data: {} };

export const INITIAL_STATE: AccountState = {
  deleteAccount: idle,
  userPreferences: {
    ...idle,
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

/**
 * Clearing `error` here removes an earlier failure as soon as a retry starts.
 */
const fetching = { isFetching: true, error: false };
const failed = { isFetching: false, error: true };

export function accountReducer(state = INITIAL_STATE, action: AccountAction): AccountState {
  const { userPreferences, userProfile } = state;
  switch (action.type) {
    case AccountActionTypes.FETCH_USER_PREFERENCES_REQUEST:
    // Loading and updating share one status, so it does not tell which of the two is running.
    case AccountActionTypes.UPDATE_USER_PREFERENCES_REQUEST:
      return { ...state, userPreferences: { ...userPreferences, ...fetching } };
    case AccountActionTypes.FETCH_USER_PREFERENCES_SUCCESS:
    case AccountActionTypes.UPDATE_USER_PREFERENCES_SUCCESS: {
      // The payload is spread last so that it wins: { hideSpoilers: false, subTitles: false } and
      // { hideSpoilers: true } give { hideSpoilers: true, subTitles: false }.
      const data = { ...userPreferences.data, ...action.payload };
      return { ...state, userPreferences: { data, ...idle } };
    }
    case AccountActionTypes.FETCH_USER_PREFERENCES_FAILURE:
    case AccountActionTypes.UPDATE_USER_PREFERENCES_FAILURE:
      return { ...state, userPreferences: { ...userPreferences, ...failed } };

    case AccountActionTypes.FETCH_USER_PROFILE_REQUEST:
      return { ...state, userProfile: { ...userProfile, ...fetching } };
    case AccountActionTypes.FETCH_USER_PROFILE_SUCCESS: {
      const data = { ...userProfile.data, ...action.payload };
      return { ...state, userProfile: { data, ...idle } };
    }
    case AccountActionTypes.FETCH_USER_PROFILE_FAILURE:
      return { ...state, userProfile: { ...userProfile, ...failed } };

    case AccountActionTypes.PIN_LOGIN_REQUEST:
      return { ...state, pinLogin: fetching };
    case AccountActionTypes.PIN_LOGIN_SUCCESS:
      return { ...state, pinLogin: idle };
    case AccountActionTypes.PIN_LOGIN_FAILURE:
      return { ...state, pinLogin: failed };

    case AccountActionTypes.DELETE_ACCOUNT_REQUEST:
      return { ...state, deleteAccount: fetching };
    case AccountActionTypes.DELETE_ACCOUNT_SUCCESS:
      return { ...state, deleteAccount: idle };
    case AccountActionTypes.DELETE_ACCOUNT_FAILURE:
      return { ...state, deleteAccount: failed };

    case AccountActionTypes.RESET: {
      const { language } = userPreferences.data;
      const data = { ...INITIAL_STATE.userPreferences.data, language };
      // The idle statuses matter too: the watchers end running requests on this same action, and
      // their sections would otherwise stay fetching.
      return { ...INITIAL_STATE, userPreferences: { ...idle, data } };
    }

    default:
      return state;
  }
}
