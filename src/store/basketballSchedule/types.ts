/*
 * Describes the schedule state: each day's games with the flags of their latest request.
 */
import type { BasketballScheduleGame } from '@/api/basketball';

export interface BasketballScheduleDay {
  isFetching: boolean;
  error: boolean;
  data?: BasketballScheduleGame[];
  fetchedAt?: number;
}

/** By day, as in "2026-03-28". */
export type BasketballScheduleState = Record<string, BasketballScheduleDay>;
