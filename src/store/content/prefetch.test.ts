/*
 * Checks when a prefetched section replaces a real request, by counting the requests for the home
 * section. Each case prefetches, optionally changes something, then fetches: one request means
 * that the prefetched response was used, two that it was not. A further fetch has to add exactly
 * one request.
 */
import { AuthenticationApi } from '@/api/authentication';
import { AuthenticationManager } from '@/auth';
import { LanguageActionTypes } from '@/store/language/actions';
import { setupApp } from '@/testing/setupApp';
import { ContentActions } from './actions';
import { prefetchSection } from './prefetch';
import { ContentSelectors } from './selectors';

type App = Awaited<ReturnType<typeof setupApp>>;

/**
 * Prefetch and fetch use the same properties, so a mismatch can only come from the case itself.
 */
const home = { section: 'home', sectionProps: { resultPerPage: 12 } };

async function signIn() {
  const tokens = await AuthenticationApi.login({ id: 'robin@velk.example', secret: 'Robin-1234' });
  // The tokens also go to async storage, because the prefetch reads the user's identity from
  // there.
  await AuthenticationManager.updateTokens({ tokens, updateAsyncStorage: true });
}

/**
 * Filters by path, so that requests such as the login are not counted.
 */
const countHomeRequests = async (app: App) =>
  (await app.backend.requests()).filter(({ path }) => path === '/content/home').length;

// `setUp` runs before the prefetch and `before` runs between the prefetch and the fetch.
test.each<[string, number, { setUp?: (app: App) => unknown; before?: (app: App) => unknown }]>([
  ['is used for the same request', 1, {}],
  [
    'is not used after it has failed',
    2,
    { setUp: app => app.backend.override('GET', '/content/home', { status: 503, times: 1 }) },
  ],
  [
    'is not used in another language',
    2,
    {
      before: app =>
        app.dispatch({ type: LanguageActionTypes.UPDATE_LANGUAGE, setLanguage: 'fr_FR' }),
    },
  ],
  ['is not used for another user', 2, { before: signIn }],
])('a prefetched section %s', async (_, requests, { setUp, before }) => {
  const app = await setupApp();
  await setUp?.(app);
  prefetchSection(home);
  // Lets the prefetch finish first, so that in the failing case it uses up the single 503
  // response.
  await app.waitForRequests();
  await before?.(app);
  app.dispatch(ContentActions.fetchContentRequest(home));
  await app.waitForRequests();
  // Whichever response was used, the section must have content.
  expect(ContentSelectors.getSection(app.state, 'home').bucketIds).not.toEqual([]);
  expect(await countHomeRequests(app)).toBe(requests);

  // A prefetched response is used only once.
  app.dispatch(ContentActions.fetchContentRequest(home));
  await app.waitForRequests();
  expect(await countHomeRequests(app)).toBe(requests + 1);
});
