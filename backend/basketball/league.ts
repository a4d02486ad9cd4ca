import { LEAGUE, TIP_OFFS } from '../catalogue/seeds/basketball';
import { type Club, createMatchRandom, getPairings } from '../catalogue/seeds/matches';
import { inventName } from '../football/clubs';
import type { Side } from '../simulator/sides';

export interface Player {
  id: number;
  name: string;
  position: string;
}

interface Team extends Club {
  id: number;
  tricode: string;
  /** The five starters come first. */
  roster: Player[];
}

export interface Game extends Record<Side, Team> {
  id: string;
  round: number;
  finalScore: Record<Side, number>;
  /** Game seconds played when the simulator stands at 0. Negative before the tip-off. */
  startsAt: number;
}

export const QUARTER = 720;
export const GAME_LENGTH = 4 * QUARTER;
export const CURRENT_ROUND = LEAGUE.played + 1;

const POSITIONS = ['PG', 'SG', 'SF', 'PF', 'C', 'PG', 'SG', 'SF', 'PF', 'C', 'SG', 'PF'];
const TRICODES = ['VAR', 'OST', 'SUN', 'COP', 'ORS', 'NMK', 'FER', 'GAL'];
/** The live games stand in the third and the fourth quarter. */
const LIVE_SECONDS = [1695, 2470];

const TEAMS = LEAGUE.clubs.map(
  (club, index): Team => ({
    ...club,
    id: 610 + index,
    tricode: TRICODES[index] ?? '',
    roster: POSITIONS.map((position, place) => {
      const id = 5000 + index * POSITIONS.length + place;
      const { first, last } = inventName(id);
      const surname = club.players[place] ?? last;
      // The catalogue names one player in full.
      return { id, position, name: `${surname === 'Tov' ? 'Mirela' : first} ${surname}` };
    }),
  }),
);

function getStart(round: number, index: number) {
  if (round < CURRENT_ROUND) return GAME_LENGTH;
  const hours = (TIP_OFFS[index] ?? 0) + (round - CURRENT_ROUND) * LEAGUE.roundEvery;
  return hours < 0 ? (LIVE_SECONDS[index] ?? 0) : -hours * 3600;
}

/** The games that the catalogue has videos or events of. */
export const GAMES = [-5, -4, -3, -2, -1, 0, 1, 2].flatMap(offset => {
  const round = CURRENT_ROUND + offset;
  return getPairings(TEAMS, round).map(([home, away], index): Game => {
    const [homeScore, awayScore] = LEAGUE.score(createMatchRandom(home, away, round));
    return {
      id: LEAGUE.getGameId(round, index),
      round,
      home,
      away,
      finalScore: { home: homeScore, away: awayScore },
      startsAt: getStart(round, index),
    };
  });
});

/** The game seconds played at a reading of the simulator's clock. */
export const getElapsed = (game: Game, minutes: number) =>
  Math.min(GAME_LENGTH, Math.round(game.startsAt + minutes * 60));
