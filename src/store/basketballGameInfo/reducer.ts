import type { BasketballTeamInfo } from '@/api/basketball';
import type { BasketballGameInfoState } from './types';

const unknownTeam: BasketballTeamInfo = {
  logo: null,
  name: null,
  score: null,
  teamId: null,
  tricode: null,
};

const initialState: BasketballGameInfoState = {
  data: { homeTeam: unknownTeam, awayTeam: unknownTeam, clock: '', period: 1 },
};

export const basketballGameInformationReducer = (state = initialState) => state;
