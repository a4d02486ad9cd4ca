import { startWatchers } from '@/store';
import { setupSignedInApp } from '@/testing/setupSignedInApp';
import { AthleteActions } from './actions';
import { AthleteSelectors } from './selectors';
import { athleteSagas } from './watchers';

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
  expect(names).toEqual(['New', 'Kept', 'Added']);
  expect(app.state.athlete).toMatchObject({ canFetchMore: false, isFetchingNext: false });
});

test.each([
  ['an empty profile', '/external-table/mma/fighter/profiles/2', { body: {} }],
  ['failed videos', '/tagged/vod', { status: 500 }],
])('%s leaves the previous athlete and its videos', async (_, path, response) => {
  const app = await setupSignedInApp();
  app.dispatch(AthleteActions.fetchByIdSuccess({ fighterID: 1, firstName: 'A', lastName: 'B' }));
  app.dispatch(AthleteActions.fetchVideosSuccess(videos(7)));
  const { selectedAthlete } = app.state.athlete;
  await app.backend.override('GET', path, response);

  app.dispatch(AthleteActions.fetchByIdRequest({ id: 2 }));
  await app.waitForRequests();

  expect(app.state.athlete).toMatchObject({ selectedAthlete, error: true, isFetching: false });
});

test("late responses for one athlete do not reach the next one's profile", async () => {
  const app = await setupSignedInApp();
  await app.backend.override('GET', '/tagged/vod', { body: videos(7), delayMs: 150, times: 2 });
  app.dispatch(AthleteActions.fetchByIdRequest({ id: 1 }));
  app.dispatch(AthleteActions.fetchNextVideosRequest({ id: 1, lastSeen: 'next' }));
  // The next request must not take one of the delayed responses.
  while ((await app.backend.requests()).length < 3);

  app.dispatch(AthleteActions.fetchByIdRequest({ id: 30 }));
  await app.waitForRequests();

  expect(app.state.athlete).toMatchObject({
    selectedAthlete: { fighterID: 30, videos: { contentItems: [] } },
    isFetchingNextVideos: false,
  });
});
