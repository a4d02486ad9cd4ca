import type { SeasonData } from '../../api/season';

export interface SeasonState {
  isFetching: boolean;
  isFetchingNext: boolean;
  error: boolean;
  data: Record<number, SeasonData>;
  /** In the order they were first stored. */
  ids: number[];
}
