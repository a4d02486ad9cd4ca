import { setTimeout as wait } from 'node:timers/promises';
import { waitFor } from '@testing-library/react-native';
import { getSearch, type SearchHit } from '@/api/search';
import { getStore, startWatchers } from '@/store';
import { ContentActions } from '@/store/content/actions';
import { SessionActionTypes } from '@/store/session/slice';
import { initialState } from '@/store/slices';
import { setupApp } from '@/testing/setupApp';
import { SearchActions } from './actions';
import { SearchTransformer } from './results';
import { SearchSelectors } from './selectors';
import { searchSagas } from './watchers';

startWatchers(searchSagas);

const INDEX = '/1/indexes/*/queries';
const film = (id: number): SearchHit => ({ id, type: 'VOD', title: `Film ${id}` });
const hitsResponse = (page: number, ...ids: number[]) => ({
  body: { results: [{ hits: ids.map(film), page, nbPages: 2 }] },
  times: 1,
});

/** The search client does not use `fetch`, so `waitForRequests` cannot track it. */
const waitForSearch = () =>
  waitFor(() =>
    expect(getStore().getState().search).toMatchObject({
      isFetching: false,
      isFetchingNext: false,
    }),
  );

test('each filter has its own result list', async () => {
  const app = await setupApp();
  const filters = [
    { label: 'videos', content: 'type:VOD' },
    { label: 'events', content: 'type:LIVE' },
  ];
  app.dispatch(SearchActions.fetchSearchRequest({ query: '', filters, locale: 'en-US' }));
  expect(app.state.search.isFetching).toBe(true);
  await waitForSearch();

  const [videos, events] = SearchSelectors.getBuckets(app.state);
  expect(videos?.bucketId).toBe('search-videos-bucket');
  expect(new Set(videos?.contentList.map(({ type }) => type))).toEqual(new Set(['VOD']));
  expect(new Set(events?.contentList.map(({ type }) => type))).toEqual(new Set(['LIVE']));
  expect(SearchSelectors.getData(app.state)).toMatchObject({
    bucketId: 'search',
    contentList: videos?.contentList,
    isFetching: false,
    error: false,
  });
});

test('a next page is appended without duplicates', async () => {
  const app = await setupApp();
  await app.backend.override('POST', INDEX, hitsResponse(0, 1, 2));
  await app.backend.override('POST', INDEX, hitsResponse(1, 2, 3));
  app.dispatch(SearchActions.fetchSearchRequest('film'));
  await waitForSearch();
  expect(SearchSelectors.getData(app.state).paging).toMatchObject({ moreDataAvailable: true });
  app.dispatch(SearchActions.fetchSearchNextPageRequest({ query: 'film', page: 1 }));
  await waitForSearch();

  const { contentList, paging, isFetchingNext } = SearchSelectors.getData(app.state);
  expect(contentList.map(({ id }) => id)).toEqual([1, 2, 3]);
  expect(paging).toMatchObject({ page: 1, moreDataAvailable: false });
  expect(isFetchingNext).toBe(false);
});

test("a hit updates the stored item and keeps the user's progress and favourite flag", async () => {
  const stored = { id: 1, type: 'VOD' as const, title: 'Old', watchProgress: 60, favourite: true };
  const app = await setupApp({ content: { contents: { 'VOD.1': stored } } });
  await app.backend.override('POST', INDEX, hitsResponse(0, 1));
  app.dispatch(SearchActions.fetchSearchRequest('film'));
  await waitForSearch();
  expect(app.state.content.contents['VOD.1']).toMatchObject({ ...stored, title: 'Film 1' });
});

test('a late response to an older search is ignored', async () => {
  const app = await setupApp();
  await app.backend.override('POST', INDEX, { ...hitsResponse(0, 1), delayMs: 100 });
  await app.backend.override('POST', INDEX, { status: 400, delayMs: 100, times: 1 });
  await app.backend.override('POST', INDEX, hitsResponse(0, 2));
  for (const query of ['film', 'fil', 'film']) {
    app.dispatch(SearchActions.fetchSearchRequest(query));
    await wait(30);
  }
  await waitForSearch();
  await wait(100);
  expect(app.state.search).toMatchObject({ query: 'film', isFetching: false, error: false });
  expect(SearchSelectors.getData(app.state).contentList).toMatchObject([film(2)]);

  await app.backend.override('POST', INDEX, { ...hitsResponse(0, 1), delayMs: 20 });
  app.dispatch(SearchActions.fetchSearchRequest('fil'));
  app.dispatch(SearchActions.empty());
  await wait(40);
  expect(app.state.search).toMatchObject({ query: '', results: [] });
});

test.each([
  ['is refused', { status: 400 }],
  ['returns no hits list', { body: { results: [{ page: 0 }] } }],
])('a search that %s fails and keeps the previous results', async (_, response) => {
  const app = await setupApp();
  await app.backend.override('POST', INDEX, hitsResponse(0, 1));
  await app.backend.override('POST', INDEX, response);
  app.dispatch(SearchActions.fetchSearchRequest('film'));
  await waitForSearch();
  app.dispatch(SearchActions.fetchSearchRequest('films'));
  await waitForSearch();
  expect(app.state.search).toMatchObject({ query: 'films', isFetching: false, error: true });
  expect(SearchSelectors.getData(app.state).contentList).toHaveLength(1);
});

const localisations = {
  en_US: { title: 'The Sea', description: 'A film' },
  es_ES: { title: 'El mar', description: 'Una película' },
};

test.each([
  ['the exact locale', 'es-ES', { localisations }, 'El mar'],
  ['another region of the language', 'es-MX', { localisations }, 'El mar'],
  ['English, when the language is missing', 'de-DE', { localisations }, 'The Sea'],
  ['the hit itself', 'de-DE', { title: 'Das Meer', localisations: { es_ES: {} } }, 'Das Meer'],
  ['its name, when it has no title', undefined, { name: 'Sea', localisations }, 'Sea'],
])('a hit takes its title from %s', (_, locale, texts, title) => {
  const hit: SearchHit = { id: 1, type: 'VOD', favourite: true, videosCount: 4, ...texts };
  const items = SearchTransformer.normalizeData({ hits: [hit], page: 0, nbPages: 1 }, locale);
  expect(items['VOD.1']).toMatchObject({ title, favourite: false, vodCount: 4 });
});

test.each([
  ['a language change', ContentActions.empty()],
  ['a log-out', { type: SessionActionTypes.LOG_OUT }],
])('%s clears the results, including pending ones', async (_, action) => {
  const app = await setupApp();
  app.dispatch(SearchActions.fetchSearchRequest('final'));
  await waitForSearch();
  app.dispatch(SearchActions.fetchSearchRequest('goal'));
  app.dispatch(action);
  // This request is sent after the pending one, and the backend responds in order.
  await getSearch({ query: 'later' });

  expect(app.state.search).toEqual(initialState.search);
});
