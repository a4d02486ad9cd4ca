import type { BasketballGameInformation } from '@/api/basketball';

export interface BasketballGameInfoState {
  data: BasketballGameInformation;
}
