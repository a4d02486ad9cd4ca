import type { ContentId } from '@/api/contentModel';
import type { PopulatedMatch } from '@/store/footballLiveStat/types';

/** What the match centre passes to the body of each tab. */
export interface MatchTabProps {
  componentId: string;
  /** Absent when the match could not be fetched. */
  data?: PopulatedMatch;
  hideSpoilers: boolean;
  matchId: ContentId;
}
