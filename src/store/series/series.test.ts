import { startWatchers } from '@/store';
import { seasonSagas } from '@/store/season/watchers';
import { setupApp } from '@/testing/setupApp';
import { SeriesActions, SeriesSelectors } from './slice';
import { seriesSagas } from './watchers';

startWatchers(seriesSagas, seasonSagas);

const series = (lastSeen: string, moreDataAvailable: boolean, ...seasons: [number, number][]) => ({
  body: {
    id: 9,
    title: 'The Long Race',
    seasons: seasons.map(([id, seasonNumber]) => ({ id, seasonNumber })),
    paging: { lastSeen, moreDataAvailable },
  },
  times: 1,
});

test('the seasons of a series are paginated without duplicate numbers', async () => {
  const app = await setupApp();
  await app.backend.override('GET', '/series/9', series('s2', true, [44, 1], [45, 2]));
  await app.backend.override('GET', '/series/9', series('s3', false, [99, 2], [46, 3]));
  app.dispatch(SeriesActions.fetchRequest({ seriesId: 9 }));
  await app.waitForRequests();
  app.dispatch(SeriesActions.fetchNextRequest({ seriesId: 9 }));
  await app.waitForRequests();
  expect(SeriesSelectors.getSeriesById(app.state, 9)).toMatchObject({
    title: 'The Long Race',
    seasons: [{ id: 44 }, { id: 45 }, { id: 46 }],
  });
  expect(app.state.series).toMatchObject({ isFetchingNext: false, error: false });
});

test('the first season can be fetched with its series', async () => {
  const app = await setupApp();
  await app.backend.override('GET', '/series/9', series('', false, [44, 1]));
  await app.backend.override('GET', '/season/44', { body: { id: 44, episodes: [] } });
  app.dispatch(SeriesActions.fetchRequest({ seriesId: 9, shouldFetchFirstSeason: true }));
  await app.waitForRequests();
  expect(app.state.season.ids).toEqual([44]);

  await app.backend.override('GET', '/series/9', { status: 500 });
  app.dispatch(SeriesActions.fetchRequest({ seriesId: 9 }));
  await app.waitForRequests();
  expect(app.state.series).toMatchObject({ ids: [9], isFetching: false, error: true });
});
