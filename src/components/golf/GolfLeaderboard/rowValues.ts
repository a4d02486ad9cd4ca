/*
 * Turns a golfer from the API into the texts of one table row, keyed by column. getRowValues fills
 * the columns of both the leaderboard and the win probability table, and the header's fields
 * decide which of them matter. Values that do not apply become empty strings.
 */
import { type GolfLeaderboardPlayer, GolfPlayerStatusType } from '@/api/golf';
import { GolfPlayerItemData as Data, type GolfPlayerItemValues } from '@/components/stats/golf';
import { dates } from '@/platform/dates';
import { getLabel } from '@/services/translations';
import { toPercent } from '@/utils/toPercent';

/**
 * Statuses other than these two give an empty string, which makes getRowValues fall back to the
 * rank.
 */
export function getGolfPlayerPosition(status: GolfLeaderboardPlayer['status']) {
  if (status === GolfPlayerStatusType.CUT) return getLabel('golfStatusCut');
  return status === GolfPlayerStatusType.WITHDRAW ? getLabel('golfStatusWithdraw') : '';
}

/** An asterisk marks a golfer who started on a later hole. */
function getThru(notStarted: boolean, player: GolfLeaderboardPlayer) {
  const { roundStartHole, roundTeeTime, completedHole, statsHoleNumber } = player;
  // A missing start hole becomes NaN, which is not greater than 1, so it gets no mark.
  const mark = Number(roundStartHole) > 1 ? '*' : '';
  if (notStarted && roundTeeTime) {
    return dates.format(new Date(roundTeeTime).getTime(), 'h:mm A') + mark;
  }
  if (completedHole === 'F') return 'F';
  return statsHoleNumber ? `${statsHoleNumber}${mark}` : '';
}

function toPercentage(fraction: GolfLeaderboardPlayer['probabilityWin']) {
  const percent = toPercent(fraction);
  // Compared with undefined so that a chance of zero still reads "0%".
  return percent === undefined ? '' : `${percent}%`;
}

export function getRowValues(player: GolfLeaderboardPlayer): GolfPlayerItemValues {
  const isPlaying = player.status === GolfPlayerStatusType.PLAYING;
  // Either value alone is enough to count the round as started.
  const notStarted = player.completedHole === undefined && player.roundParScore === undefined;
  return {
    [Data.POS]: getGolfPlayerPosition(player.status) || player.rank,
    [Data.FIRST_NAME]: player.firstName,
    [Data.LAST_NAME]: player.lastName,
    [Data.PAR]: player.parScore,
    [Data.THRU]: isPlaying ? getThru(notStarted, player) : '',
    [Data.ROUND]: isPlaying && !notStarted ? player.roundParScore : '',
    [Data.WIN]: toPercentage(player.probabilityWin),
    [Data.TOP10]: toPercentage(player.probabilityTop10),
    [Data.CUT]: toPercentage(player.probabilityCut),
  };
}
