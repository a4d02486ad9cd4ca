import type { BasketballGameInformation } from '@/api/basketball';

export interface BasketballGameInfoState {
  /** The game of the latest game centre. Responses about any other game are ignored. */
  gameId?: string;
  data: BasketballGameInformation;
}
