import { type ContentItem, isContentVod } from '@/api/contentModel';
import type { DetailedWatchlist, WatchlistData } from '@/api/watchlist';
import type { StoredWatchlist } from './types';

type AnyWatchlist = WatchlistData<ContentItem | string>;

const startsWith = (
  watchlist: AnyWatchlist | undefined,
  isExpected: (first: ContentItem | string) => boolean,
) => watchlist?.content?.slice(0, 1).every(isExpected) ?? false;

/** Whether a watchlist contains items, as a response does. */
export const isDetailedWatchlist = (watchlist?: AnyWatchlist): watchlist is DetailedWatchlist =>
  startsWith(watchlist, first => typeof first !== 'string' && isContentVod(first));

/** Whether a watchlist contains item keys, as a stored one does. */
export const isNormalizedDetailedWatchlist = (
  watchlist?: AnyWatchlist,
): watchlist is StoredWatchlist & { content: string[] } =>
  startsWith(watchlist, first => typeof first === 'string');
