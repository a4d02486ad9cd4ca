/*
 * Returns the current header, which holds unknown teams until a response or live message fills it.
 */
import type { RootState } from '@/store/slices';

export const getBasketballGameInfo = (state: RootState) => state.basketballGameInfo.data;
