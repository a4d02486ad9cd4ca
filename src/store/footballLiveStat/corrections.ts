import type { FootballLiveStatMessage as Message } from '@/api/football';
import { getSideKeys } from './matchFeed';
import type { FootballLiveStatMatch } from './types';

/** The goals of both sides. */
export const getTotalScore = ({ homeTeamScore = 0, awayTeamScore = 0 }: FootballLiveStatMatch) =>
  homeTeamScore + awayTeamScore;

/** Own goals can be listed for either side, and red cards counted among the cards or beside them. */
function isConsistent(match: FootballLiveStatMatch) {
  const { homeTeamStats, awayTeamStats } = match;
  return (
    homeTeamStats.goals.length + awayTeamStats.goals.length === getTotalScore(match) &&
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
): Pick<FootballLiveStatMatch, 'isOutdated' | 'lookedUpScore'> | undefined {
  const isOutdated = true;
  const wasOver = before.matchData.matchStatus === 'FULL_TIME';
  if (wasOver && after.matchData.matchStatus !== 'FULL_TIME') return { isOutdated };
  if (message.statType !== 'TEAM') return undefined;
  const { stats, score } = getSideKeys(message);
  const lookedUpScore = getTotalScore(before);
  // A score of 0 was not applied, because it can also mean "unchanged". One look-up tells.
  if (message[stats]?.score === 0 && before[score] && lookedUpScore !== before.lookedUpScore) {
    return { isOutdated, lookedUpScore };
  }
  return isConsistent(before) && !isConsistent(after) ? { isOutdated } : undefined;
}
