import type { BasketballLiveStatistics } from '@/api/basketball';
import type { ContentId } from '@/api/contentModel';
import { keepUnchanged } from '@/utils/merge';

/** The shape of the match-up and box-score slices. The flags belong to the slice, not to a game. */
export interface BasketballGamesState<Game> {
  /** By game id. */
  data: Record<string, Game>;
  isFetching: boolean;
  error: boolean;
}

/** Unchanged teams and players keep their references. */
export const setGame = <Game>(state: BasketballGamesState<Game>, id: ContentId, game: Game) =>
  keepUnchanged(state, { ...state, data: { ...state.data, [id]: game } });

/** The statistics that teams and players share. One that the message lacks empties its field. */
export const fromLiveStatistics = (live: BasketballLiveStatistics) => ({
  assists: live.assists,
  blocks: live.blocks,
  defensiveRebounds: live.reboundsDefensive,
  fieldGoalsAttempted: live.fieldGoalsAttempted,
  fieldGoalsMade: live.fieldGoalsMade,
  fieldGoalsPercentage: live.fieldGoalPercentage,
  freeThrowsAttempted: live.freeThrowsAttempted,
  freeThrowsMade: live.freeThrowsMade,
  freeThrowsPercentage: live.freeThrowsPercentage,
  offensiveRebounds: live.reboundsOffensive,
  personalFouls: live.foulsPersonal,
  points: live.points,
  steals: live.steals,
  totalRebounds: live.reboundsTotal,
  turnovers: live.turnovers,
});
