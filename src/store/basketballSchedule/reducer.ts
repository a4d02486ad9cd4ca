import type { BasketballScheduleState } from './types';

export const basketballScheduleReducer = (state: BasketballScheduleState = {}) => state;
