/*
 * Checks the paging, the queries sent, a failed reload and the reset of the upcoming events, with
 * the watchers running against a test backend.
 */
import { startWatchers } from '@/store';
import { setupApp } from '@/testing/setupApp';
import { UpcomingActions, UpcomingSelectors } from './slice';
import { upcomingSagas } from './watchers';

startWatchers(upcomingSagas);

const event = (id: number) => ({ id, type: 'LIVE', title: `Event ${id}`, live: false });
/**
 * The limit of one use makes each override give way after its response, so two pages on the same
 * path are served in turn.
 */
const page = (number: number, ...ids: number[]) => ({
  body: { events: ids.map(event), page: number, totalPages: 2 },
  times: 1,
});

test('upcoming events are paginated without duplicates', async () => {
  const app = await setupApp();
  // Event 8 is on both pages, so merging them must give three events and not four.
  await app.backend.override('GET', '/event/upcoming', page(1, 7, 8));
  await app.backend.override('GET', '/event/upcoming', page(2, 8, 9));
  app.dispatch(UpcomingActions.fetchRequest({ displayGeoblockedLive: false, bucketId: '' }));
  await app.waitForRequests();
  const request = { p: 2, displayGeoblockedLive: true, bucketId: 'upcomingEvents' };
  app.dispatch(UpcomingActions.fetchNextPageRequest(request));
  // The first page stays in place while the second is loading.
  expect(app.state.upcoming).toMatchObject({ ids: ['LIVE.7', 'LIVE.8'], isFetching: true });
  await app.waitForRequests();

  expect(UpcomingSelectors.makeGetEventsState()(app.state)).toMatchObject({
    bucketId: 'upcomingEvents',
    contentList: [event(7), event(8), event(9)],
    isFetching: false,
    paging: { page: 2, moreDataAvailable: false },
  });
  // A request without p asks for page 1, and both requests get a page size of 25.
  expect((await app.backend.requests()).map(({ query }) => query)).toEqual([
    { p: '1', rpp: '25', displayGeoblockedLive: 'false' },
    { p: '2', rpp: '25', displayGeoblockedLive: 'true', bucketId: 'upcomingEvents' },
  ]);

  await app.backend.override('GET', '/event/upcoming', { status: 500 });
  app.dispatch(UpcomingActions.fetchRequest({}));
  await app.waitForRequests();
  expect(app.state.upcoming).toMatchObject({ isFetching: false, error: true });
  // The failed reload leaves the three events of the earlier pages.
  expect(app.state.upcoming.ids).toHaveLength(3);
  app.dispatch(UpcomingActions.emptyUpcomingEvents());
  expect(app.state.upcoming).toMatchObject({ ids: [], isFetching: true, error: false });
});
