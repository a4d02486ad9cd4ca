import type { SeriesData } from '../../api/season';

export interface SeriesState {
  isFetching: boolean;
  isFetchingNext: boolean;
  error: boolean;
  data: Record<number, SeriesData>;
  /** In the order they were first stored. */
  ids: number[];
}
