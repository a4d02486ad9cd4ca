/*
 * Reads the schedule state and one day's entry, which is undefined if the day has none.
 */
import type { RootState } from '@/store/slices';

const getState = (state: RootState) => state.basketballSchedule;
const getGameDay = (state: RootState, gameDate: string) => getState(state)[gameDate];

export const BasketballScheduleSelector = {
  getState,
  getGameDay,

  makeGetState: () => getState,
  makeGetGameDay: () => getGameDay,
};
