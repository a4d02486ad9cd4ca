import type { BasketballMatchUpData } from '@/api/basketball';

export interface BasketballMatchUpState {
  /** By game id. */
  data: Record<string, BasketballMatchUpData>;
  isFetching: boolean;
  error: boolean;
}
