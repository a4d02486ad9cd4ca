import {
  type FootballLiveScoreMatch,
  type FootballMatchData,
  FootballMatchStatus,
} from '@/api/football';
import { convertISOToUnix, getTime } from '@/services/dates';

/** The minute of a match or of an event in it. */
export const formatMinute = (minute?: number | string) => `${minute}'`;

const UNPLAYED: Record<string, string> = { ABANDONED: 'A-A', CANCELLED: 'C-C', POSTPONED: 'P-P' };

export const getTimeOrMatchStatus = (timestamp: number | undefined, matchStatus: string) =>
  UNPLAYED[matchStatus] ?? (timestamp ? getTime(timestamp) : '');

/** The time of day, or the mark of a match that is not played as planned. */
export const getKickOffText = ({ kickOffDate, matchStatus }: FootballMatchData) =>
  getTimeOrMatchStatus(kickOffDate ? convertISOToUnix(kickOffDate) : undefined, matchStatus ?? '');

export function getScoreBarClock(match: FootballMatchData) {
  if (match.matchStatus === FootballMatchStatus.FULL_TIME) return 'FT';
  return match.elapsedTime ? formatMinute(match.elapsedTime) : getKickOffText(match);
}

export function getCardClock({ matchStatus, kickOffDate, matchTime }: FootballLiveScoreMatch) {
  if (matchStatus === FootballMatchStatus.FULL_TIME) return 'FT';
  if (matchStatus === FootballMatchStatus.PRE_MATCH && kickOffDate) {
    return getTime(convertISOToUnix(kickOffDate));
  }
  return matchTime ? formatMinute(matchTime) : '';
}
