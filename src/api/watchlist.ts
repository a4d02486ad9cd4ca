import type { ContentItem, PagingInfo } from './contentModel';

/** `Content` is how the videos are held: as item records in answers, as item keys in the store. */
export interface WatchlistData<Content = ContentItem> {
  watchlistExternalId: number;
  name: string;
  ownership: 'OWNED' | 'SHARED';
  ownerExternalId: string | number;
  thumbnails: string[];
  content?: Content[];
  pagingInfo?: PagingInfo;
}
