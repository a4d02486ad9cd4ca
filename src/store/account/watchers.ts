/*
 * Runs the account's API calls in answer to request actions. accountSagas ties each request type
 * to a worker through onUserRequest, which ends the worker on RESET, so a late answer cannot reach
 * the next user's state. A worker calls the API, puts the success or failure action and then runs
 * the callback, if there is one. Errors from the API are caught in the worker and become failure
 * actions.
 */
import { call, put, select } from 'typed-redux-saga';
import { AccountApi, type ParentalControl, ParentalControlStatus } from '@/api/account';
import { AuthenticationActions } from '@/store/authentication/actions';
import { onEvery, until } from '@/store/effects';
import type { RootState } from '@/store/slices';
import { AccountActions, AccountActionTypes } from './actions';

/** Also ends the request when another user signs in, because that needs no log-out. */
const onUserRequest: typeof onEvery = (type, worker) =>
  onEvery(type, until(AccountActionTypes.RESET, worker));

export function* accountSagas() {
  const Types = AccountActionTypes;
  yield onUserRequest(Types.DELETE_ACCOUNT_REQUEST, handleDeleteAccountRequest);
  yield onUserRequest(Types.UPDATE_USER_PREFERENCES_REQUEST, handleUpdateUserPreferencesRequest);
  yield onUserRequest(Types.FETCH_USER_PROFILE_REQUEST, handleFetchUserProfileRequest);
  yield onUserRequest(Types.PIN_LOGIN_REQUEST, handlePinLoginRequest);
  yield onUserRequest(Types.UPDATE_PARENTAL_CONTROL_REQUEST, handleUpdateParentalControlRequest);
  yield onUserRequest(
    Types.PARENTAL_CONTROL_FORGOTTEN_PIN_REQUEST,
    handleParentalControlForgottenPinRequest,
  );
}

/** Returns whether the request succeeded. */
function* tryRequest<Args extends unknown[]>(
  request: (...args: Args) => Promise<unknown>,
  ...args: Args
) {
  try {
    // Both the answer and the error are discarded, which is why the profile and PIN workers,
    // needing one or the other, have their own try blocks.
    yield* call(request, ...args);
    return true;
  } catch {
    // redux-saga skips catch blocks when it cancels a saga, so a cancelled request is not reported
    // here as failed.
    return false;
  }
}

function* handleDeleteAccountRequest({
  payload: { callback },
}: ReturnType<typeof AccountActions.deleteAccountRequest>) {
  const isDeleted = yield* tryRequest(AccountApi.deleteAccount);
  yield* put(
    isDeleted ? AccountActions.deleteAccountSuccess() : AccountActions.deleteAccountFailure(),
  );
  callback?.(isDeleted);
}

function* handleUpdateUserPreferencesRequest({
  payload: { callback, ...preferences },
}: ReturnType<typeof AccountActions.updateUserPreferencesRequest>) {
  // The callback has been split off, so just the changed fields are sent, and the same fields are
  // stored on success.
  const isUpdated = yield* tryRequest(AccountApi.updateUserPreferences, preferences);
  yield* put(
    isUpdated
      ? AccountActions.updateUserPreferencesSuccess(preferences)
      : AccountActions.updateUserPreferencesFailure(),
  );
  callback?.(isUpdated);
}

function* handleFetchUserProfileRequest() {
  try {
    // The inner yield* finishes first, so the action is put once the profile has arrived.
    yield* put(AccountActions.fetchUserProfileSuccess(yield* call(AccountApi.getUserProfile)));
  } catch {
    yield* put(AccountActions.fetchUserProfileFailure());
  }
}

function* handlePinLoginRequest({
  payload: { callback, ...request },
}: ReturnType<typeof AccountActions.pinLoginRequest>) {
  try {
    yield* call(AccountApi.pinLogin, request);
  } catch (error) {
    yield* put(AccountActions.pinLoginFailure());
    callback(false, error);
    return;
  }
  // Stands outside the try block, so an error thrown by the callback is not mistaken for a failed
  // login.
  yield* put(AccountActions.pinLoginSuccess());
  callback(true);
}

function* handleUpdateParentalControlRequest({
  payload: { callback, ...request },
}: ReturnType<typeof AccountActions.updateParentalControlRequest>) {
  const isUpdated = yield* tryRequest(AccountApi.updateParentalControl, request);
  // Has to come before the callback, which may read `par` at once. After a failure the user keeps
  // the old value.
  if (isUpdated) yield* restrictSessionUser(request);
  yield* put(
    isUpdated
      ? AccountActions.updateParentalControlSuccess()
      : AccountActions.updateParentalControlFailure(),
  );
  callback(isUpdated);
}

/** Updates the user now, because the token has the new claim only after its next refresh. */
function* restrictSessionUser({ status }: ParentalControl) {
  // Importing AuthenticationSelectors would pull the country table into the first bundle.
  const user = yield* select((state: RootState) => state.authentication.session.user);
  // RESTRICTED gives 1, and any other status gives 0.
  const par = status === ParentalControlStatus.RESTRICTED ? 1 : 0;
  if (user) yield* put(AuthenticationActions.updateSession({ user: { ...user, par } }));
}

function* handleParentalControlForgottenPinRequest() {
  // Takes nothing from the action and reports the outcome through the success or failure action
  // alone.
  const isSent = yield* tryRequest(AccountApi.parentalControlForgottenPin);
  yield* put(
    isSent
      ? AccountActions.parentalControlForgottenPinSuccess()
      : AccountActions.parentalControlForgottenPinFailure(),
  );
}
