import { ContentSection, Endpoints } from '@/api/contentModel';
import { alert } from '@/platform/alert/index.scripted';
import { idleList } from '@/store/paging';
import { SessionActionTypes } from '@/store/session/slice';
import { setupApp } from '@/testing/setupApp';
import { setupSignedInApp } from '@/testing/setupSignedInApp';
import { ContentActions } from './actions';
import { contentInitialState } from './initialState';
import { ContentSelectors } from './selectors';

type App = Awaited<ReturnType<typeof setupApp>>;

const video = (id: number, fields = {}) => ({
  id,
  type: 'VOD' as const,
  title: `Film ${id}`,
  ...fields,
});
const stored = (id: number, fields = {}) => ({ ...video(id, fields), isDownloadable: false });
const cursor = (lastSeen: string | null, moreDataAvailable = lastSeen !== null) => ({
  lastSeen,
  moreDataAvailable,
});

/** A bucket of videos with the given ids. */
const row = (exid: string, ids: number[], fields = {}) => ({
  exid,
  name: `Row ${exid}`,
  type: 'VOD_VIDEO' as const,
  contentList: ids.map(id => video(id)),
  paging: cursor(`after ${ids.at(-1)}`),
  ...fields,
});

/** Queues one response body for each of the next requests to a path. */
async function queueResponses(app: App, path: string, ...bodies: unknown[]) {
  for (const body of bodies) await app.backend.override('GET', path, { body, times: 1 });
}

async function send(app: App, action: Parameters<App['dispatch']>[0]) {
  app.dispatch(action);
  await app.waitForRequests();
  return (await app.backend.requests()).at(-1);
}

const getTitles = (app: App, section: string) =>
  ContentSelectors.getSectionBucketsDenormalized(app.state, section).map(
    ({ bucketId, contentList }) => [bucketId, ...contentList.map(({ title }) => title)],
  );

test('the real home section paginates to its end', async () => {
  const app = await setupApp();
  await send(app, ContentActions.fetchContentRequest({ section: 'home' }));
  while (ContentSelectors.getSectionCanPaginate(app.state, 'home')) {
    await send(app, ContentActions.fetchContentNextPageRequest({ section: 'home' }));
  }
  const { bucketIds, bucketShortcuts, error } = ContentSelectors.getSection(app.state, 'home');
  expect(error).toBe(false);
  expect(bucketIds.length).toBeGreaterThan(bucketShortcuts.items.length);
  expect(bucketIds.slice(0, 3)).toEqual(bucketShortcuts.items.slice(0, 3).map(({ exid }) => exid));
});

describe('a section', () => {
  test('is paginated, with its rows in the order of their shortcuts', async () => {
    const app = await setupApp();
    const shortcuts = ['c', 'elsewhere', 'a'].map(exid => ({ exid, name: exid }));
    const heroes = [{ title: 'Tonight' }];
    await queueResponses(
      app,
      '/content/home',
      {
        buckets: [row('a', [1, 2]), row('b', [2]), row('empty', [])],
        bucketShortcuts: { items: shortcuts, paging: cursor(null) },
        heroes,
        paging: cursor('page 1'),
      },
      { buckets: [row('c', [3])], paging: cursor('page 2', false) },
    );

    const first = await send(app, ContentActions.fetchContentRequest({ section: 'home' }));
    expect(first?.query).toEqual({
      bpp: '5',
      rpp: '5',
      bspp: '20',
      displaySectionLinkBuckets: 'SHOW',
      displayEpgBuckets: 'HIDE',
      displayEmptyBucketShortcuts: 'SHOW',
    });
    expect(getTitles(app, 'home')).toEqual([
      ['a', 'Film 1', 'Film 2'],
      ['b', 'Film 2'],
    ]);
    expect(ContentSelectors.getHeroes(app.state, 'home')).toEqual(heroes);
    expect(ContentSelectors.getSectionCanPaginate(app.state, 'home')).toBe(true);

    const next = await send(app, ContentActions.fetchContentNextPageRequest({ section: 'home' }));
    expect(next?.query).toMatchObject({ lastSeen: 'page 1' });
    expect(getTitles(app, 'home').map(([bucketId]) => bucketId)).toEqual(['c', 'a', 'b']);
    expect(ContentSelectors.getSection(app.state, 'home')).toMatchObject({
      isFetching: false,
      isFetchingNext: false,
      paging: cursor('page 2', false),
    });
  });

  test('shows the rows that were added, moved and removed since, page by page', async () => {
    const app = await setupApp();
    const section = 'my shows';
    const page = (exids: string[], moreDataAvailable = true) => ({
      buckets: exids.map((exid, index) => row(exid, [index])),
      paging: cursor(exids.at(-1) ?? null, moreDataAvailable),
    });
    const refresh = () => send(app, ContentActions.fetchContentRequest({ section }));
    const fetchNext = () => send(app, ContentActions.fetchContentNextPageRequest({ section }));
    const getRows = () => getTitles(app, section).map(([exid]) => exid);

    const before = [page(['a', 'b', 'c']), page(['d', 'e', 'f'], false)];
    const after = [page(['c', 'new', 'b']), page(['d', 'newer', 'f'], false)];
    await queueResponses(app, `/content/${section}`, ...before, ...after);
    await refresh();
    await fetchNext();
    expect(getRows()).toEqual(['a', 'b', 'c', 'd', 'e', 'f']);
    await refresh();
    expect(getRows()).toEqual(['c', 'new', 'b', 'd', 'e', 'f']);
    await fetchNext();
    expect(getRows()).toEqual(['c', 'new', 'b', 'd', 'newer', 'f']);
  });

  test('keeps its rows when the shortcuts leave out some and change their order', async () => {
    const app = await setupApp();
    const items = ['e', 'c'].map(exid => ({ exid, name: exid }));
    const first = {
      buckets: [row('a', [1]), row('b', [2]), row('c', [3])],
      bucketShortcuts: { items, paging: cursor(null) },
      paging: cursor('c'),
    };
    const last = { buckets: [row('d', [4]), row('e', [5])], paging: cursor('e', false) };
    await queueResponses(app, '/content/home', first, last, first);
    for (const request of ['fetchContentRequest', 'fetchContentNextPageRequest'] as const) {
      await send(app, ContentActions[request]({ section: 'home' }));
    }
    const rows = ['e', 'c', 'a', 'b', 'd'];
    expect(getTitles(app, 'home').map(([bucketId]) => bucketId)).toEqual(rows);
    await send(app, ContentActions.fetchContentRequest({ section: 'home' }));
    expect(getTitles(app, 'home').map(([bucketId]) => bucketId)).toEqual(rows);
  });

  test.each([
    ['keeps the further pages of an unchanged row', [1, 2], [1, 2, 3]],
    ['restarts a changed row', [4, 1], [4, 1]],
  ])('when the user returns, %s', async (_, fresh, shown) => {
    const app = await setupApp();
    const section = 'home';
    const getPage = (ids: number[]) => ({ buckets: [row('a', ids)] });
    await queueResponses(app, '/content/home', getPage([1, 2]), getPage(fresh));
    await queueResponses(app, '/content/home/bucket/a', row('a', [3]));
    await send(app, ContentActions.fetchContentRequest({ section }));
    await send(app, ContentActions.fetchContentNextPageRequest({ section, bucketId: 'a' }));
    await send(app, ContentActions.fetchContentRequest({ section, keepsPages: true }));
    expect(getTitles(app, section)).toEqual([['a', ...shown.map(id => `Film ${id}`)]]);
    expect(ContentSelectors.getBucketById(app.state, 'a')?.paging?.lastSeen).toBe(
      `after ${fresh.at(-1)}`,
    );
  });

  test('loads the rows that a jump has skipped with its next page', async () => {
    const app = await setupApp();
    const section = 'home';
    const fetchNext = (lastSeen?: string) =>
      send(
        app,
        ContentActions.fetchContentNextPageRequest({ section, sectionProps: { lastSeen } }),
      );
    await queueResponses(
      app,
      '/content/home',
      { buckets: [row('a', [1])], paging: cursor('a') },
      { buckets: [row('d', [4])], paging: cursor('d', false) },
      { buckets: [row('b', [2]), row('c', [3])], paging: cursor('c') },
    );
    await send(app, ContentActions.fetchContentRequest({ section }));
    expect((await fetchNext('c'))?.query).toMatchObject({ lastSeen: 'c' });
    expect((await fetchNext())?.query).toMatchObject({ lastSeen: 'a' });
    expect(getTitles(app, section)).toHaveLength(4);
  });

  test('requests further pages until one has a row that it does not show yet', async () => {
    const app = await setupApp();
    const pages = [
      { buckets: [row('empty', [])], paging: cursor('1') },
      { buckets: [row('a', [1])], paging: cursor('2') },
      { buckets: [row('b', [2])], paging: cursor('3') },
      { buckets: [row('c', [3])], paging: cursor('4', false) },
    ];
    const request = { section: 'home' };
    const isPending = () => Object(app.state.content.sections.home).isFetchingNext;
    const settle = async () => {
      do await app.waitForRequests();
      while (isPending());
      return getTitles(app, 'home').map(([bucketId]) => bucketId);
    };

    await queueResponses(app, '/content/home', pages[0]);
    await app.backend.override('GET', '/content/home', { status: 500, times: 1 });
    app.dispatch(ContentActions.fetchContentRequest(request));
    expect(await settle()).toEqual([]);

    await queueResponses(app, '/content/home', ...pages.slice(0, 3));
    app.dispatch(ContentActions.fetchContentRequest(request));
    expect(await settle()).toEqual(['a']);
    app.dispatch(ContentActions.fetchContentNextPageRequest(request));
    expect(await settle()).toEqual(['a', 'b']);

    // A refresh starts from the first page again.
    await queueResponses(app, '/content/home', ...pages.slice(1));
    app.dispatch(ContentActions.fetchContentRequest(request));
    expect(await settle()).toEqual(['a', 'b']);
    app.dispatch(ContentActions.fetchContentNextPageRequest(request));
    expect(await settle()).toEqual(['a', 'b', 'c']);
  });

  test('keeps its paging and heroes when one of its rows paginates', async () => {
    const app = await setupApp();
    const heroes = [{ title: 'Tonight' }];
    const buckets = [row('a/b', [1, 2]), row('c', [3])];
    await queueResponses(app, '/content/home', { buckets, heroes, paging: cursor('page 1') });
    await queueResponses(
      app,
      '/content/home/bucket/a%2Fb',
      row('a/b', [2, 4], { paging: cursor(null) }),
    );
    await send(app, ContentActions.fetchContentRequest({ section: 'home' }));
    expect(ContentSelectors.getBucketCanPaginate(app.state, 'a/b')).toBe(true);

    const request = { section: 'home', bucketId: 'a/b', sectionProps: { lastSeen: 'elsewhere' } };
    const next = await send(app, ContentActions.fetchContentNextPageRequest(request));
    expect(next?.query).toEqual({ rpp: '5', lastSeen: 'after 2' });
    expect(getTitles(app, 'home')).toEqual([
      ['a/b', 'Film 1', 'Film 2', 'Film 4'],
      ['c', 'Film 3'],
    ]);
    expect(ContentSelectors.getSection(app.state, 'home')).toMatchObject({
      heroes,
      paging: cursor('page 1'),
    });
    expect(ContentSelectors.getBucketCanPaginate(app.state, 'a/b')).toBe(false);
  });

  test('keeps isFetchingNext when the next page of a row arrives first', async () => {
    const app = await setupApp();
    const section = 'home';
    const buckets = [row('a', [1])];
    app.dispatch(ContentActions.fetchContentSuccess({ section, buckets, paging: cursor('a') }));
    app.dispatch(ContentActions.fetchContentNextPageRequest({ section }));
    app.dispatch(ContentActions.fetchContentSuccess({ section, buckets, paginatedBucketId: 'a' }));
    expect(ContentSelectors.getSection(app.state, section).isFetchingNext).toBe(true);
    await app.waitForRequests();
    expect(ContentSelectors.getSection(app.state, section).isFetchingNext).toBe(false);
  });

  test('has no gap in a row that was refreshed while its next page was loading', async () => {
    const app = await setupApp();
    const page = { section: 'home', bucketId: 'a' };
    await app.backend.override('GET', '/content/home', { body: { buckets: [row('a', [1])] } });
    await queueResponses(app, '/content/home/bucket/a', row('a', [2]));
    const late = { body: row('a', [3]), delayMs: 200 };
    await app.backend.override('GET', '/content/home/bucket/a', late);
    await send(app, ContentActions.fetchContentRequest({ section: 'home' }));
    await send(app, ContentActions.fetchContentNextPageRequest(page));

    app.dispatch(ContentActions.fetchContentNextPageRequest(page));
    await send(app, ContentActions.fetchContentRequest({ section: 'home' }));
    expect(getTitles(app, 'home')).toEqual([['a', 'Film 1']]);
    expect(ContentSelectors.getBucketById(app.state, 'a')?.isFetchingNext).toBeFalsy();
  });

  test('has an error after a failure until it is requested again', async () => {
    const app = await setupApp();
    await app.backend.override('GET', '/content/home', { status: 500, times: 1 });
    await queueResponses(app, '/content/home', { buckets: [row('a', [1])], paging: cursor('end') });
    await send(app, ContentActions.fetchContentRequest({ section: 'home' }));
    expect(app.state.content.sections.home).toMatchObject({ isFetching: false, error: true });

    app.dispatch(ContentActions.fetchContentRequest({ section: 'home' }));
    expect(app.state.content.sections.home).toMatchObject({ isFetching: true, error: false });
    await app.waitForRequests();
    expect(getTitles(app, 'home')).toHaveLength(1);
  });

  test.each([
    ['the language changes', ContentActions.empty()],
    ['the user logs out', { type: SessionActionTypes.LOG_OUT }],
  ])('is dropped if %s while it is in flight', async (_, action) => {
    const app = await setupApp();
    const body = { buckets: [row('a', [1])], paging: cursor('end') };
    await app.backend.override('GET', '/content/home', { body, delayMs: 50 });
    app.dispatch(ContentActions.fetchContentRequest({ section: 'home' }));
    await send(app, action);
    expect(app.state.content).toEqual(contentInitialState);
  });

  test('appends the next page of shortcuts', async () => {
    const app = await setupApp();
    const page = (exid: string) => ({ items: [{ exid, name: exid }], paging: cursor(exid) });
    await queueResponses(app, '/content/home/bucket-shortcuts', page('a'), page('b'));
    for (const lastSeen of [null, 'a']) {
      const sectionProps = { lastSeen, resultPerPage: 20 };
      const request = { section: 'home', sectionProps };
      await send(app, ContentActions.fetchContentBucketShortcutsRequest(request));
    }
    expect((await app.backend.requests()).map(({ query }) => query)).toEqual([
      { rpp: '20', lastSeen: '' },
      { rpp: '20', lastSeen: 'a' },
    ]);
    expect(app.state.content.sections.home?.bucketShortcuts).toEqual({
      ...idleList,
      items: [...page('a').items, ...page('b').items],
      paging: cursor('b'),
    });
  });
});

test('a playlist is stored as a paginated one-row section', async () => {
  const app = await setupApp();
  const playlist = { id: 5, title: 'Classics', tags: ['old'] };
  await app.backend.override('GET', '/playlist/5', { status: 500, times: 1 });
  await queueResponses(
    app,
    '/playlist/5',
    { ...playlist, vods: [video(1)], paging: cursor('film 1') },
    { ...playlist, vods: [video(2)], paging: cursor(null) },
  );
  const request = {
    section: 'playlist',
    endpoint: '/playlist',
    id: 5,
    bucketId: 'PLAYLIST.5',
    sectionProps: { resultPerPage: 12 },
  };
  await send(app, ContentActions.fetchContentRequest(request));
  expect(ContentSelectors.getPlaylistInfoById(app.state, 5)).toEqual({
    data: null,
    isFetching: false,
    error: true,
  });

  await send(app, ContentActions.fetchContentRequest(request));
  const next = await send(app, ContentActions.fetchContentNextPageRequest(request));
  expect(next?.query).toEqual({ rpp: '12', lastSeen: 'film 1' });
  expect(ContentSelectors.getPlaylistInfoById(app.state, 5)).toMatchObject({
    data: {
      ...playlist,
      bucketId: 'PLAYLIST.5',
      name: 'Classics',
      metaFields: {},
      videos: { vods: [stored(1), stored(2)], paging: cursor(null), isFetchingNext: false },
    },
    isFetching: false,
    error: false,
  });
});

test('a playlist that no longer exists is empty, whatever the body of the response says', async () => {
  const app = await setupApp();
  await app.backend.override('GET', '/playlist/5', { status: 404, body: { status: 500 } });
  const request = { section: 'playlist', endpoint: '/playlist', id: 5, bucketId: 'PLAYLIST.5' };
  await send(app, ContentActions.fetchContentRequest(request));
  expect(ContentSelectors.getPlaylistInfoById(app.state, 5)).toMatchObject({
    data: null,
    error: false,
  });
});

test('a playlist that is refreshed follows its edits, and keeps its pages without any', async () => {
  const app = await setupApp();
  const request = { section: 'playlist', endpoint: '/playlist', id: 5, bucketId: 'PLAYLIST.5' };
  const getPage = (...ids: number[]) => ({
    id: 5,
    vods: ids.map(id => video(id)),
    paging: cursor('2'),
  });
  await queueResponses(app, '/playlist/5', getPage(1, 2), getPage(3), getPage(1, 2), getPage(4, 2));
  const refresh = async () => {
    await send(app, ContentActions.fetchContentRequest({ ...request, keepsPages: true }));
    return app.state.content.buckets['PLAYLIST.5']?.contentList;
  };
  await refresh();
  await send(app, ContentActions.fetchContentNextPageRequest(request));
  expect(await refresh()).toEqual(['VOD.1', 'VOD.2', 'VOD.3']);
  expect(await refresh()).toEqual(['VOD.4', 'VOD.2']);
});

test('a playlist goes on behind a page without videos', async () => {
  const app = await setupApp();
  const request = { section: 'playlist', endpoint: '/playlist', id: 5, bucketId: 'PLAYLIST.5' };
  await queueResponses(
    app,
    '/playlist/5',
    { id: 5, vods: [video(1)], paging: cursor('1') },
    { id: 5, vods: [], paging: cursor('2') },
  );
  await send(app, ContentActions.fetchContentRequest(request));
  await send(app, ContentActions.fetchContentNextPageRequest(request));
  expect(app.state.content.buckets['PLAYLIST.5']).toMatchObject({
    contentList: ['VOD.1'],
    paging: { lastSeen: '2' },
    hasNextPageFailed: false,
  });
});

test("one event's videos do not keep another's from loading", async () => {
  const app = await setupApp();
  for (const eventId of [17, 18]) {
    await app.backend.override('GET', `/vods/live/${eventId}`, { status: 500, delayMs: 50 });
    app.dispatch(ContentActions.fetchContentsByEventId({ eventId }));
  }
  await app.waitForRequests();
  const failed = { isFetching: false, error: true };
  expect(app.state.content.events).toMatchObject({ 17: failed, 18: failed });
});

test.each([
  ['history', '/customer/history/vod', 'vods'],
  ['favourite', '/favourite/vods', 'content'],
])('the %s list paginates from its cursor', async (section, endpoint, list) => {
  const app = await setupApp();
  await queueResponses(
    app,
    endpoint,
    { [list]: [video(1)], paging: cursor('film 1') },
    { [list]: [video(2)], paging: cursor(null) },
  );
  await send(app, ContentActions.fetchContentRequest({ section, endpoint }));
  const bucketId = `VOD.${section}`;
  const request = { section, endpoint, bucketId };
  const next = await send(app, ContentActions.fetchContentNextPageRequest(request));
  expect(next?.query).toEqual({ rpp: '5', lastSeen: 'film 1' });
  expect(getTitles(app, section)).toEqual([[bucketId, 'Film 1', 'Film 2']]);
});

test('an item is fetched once, unless forced', async () => {
  const app = await setupApp();
  await queueResponses(app, '/vod/7', video(7), video(7, { title: 'Renamed' }));
  const request = { id: 7, type: 'VOD' };
  await send(app, ContentActions.fetchContentByIdRequest(request));
  await send(app, ContentActions.fetchContentByIdRequest(request));
  expect(ContentSelectors.getContent(app.state, 7, 'VOD')).toEqual(stored(7));

  await send(app, ContentActions.fetchContentByIdRequest({ ...request, force: true }));
  expect(ContentSelectors.getContent(app.state, 'VOD.7')?.title).toBe('Renamed');
  expect(await app.backend.requests()).toHaveLength(2);
});

test('a missing item falls back to the videos of the event with its id', async () => {
  const app = await setupApp();
  await app.backend.override('GET', '/event/17', { status: 404, body: {} });
  await queueResponses(app, '/vods/live/17', { contentItems: [video(1)], paging: cursor(null) });
  await send(app, ContentActions.fetchContentByIdRequest({ id: 17, type: 'LIVE' }));
  expect(ContentSelectors.getContentsByEventId(app.state, 17)).toMatchObject({
    contentList: [stored(1)],
    isFetching: false,
  });
});

test('the videos of a tag are paginated', async () => {
  const app = await setupApp();
  const page = (id: number) => ({ contentItems: [video(id)], paging: cursor(`film ${id}`) });
  await queueResponses(app, '/tagged/vod', page(1), page(2));
  await app.backend.override('GET', '/tagged/vod', { status: 500 });
  expect(ContentSelectors.getContentsByTag(app.state, 'derby').isFetching).toBe(true);

  await send(app, ContentActions.fetchContentsByTag({ id: 'derby' }));
  const request = { id: 'derby', lastSeen: 'film 1', rpp: 20 };
  const next = await send(app, ContentActions.fetchNextContentsByTag(request));
  expect(next?.query).toEqual({ tag: 'derby', rpp: '20', lastSeen: 'film 1' });
  const fetched = ContentSelectors.getContentsByTag(app.state, 'derby');
  expect(fetched).toMatchObject({ contentList: [stored(1), stored(2)], isFetching: false });

  await send(app, ContentActions.fetchNextContentsByTag(request));
  expect(app.state.content.tags.derby).toMatchObject({ error: true, isFetchingNext: false });
});

test.each([
  [true, 'PUT'],
  [false, 'DELETE'],
])('the favourite flag of a video becomes %p once it is saved', async (favourite, method) => {
  const app = await setupApp({ content: { contents: { 'VOD.7': stored(7) } } });
  const request = { id: 7, type: 'VOD', favourite };
  await app.backend.override(method, '/favourite/vods/7', { status: 500, times: 1 });
  await send(app, ContentActions.favouriteContentRequest(request));
  alert.press('OK');
  expect(ContentSelectors.getContent(app.state, 'VOD.7')?.favourite).toBeUndefined();

  await app.backend.override(method, '/favourite/vods/7', { body: {} });
  expect(await send(app, ContentActions.favouriteContentRequest(request))).toMatchObject({
    method,
    body: {},
  });
  expect(ContentSelectors.getContent(app.state, 'VOD.7')?.favourite).toBe(favourite);
});

test('the open list of favourites follows the star, and its next page skips none', async () => {
  const app = await setupSignedInApp();
  const section = ContentSection.FAVOURITE;
  const request = { section, endpoint: Endpoints.FAVOURITE, sectionProps: { resultPerPage: 3 } };
  const getIds = () =>
    ContentSelectors.getSectionBucketsDenormalized(app.state, section)[0]?.contentList.map(
      ({ id }) => Number(id),
    );
  const setFavourite = (id: number, favourite: boolean) =>
    send(app, ContentActions.favouriteContentRequest({ id, type: 'VOD', favourite }));

  await send(app, ContentActions.fetchContentRequest(request));
  const [first = 0, second = 0, third = 0] = getIds() ?? [];
  await setFavourite(first, false);
  expect(getIds()).toEqual([second, third]);
  await setFavourite(third, false);
  await setFavourite(third, true);
  expect(getIds()).toEqual([third, second]);

  await send(
    app,
    ContentActions.fetchContentNextPageRequest({ ...request, bucketId: 'VOD.favourite' }),
  );
  const paged = getIds();
  await send(app, ContentActions.fetchContentRequest(request));
  expect(paged).toEqual(getIds());
});
