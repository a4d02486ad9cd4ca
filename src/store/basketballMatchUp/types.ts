/*
 * Names the shared games state as it holds match-up data.
 */
import type { BasketballMatchUpData } from '@/api/basketball';
import type { BasketballGamesState } from '@/store/basketballGames';

export type BasketballMatchUpState = BasketballGamesState<BasketballMatchUpData>;
