import { type ContentItem, getContentKey } from '@/api/contentModel';
import type { DetailedWatchlist, WatchlistSummary } from '@/api/watchlist';

export const WatchlistTransformers = {
  /** The image URLs of a watchlist's cover. */
  getThumbnails: (items: ContentItem[]) =>
    items.flatMap(({ thumbnailUrl }) => thumbnailUrl || []).slice(0, 4),

  normalizeDetailedWatchlist: (watchlist: DetailedWatchlist) => ({
    ...watchlist,
    content: watchlist.content.map(getContentKey),
  }),

  normalizeWatchlistCollection: (watchlists: WatchlistSummary[]) => ({
    entities: Object.fromEntries(
      watchlists.map(watchlist => [watchlist.watchlistExternalId, watchlist]),
    ),
    ids: watchlists.map(({ watchlistExternalId }) => watchlistExternalId),
  }),
};
