/*
 * Runs the watchers against a test backend and checks the outcome in the state and through the
 * selectors. The tests cover which endpoint a request goes to, how the order survives a move to
 * another video, and what happens to overlapping requests.
 */
import { startWatchers } from '@/store';
import { setupApp } from '@/testing/setupApp';
import { UpNextActions } from './actions';
import { UpNextSelectors } from './selectors';
import { upNextSagas } from './watchers';

startWatchers(upNextSagas);

const video = (id: number) => ({ id, type: 'VOD' as const, title: `Film ${id}` });

// A playlist takes precedence over a watchlist, and a watchlist without its owner falls back to
// the catalogue. The ampersand shows that the playlist id is encoded in the path.
test.each([
  [
    'its playlist',
    { playlistId: 'a&b', watchlistId: 5, watchlistOwnerId: 'me' },
    '/playlist/a%26b/adjacentTo/3',
    'v4',
  ],
  [
    'its watchlist',
    { watchlistId: 5, watchlistOwnerId: 'me' },
    '/user/watchlist/me/5/adjacentTo/3',
    'v3',
  ],
  ['the catalogue', { watchlistId: 5 }, '/vod/3/adjacent', 'v4'],
])('the adjacent videos are fetched from %s', async (_, list, path, version) => {
  // The content state starts with video 3 alone, so 1, 2 and 4 in the final list must have been
  // stored from the response.
  const app = await setupApp({ content: { contents: { 'VOD.3': video(3) } } });
  await app.backend.override('GET', path, {
    body: { precedingVods: [video(1), video(2)], followingVods: [video(4)] },
  });
  app.dispatch(UpNextActions.fetchRequest({ sessionId: 'tv', videoId: 3, ...list }));
  // Video 3 is known, yet the list is empty until its neighbours arrive.
  expect(UpNextSelectors.getUpNextDataFormatted(app.state, 'tv')).toEqual([]);
  await app.waitForRequests();

  expect(await app.backend.requests()).toMatchObject([{ path, version, query: { size: '5' } }]);
  const playlist = UpNextSelectors.getUpNextDataFormatted(app.state, 'tv');
  expect(playlist.map(({ id }) => id)).toEqual([1, 2, 3, 4]);
  app.dispatch(UpNextActions.empty());
  expect(app.state.upNext).toEqual({});
});

test('moving on within the playlist keeps its order, even if the new list fails to load', async () => {
  const contents = Object.fromEntries([1, 2, 3, 4].map(id => [`VOD.${id}`, video(id)]));
  const app = await setupApp({ content: { contents } });
  // This sets the entry's videoId to 2, which the later move to 3 needs to rebuild the order.
  app.dispatch(UpNextActions.fetchRequest({ sessionId: 'tv', videoId: 2 }));
  await app.backend.override('GET', '/vod/3/adjacent', { status: 500 });
  app.dispatch(
    UpNextActions.fetchSuccess({
      sessionId: 'tv',
      precedingVods: [video(1)],
      followingVods: [video(3), video(4)],
    }),
  );
  app.dispatch(UpNextActions.fetchRequest({ sessionId: 'tv', videoId: 3 }));
  await app.waitForRequests();
  const playlist = UpNextSelectors.getUpNextDataFormatted(app.state, 'tv');
  expect(playlist.map(({ id }) => id)).toEqual([1, 2, 3, 4]);
});

test('only the latest request counts, and a failure marks its session', async () => {
  const app = await setupApp();
  // The delay keeps the first response pending while the second request starts. The first session
  // then stays in isFetching without an error, since its late response is dropped.
  await app.backend.override('GET', '/vod/3/adjacent', { body: {}, delayMs: 30 });
  await app.backend.override('GET', '/vod/4/adjacent', { status: 500 });
  app.dispatch(UpNextActions.fetchRequest({ sessionId: 'first', videoId: 3 }));
  app.dispatch(UpNextActions.fetchRequest({ sessionId: 'second', videoId: 4 }));
  await app.waitForRequests();
  expect(app.state.upNext).toMatchObject({
    first: { isFetching: true, error: false },
    second: { isFetching: false, error: true, videoId: 4 },
  });
});
