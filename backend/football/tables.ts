/*
 * Works out league tables and recent form from the season's match states. Both views rest on the
 * goal margin seen from one club, whose sign tells win, draw or loss. getTable ranks the same
 * clubs twice, with and without the current round, so that each row can show how far a club has
 * moved. Nothing is stored, so a changed score shows at the next call.
 */
import { opposite } from '../simulator/sides';
import { type Club, isUsersClub } from './clubs';
import {
  type Competition,
  CURRENT_ROUND,
  getSide,
  hasStarted,
  isPlaying,
  type MatchState,
} from './season';

/**
 * The club must be one of the match's two sides; both callers filter with isPlaying first.
 */
function getGoalDifference(match: MatchState, club: Club) {
  const side = getSide(match, club);
  return match.score[side] - match.score[opposite(side)];
}

/** The last five results, oldest first. */
export const getForm = (season: MatchState[], club: Club) =>
  season
    .filter(isPlaying(club))
    .filter(({ status }) => status === 'FULL_TIME')
    .slice(-5)
    .map(match => 'LDW'[Math.sign(getGoalDifference(match, club)) + 1]);

/**
 * Margins of 2, 0 and -1 give one win, one draw, one loss, a goal difference of 1 and 4 points.
 */
function rank(clubs: Club[], matches: MatchState[]) {
  const rows = clubs.map(club => {
    const margins = matches.filter(isPlaying(club)).map(match => getGoalDifference(match, club));
    const count = (sign: number) => margins.filter(margin => Math.sign(margin) === sign).length;
    const [won, drawn, lost] = [count(1), count(0), count(-1)];
    const goalDifference = margins.reduce((sum, margin) => sum + margin, 0);
    return {
      club,
      played: margins.length,
      won,
      drawn,
      lost,
      goalDifference,
      points: won * 3 + drawn,
    };
  });
  // Clubs level on points and goal difference keep their order in competition.clubs, since the
  // sort is stable.
  return rows.sort(
    (one, other) => other.points - one.points || other.goalDifference - one.goalDifference,
  );
}

/** The table as it stands, with the live matches counted at their current score. */
export function getTable(season: MatchState[], competition: Competition) {
  // Competitions are compared by identity, so pass the same object that the matches hold.
  const matches = season.filter(match => match.competition === competition && hasStarted(match));
  const atStartOfDay = rank(
    competition.clubs,
    matches.filter(({ round }) => round < CURRENT_ROUND),
  );
  return rank(competition.clubs, matches).map(({ club, goalDifference: _, ...totals }, index) => ({
    id: competition.id * 100 + club.id,
    team: { name: club.name },
    position: index + 1,
    positionAtStartOfDay: atStartOfDay.findIndex(row => row.club === club) + 1,
    ...totals,
    ...(isUsersClub(club) && { entryHighlight: 'PARTITION_ENTRY' }),
  }));
}
