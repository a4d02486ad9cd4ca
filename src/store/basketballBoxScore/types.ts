import type { BasketballBoxScoreData } from '@/api/basketball';

export interface BasketballBoxScoreState {
  /** By game id. */
  data: Record<string, BasketballBoxScoreData>;
  isFetching: boolean;
  error: boolean;
}
