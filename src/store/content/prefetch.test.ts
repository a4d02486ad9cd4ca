import { LanguageActionTypes } from '@/store/language/actions';
import { setupApp } from '@/testing/setupApp';
import { ContentActions } from './actions';
import { prefetchSection } from './prefetch';
import { ContentSelectors } from './selectors';

type App = Awaited<ReturnType<typeof setupApp>>;

const home = { section: 'home', sectionProps: { resultPerPage: 12 } };

test.each<[string, number, { setUp?: (app: App) => unknown; before?: (app: App) => unknown }]>([
  ['serves the page that asks for the same', 1, {}],
  [
    'is of no use once it has failed',
    2,
    { setUp: app => app.backend.override('GET', '/content/home', { status: 503, times: 1 }) },
  ],
  [
    'is of no use in another language',
    2,
    {
      before: app =>
        app.dispatch({ type: LanguageActionTypes.UPDATE_LANGUAGE, setLanguage: 'fr_FR' }),
    },
  ],
])('what was asked for ahead %s', async (_, requests, { setUp, before }) => {
  const app = await setupApp();
  await setUp?.(app);
  prefetchSection(home);
  await app.waitForRequests();
  before?.(app);
  app.dispatch(ContentActions.fetchContentRequest(home));
  await app.waitForRequests();
  expect(ContentSelectors.getSection(app.state, 'home').bucketIds).not.toEqual([]);
  expect(await app.backend.requests()).toHaveLength(requests);

  // The next time, the page is refreshed.
  app.dispatch(ContentActions.fetchContentRequest(home));
  await app.waitForRequests();
  expect(await app.backend.requests()).toHaveLength(requests + 1);
});
