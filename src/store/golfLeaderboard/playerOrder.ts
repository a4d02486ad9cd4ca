import type { GolfLeaderboardPlayer as Player } from '@/api/golf';
import { keepUnchanged, mergeDeep } from '@/utils/merge';
import type { GolfPlayers } from './types';

export const getOrder = (player: Player) => player.rankOrder ?? Number.MAX_SAFE_INTEGER;

const normalizeWith =
  (merge: (stored: Player | undefined, update: Player) => Player) =>
  (leaderboard: GolfPlayers | undefined, players: Player[], isPage = false): GolfPlayers => {
    // Without a prototype, no id from the feed can name an inherited member.
    const data: GolfPlayers['data'] = Object.assign(Object.create(null), leaderboard?.data);
    for (const update of players) {
      const { id } = update.playerRef;
      data[id] = merge(data[id], update);
    }
    // A message may name a golfer whom no page has brought yet. It has only a few of his fields.
    const listed = new Set(leaderboard?.ids);
    if (isPage) for (const { playerRef } of players) listed.add(playerRef.id);
    const ids = Object.values(data)
      .sort((a, b) => getOrder(a) - getOrder(b))
      .map(player => player.playerRef.id)
      .filter(id => listed.has(id));
    return { data, ids: keepUnchanged(leaderboard?.ids, ids) };
  };

export const GolfLeaderboardTransformers = {
  normalizeData: normalizeWith(mergeDeep),

  /** Replaces all three probabilities, so one that the update lacks is cleared. */
  normalizeProbabilityData: normalizeWith((stored, update) => {
    const { probabilityCut, probabilityTop10, probabilityWin } = update;
    const player = { ...(stored ?? update), probabilityCut, probabilityTop10, probabilityWin };
    return keepUnchanged(stored, player);
  }),
};
