/*
 * Drives the watchlist code with real actions against the local backend, and checks both the
 * requests sent and the state left behind. Each test sets up its own app; response overrides,
 * where used, are registered before the dispatch that needs them, and `waitForRequests` separates
 * a dispatch from the checks of its outcome. The store keeps a list's videos as keys such as
 * 'VOD.1', with the items themselves in the content slice, and the selectors join the two. Checks
 * made straight after a dispatch, without the wait, cover what changes before a response.
 */
import type { ContentItem } from '@/api/contentModel';
import { alert } from '@/platform/alert/index.scripted';
import { startWatchers } from '@/store';
import { setupApp } from '@/testing/setupApp';
import { setupSignedInApp } from '@/testing/setupSignedInApp';
import { WatchlistActions, WatchlistActionTypes } from './actions';
import { WatchlistSelectors } from './selectors';
import type { StoredWatchlist } from './types';
import { watchlistSagas } from './watchers';

// Runs once, when the module loads, so the watchers are registered before a test creates its app.
startWatchers(watchlistSagas);

const LISTS = '/user/watchlist';

const video = (id: number): ContentItem => ({ id, type: 'VOD', thumbnailUrl: `${id}.jpg` });
const summary = (id: number, ownership: 'OWNED' | 'SHARED' = 'OWNED') => ({
  watchlistExternalId: id,
  name: `List ${id}`,
  ownership,
  ownerExternalId: 'me',
  thumbnails: ['1.jpg'],
});
/**
 * An empty cursor marks the last page: `paging('2')` has more data available, `paging('')` has
 * none.
 */
const paging = (lastSeen: string) => ({ lastSeen, moreDataAvailable: Boolean(lastSeen) });

test('watchlists and their videos are paginated', async () => {
  const app = await setupApp();
  // Each page answers one request. Overrides for the same path are used in the order of their
  // registration, so the page with a cursor must be registered before the last one.
  const page = (lastSeen: string, ...watchlists: object[]) => ({
    body: { watchlists, pagingInfo: paging(lastSeen) },
    times: 1,
  });
  const details = (lastSeen: string, ...content: object[]) => ({
    body: { ...summary(5), content, pagingInfo: paging(lastSeen) },
    times: 1,
  });
  await app.backend.override('GET', LISTS, page('a&b', summary(5)));
  await app.backend.override('GET', LISTS, page('', summary(6, 'SHARED')));
  await app.backend.override('GET', `${LISTS}/5`, details('2', video(1), video(2)));
  // Video 2 is on both pages, as when a list shifts between two requests; the merged list must
  // hold it once.
  await app.backend.override('GET', `${LISTS}/5`, details('', video(2), video(3)));

  for (const request of [
    WatchlistActions.fetchRequest(),
    WatchlistActions.fetchNextRequest({ lastSeen: 'a&b' }),
    WatchlistActions.fetchByIdRequest({ watchlistExternalId: 5 }),
    WatchlistActions.fetchNextVodsRequest({ watchlistExternalId: 5, lastSeen: '2', rpp: 2 }),
  ]) {
    app.dispatch(request);
    // Without this wait, two requests for the same path could be under way together and take each
    // other's page.
    await app.waitForRequests();
  }
  // The first three requests use the default page size, and the last one passes its own. The
  // cursor 'a&b' arrives whole only if it is escaped in the URL; otherwise the query would hold
  // `lastSeen` 'a' and a separate parameter 'b'.
  expect((await app.backend.requests()).map(({ query }) => query)).toEqual([
    { rpp: '25' },
    { rpp: '25', lastSeen: 'a&b' },
    { rpp: '25' },
    { rpp: '2', lastSeen: '2' },
  ]);
  const { watchlists, pagingInfo, isFetchingNextVods } = WatchlistSelectors.getState(app.state);
  expect(watchlists).toMatchObject([
    { content: [video(1), video(2), video(3)] },
    summary(6, 'SHARED'),
  ]);
  expect({ pagingInfo, isFetchingNextVods }).toEqual({
    pagingInfo: paging(''),
    isFetchingNextVods: false,
  });
  // List 5 is owned and list 6 is shared, so one of the two is left.
  expect(WatchlistSelectors.getState(app.state, true).watchlists).toHaveLength(1);

  // Summaries, which have no videos, keep the stored ones.
  for (const request of [
    WatchlistActions.fetchRequest(),
    WatchlistActions.fetchNextRequest({ lastSeen: 'a&b' }),
  ]) {
    // The empty cover differs from the stored one, which shows that the summary was applied while
    // the videos stayed.
    await app.backend.override('GET', LISTS, page('', { ...summary(5), thumbnails: [] }));
    app.dispatch(request);
    await app.waitForRequests();
    expect(app.state.watchlist.data[5]).toMatchObject({
      thumbnails: [],
      content: ['VOD.1', 'VOD.2', 'VOD.3'],
    });
  }
});

/**
 * The actions in the table below hold this very function from the moment the module loads, so it
 * is cleared between tests and not replaced.
 */
const callback = jest.fn();
beforeEach(() => callback.mockClear());
/**
 * In this module the name hides Jest's global `it`, so tests have to be declared with `test`.
 */
const it = { watchlistExternalId: 5 };
const mine = { ownerExid: 'me', ownership: 'OWNED' } as const;
const {
  addVodRequest,
  createRequest,
  deleteRequest,
  removeVodRequest,
  renameRequest,
  reorderRequest,
} = WatchlistActions;

/**
 * The cover has one thumbnail for two videos, so a cover rebuilt from the videos can be told from
 * one left alone.
 */
const stored: StoredWatchlist = { ...summary(5), content: ['VOD.1', 'VOD.2'] };
/**
 * Video 3 is known to the content slice but not in the list, ready to be added.
 */
const setupAppWithWatchlist = () =>
  setupApp({
    content: { contents: { 'VOD.1': video(1), 'VOD.2': video(2), 'VOD.3': video(3) } },
    watchlist: { ids: [5], data: { 5: stored } },
  });

// Each row has a title, the action, the request it must send and the fields that change in the
// stored list; `undefined` means that the list is gone. The added video shows how the cover is
// rebuilt: it becomes '1.jpg' and '2.jpg', from the videos stored before, without '3.jpg'.
test.each([
  [
    'an added video is appended, and its thumbnail waits for the next fetch',
    addVodRequest({ ...it, contentId: 3, callback }),
    { method: 'POST', path: '/5/vods', body: { content: [3] } },
    { content: ['VOD.1', 'VOD.2', 'VOD.3'], thumbnails: ['1.jpg', '2.jpg'] },
  ],
  [
    'a removed video is also removed from the cover',
    removeVodRequest({ ...it, contentId: 1, callback }),
    { method: 'DELETE', path: '/5/vods/1' },
    { content: ['VOD.2'], thumbnails: ['2.jpg'] },
  ],
  [
    'a renamed watchlist has its new name',
    renameRequest({ ...it, name: 'Best', callback }),
    { method: 'PUT', path: '/5', body: { name: 'Best' } },
    { name: 'Best' },
  ],
  [
    'a deleted watchlist is removed',
    deleteRequest({ ...it, ...mine, callback }),
    { method: 'DELETE', path: '/me/5' },
    undefined,
  ],
])('%s, once the request succeeds', async (_, action, request, change) => {
  const app = await setupAppWithWatchlist();
  const path = LISTS + request.path;
  const conflict = { status: 409, body: { messages: ['duplicate'] }, times: 1 };
  await app.backend.override(request.method, path, conflict);
  // Answers the second attempt, once the single conflict before it is used up.
  await app.backend.override(request.method, path, { body: {} });
  app.dispatch(action);
  await app.waitForRequests();
  // A failed request leaves the list as it was, so no change may be applied ahead of the response.
  expect(app.state.watchlist).toMatchObject({
    error: { status: 409, messages: ['duplicate'] },
    data: { 5: stored },
  });
  expect(callback).not.toHaveBeenCalled();
  // The sheet that adds a video shows the error itself.
  if (action.type !== WatchlistActionTypes.ADD_VOD_REQUEST) alert.press('OK');
  // An added video must not have raised an alert at all; for the other actions, the press must
  // have closed the only one.
  expect(alert.shown).toEqual([]);

  app.dispatch(action);
  // The old error goes as soon as the retry starts, not when it succeeds.
  expect(app.state.watchlist.error).toBeUndefined();
  await app.waitForRequests();
  expect((await app.backend.requests()).at(-1)).toMatchObject({ ...request, path });
  // Compares the whole list, so fields outside `change` must be untouched: a rename keeps the
  // cover '1.jpg'.
  expect(app.state.watchlist.data[5]).toEqual(change && { ...stored, ...change });
  expect(app.state.watchlist.ids).toEqual(change ? [5] : []);
  expect(callback).toHaveBeenCalledTimes(1);
});

// The response holds only video 1, while the store has videos 1 and 2. Video 2 survives only with
// `keepsPages`; the cursor '1' from the response is stored either way.
test.each([
  ['that is open keeps its further pages', true, ['VOD.1', 'VOD.2']],
  ['that opens starts with its first page', false, ['VOD.1']],
])('a watchlist %s, with the new cursor', async (_, keepsPages, content) => {
  const app = await setupAppWithWatchlist();
  const body = { ...summary(5), content: [video(1)], pagingInfo: paging('1') };
  await app.backend.override('GET', `${LISTS}/5`, { body });
  app.dispatch(WatchlistActions.fetchByIdRequest({ ...it, keepsPages }));
  await app.waitForRequests();
  expect(app.state.watchlist.data[5]).toEqual({ ...body, content });
});

test('the callback receives the id of a new watchlist, and a video can be added to it', async () => {
  const app = await setupSignedInApp();
  let id = 0;
  app.dispatch(createRequest({ name: 'Later', callback: created => (id = created) }));
  await app.waitForRequests();
  app.dispatch(addVodRequest({ watchlistExternalId: id, contentId: 1003 }));
  await app.waitForRequests();
  // The new list is not in `ids` yet, and adding a video to a list that the store lacks is no
  // error. The fetch below brings both in.
  expect(app.state.watchlist).toMatchObject({ isCreating: false, ids: [], error: undefined });

  app.dispatch(WatchlistActions.fetchByIdRequest({ watchlistExternalId: id }));
  await app.waitForRequests();
  expect(WatchlistSelectors.getWatchlistById(app.state, id)).toMatchObject({
    name: 'Later',
    ownership: 'OWNED',
    content: [{ id: 1003, type: 'VOD' }],
  });
});

test('a reorder request includes the page cursor', async () => {
  const app = await setupAppWithWatchlist();
  await app.backend.override('POST', `${LISTS}/5`, { body: {} });
  app.dispatch(reorderRequest({ ...it, newContent: [video(2), video(1)], lastSeen: 'a&b' }));
  // The old order stays until the response arrives; only the flag changes at once.
  expect(app.state.watchlist).toMatchObject({ isReordering: true, data: { 5: stored } });
  await app.waitForRequests();
  // Matching an array also checks its length, so exactly one request was sent.
  expect(await app.backend.requests()).toMatchObject([
    { query: { lastSeen: 'a&b' }, body: { content: [2, 1] } },
  ]);
  expect(app.state.watchlist.data[5]?.content).toEqual(['VOD.2', 'VOD.1']);
});

test('changes that the backend already has send no request', async () => {
  const app = await setupAppWithWatchlist();
  const newContent = [video(2), video(1)];
  app.dispatch(reorderRequest({ ...it, newContent, lastSeen: null, callReorderApi: false }));
  // Checked without a wait: the new order and a cover in that order are there as soon as the
  // dispatch returns.
  expect(app.state.watchlist.data[5]).toMatchObject({
    content: ['VOD.2', 'VOD.1'],
    thumbnails: ['2.jpg', '1.jpg'],
  });
  app.dispatch(deleteRequest({ ...it, ...mine, watchlistExists: false }));
  await app.waitForRequests();
  expect(app.state.watchlist).toMatchObject({ ids: [], data: {}, isDeleting: false });
  expect(await app.backend.requests()).toEqual([]);
});
