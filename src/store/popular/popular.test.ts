import { startWatchers } from '@/store';
import { setupApp } from '@/testing/setupApp';
import { PopularActions } from './actions';
import { PopularSelectors } from './selectors';
import { popularSagas } from './watchers';

startWatchers(popularSagas);

const video = (id: number) => ({ id, type: 'VOD', title: `Film ${id}` });
const event = (id: number) => ({ id, type: 'LIVE', title: `Event ${id}` });

test('both lists load together and paginate separately, and a refresh keeps all videos', async () => {
  const app = await setupApp();
  const popularEvents = { events: [event(7)], page: 1, totalPages: 1 };
  const popularVods = { vods: [video(1)], page: 1, totalPages: 2 };
  await app.backend.override('GET', '/popular', { body: { popularEvents, popularVods } });
  await app.backend.override('GET', '/popular/vods', {
    body: { vods: [video(1), video(2)], page: 2, totalPages: 2 },
  });

  app.dispatch(PopularActions.fetchPopularRequest());
  await app.waitForRequests();
  expect(PopularSelectors.getEventsState(app.state)).toMatchObject({
    bucketId: 'popularEvents',
    type: 'LIVE',
    contentList: [event(7)],
    isFetching: false,
    paging: { moreDataAvailable: false },
  });
  expect(app.state.popular.popularVods.paging.moreDataAvailable).toBe(true);

  const request = { bucketId: 'popularVods', p: 2, resultsPerPage: 5 } as const;
  app.dispatch(PopularActions.fetchPopularNextPageRequest(request));
  expect(app.state.popular.popularEvents.isFetchingNext).toBe(false);
  await app.waitForRequests();
  expect(PopularSelectors.getVodsState(app.state)).toMatchObject({
    rowTypeData: { title: 'popularVods' },
    contentList: [video(1), video(2)],
    isFetchingNext: false,
    paging: { page: 2, moreDataAvailable: false },
  });
  expect((await app.backend.requests()).at(-1)?.query).toEqual({
    bucketId: 'popularVods',
    p: '2',
    resultsPerPage: '5',
  });

  app.dispatch(PopularActions.fetchPopularRequest());
  await app.waitForRequests();
  expect(app.state.popular.popularVods).toMatchObject({
    ids: ['VOD.1', 'VOD.2'],
    paging: { page: 1 },
  });
});

test('a response without its lists counts as empty, and a failure marks both', async () => {
  const app = await setupApp();
  await app.backend.override('GET', '/popular', { body: {}, times: 1 });
  await app.backend.override('GET', '/popular', { status: 500 });
  app.dispatch(PopularActions.fetchPopularRequest());
  await app.waitForRequests();
  expect(app.state.popular.popularEvents).toMatchObject({ ids: [], error: false });

  app.dispatch(PopularActions.fetchPopularRequest());
  await app.waitForRequests();
  const failed = { isFetching: false, error: true };
  expect(app.state.popular).toMatchObject({ popularEvents: failed, popularVods: failed });
});

test("a list's failed page leaves the other list as it is", async () => {
  const app = await setupApp();
  await app.backend.override('GET', '/popular/vods', { status: 500 });
  app.dispatch(PopularActions.fetchPopularRequest());
  await app.waitForRequests();
  const before = app.state.popular.popularEvents;
  const request = { bucketId: 'popularVods', p: 2, resultsPerPage: 5 } as const;
  app.dispatch(PopularActions.fetchPopularNextPageRequest(request));
  await app.waitForRequests();
  expect(app.state.popular.popularVods.hasNextPageFailed).toBe(true);
  expect(app.state.popular.popularEvents).toBe(before);
});
