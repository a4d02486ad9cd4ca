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
 * Whether a message takes something back, or has missed a predecessor. Messages only add events, so a
 * corrected goal is then listed twice, and a withdrawn one stays. A late message can also revive a
 * finished match.
 */
export function isCorrection(
  message: Message,
  before: FootballLiveStatMatch,
  after: FootballLiveStatMatch,
) {
  const wasOver = before.matchData.matchStatus === 'FULL_TIME';
  if (wasOver && after.matchData.matchStatus !== 'FULL_TIME') return true;
  if (message.statType !== 'TEAM') return false;
  const { stats, score } = getSideKeys(message);
  // Such a score was not applied, because it may also mean "unchanged".
  const isReset = message[stats]?.score === 0 && !!before[score];
  return isReset || (isConsistent(before) && !isConsistent(after));
}
