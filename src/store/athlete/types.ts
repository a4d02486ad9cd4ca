import type { Fighter, FighterProfile } from '@/api/athlete';
import type { ContentId, ContentItem, PagingInfo } from '@/api/contentModel';
import type { FighterMeasures } from '@/api/fight/fighterMeasures';

export interface AthleteVideoPage {
  contentItems: ContentItem[];
  paging: PagingInfo;
}

/** A profile with its measurements formatted for display, and the athlete's videos. */
export type SelectedAthlete = Partial<
  Omit<FighterProfile, keyof FighterMeasures<string>> &
    FighterMeasures<string> & { videos: AthleteVideoPage }
>;

export interface AthleteState {
  ids: ContentId[];
  data: Record<ContentId, Fighter>;
  canFetchMore: boolean;
  lastSeen: PagingInfo['lastSeen'];
  /** A first page or a profile is loading. */
  isFetching: boolean;
  isFetchingNext: boolean;
  isFetchingNextVideos: boolean;
  error: boolean;
  selectedAthlete: SelectedAthlete;
}
