/** An ISO 8601 duration, or milliseconds. */
export type GameClock = string | number;

/** Every field is null until the first response. */
export interface BasketballTeamInfo {
  logo: string | null;
  name: string | null;
  score: number | null;
  teamId: number | string | null;
  tricode: string | null;
}

export interface BasketballGameInformation {
  homeTeam: BasketballTeamInfo;
  awayTeam: BasketballTeamInfo;
  clock: GameClock;
  /** Above 4 in overtime, 0 before the game. */
  period: number;
}

/**
 * Three-point figures are left out because the two shapes that extend this name them differently:
 * `threePoints...` for a team, `threePointers...` for a player.
 */
interface BasketballShooting {
  fieldGoalsMade: number;
  fieldGoalsAttempted: number;
  /**
   * May arrive as text, so convert it before calculating or comparing. The other percentages work
   * the same way.
   */
  fieldGoalsPercentage: number | string;
  freeThrowsMade: number;
  freeThrowsAttempted: number;
  freeThrowsPercentage: number | string;
}

interface BasketballCounts {
  points: number;
  totalRebounds: number;
  offensiveRebounds: number;
  defensiveRebounds: number;
  assists: number;
  blocks: number;
  steals: number;
  turnovers: number;
  personalFouls: number;
}

export interface BasketballMatchUpTeam extends BasketballShooting, BasketballCounts {
  /**
   * The type marks overtime explicitly, so a reader need not infer it from the position in the
   * list.
   */
  periods: { type: 'REGULAR' | 'OVERTIME'; score: number }[];
  threePointsMade: number;
  threePointsAttempted: number;
  threePointsPercentage: number | string;
}

export interface BasketballMatchUpData {
  homeTeam: BasketballMatchUpTeam;
  awayTeam: BasketballMatchUpTeam;
}

export interface BasketballBoxScorePlayer extends BasketballShooting, BasketballCounts {
  playerId: number | string;
  playerName: string;
  playerProfile?: string;
  position?: string;
  timePlayed: GameClock;
  blocksReceived: number;
  /**
   * Can be negative, unlike the counts around it.
   */
  plusMinusPoints: number;
  threePointersMade: number;
  threePointersAttempted: number;
  threePointersPercentage: number | string;
}

export interface BasketballBoxScoreData {
  homeTeam: { players: BasketballBoxScorePlayer[] };
  awayTeam: { players: BasketballBoxScorePlayer[] };
}

export interface BasketballPlayByPlayAction {
  actionNumber: number;
  actionType: string;
  subType: string;
  clock: GameClock;
  period: number;
  personId: number | string;
  playerName: string;
  playerProfilePicture: string;
  teamId: number | string;
  /**
   * Both scores are text here, while a team's `score` is a number. Convert them before comparing:
   * as strings, '98' is greater than '102'.
   */
  scoreHome: string;
  scoreAway: string;
  description: string;
}

interface BasketballScheduleTeam {
  /**
   * Nothing here is nullable, unlike in `BasketballTeamInfo`, so a scheduled team cannot stand for
   * one whose data is still to come.
   */
  teamId: number | string;
  tricode: string;
  logo: string;
  score: number;
}

export interface BasketballScheduleGame {
  homeTeam: BasketballScheduleTeam;
  awayTeam: BasketballScheduleTeam;
  status: string;
}
