import type { ContentId, ContentItem, PagingInfo } from '@/api/contentModel';
import type { Fighter, FighterProfile } from '@/api/fight';

/** A profile with its measurements formatted for display, and the athlete's videos. */
export type SelectedAthlete = FighterProfile<string> & {
  videos: { contentItems: ContentItem[]; paging: PagingInfo };
};

export interface AthleteState {
  ids: ContentId[];
  data: Record<ContentId, Fighter>;
  canFetchMore: boolean;
  lastSeen: number | string;
  /** A first page or a profile is loading. */
  isFetching: boolean;
  isFetchingNext: boolean;
  isFetchingNextVideos: boolean;
  error: boolean;
  selectedAthlete: Partial<SelectedAthlete>;
}
