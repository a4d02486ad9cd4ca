import type { ContentId } from '@/api/contentModel';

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
  canFetchMore: boolean;
  /** Keyed by "<videoId>.<startTime>". */
  data: Record<string, ExternalEPGItem>;
  error: boolean;
  ids: string[];
  isFetching: boolean;
  isFetchingNext: boolean;
  fromTs: number;
  toTs: number;
  lastSeen: number | string;
}
