import { http } from '@/services/dependencyManager';
import * as s from '@/utils/schema';
import type { ValueOf } from '@/utils/valueOf';
import type { ContentId, ContentItem, PagingInfo } from './contentModel';
import {
  contentItemsSchema,
  contentId as idSchema,
  list,
  optionalPaging,
  pagingSchema,
} from './contentModel/schemas';
import { getApiUrl } from './endPoints';
import { PAGE_SIZES } from './pageSizes';
import { parseBody } from './responseBody';

export const WATCHLIST_OWNERSHIP = { OWNED: 'OWNED', SHARED: 'SHARED' } as const;
export type WatchlistOwnership = ValueOf<typeof WATCHLIST_OWNERSHIP>;

type Cursor = PagingInfo['lastSeen'];

const summaryFields = {
  watchlistExternalId: s.number,
  name: s.stringOrEmpty,
  ownership: s.openEnum<WatchlistOwnership>(),
  ownerExternalId: idSchema,
  /** Image URLs of up to four of the first videos. */
  thumbnails: s.arrayOrEmpty(s.string),
  pagingInfo: optionalPaging,
};
/** A watchlist without its videos, as the collection lists it. */
export type WatchlistSummary = s.ObjectOf<typeof summaryFields>;

/** `Content` is an item in responses and an item key in the store. */
export interface WatchlistData<Content = ContentItem> extends WatchlistSummary {
  content?: Content[];
}

const collectionSchema = s.object({
  // The store keeps item keys in `content`, so a summary must not overwrite that field.
  watchlists: list(s.object({ ...summaryFields, content: () => undefined })),
  pagingInfo: pagingSchema,
});
export type WatchlistCollection = s.Infer<typeof collectionSchema>;

/** A watchlist with a page of its videos. */
const detailsSchema = s.object({ ...summaryFields, content: contentItemsSchema });
export type DetailedWatchlist = s.Infer<typeof detailsSchema>;

const createdSchema = s.object({ id: s.number });

const getUrl = (...parts: ContentId[]) => getApiUrl('v3', '/user/watchlist', ...parts);

function getCollection(rpp?: number, cursor?: { lastSeen: Cursor }) {
  const queryParams = { rpp: rpp || PAGE_SIZES.watchlists, ...cursor };
  return parseBody(collectionSchema, http().get(getUrl(), { queryParams }), 'watchlists');
}

function getDetails(id: ContentId, rpp?: number, cursor?: { lastSeen: Cursor }) {
  const queryParams = { rpp: rpp || PAGE_SIZES.watchlists, ...cursor };
  return parseBody(detailsSchema, http().get(getUrl(id), { queryParams }), 'watchlist');
}

export const WatchlistApi = {
  fetch: (rpp?: number) => getCollection(rpp),
  fetchNext: (lastSeen: Cursor, rpp?: number) => getCollection(rpp, { lastSeen }),
  fetchById: (watchlistExternalId: ContentId, rpp?: number) => getDetails(watchlistExternalId, rpp),
  fetchNextVods: (watchlistExternalId: ContentId, lastSeen: Cursor, rpp?: number) =>
    getDetails(watchlistExternalId, rpp, { lastSeen }),

  async create(name: string) {
    const { id } = await parseBody(createdSchema, http().post(getUrl(), { name }), 'new watchlist');
    return { watchlistExternalId: id };
  },

  async rename(name: string, watchlistExternalId: number) {
    await http().put(getUrl(watchlistExternalId), { name });
    return { name, watchlistExternalId };
  },

  /** Sends no request for a watchlist that is already known to be deleted. */
  async remove(
    watchlistExternalId: number,
    ownerExid: ContentId,
    ownership: WatchlistOwnership,
    watchlistExists = true,
  ) {
    if (watchlistExists) await http().delete(getUrl(ownerExid, watchlistExternalId));
    return { watchlistExternalId, ownership };
  },

  async addVod(contentId: ContentId, watchlistExternalId: number) {
    await http().post(getUrl(watchlistExternalId, 'vods'), { content: [contentId] });
  },

  async removeVod(watchlistExternalId: number, contentId: ContentId) {
    await http().delete(getUrl(watchlistExternalId, 'vods', contentId));
  },

  reorder: (watchlistExternalId: number, newContent: ContentItem[], lastSeen: Cursor) =>
    http().post(
      getUrl(watchlistExternalId),
      { content: newContent.map(({ id }) => id) },
      { queryParams: { lastSeen } },
    ),

  save: ({ ownerExternalId, watchlistExternalId }: WatchlistSummary) =>
    http().post(getUrl(ownerExternalId, watchlistExternalId, 'save')),
};
