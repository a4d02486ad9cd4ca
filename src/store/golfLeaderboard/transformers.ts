import type { GolfLeaderboardPlayer as Player } from '@/api/golf';
import { keepUnchanged, mergeDeep } from '@/utils/merge';
import type { GolfPlayers } from './types';

/** A golfer who is known only from a partial update has no rank, and is listed last. */
const getOrder = (player: Player) => player.rankOrder ?? Number.MAX_SAFE_INTEGER;

const normalizeWith =
  (merge: (stored: Player | undefined, update: Player) => Player) =>
  (leaderboard: GolfPlayers | undefined, players: Player[]): GolfPlayers => {
    // Without a prototype, no id from the feed can name an inherited member.
    const data: GolfPlayers['data'] = Object.assign(Object.create(null), leaderboard?.data);
    let keepsOrder = true;
    for (const update of players) {
      const stored = data[update.playerRef.id];
      const player = merge(stored, update);
      data[update.playerRef.id] = player;
      if (!stored || getOrder(stored) !== getOrder(player)) keepsOrder = false;
    }
    if (leaderboard && keepsOrder) return { data, ids: leaderboard.ids };

    const ids = Object.values(data)
      .sort((a, b) => getOrder(a) - getOrder(b))
      .map(player => player.playerRef.id);
    return { data, ids };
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
