/*
 * Converts backend watchlists into the form that the store keeps, with keys or ids in place of
 * nested objects.
 */
import type { ContentItem } from '@/api/contentModel';
import type { DetailedWatchlist, WatchlistSummary } from '@/api/watchlist';
import { normalizeContentList } from '@/store/content/normalize';

export const WatchlistTransformers = {
  /** The image URLs of a watchlist's cover. */
  getThumbnails: (items: ContentItem[]) =>
    items.flatMap(({ thumbnailUrl }) => thumbnailUrl || []).slice(0, 4),

  normalizeDetailedWatchlist: (watchlist: DetailedWatchlist) => {
    const { ids, entities } = normalizeContentList(watchlist.content);
    return { contentEntities: entities, watchlist: { ...watchlist, content: ids } };
  },

  // `ids` preserves the response's order, which the object can't: with ids 7 and 3, its keys are
  // listed as 3, 7.
  normalizeWatchlistCollection: (watchlists: WatchlistSummary[]) => ({
    entities: Object.fromEntries(
      watchlists.map(watchlist => [watchlist.watchlistExternalId, watchlist]),
    ),
    ids: watchlists.map(({ watchlistExternalId }) => watchlistExternalId),
  }),
};
