import { http } from '@/services/dependencyManager';
import type { ValueOf } from '@/utils/valueOf';
import type { ContentId, ContentItem, PagingInfo } from './contentModel';
import { getApiUrl } from './endPoints';
import { getBody } from './responseBody';

export const WATCHLIST_OWNERSHIP = { OWNED: 'OWNED', SHARED: 'SHARED' } as const;
export type WatchlistOwnership = ValueOf<typeof WATCHLIST_OWNERSHIP>;

/** `Content` is how the videos are held: as item records in answers, as item keys in the store. */
export interface WatchlistData<Content = ContentItem> {
  watchlistExternalId: number;
  name: string;
  ownership: WatchlistOwnership;
  ownerExternalId: ContentId;
  /** Pictures of the first videos, four at the most. */
  thumbnails: string[];
  content?: Content[];
  pagingInfo?: PagingInfo;
}

/** A watchlist with a page of its videos. */
export interface DetailedWatchlist extends WatchlistData {
  content: ContentItem[];
}

/** A watchlist in the list of all. */
export type WatchlistSummary = Omit<WatchlistData, 'content'>;

export interface WatchlistCollection {
  watchlists: WatchlistSummary[];
  pagingInfo: PagingInfo;
}

type Cursor = PagingInfo['lastSeen'];

const address = (...parts: ContentId[]) => getApiUrl('v3', '/user/watchlist', ...parts);

async function getCollection(rpp?: number, cursor?: { lastSeen: Cursor }) {
  const queryParams = { rpp: rpp || 25, ...cursor };
  const page = await getBody(http().get<WatchlistCollection>(address(), { queryParams }));
  return { ...page, watchlists: page.watchlists ?? [] };
}

async function getDetails(id: ContentId, rpp?: number, cursor?: { lastSeen: Cursor }) {
  const queryParams = { rpp: rpp || 25, ...cursor };
  const page = await getBody(http().get<DetailedWatchlist>(address(id), { queryParams }));
  return { ...page, content: page.content ?? [] };
}

export const WatchlistApi = {
  fetch: (rpp?: number) => getCollection(rpp),
  fetchNext: (lastSeen: Cursor, rpp?: number) => getCollection(rpp, { lastSeen }),
  fetchById: (watchlistExternalId: ContentId, rpp?: number) => getDetails(watchlistExternalId, rpp),
  fetchNextVods: (watchlistExternalId: ContentId, lastSeen: Cursor, rpp?: number) =>
    getDetails(watchlistExternalId, rpp, { lastSeen }),

  async create(name: string) {
    const { id } = await getBody(http().post<{ id: number }>(address(), { name }));
    return { watchlistExternalId: id };
  },

  async rename(name: string, watchlistExternalId: number) {
    await http().put(address(watchlistExternalId), { name });
    return { name, watchlistExternalId };
  },

  /** A watchlist that is known to be gone already is not asked for again. */
  async remove(
    watchlistExternalId: number,
    ownerExid: ContentId,
    ownership: WatchlistOwnership,
    watchlistExists = true,
  ) {
    if (watchlistExists) await http().delete(address(ownerExid, watchlistExternalId));
    return { watchlistExternalId, ownership };
  },

  async addVod(contentId: ContentId, watchlistExternalId: number) {
    await http().post(address(watchlistExternalId, 'vods'), { content: [contentId] });
  },

  async removeVod(watchlistExternalId: number, contentId: ContentId) {
    await http().delete(address(watchlistExternalId, 'vods', contentId));
  },

  reorder: (watchlistExternalId: number, newContent: ContentItem[], lastSeen: Cursor) =>
    http().post(
      address(watchlistExternalId),
      { content: newContent.map(({ id }) => id) },
      { queryParams: { lastSeen } },
    ),

  save: ({ ownerExternalId, watchlistExternalId }: WatchlistSummary) =>
    http().post(address(ownerExternalId, watchlistExternalId, 'save')),
};
