import { setupApp } from '@/testing/setupApp';
import { dispatchFetchUserPreferences } from '.';
import { updateAppLanguage } from './language/actions';
import { ProfileActions } from './profile/slice';
import { initialState } from './slices';

const PREFERENCES = '/user/preferences';
const french = { ...initialState.services.language, setLanguage: 'fr_FR' };

test.each([
  ['a language of the realm, in any region', 'en-GB', 'en_US', false],
  ['no language', '', 'fr_FR', false],
  ['a language that the realm does not have', 'ja-JP', 'fr_FR', true],
])(
  'after a sign-in, preferences with %s are stored, and select their language only if it is supported',
  async (_, language, expected, error) => {
    const app = await setupApp({ services: { language: french } });
    app.dispatch(ProfileActions.updateAlignmentPending());
    await app.backend.override('GET', PREFERENCES, { body: { language, hideSpoilers: true } });
    await dispatchFetchUserPreferences();
    await app.waitForRequests();

    const { data, ...flags } = app.state.account.userPreferences;
    expect(data).toMatchObject({ language, hideSpoilers: true, videoSocial: true });
    expect(flags).toEqual({ isFetching: false, error });
    expect(app.state.services.language.setLanguage).toBe(expected);
    expect(app.state.data.profile.languageAlignmentIsLoading).toBe(false);
  },
);

test.each([
  ['the language for the next launch', undefined, 'en-US'],
  ['no language if the user has chosen one meanwhile', 'es_ES', ''],
])('preferences that arrive while the app is in use only store %s', async (_, chosen, stored) => {
  const app = await setupApp({ services: { language: french } });
  const body = { language: 'en-US', hideSpoilers: true };
  await app.backend.override('GET', PREFERENCES, { body, delayMs: 100 });
  const fetching = dispatchFetchUserPreferences();
  if (chosen) app.dispatch(updateAppLanguage({ selectedLanguage: chosen }));
  await fetching;
  expect(app.state.services.language.setLanguage).toBe(chosen ?? 'fr_FR');
  const { data } = app.state.account.userPreferences;
  expect(data).toMatchObject({ language: stored, hideSpoilers: true });
});

test('preferences that cannot be fetched stay as they are', async () => {
  const app = await setupApp();
  const { data } = app.state.account.userPreferences;
  await app.backend.override('GET', PREFERENCES, { status: 500 });
  await dispatchFetchUserPreferences();
  expect(app.state.account.userPreferences).toEqual({ data, isFetching: false, error: true });
});
