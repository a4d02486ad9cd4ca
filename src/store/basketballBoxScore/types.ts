/*
 * Names the shared games state, specialised to hold box-score data.
 */
import type { BasketballBoxScoreData } from '@/api/basketball';
import type { BasketballGamesState } from '@/store/basketballGames';

export type BasketballBoxScoreState = BasketballGamesState<BasketballBoxScoreData>;
