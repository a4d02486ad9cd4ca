import { startWatchers } from '@/store';
import { setupApp } from '@/testing/setupApp';
import { SeasonActions, SeasonSelectors } from './slice';
import { seasonSagas } from './watchers';

startWatchers(seasonSagas);

const episode = (id: number, permission = 'ALLOWED') => ({
  id,
  type: 'VOD',
  contentDownload: { permission },
});
const season = (lastSeen: string, moreDataAvailable: boolean, ...episodes: object[]) => ({
  body: { id: 4, seasonNumber: 1, episodes, paging: { lastSeen, moreDataAvailable } },
  times: 1,
});

test('the episodes of a season are paginated without duplicates', async () => {
  const app = await setupApp();
  await app.backend.override('GET', '/season/4', season('e&2', true, episode(1), episode(2)));
  await app.backend.override(
    'GET',
    '/season/4',
    season('e3', false, episode(2), episode(3, 'DISALLOWED')),
  );
  app.dispatch(SeasonActions.fetchRequest({ seasonId: 4, rpp: 2 }));
  expect(app.state.season.isFetching).toBe(true);
  await app.waitForRequests();
  app.dispatch(SeasonActions.fetchNextRequest({ seasonId: 4, rpp: 2 }));
  await app.waitForRequests();

  expect(SeasonSelectors.getSeasonById(app.state, '4')?.episodes).toMatchObject([
    { id: 1, isDownloadable: true },
    { id: 2, isDownloadable: true },
    { id: 3, isDownloadable: false },
  ]);
  expect(app.state.season).toMatchObject({ ids: [4], isFetchingNext: false });

  app.dispatch(SeasonActions.fetchNextRequest({ seasonId: 4 }));
  await app.waitForRequests();
  expect((await app.backend.requests()).map(({ query }) => query)).toEqual([
    { rpp: '2' },
    { lastSeen: 'e&2', rpp: '2' },
  ]);
});

test('a first page replaces the season, and a failure keeps it', async () => {
  const app = await setupApp();
  await app.backend.override('GET', '/season/4', season('', false, episode(1), episode(2)));
  await app.backend.override('GET', '/season/4', season('', false, episode(3)));
  await app.backend.override('GET', '/season/4', { status: 500 });
  for (const error of [false, false, true]) {
    app.dispatch(SeasonActions.fetchRequest({ seasonId: 4 }));
    await app.waitForRequests();
    expect(app.state.season).toMatchObject({ isFetching: false, error });
  }
  expect(SeasonSelectors.getData(app.state)).toMatchObject([{ episodes: [{ id: 3 }] }]);
});

test("a failed next page does not reach another season's status", async () => {
  const app = await setupApp();
  await app.backend.override('GET', '/season/4', season('e1', true, episode(1)));
  app.dispatch(SeasonActions.fetchRequest({ seasonId: 4 }));
  await app.waitForRequests();

  await app.backend.override('GET', '/season/4', { status: 500, delayMs: 50 });
  app.dispatch(SeasonActions.fetchNextRequest({ seasonId: 4 }));
  app.dispatch(SeasonActions.fetchRequest({ seasonId: 5011 }));
  await app.waitForRequests();
  const { statuses } = app.state.season;
  expect([statuses[4]?.hasNextPageFailed, statuses[5011]?.error]).toEqual([true, false]);
});
