/*
 * Runs the athlete slice against a test backend and reads the results from the state. The first
 * tests cover the directory: merging pages, dropping malformed fighters and passing over empty
 * pages. The others show that the selected athlete has a status of its own, survives a failed
 * request, and is not changed by a late answer meant for another athlete.
 */
import { startWatchers } from '@/store';
import { setupSignedInApp } from '@/testing/setupSignedInApp';
import { AthleteActions } from './actions';
import { AthleteSelectors } from './selectors';
import { athleteSagas } from './watchers';

// Starts the athlete watchers once, before any test dispatches, since they turn the requests into
// backend calls.
startWatchers(athleteSagas);

const query = { ctt: 'FLYWEIGHT', ranking: true, rpp: 20, lastSeen: 0 };
const videos = (...ids: number[]) => ({
  contentItems: ids.map(id => ({ id, type: 'VOD' as const })),
  paging: { lastSeen: 'next', moreDataAvailable: true },
});

test('a next page replaces a repeated fighter, and a malformed one is dropped', async () => {
  const app = await setupSignedInApp();
  const fighter = (fighterID: number, lastName: string) => ({ fighterID, firstName: '', lastName });
  app.dispatch(AthleteActions.fetchSuccess({ fighters: [fighter(9, 'Old'), fighter(2, 'Kept')] }));
  const fighters = [fighter(1, 'Added'), { lastName: 'No id' }, fighter(9, 'New')];
  await app.backend.override('GET', '/external-table/mma/rankings', { body: { fighters } });

  app.dispatch(AthleteActions.fetchNextPageRequest(query));
  await app.waitForRequests();

  const names = AthleteSelectors.getData(app.state).map(({ lastName }) => lastName);
  // Ids 9 and 2 followed by 1 and 9 give 9, 2, 1: the repeated fighter keeps its place but takes
  // the new data.
  expect(names).toEqual(['New', 'Kept', 'Added']);
  // The answer has no pagingResponse, so canFetchMore falls back to false.
  expect(app.state.athlete).toMatchObject({ canFetchMore: false, isFetchingNext: false });
});

test('a page without fighters leads on to the next one', async () => {
  const app = await setupSignedInApp();
  const page = (lastSeen: string, ...fighters: object[]) => ({
    body: { fighters, pagingResponse: { lastSeen, moreDataAvailable: true } },
    times: 1,
  });
  // This entry has a rank but no fighterID, so the page counts as empty and the search goes on
  // from '1'. The second page ends it, although more data is available.
  await app.backend.override('GET', '/external-table/mma/rankings', page('1', { rank: 1 }));
  await app.backend.override('GET', '/external-table/mma/rankings', page('2', { fighterID: 7 }));
  app.dispatch(AthleteActions.fetchRequest(query));
  await app.waitForRequests();
  expect(app.state.athlete).toMatchObject({ ids: [7], lastSeen: '2', isFetching: false });
});

test('a profile that has loaded leaves the list loading', async () => {
  const app = await setupSignedInApp();
  app.dispatch(AthleteActions.fetchRequest(query));
  // Arrives while the list is still loading, so it may settle the profile's status but not the
  // list's.
  app.dispatch(AthleteActions.fetchByIdSuccess({ fighterID: 1, firstName: 'A', lastName: 'B' }));
  expect(app.state.athlete).toMatchObject({ isFetching: true, selectedAthlete: { fighterID: 1 } });
});

test.each([
  ['an empty profile', '/external-table/mma/fighter/profiles/2', { body: {} }],
  ['failed videos', '/tagged/vod', { status: 500 }],
])('%s leaves the previous athlete and its videos', async (_, path, response) => {
  const app = await setupSignedInApp();
  app.dispatch(AthleteActions.fetchByIdSuccess({ fighterID: 1, firstName: 'A', lastName: 'B' }));
  app.dispatch(AthleteActions.fetchVideosSuccess(videos(7)));
  const { selectedAthlete } = app.state.athlete;
  // Either answer makes the whole request fail, even if the other of its two calls succeeds.
  await app.backend.override('GET', path, response);

  app.dispatch(AthleteActions.fetchByIdRequest({ id: 2 }));
  await app.waitForRequests();

  expect(app.state.athlete).toMatchObject({
    selectedAthlete,
    profile: { error: true, isFetching: false },
  });
});

test.each([
  ['profile', AthleteActions.fetchByIdRequest({ id: 1 })],
  ['page of videos', AthleteActions.fetchNextVideosRequest({ id: 1, lastSeen: 'next' })],
])("a late %s of one athlete does not reach the next one's profile", async (_, request) => {
  const app = await setupSignedInApp();
  // The delay keeps the first athlete's videos on their way until athlete 30 is requested, and
  // `times: 1` leaves that request the usual answer.
  await app.backend.override('GET', '/tagged/vod', { body: videos(7), delayMs: 150, times: 1 });
  app.dispatch(request);
  // The next request must not take the delayed response.
  await app.backend.waitForArrival('/tagged/vod', 1);

  app.dispatch(AthleteActions.fetchByIdRequest({ id: 30 }));
  await app.waitForRequests();

  // A late answer that got through would put video 7 into the empty list or bring back athlete 1.
  // The flag shows that a replaced request for more videos does not stay marked as running.
  expect(app.state.athlete).toMatchObject({
    selectedAthlete: { fighterID: 30, videos: { contentItems: [] } },
    isFetchingNextVideos: false,
  });
});
