/*
 * Defines the action types and creators that drive the account slice, with the type strings as the
 * key shared by the reducer and the watchers. Apart from the reset, actions come in threes: a
 * request carries the input, and a success or failure reports how it ended. Callbacks travel
 * inside the request's payload, and the worker takes them out before it sends the rest to the API.
 */
import type { ParentalControl, UserPreferences, UserProfile } from '@/api/account';
import { type ActionOf, createAction } from '@/store/createAction';

/**
 * The `as const` keeps each string as a literal type, which lets the reducer's switch narrow the
 * payload. The prefix keeps the strings apart from those of other slices.
 */
export const AccountActionTypes = {
  DELETE_ACCOUNT_REQUEST: '[Account] DELETE_ACCOUNT_REQUEST',
  DELETE_ACCOUNT_SUCCESS: '[Account] DELETE_ACCOUNT_SUCCESS',
  DELETE_ACCOUNT_FAILURE: '[Account] DELETE_ACCOUNT_FAILURE',
  FETCH_USER_PREFERENCES_REQUEST: '[Account] FETCH_USER_PREFERENCES_REQUEST',
  FETCH_USER_PREFERENCES_SUCCESS: '[Account] FETCH_USER_PREFERENCES_SUCCESS',
  FETCH_USER_PREFERENCES_FAILURE: '[Account] FETCH_USER_PREFERENCES_FAILURE',
  UPDATE_USER_PREFERENCES_REQUEST: '[Account] UPDATE_USER_PREFERENCES_REQUEST',
  UPDATE_USER_PREFERENCES_SUCCESS: '[Account] UPDATE_USER_PREFERENCES_SUCCESS',
  UPDATE_USER_PREFERENCES_FAILURE: '[Account] UPDATE_USER_PREFERENCES_FAILURE',
  FETCH_USER_PROFILE_REQUEST: '[Account] FETCH_USER_PROFILE_REQUEST',
  FETCH_USER_PROFILE_SUCCESS: '[Account] FETCH_USER_PROFILE_SUCCESS',
  FETCH_USER_PROFILE_FAILURE: '[Account] FETCH_USER_PROFILE_FAILURE',
  PIN_LOGIN_REQUEST: '[Account] PIN_LOGIN_REQUEST',
  PIN_LOGIN_SUCCESS: '[Account] PIN_LOGIN_SUCCESS',
  PIN_LOGIN_FAILURE: '[Account] PIN_LOGIN_FAILURE',
  UPDATE_PARENTAL_CONTROL_REQUEST: '[Account] UPDATE_PARENTAL_CONTROL_REQUEST',
  UPDATE_PARENTAL_CONTROL_SUCCESS: '[Account] UPDATE_PARENTAL_CONTROL_SUCCESS',
  UPDATE_PARENTAL_CONTROL_FAILURE: '[Account] UPDATE_PARENTAL_CONTROL_FAILURE',
  PARENTAL_CONTROL_FORGOTTEN_PIN_REQUEST: '[Account] PARENTAL_CONTROL_FORGOTTEN_PIN_REQUEST',
  PARENTAL_CONTROL_FORGOTTEN_PIN_SUCCESS: '[Account] PARENTAL_CONTROL_FORGOTTEN_PIN_SUCCESS',
  PARENTAL_CONTROL_FORGOTTEN_PIN_FAILURE: '[Account] PARENTAL_CONTROL_FORGOTTEN_PIN_FAILURE',
  RESET: '[Account] RESET',
} as const;

/**
 * Runs after the success or failure action has been put, so it can already read the settled state.
 */
type Callback = (succeeded: boolean) => void;
/**
 * Also receives the caught error, so the caller can tell failures apart, such as status 404 for a
 * PIN that was already used.
 */
type PinCallback = (succeeded: boolean, error?: unknown) => void;

export const AccountActions = {
  /** For the next user, who keeps the language. */
  reset: () => createAction(AccountActionTypes.RESET),

  // The default lets callers pass nothing while the payload stays an object, which the worker
  // destructures.
  deleteAccountRequest: (request: { callback?: Callback } = {}) =>
    createAction(AccountActionTypes.DELETE_ACCOUNT_REQUEST, request),
  deleteAccountSuccess: () => createAction(AccountActionTypes.DELETE_ACCOUNT_SUCCESS),
  deleteAccountFailure: () => createAction(AccountActionTypes.DELETE_ACCOUNT_FAILURE),

  fetchUserPreferencesRequest: () =>
    createAction(AccountActionTypes.FETCH_USER_PREFERENCES_REQUEST),
  // May hold just some of the preferences: the reducer merges them, so an absent key keeps its
  // value.
  fetchUserPreferencesSuccess: (preferences: Partial<UserPreferences>) =>
    createAction(AccountActionTypes.FETCH_USER_PREFERENCES_SUCCESS, preferences),
  fetchUserPreferencesFailure: () =>
    createAction(AccountActionTypes.FETCH_USER_PREFERENCES_FAILURE),

  // Preferences and callback share one flat object: { hideSpoilers: true, callback } is sent to
  // the API as { hideSpoilers: true }. A new field that is not a preference would have to be split
  // off in the worker too.
  updateUserPreferencesRequest: (request: Partial<UserPreferences> & { callback?: Callback }) =>
    createAction(AccountActionTypes.UPDATE_USER_PREFERENCES_REQUEST, request),
  // The worker passes the preferences that were sent, not the server's answer.
  updateUserPreferencesSuccess: (preferences: Partial<UserPreferences>) =>
    createAction(AccountActionTypes.UPDATE_USER_PREFERENCES_SUCCESS, preferences),
  updateUserPreferencesFailure: () =>
    createAction(AccountActionTypes.UPDATE_USER_PREFERENCES_FAILURE),

  fetchUserProfileRequest: () => createAction(AccountActionTypes.FETCH_USER_PROFILE_REQUEST),
  fetchUserProfileSuccess: (profile: Partial<UserProfile>) =>
    createAction(AccountActionTypes.FETCH_USER_PROFILE_SUCCESS, profile),
  fetchUserProfileFailure: () => createAction(AccountActionTypes.FETCH_USER_PROFILE_FAILURE),

  // The callback is required, because the worker calls it without checking that it exists.
  pinLoginRequest: (request: { pin: string; callback: PinCallback }) =>
    createAction(AccountActionTypes.PIN_LOGIN_REQUEST, request),
  // Carries nothing, as the slice records the status of the login but not the PIN.
  pinLoginSuccess: () => createAction(AccountActionTypes.PIN_LOGIN_SUCCESS),
  pinLoginFailure: () => createAction(AccountActionTypes.PIN_LOGIN_FAILURE),

  // On success the worker also changes `par` of the session user, before it runs the callback.
  updateParentalControlRequest: (request: ParentalControl & { callback: Callback }) =>
    createAction(AccountActionTypes.UPDATE_PARENTAL_CONTROL_REQUEST, request),
  updateParentalControlSuccess: () =>
    createAction(AccountActionTypes.UPDATE_PARENTAL_CONTROL_SUCCESS),
  updateParentalControlFailure: () =>
    createAction(AccountActionTypes.UPDATE_PARENTAL_CONTROL_FAILURE),

  parentalControlForgottenPinRequest: () =>
    createAction(AccountActionTypes.PARENTAL_CONTROL_FORGOTTEN_PIN_REQUEST),
  parentalControlForgottenPinSuccess: () =>
    createAction(AccountActionTypes.PARENTAL_CONTROL_FORGOTTEN_PIN_SUCCESS),
  parentalControlForgottenPinFailure: () =>
    createAction(AccountActionTypes.PARENTAL_CONTROL_FORGOTTEN_PIN_FAILURE),
};
/**
 * Derived from the creators, so one added above joins the type without a further edit.
 */
export type AccountAction = ActionOf<typeof AccountActions>;
