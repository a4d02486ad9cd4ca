import { setupApp } from '@/testing/setupApp';
import { dispatchFetchUserPreferences } from '.';
import { initialState } from './slices';

const PREFERENCES = '/user/preferences';

test.each([
  ['a language of the realm, in any region', 'en-GB', 'en_US', false],
  ['no language', '', 'fr_FR', false],
  ['a language that the realm does not have', 'ja-JP', 'fr_FR', true],
])(
  'preferences with %s are stored, and select their language only if it is supported',
  async (_, language, expected, error) => {
    const french = { ...initialState.services.language, setLanguage: 'fr_FR' };
    const app = await setupApp({ services: { language: french } });
    await app.backend.override('GET', PREFERENCES, { body: { language, hideSpoilers: true } });
    await dispatchFetchUserPreferences();
    await app.waitForRequests();

    const { data, ...flags } = app.state.account.userPreferences;
    expect(data).toMatchObject({ language, hideSpoilers: true, videoSocial: true });
    expect(flags).toEqual({ isFetching: false, error });
    expect(app.state.services.language.setLanguage).toBe(expected);
  },
);

test('preferences that cannot be fetched stay as they are', async () => {
  const app = await setupApp();
  const { data } = app.state.account.userPreferences;
  await app.backend.override('GET', PREFERENCES, { status: 500 });
  await dispatchFetchUserPreferences();
  expect(app.state.account.userPreferences).toEqual({ data, isFetching: false, error: true });
});
