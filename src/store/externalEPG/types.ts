import type { ContentId, PagingInfo } from '@/api/contentModel';

export interface ExternalEPGItem {
  id: ContentId;
  title: string;
  description: string;
  location: string;
  thumbnailImage: string;
  /** Milliseconds since the epoch. */
  startTime: number;
  /** Seconds. */
  duration: number;
}

export interface ExternalEPGState {
  /** The guide that the programmes belong to. */
  epgId?: ContentId;
  canFetchMore: boolean;
  /** Keyed by "<videoId>.<startTime>". */
  data: Record<string, ExternalEPGItem>;
  error: boolean;
  ids: string[];
  isFetching: boolean;
  isFetchingNext: boolean;
  fromTs: number;
  toTs: number;
  lastSeen: PagingInfo['lastSeen'];
}
