/*
 * Checks that selectors which turn content ids into items keep their result until one of those
 * items changes. The listed features share the same ids in one prepared state, and just the
 * content map differs between calls.
 */
import type { ContentItem } from '@/api/contentModel';
import { LiveEventSelectors } from './liveEvent/selectors';
import { PopularSelectors } from './popular/selectors';
import { SearchSelectors } from './search/selectors';
import { initialState, type RootState } from './slices';
import { UpcomingSelectors } from './upcoming/slice';
import { UpNextSelectors } from './upNext/selectors';
import { WatchlistSelectors } from './watchlist/selectors';

/**
 * One array serves all states because getItemsByKeys caches by the identity of the key array.
 * VOD.2 never gets an item, so a key without content is covered as well.
 */
const ids = ['VOD.1', 'VOD.2'];
const { content, liveEvent, popular, search, upcoming, watchlist } = initialState;
const playlist = {
  watchlistExternalId: 5,
  name: 'Later',
  ownership: 'OWNED' as const,
  ownerExternalId: 'me',
  thumbnails: [],
  content: ids,
};
const neighbours = { precedingIds: ids, followingIds: [], videoId: 3, playlistId: null };

const state: RootState = {
  ...initialState,
  liveEvent: { ...liveEvent, ids },
  popular: { ...popular, popularVods: { ...popular.popularVods, ids } },
  search: { ...search, results: [{ label: '', data: { ids, paging: upcoming.paging } }] },
  upcoming: { ...upcoming, ids },
  upNext: { tv: { ...neighbours, sessionId: null, isFetching: false, error: false } },
  watchlist: { ...watchlist, ids: [5], data: { 5: playlist } },
};
const video = (id: number, title = 'Film'): ContentItem => ({ id, type: 'VOD', title });
/**
 * Makes a new contents map on each call, so the cache cannot stop at comparing maps and has to
 * compare the items.
 */
const stateWith = (...items: ContentItem[]): RootState => {
  const contents = Object.fromEntries(items.map(item => [`VOD.${item.id}`, item]));
  return { ...state, content: { ...content, contents } };
};

/**
 * Created once, so that successive states hold the same item objects.
 */
const one = video(1);
const three = video(3);

test.each<[string, (state: RootState) => unknown]>([
  ['live events', LiveEventSelectors.getBucket],
  ['popular videos', PopularSelectors.getVodsState],
  ['search results', SearchSelectors.getData],
  ['search buckets', SearchSelectors.getBuckets],
  ['upcoming events', UpcomingSelectors.makeGetEventsState()],
  ['adjacent videos', state => UpNextSelectors.getUpNextData(state, 'tv')],
  ['the up-next list', state => UpNextSelectors.getUpNextDataFormatted(state, 'tv')],
  ['a watchlist', state => WatchlistSelectors.getWatchlistById(state, 5)],
  ['all watchlists', state => WatchlistSelectors.getState(state)],
])('%s: the selector returns the same reference until one of its items changes', (_, select) => {
  const selected = select(stateWith(one, three));
  // Rules out a selector that passes the reference check by returning the same empty result each
  // time.
  expect(JSON.stringify(selected)).toContain('Film');
  // Video 4 changes the map but is in none of the lists.
  expect(select(stateWith(one, three, video(4)))).toBe(selected);
  expect(JSON.stringify(select(stateWith(video(1, 'Remake'), three)))).toContain('Remake');
});
