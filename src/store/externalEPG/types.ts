import type { ContentId, PagingInfo } from '@/api/contentModel';
import type { ListStatus } from '@/store/paging';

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

export interface ExternalEPGState extends ListStatus {
  /** The guide that the programmes belong to. */
  epgId?: ContentId;
  canFetchMore: boolean;
  /** Keyed by "<videoId>.<startTime>". */
  data: Record<string, ExternalEPGItem>;
  ids: string[];
  fromTs: number;
  toTs: number;
  lastSeen: PagingInfo['lastSeen'];
}
