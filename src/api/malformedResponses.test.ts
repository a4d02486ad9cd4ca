/*
 * Checks what the API clients return when a body does not fit their schemas. The first table pairs
 * a damaged body with the cleaned result, and the last one holds bodies whose required shape is
 * wrong, which must reject. Between them, one test pins that unknown values survive. In each case
 * the path selects both the backend's answer and the client call, through `respondWith` and
 * `requests`.
 */
import { crashReporter } from '@/platform/crashReporter/index.scripted';
import { setupApp } from '@/testing/setupApp';
import { ContentApi } from './content';
import { getApiUrl } from './endPoints';
import { LiveEventApi } from './liveEvent';
import { MenuApi } from './menu';
import { getPopular } from './popular';
import { SeasonApi } from './season';
import { VideoApi } from './video';
import { WatchlistApi } from './watchlist';

/**
 * These are valid samples. The cases spread them and then damage one part, so a failure points at
 * the part that was changed.
 */
const video = { id: 1, type: 'VOD', title: 'Film' };
const row = { exid: 'a', type: 'VOD_VIDEO', contentList: [video] };
const channel = { type: 'EPG', categoryId: 3, channelId: 12, name: 'One' };
const programme = { startDate: '2024-05-01T10:00:00Z', endDate: '2024-05-01T11:00:00Z' };
const menuItem = { title: 'History', externalDataTable: { title: 'History', type: 'VIEW' } };
const watchlist = { watchlistExternalId: 5, name: 'L', ownership: 'OWNED', ownerExternalId: 'me' };
/**
 * What unusable paging is read as. Both `paging: 7` and a next page without a cursor end up as
 * this value, so a list stops there instead of asking for a page it cannot name.
 */
const noPaging = { lastSeen: null, moreDataAvailable: false };
/**
 * Wraps cards in a section with a single row. It builds the sent body as well as the expected one:
 * `section(null, { type: 'VOD' }, video)` must come back as `section(video)`, without the null and
 * the card that lacks an id.
 */
const section = (...contentList: unknown[]) => ({ buckets: [{ ...row, contentList }] });

/**
 * Each key has to be the path that its call requests, without the API version, because
 * `respondWith` overrides the backend under the same key. If the two differ, the call never sees
 * the body of the case. The values are functions, so no request starts before the app is set up.
 */
const requests = {
  '/content/home': () => ContentApi.getSection({ section: 'home' }),
  '/content/home/bucket/a': () => ContentApi.getSection({ section: 'home', bucketExid: 'a' }),
  '/playlist/5': () => ContentApi.getSection({ section: 'playlist', endpoint: '/playlist', id: 5 }),
  '/event/live': () => LiveEventApi.get(),
  '/popular': getPopular,
  '/season/4': () => SeasonApi.get(4, {}),
  '/user/watchlist': () => WatchlistApi.fetch(),
  '/menu-items': MenuApi.getLegacy,
  '/playback': () => VideoApi.getPlaybackInfo({ id: 1, type: 'VOD' }, getApiUrl('v3', '/playback')),
};
type Path = keyof typeof requests;

async function respondWith(path: Path, body: unknown) {
  const app = await setupApp();
  await app.backend.override('GET', path, { body });
  // Drops anything reported during setup, so that a later count covers only the requests of the
  // test.
  crashReporter.reports.length = 0;
}

test.each<[string, Path, unknown, unknown]>([
  ['a malformed card', '/content/home', section(null, { type: 'VOD' }, video), section(video)],
  [
    'a malformed row',
    '/content/home',
    { buckets: [7, { ...row, contentList: {} }, row] },
    { buckets: [row] },
  ],
  [
    'a bad field of a card',
    '/content/home',
    section({ ...video, description: {}, startDate: 1e20, watchedAt: 'soon' }),
    section(video),
  ],
  [
    'a count that is not a number',
    '/content/home',
    section({ ...video, vodCount: 'many' }, { ...video, vodCount: '12', pubDate: 1e12 }),
    section(video, { ...video, vodCount: 12, pubDate: 1e12 }),
  ],
  [
    'a malformed hero, and a bad field of a hero',
    '/content/home',
    { buckets: [], heroes: [null, { heroId: 1, tagline: 7, primaryButton: { link: null } }] },
    { buckets: [], heroes: [{ heroId: 1 }] },
  ],
  [
    'a channel without its id, and a programme without its times',
    '/content/home',
    section({ ...channel, id: 1, channelId: null }, { ...channel, programmes: [{}, programme] }),
    section({ ...channel, programmes: [programme] }),
  ],
  ['bad paging', '/content/home/bucket/a', { ...row, paging: 7 }, { ...row, paging: noPaging }],
  [
    'a next page without a cursor',
    '/content/home/bucket/a',
    { ...row, paging: { moreDataAvailable: true } },
    { ...row, paging: noPaging },
  ],
  [
    'a bad tag',
    '/playlist/5',
    { id: 5, tags: [{}, 'old'], vods: [video] },
    { id: 5, tags: ['old'], vods: [video], paging: noPaging },
  ],
  [
    'a bad count',
    '/event/live',
    { events: [video], totalResults: 'many' },
    { events: [video], totalResults: 0 },
  ],
  [
    'one of the popular lists',
    '/popular',
    { popularEvents: { events: 7 }, popularVods: { vods: [video] } },
    { popularEvents: { events: [] }, popularVods: { vods: [video] } },
  ],
  [
    'a malformed watchlist',
    '/user/watchlist',
    { watchlists: [{}, { ...watchlist, thumbnails: null }] },
    { watchlists: [{ ...watchlist, thumbnails: [] }], pagingInfo: noPaging },
  ],
  ['a malformed menu item', '/menu-items', [{ ...menuItem, title: 7 }, menuItem], [menuItem]],
  ['a malformed stream URL', '/playback', { hlsUrl: 7, dashUrl: {}, eventId: 4 }, { eventId: 4 }],
  ['a malformed position', '/playback', { watchProgress: '1:20', hls: [] }, { hls: [] }],
])('%s is dropped and the rest stays', async (_, path, body, expected) => {
  await respondWith(path, body);
  // `toEqual` ignores properties that are undefined, so a dropped field may be either absent or
  // undefined in the result.
  expect(await requests[path]()).toEqual(expected);
});

test('unknown fields and enum values pass through', async () => {
  const contentList = [{ id: 1, type: 'PODCAST', accessLevel: 'RENTED', rating: 5 }];
  const body = { buckets: [{ type: 'PODCASTS', rowTypeData: { rowType: 'WIDE' }, contentList }] };
  await respondWith('/content/home', body);
  // The sent body is also the expected one. A schema that stripped the extra `rating`, or refused
  // the type `PODCAST`, would fail here.
  expect(await requests['/content/home']()).toEqual(body);
});

// A message joins the subject given to `parseBody`, the word "response", the path of the failing
// field and what was expected there. For the subject 'legacy menu' and a body that is no array at
// all, the field path is empty.
test.each<[Path, unknown, string]>([
  ['/content/home', { buckets: 7 }, 'section response.buckets: expected an array'],
  ['/season/4', { episodes: [] }, 'season response.id: expected a number'],
  ['/menu-items', {}, 'legacy menu response: expected an array'],
])('%s rejects the body %j and reports it once', async (path, body, message) => {
  await respondWith(path, body);
  await expect(requests[path]()).rejects.toThrow(message);
  // The second request must reject like the first but add no report, because `parseResponseData`
  // remembers the messages it has reported. That memory outlasts a single test, so every case
  // needs a message of its own: a repeated one would find no report.
  await expect(requests[path]()).rejects.toThrow(message);
  expect(crashReporter.reports).toHaveLength(1);
});
