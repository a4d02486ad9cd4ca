/*
 * Runs the account slice against a test backend: a test signs in an app, dispatches a request
 * action, and compares the state before and after waitForRequests with the three statuses below.
 * Failures come from overriding a route with status 500, or from the backend's own answer, as for
 * a PIN used twice. Callbacks are mocks, so the order and arguments of their calls can be checked
 * as well.
 */
import { AuthenticationApi } from '@/api/authentication';
import { AuthenticationSelectors } from '@/store/authentication/selectors';
import { setupSignedInApp } from '@/testing/setupSignedInApp';
import { AccountActions } from './actions';

const IDLE = { isFetching: false, error: false };
const FETCHING = { isFetching: true, error: false };
const FAILED = { isFetching: false, error: true };

test('a changed preference is sent on its own, and kept as it was sent', async () => {
  const app = await setupSignedInApp();
  const { data } = app.state.account.userPreferences;
  // The answer names subTitles, which was not sent. The state expected below takes over
  // hideSpoilers alone, so the answer's body must be ignored.
  await app.backend.override('PUT', '/user/preferences', { body: { subTitles: true }, times: 1 });
  const callback = jest.fn();

  app.dispatch(AccountActions.updateUserPreferencesRequest({ hideSpoilers: true, callback }));
  // The data is still the old one while the request runs, because a change is merged only on
  // success.
  expect(app.state.account.userPreferences).toEqual({ data, ...FETCHING });
  await app.waitForRequests();
  expect(app.state.account.userPreferences).toEqual({
    data: { ...data, hideSpoilers: true },
    ...IDLE,
  });
  expect(callback.mock.calls).toEqual([[true]]);
  expect(await app.backend.requests()).toMatchObject([{ body: { hideSpoilers: true } }]);

  await app.backend.override('PUT', '/user/preferences', { status: 500 });
  app.dispatch(AccountActions.updateUserPreferencesRequest({ hideSpoilers: false, callback }));
  await app.waitForRequests();
  // The failed update leaves the last accepted value, true, and not the false that was just sent.
  expect(app.state.account.userPreferences).toEqual({
    data: { ...data, hideSpoilers: true },
    ...FAILED,
  });
  expect(callback).toHaveBeenLastCalledWith(false);
});

test('a fetched profile is merged into the previous one', async () => {
  const app = await setupSignedInApp();
  app.dispatch(AccountActions.fetchUserProfileRequest());
  await app.waitForRequests();
  expect(app.state.account.userProfile).toMatchObject({
    data: { contactEmail: 'robin@velk.example', fullName: 'Robin Vale' },
    ...IDLE,
  });

  await app.backend.override('GET', '/user/profile', { body: { fullName: 'R. Vale' }, times: 1 });
  app.dispatch(AccountActions.fetchUserProfileRequest());
  await app.waitForRequests();
  // The second answer has no contactEmail, so the address can only come from the profile loaded
  // before.
  expect(app.state.account.userProfile.data).toMatchObject({
    contactEmail: 'robin@velk.example',
    fullName: 'R. Vale',
  });

  await app.backend.override('GET', '/user/profile', { status: 500 });
  app.dispatch(AccountActions.fetchUserProfileRequest());
  await app.waitForRequests();
  expect(app.state.account.userProfile).toMatchObject({ data: { fullName: 'R. Vale' }, ...FAILED });
});

test.each([
  ['a profile', AccountActions.fetchUserProfileRequest()],
  ['a changed preference', AccountActions.updateUserPreferencesRequest({ hideSpoilers: true })],
])('%s that arrives after another user has signed in is dropped', async (_, request) => {
  const app = await setupSignedInApp();
  app.dispatch(request);
  app.dispatch(AccountActions.reset());
  // Taken after the reset and compared with toBe, so even an equal copy of the state, written by a
  // late answer, would fail the test.
  const { account } = app.state;
  await app.waitForRequests();
  expect(app.state.account).toBe(account);
});

test('a TV PIN can be redeemed only once', async () => {
  const app = await setupSignedInApp();
  const callback = jest.fn();
  // The expected end states in order: the first use of the PIN ends idle, the second fails.
  for (const pinLogin of [IDLE, FAILED]) {
    app.dispatch(AccountActions.pinLoginRequest({ pin: '123456', callback }));
    expect(app.state.account.pinLogin).toEqual(FETCHING);
    await app.waitForRequests();
    expect(app.state.account.pinLogin).toEqual(pinLogin);
  }
  expect(callback.mock.calls).toMatchObject([[true], [false, { status: 404 }]]);
});

test('a deleted account can no longer sign in', async () => {
  const app = await setupSignedInApp();
  const callback = jest.fn();
  // The failure applies to the first deletion only, so the second gets the backend's usual answer.
  await app.backend.override('DELETE', '/user', { status: 500, times: 1 });
  for (const deleteAccount of [FAILED, IDLE]) {
    app.dispatch(AccountActions.deleteAccountRequest({ callback }));
    // On the second pass this also shows that a new request clears the error left by the first.
    expect(app.state.account.deleteAccount).toEqual(FETCHING);
    await app.waitForRequests();
    expect(app.state.account.deleteAccount).toEqual(deleteAccount);
  }
  expect(callback.mock.calls).toEqual([[false], [true]]);
  const credentials = { id: 'robin@velk.example', secret: 'Robin-1234' };
  await expect(AuthenticationApi.login(credentials)).rejects.toMatchObject({ status: 404 });
});

test.each([
  ['RESTRICTED', 1],
  ['NON_RESTRICTED', 0],
] as const)('setting parental control to %s updates the session user', async (status, par) => {
  const app = await setupSignedInApp();
  const getPar = () => AuthenticationSelectors.getSessionUser(app.state)?.par;
  // The mock reads `par` at the moment it is called, so the test fails if the callback runs before
  // the session user is updated.
  const callback = jest.fn(getPar);
  app.dispatch(AccountActions.updateParentalControlRequest({ status, callback }));
  await app.waitForRequests();
  expect(callback).toHaveReturnedWith(par);
});
