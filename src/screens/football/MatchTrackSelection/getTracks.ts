import { type FootballMatchData, FootballMatchStatus } from '@/api/football';

/** The live streams of a match that is on or about to start, and otherwise its videos. */
export function getTracks({ matchStatus, events, vods }: FootballMatchData = {}) {
  const isOn =
    matchStatus === FootballMatchStatus.LIVE || matchStatus === FootballMatchStatus.PRE_MATCH;
  return isOn && events?.items?.length ? events.items : (vods?.items ?? []);
}
