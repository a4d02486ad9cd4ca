import type { ContentId } from '@/api/contentModel';
import type { SeasonData } from '@/api/season';

export interface SeasonState {
  isFetching: boolean;
  isFetchingNext: boolean;
  error: boolean;
  data: Record<ContentId, SeasonData>;
  /** In the order they were first stored. */
  ids: number[];
}
