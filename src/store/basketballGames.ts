import type { BasketballLiveStatistics } from '@/api/basketball';
import type { ContentId } from '@/api/contentModel';
import { getOwn, keepUnchanged } from '@/utils/merge';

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

type Teams<Team> = { homeTeam: Team; awayTeam: Team };

/** Applies a live message to both teams of a game, unless the game has not been fetched. */
export function updateTeams<Team, Live, Game extends Teams<Team>>(
  state: BasketballGamesState<Game>,
  { id, data }: { id: ContentId; data: Partial<Teams<Live>> },
  updateTeam: (team: Team, live: Live) => Team,
) {
  const game = getOwn(state.data, id);
  if (!game) return state;
  const update = (team: Team, live?: Live) => (live ? updateTeam(team, live) : team);
  return setGame(state, id, {
    ...game,
    homeTeam: update(game.homeTeam, data.homeTeam),
    awayTeam: update(game.awayTeam, data.awayTeam),
  });
}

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
