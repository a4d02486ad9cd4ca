/*
 * Tests the store as a whole: what a log-out leaves of the state, and how watchers are started and
 * kept independent of each other. Each test sets up an app, dispatches actions and then checks the
 * state, the crash reports or the calls of a mock.
 */
import { crashReporter } from '@/platform/crashReporter/index.scripted';
import { setupApp } from '@/testing/setupApp';
import { AuthenticationActions } from './authentication/actions';
import { onEvery } from './effects';
import { SessionActions } from './session/slice';
import { initialState } from './slices';
import { startWatchers } from './store';
import { TextActions, TextActionTypes } from './text/slice';
import { watchers } from './watchers';

const tokens = { authorisationToken: 'access', refreshToken: 'renewal' };
const noTokens = { authorisationToken: null, refreshToken: null };
const loggingOut = { isLoggingOut: true, tokens: noTokens };

// The last column lists what is special about each session afterwards. A classic log-out leaves
// the tokens of the flow-based session alone, while a flow-based one also resets the classic
// session.
test.each([
  ['classic', SessionActions.logout(), { classic: loggingOut, flowBased: { tokens } }],
  ['flow-based', AuthenticationActions.logout(), { classic: {}, flowBased: loggingOut }],
])('a %s log-out keeps only settings, language and sign-in forms', async (_, logOut, sessions) => {
  const { authentication, data, services } = initialState;
  // Fills slices that survive a log-out, such as `lab` and `partitions`, as well as slices that
  // are reset, such as `misc` and `text`.
  const app = await setupApp({
    account: { userProfile: { data: { id: '7' }, isFetching: false, error: false } },
    authentication: { session: { ...authentication.session, tokens } },
    data: { connectionState: { isOffline: true, network: {} } },
    lab: { enableMiniPlayer: true },
    misc: { selectedCountry: 'NZ' },
    partitions: { isFetching: true },
    services: { session: { ...services.session, tokens } },
    text: { translations: { en_US: { imprint: 'Velk Ltd.' } } },
  });
  const before = app.state;
  app.dispatch(logOut);

  const { userPreferences } = initialState.account;
  // Starts from the initial state and names the exceptions, so a slice that is kept by mistake
  // fails the test.
  expect(app.state).toEqual({
    ...initialState,
    account: {
      ...initialState.account,
      userPreferences: { ...userPreferences, data: { language: '' } },
    },
    authentication: {
      ...before.authentication,
      session: { ...before.authentication.session, ...sessions.flowBased },
    },
    data: {
      ...data,
      environment: before.data.environment,
      form: before.data.form,
      profile: { dependencyManagerIsLoading: true },
    },
    lab: before.lab,
    partitions: before.partitions,
    services: {
      ...services,
      language: before.services.language,
      session: { ...services.session, ...sessions.classic },
    },
  });
});

test('a watcher that throws leaves the others running', async () => {
  const failure = new Error('This domain is broken');
  // Placed first, so that it fails before the other watchers are started.
  watchers.unshift(function* () {
    yield 'any effect';
    throw failure;
  });
  const app = await setupApp();
  app.dispatch(TextActions.fetchRequest(['cookieBannerText']));
  await app.waitForRequests();

  // The text arrives only if the text watcher runs in spite of the failure.
  expect(app.state.text.translations.en_US).toHaveProperty('cookieBannerText');
  expect(crashReporter.reports).toContainEqual({ error: failure });
});

test('a lazy watcher starts once, on the current store and on every later one', async () => {
  const worker = jest.fn();
  function* watcher() {
    yield onEvery(TextActionTypes.FETCH_FAILURE, worker);
  }
  const app = await setupApp();
  startWatchers(watcher);
  // The second call must change nothing, or one action would reach the worker twice.
  startWatchers(watcher);
  app.dispatch(TextActions.fetchFailure());
  expect(worker).toHaveBeenCalledTimes(1);

  // The new store starts the watcher by itself, so the count goes from 1 to 2 without another
  // `startWatchers`.
  (await setupApp()).dispatch(TextActions.fetchFailure());
  expect(worker).toHaveBeenCalledTimes(2);
});
