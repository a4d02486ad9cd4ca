/*
 * Runs one suite of session tests against both sign-in generations, through a table that hides how
 * each signs in and where it keeps its session. A typical test launches the app under a guest
 * policy, signs in, and then forces a log-out, refresh, failure or restart. It compares what the
 * store, the device storage and `AuthenticationManager` say afterwards, since these must agree on
 * who is signed in. The scripted alert, storage and crash reporter are shared between tests, so
 * some tests empty or repair them.
 */
import { inspect } from 'node:util';
import { screen } from '@testing-library/react-native';
import { ContentSection } from '@/api/contentModel';
import type { AuthenticationProvider } from '@/config/realm';
import { Screens } from '@/config/screens';
import { alert } from '@/platform/alert/index.scripted';
import { crashReporter } from '@/platform/crashReporter/index.scripted';
import { secureStorage } from '@/platform/secureStorage/index.scripted';
import { storage } from '@/platform/storage/index.scripted';
import { Analytics } from '@/services/analytics';
import { http } from '@/services/dependencyManager';
import { NO_TOKENS, UserSegmentManager } from '@/services/session';
import { dispatchFetchUserPreferences, getStore } from '@/store';
import { AccountActions } from '@/store/account/actions';
import { Flows } from '@/store/authentication/enumerations';
import { ContentActions } from '@/store/content/actions';
import { FormSelectors } from '@/store/legacyForm/selectors';
import { SessionSelectors } from '@/store/session/legacySelectors';
import { generateXeoTokenSuccess } from '@/store/xeo/slice';
import { createTestStore } from '@/testing/createTestStore';
import { fillAuthFlow } from '@/testing/fillAuthFlow';
import { overrideRealm } from '@/testing/overrideRealm';
import { press, renderAuthScreens, type } from '@/testing/renderAuthScreens';
import { waitForRequests } from '@/testing/requests';
import { setupApp } from '@/testing/setupApp';
import { setupServices } from '@/testing/setupServices';
import { waitUntil } from '@/testing/waitUntil';
import { AuthenticationManager, auth, getSessionUser } from '.';
import { session as flowSession } from './flow';
import { LegacyAuthService } from './legacy';

const ROBIN = { id: 'robin@velk.example', secret: 'Robin-1234' };
const ID_PROVIDER: AuthenticationProvider = { name: 'ID', order: 0, fields: [] };

/**
 * Gives both generations one shape, so that a test body needs no branches. The registration paths
 * differ by a trailing slash, and the failing response in the secrets test has to be set on the
 * one in use.
 */
const generations = {
  flow: {
    enableNewAuthflow: 'ENABLED',
    loginScreen: { screen: Screens.NEW_LOGIN, passProps: { provider: ID_PROVIDER } },
    registration: { screen: Screens.NEW_REGISTER, passProps: { provider: ID_PROVIDER } },
    registrationPath: '/user',
    getSession: () => getStore().getState().authentication.session,
    // `login` takes no arguments and reads the credentials from the form state, so the form has to
    // be filled first.
    signIn({ id, secret } = ROBIN) {
      fillAuthFlow(Flows.LOGIN, { email: id, password: secret });
      return flowSession.login();
    },
  },
  legacy: {
    enableNewAuthflow: 'DISABLED',
    loginScreen: { screen: Screens.LOGIN },
    registration: { screen: Screens.REGISTER },
    registrationPath: '/user/',
    getSession: SessionSelectors.get,
    signIn: (credentials = ROBIN) => LegacyAuthService.authenticate(credentials),
  },
} as const;

type Guests = 'ALLOWED' | 'DISALLOWED';

beforeEach(() => {
  // Emptied in place, because the scripted module holds the same array. The expiry test compares
  // its whole content.
  alert.shown.length = 0;
});

describe.each(Object.entries(generations))('the %s session', (_, generation) => {
  const { enableNewAuthflow, getSession, signIn } = generation;
  // Sets the generation along with the guest policy, so a test that changes the policy midway
  // stays in its own generation.
  const setGuestAccess = (fullGuestAccess: Guests) =>
    overrideRealm({ fullGuestAccess, appSettings: { ANDROID: { enableNewAuthflow } } });

  // The realm must be set before `autoLogin`, which restores a session or checks a guest in
  // depending on the guest policy.
  async function launchWithGuestAccess(fullGuestAccess: Guests) {
    const app = await setupApp();
    await setGuestAccess(fullGuestAccess);
    await auth().autoLogin();
    return app;
  }

  test('goes from guest to member and back', async () => {
    await launchWithGuestAccess('ALLOWED');
    const guest = getSession().user;
    expect(guest).toMatchObject({ gue: 1 });
    await Analytics.init(false);
    let analyticsUser: string | undefined;
    // Added after `init`, so it records the users set from here on. The first guest is not among
    // them, and `analyticsUser` starts undefined.
    Analytics.manager?.services?.push({
      setUser({ id }) {
        analyticsUser = id;
      },
      unsetUser() {
        analyticsUser = undefined;
      },
    });

    await signIn();
    const { tokens, isGuest } = await AuthenticationManager.getState();
    // The manager adds the decoded token to the pair, but the session stores the bare pair, so the
    // two are split for the comparison.
    const { decodedAuthToken, ...pair } = tokens;
    expect(isGuest).toBe(false);
    // The stored token was still the guest's when this sign-in compared users, so the agreement
    // does not carry over to the member.
    expect(SessionSelectors.get().cookiePolicyAgreed).toBe(false);
    expect(getSession()).toMatchObject({
      tokens: pair,
      user: { sub: decodedAuthToken?.sub, apr: 'ID', rpd: {} },
    });
    expect(analyticsUser).toBe(decodedAuthToken?.sub);
    // Comparing the exact string also shows that the guest was not remembered as an account.
    expect(storage.entries.get('authenticatedAccounts')).toBe(JSON.stringify({ [ROBIN.id]: true }));

    // Signing in again without a log-out finds the same `sub` in the stored token, which counts as
    // the same user and keeps the agreement.
    await signIn();
    expect(SessionSelectors.get().cookiePolicyAgreed).toBe(true);

    await auth().logOut();
    expect(getSession()).toMatchObject({ isLoggingOut: false, user: { gue: 1 } });
    // The log-out has to check in a new guest: neither the first guest nor the member may come
    // back.
    expect([guest?.sub, decodedAuthToken?.sub]).not.toContain(getSession().user?.sub);
    expect(analyticsUser).toBe(getSession().user?.sub);
  });

  test('is empty after a log-out where guests are not allowed', async () => {
    await launchWithGuestAccess('DISALLOWED');
    await signIn();
    expect(getSessionUser()).toMatchObject({ apr: 'ID' });
    await auth().logOut();
    expect(await AuthenticationManager.getState()).toMatchObject({ isLoggedIn: false });
    expect(getSession()).toMatchObject({
      isLoggingOut: false,
      tokens: { authorisationToken: null, refreshToken: null },
    });
    expect(getSessionUser()).toBeUndefined();
    expect(crashReporter.user).toBeNull();
  });

  test.each(['ALLOWED', 'DISALLOWED'] as const)(
    "forgets the user's segments on log-out, with guests %s",
    async guests => {
      // Both policies matter, because `updateTokens` clears the segments only when it is given no
      // access token. Where guests are allowed, the log-out ends with a guest's token, and the
      // segments must still be gone.
      await launchWithGuestAccess(guests);
      await signIn();
      UserSegmentManager.setUserSegment('clb', ['home']);
      await auth().logOut();
      expect(UserSegmentManager.getUserSegments()).toEqual({});
    },
  );

  test('follows a token refresh', async () => {
    await launchWithGuestAccess('DISALLOWED');
    await signIn();
    const { tokens, user } = getSession();
    await http().refresh();
    // The store may receive the new pair after `refresh` resolves, so the test waits for the
    // refresh token to change there before comparing it with the storage.
    await waitUntil(() => getSession().tokens.refreshToken !== tokens.refreshToken);
    expect(await AuthenticationManager.getTokens()).toMatchObject(getSession().tokens);
    expect(getSession()).toMatchObject({ isLoggingOut: false, user: { sub: user?.sub } });
  });

  test("shows none of the guest's content, even if the preferences fail", async () => {
    const app = await launchWithGuestAccess('ALLOWED');
    app.dispatch(ContentActions.fetchContentRequest({ section: ContentSection.HOME }));
    await app.waitForRequests();
    const getRows = () => app.state.content.sections[ContentSection.HOME]?.bucketIds;
    // Rules out that the rows were an empty list from the start, in which case the last check
    // would prove nothing.
    expect(getRows()).not.toEqual([]);
    // With the preferences failing, the guest's rows must be cleared by the sign-in itself, not by
    // a successful load.
    await app.backend.override('GET', '/user/preferences', { status: 500 });
    await signIn();
    expect(getRows()).toEqual([]);
  });

  test('takes over only the language of a user who did not log out', async () => {
    const app = await launchWithGuestAccess('DISALLOWED');
    // Picks the full name, the measurement unit, the chat token and the language, in the order of
    // the expected arrays below.
    const pickStored = () => {
      const { account, services } = app.state;
      const { language, preferredMeasurementUnit: unit } = account.userPreferences.data;
      return [account.userProfile.data.fullName, unit, services.xeo.xeoToken, language];
    };
    await signIn();
    app.dispatch(AccountActions.fetchUserProfileSuccess({ fullName: 'Robin Vale' }));
    app.dispatch(
      AccountActions.fetchUserPreferencesSuccess({
        preferredMeasurementUnit: 'metric',
        language: 'es-ES',
      }),
    );
    app.dispatch(generateXeoTokenSuccess({ xeoToken: 'chat token' }));
    // The preferences cannot be loaded, so the values compared below are those the store kept or
    // reset, not fresh ones from the backend.
    await app.backend.override('GET', '/user/preferences', { status: 500 });
    await signIn();
    expect(pickStored()).toEqual(['Robin Vale', 'metric', 'chat token', 'es-ES']);

    // Another user signs in without a log-out between. The name, unit and chat token fall back to
    // undefined, "imperial" and null, while "es-ES" stays.
    await signIn({ id: 'sam@velk.example', secret: 'Sam-1234' });
    expect(pickStored()).toEqual([undefined, 'imperial', null, 'es-ES']);
  });

  test('is not replaced by a late guest check-in', async () => {
    const app = await launchWithGuestAccess('ALLOWED');
    const { tokens } = getSession();
    // The check-in answers after a second with the guest's own tokens, by which time the member
    // should have signed in.
    await app.backend.override('POST', '/login/guest/checkin', { delayMs: 1000, body: tokens });
    // Not awaited here, so that the sign-in overtakes it.
    const checkIn = auth().checkInGuest();
    await signIn();
    const member = getSession().user;
    await checkIn;
    // Offers the guest's access token once more. Its `sub` is not the member's, so it must be
    // ignored.
    await auth().updateAuthorisationToken(tokens.authorisationToken ?? '');
    // `toBe` compares identity, so even replacing the user with an equal copy would fail.
    expect(getSession().user).toBe(member);
    expect((await AuthenticationManager.getState()).isGuest).toBe(false);
  });

  test('takes no late response into the next session, and replays no request in it', async () => {
    const app = await launchWithGuestAccess('ALLOWED');
    await signIn();
    // Each override answers once. A replay of the PUT would therefore miss the 401 and could
    // succeed, which the check for "rejected" would notice.
    const late = { delayMs: 1500, times: 1 };
    const body = { downloadWifiOnly: true };
    await app.backend.override('GET', '/user/preferences', { ...late, body });
    await app.backend.override('PUT', '/user/preferences', { ...late, status: 401 });
    // Both requests start in the member's session and are still open when the log-out begins.
    // `allSettled` keeps the expected rejection from failing the test early.
    const requests = Promise.allSettled([
      dispatchFetchUserPreferences(),
      http().put('/user/preferences', body),
    ]);
    await auth().logOut();

    expect((await requests)[1].status).toBe('rejected');
    expect(app.state.account.userPreferences.data).not.toMatchObject(body);
  });

  test('restores nothing of the user after a kill between the steps of a log-out', async () => {
    const app = await launchWithGuestAccess('DISALLOWED');
    await signIn();
    app.dispatch(AccountActions.fetchUserProfileRequest());
    app.dispatch(generateXeoTokenSuccess({ xeoToken: 'chat token of robin' }));
    await app.waitForRequests();
    // Imitates a kill partway through a log-out: the stored tokens are gone, but the profile and
    // chat token have not been cleared.
    await AuthenticationManager.updateTokens({ tokens: NO_TOKENS, updateAsyncStorage: true });

    // A second store takes the place of the restarted app and starts from what the first one left
    // in storage.
    const { getState } = createTestStore();
    await waitForRequests();
    await auth().autoLogin();
    await waitForRequests();
    // Searches the new state and both storages, since a value missing from the state could still
    // return at a later start.
    const stored = [...storage.entries.values(), ...secureStorage.entries.values()];
    expect(JSON.stringify([getState(), stored])).not.toMatch(/Vale|of robin/);
  });

  test('signs in and out while storage writes fail, without a stuck loader', async () => {
    // Broken before the launch, so that the writes of the set-up, the sign-in and the log-out fail
    // alike. The session then has to live in the store alone.
    for (const device of [storage, secureStorage]) device.break();
    const app = await launchWithGuestAccess('DISALLOWED');
    await signIn();
    await app.waitForRequests();
    expect(getSessionUser()).toMatchObject({ apr: 'ID' });
    expect(app.state.data.profile.languageAlignmentIsLoading).toBe(false);

    await auth().logOut();
    expect(getSessionUser()).toBeUndefined();
    expect(app.state.data.profile.languageAlignmentIsLoading).toBeFalsy();
    for (const device of [storage, secureStorage]) {
      device.break(false);
      // The key does not matter: the removal waits for writes still pending, so that none of them
      // reaches the next test.
      await device.remove('flushes pending writes');
    }
  });

  test('survives a wrong password, which rejects only where guests are not allowed', async () => {
    await launchWithGuestAccess('ALLOWED');
    const guest = getSession().user;
    // Where guests are allowed this must resolve, since a rejection would end the test here. The
    // guest's session has to stay the very same object.
    await signIn({ ...ROBIN, secret: 'wrong' });
    expect(getSession().user).toBe(guest);
    await setGuestAccess('DISALLOWED');
    await expect(signIn({ ...ROBIN, secret: 'wrong' })).rejects.toMatchObject({ status: 404 });
  });

  test("ends once when the refresh fails, with one alert unless it was a guest's", async () => {
    const app = await launchWithGuestAccess('DISALLOWED');
    // Makes both stored tokens unusable, then starts several requests at once. Each of them can
    // run into the failed refresh, yet together they may cause one log-out and one alert.
    const expire = async () => {
      await secureStorage.set('refresh', 'used before');
      await secureStorage.set('authToken', `${await secureStorage.get('authToken')}.expired`);
      app.dispatch(ContentActions.favouriteContentRequest({ id: 1, type: 'VOD', favourite: true }));
      await Promise.allSettled([1, 2, 3].map(() => http().get('/user/preferences')));
      // A second report arrives during the log-out.
      AuthenticationManager.handleExpiredRefreshToken();
    };
    // The repeated round shows that a session which has ended does not silence the alert of the
    // next. In the last round the member's session gives way to a guest's, so `gue` is 1.
    for (const guests of ['DISALLOWED', 'DISALLOWED', 'ALLOWED'] as const) {
      await setGuestAccess(guests);
      await signIn();
      await expire();
      // The alert may appear while the log-out is still running, so both conditions are needed
      // before the user is read.
      await waitUntil(() => alert.shown.length > 0 && !getSession().isLoggingOut);
      expect(getSessionUser()?.gue).toBe(guests === 'ALLOWED' ? 1 : undefined);
      expect(alert.shown).toMatchObject([{ title: 'Your session has expired', cancelable: false }]);
      alert.press('OK');
    }
    // From here the expiring session is a guest's own. It has to be replaced by another guest
    // without an alert.
    const guest = getSessionUser()?.sub;
    await expire();
    // An undefined user is the gap between the sessions and the old `sub` means nothing has
    // happened yet, so the wait ends at a new guest.
    await waitUntil(() => ![undefined, guest].includes(getSessionUser()?.sub));
    await waitForRequests();
    expect(alert.shown).toEqual([]);
  });

  test('leaks no secret to logs, reports, URLs or plain storage, even on errors', async () => {
    const captured: unknown[] = [];
    const secrets = new Set<string>();
    const capture = (...args: unknown[]) => void captured.push(args);
    const app = await setupApp();
    jest.spyOn(Analytics, 'track').mockImplementation(capture);
    for (const method of ['log', 'info', 'warn', 'debug'] as const) {
      jest.spyOn(console, method).mockImplementation(capture);
    }
    // Records plain writes and still performs them. It calls the prototype's method, because
    // `storage.entries.set` is now this spy and would call itself without end.
    const plainWrite = jest.spyOn(storage.entries, 'set').mockImplementation((key, value) => {
      capture(key, value);
      return Map.prototype.set.call(storage.entries, key, value);
    });
    const secretWrite = jest
      .spyOn(secureStorage.entries, 'set')
      .mockImplementation((key, value) => {
        // Tokens may be in secure storage, so they are collected as secrets to search for, not as
        // captured output. Empty values are left out, because any text contains the empty string
        // and the final check would fail.
        if ((key === 'authToken' || key === 'refresh') && value) secrets.add(value);
        return Map.prototype.set.call(secureStorage.entries, key, value);
      });

    const submitPassword = async (password: string) => {
      type('FORM_PASSWORD', password);
      await press('SUBMIT_BUTTON');
    };

    // An error response that repeats the password, so code that logs or reports response bodies
    // would reveal it. It answers one request, and the next gets the normal response.
    const echo = { status: 500, body: { status: 500, secret: ROBIN.secret }, times: 1 };

    await overrideRealm({
      appSettings: { ANDROID: { enableNewAuthflow } },
      authenticationProviders: [ID_PROVIDER],
      fullGuestAccess: 'ALLOWED',
      signupWithConsent: false,
    });
    await auth().autoLogin();
    await renderAuthScreens(generation.registration);
    type('FORM_EMAIL', ROBIN.id);
    type('FORM_PASSWORD', ROBIN.secret);
    type('FORM_PASSWORDCONFIRM', ROBIN.secret);
    await app.backend.override('POST', generation.registrationPath, echo);
    await press('SUBMIT_BUTTON');
    // Proves that the failed registration reached the error tracking, one of the places where the
    // echoed password could end up.
    expect(captured).toContainEqual(['signup.form.error', expect.anything()]);
    screen.unmount();

    await renderAuthScreens(generation.loginScreen);
    type('FORM_EMAIL', ROBIN.id);
    await submitPassword('Mistyped-1234');
    await app.backend.override('POST', '/login', echo);
    // The first of these two submissions receives the echoing error, and the second one signs in.
    await submitPassword(ROBIN.secret);
    await submitPassword(ROBIN.secret);
    await screen.findByRole('button', { name: /^(Submit|Login)$/ });
    screen.unmount();
    await http().refresh();
    await http().put('/user/preferences', { hideSpoilers: true });
    app.dispatch(AccountActions.fetchUserPreferencesRequest());
    await app.waitForRequests();
    await secureStorage.set('refresh', 'Used-before');
    // The refused refresh is captured as well, so the error object is searched for secrets like
    // the rest. The used token was collected when it was stored.
    await http().refresh().catch(capture);
    await auth().logOut();
    await app.waitForRequests();
    plainWrite.mockRestore();
    secretWrite.mockRestore();
    jest.restoreAllMocks();

    // Bodies are left out, because a sign-in request has to carry the password. Paths and queries
    // must not.
    const urls = (await app.backend.requests()).map(({ path, query }) => ({ path, query }));
    const getFormState = () => [app.state.authentication.flows, FormSelectors.getForm(app.state)];
    const { reports, breadcrumbs, tags, user } = crashReporter;
    // The null limits matter: by default `inspect` shortens deep objects, long arrays and long
    // strings, and a secret could go unseen in the part left out.
    const everything = inspect(
      [captured, await app.backend.logs(), getFormState(), urls, reports, breadcrumbs, tags, user],
      {
        depth: null,
        maxArrayLength: null,
        maxStringLength: null,
      },
    );
    // These checks show that storage writes, tracking and tokens were really recorded. Otherwise
    // the search below would pass on an empty record.
    expect(everything).toContain('reduxPersist:services');
    expect(everything).toContain('login.success');
    expect(secrets.size).toBeGreaterThan(8);
    for (const secret of [...secrets, ROBIN.secret, 'Mistyped-1234']) {
      expect(everything.includes(secret)).toBe(false);
    }
    // The errors were provoked on purpose, so their reports are removed from the shared array.
    reports.length = 0;
  });

  test('is consistent after a restart, whichever write the app was killed at', async () => {
    // One copy of the secure storage for each write during the sign-in and the log-out, which is
    // what a kill right after that write would leave.
    const snapshots: Map<string, string>[] = [];
    // The complete token pairs of the first guest, the member and the guest after the log-out, at
    // indexes 0, 1 and 2.
    const pairs: (string | undefined)[][] = [];
    const keepPair = () =>
      pairs.push([secureStorage.entries.get('authToken'), secureStorage.entries.get('refresh')]);

    await launchWithGuestAccess('ALLOWED');
    keepPair();
    const { entries } = secureStorage;
    const write = jest.spyOn(entries, 'set').mockImplementation((key, value) => {
      // The value is stored before the copy is made, so that each snapshot includes the write that
      // produced it.
      Map.prototype.set.call(entries, key, value);
      snapshots.push(new Map(entries));
      return entries;
    });
    await signIn();
    keepPair();
    await auth().logOut();
    keepPair();
    // Must come before the loop, because refilling `entries` through the spy would add snapshots
    // to the array being walked.
    write.mockRestore();

    for (const snapshot of snapshots) {
      entries.clear();
      for (const [key, value] of snapshot) entries.set(key, value);
      // A new store and new services stand for the restart, so nothing held in memory hides what
      // the snapshot contains.
      createTestStore();
      await setupServices();
      await waitForRequests();
      await setGuestAccess('ALLOWED');
      await auth().autoLogin();

      const { tokens, isLoggedIn } = await AuthenticationManager.getState();
      // Finds which session a token came from. A member's access token beside the first guest's
      // refresh token would give 1 and 0, and fail. `writeTokens` avoids that by blanking the
      // refresh token first. Such an incomplete pair is discarded and a new guest checked in,
      // whose tokens are both unknown here, so -1 equals -1.
      const findPair = (token: string | null) =>
        pairs.findIndex(pair => pair.includes(token ?? ''));
      expect(isLoggedIn).toBe(true);
      expect(findPair(tokens.authorisationToken)).toBe(findPair(tokens.refreshToken));
      expect(getSession()).toMatchObject({
        isLoggingOut: false,
        user: { sub: tokens.decodedAuthToken?.sub },
      });
    }
  }, 60_000);
});
