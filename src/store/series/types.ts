import type { ContentId } from '@/api/contentModel';
import type { SeriesData } from '@/api/season';

export interface SeriesState {
  isFetching: boolean;
  isFetchingNext: boolean;
  error: boolean;
  data: Record<ContentId, SeriesData>;
  /** In the order they were first stored. */
  ids: number[];
}
