import type { Fighter, FighterProfile } from '@/api/athlete';
import type { ContentId, ContentItem, PagingInfo } from '@/api/contentModel';
import type { FighterMeasures } from '@/api/fight/fighterMeasures';
import type { ListStatus } from '@/store/paging';

export interface AthleteVideoPage {
  contentItems: ContentItem[];
  paging: PagingInfo;
}

/** A profile with its measurements formatted for display, and the athlete's videos. */
export type SelectedAthlete = Partial<
  Omit<FighterProfile, keyof FighterMeasures<string>> &
    FighterMeasures<string> & { videos: AthleteVideoPage }
>;

/** The status is that of the directory's list. */
export interface AthleteState extends ListStatus {
  ids: ContentId[];
  data: Record<ContentId, Fighter>;
  canFetchMore: boolean;
  lastSeen: PagingInfo['lastSeen'];
  isFetchingNextVideos: boolean;
  selectedAthlete: SelectedAthlete;
  /** The status of the profile, whose further pages are those of its videos. */
  profile: ListStatus;
}
