import type { FootballLiveStatMessage as Message } from '@/api/football';
import { getSideKeys } from './matchFeed';
import type { FootballLiveStatMatch } from './types';

/** Own goals can be listed for either side, and red cards counted among the cards or beside them. */
function isConsistent(match: FootballLiveStatMatch) {
  const { homeTeamStats, awayTeamStats, homeTeamScore = 0, awayTeamScore = 0 } = match;
  const goalCount = homeTeamStats.goals.length + awayTeamStats.goals.length;
  return (
    goalCount === homeTeamScore + awayTeamScore &&
    [homeTeamStats, awayTeamStats].every(
      ({ bookings, matchTeamData: { CARDS = Infinity, RED_CARDS = 0 } }) =>
        bookings.length <= Number(CARDS) + Number(RED_CARDS),
    )
  );
}

/**
 * Returns what to store with the match if a message takes something back, or has missed a predecessor.
 * Messages only add events, so a corrected goal is then listed twice, and a withdrawn one stays. A late
 * message can also revive a finished match.
 */
export function getCorrection(
  message: Message,
  before: FootballLiveStatMatch,
  after: FootballLiveStatMatch,
): Pick<FootballLiveStatMatch, 'isOutdated' | 'lookedUpScores'> | undefined {
  const isOutdated = true;
  const wasOver = before.matchData.matchStatus === 'FULL_TIME';
  if (wasOver && after.matchData.matchStatus !== 'FULL_TIME') return { isOutdated };
  if (message.statType !== 'TEAM') return undefined;
  const { stats, score } = getSideKeys(message);
  const { [score]: current, lookedUpScores } = before;
  if (message[stats]?.score === 0 && current && current !== lookedUpScores?.[score]) {
    return { isOutdated, lookedUpScores: { ...lookedUpScores, [score]: current } };
  }
  return isConsistent(before) && !isConsistent(after) ? { isOutdated } : undefined;
}

/** A response with other scores forgets the look-ups, because a goal can lead to the same score again. */
export function getLookedUpScores(
  before: FootballLiveStatMatch | undefined,
  { homeTeamScore, awayTeamScore }: FootballLiveStatMatch,
) {
  const isSame = before?.homeTeamScore === homeTeamScore && before?.awayTeamScore === awayTeamScore;
  return isSame ? before?.lookedUpScores : undefined;
}
