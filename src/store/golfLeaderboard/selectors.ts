/*
 * Reads leaderboards from the store by key, with getEntry as the common base. The outline gives
 * ids and status, and the full leaderboard is built from it by looking up each golfer. The
 * selectors that compute a value are also offered through factories, which pair the computation
 * with getEntry, the part of the state that it depends on.
 */
import { GolfPlayerStatusType } from '@/api/golf';
import { createSharingSelector } from '@/store/createSharingSelector';
import type { RootState } from '@/store/slices';
import { getOwn } from '@/utils/merge';
import { getOrder } from './playerOrder';

const getState = (state: RootState) => state.golfLeaderboard;
const getEntry = (state: RootState, key: string) => getOwn(getState(state), key);

function getPlayer(state: RootState, key: string, playerExid: string) {
  const entry = getEntry(state, key);
  return entry && getOwn(entry.data, playerExid);
}

/** The leaderboard with ids in place of golfers, so that a new score alone does not change it. */
function getOutline(state: RootState, key: string) {
  // A missing entry reads as loading and without error. So does one that a live update created,
  // since it has no status fields yet.
  const entry = getEntry(state, key);
  return {
    ids: entry?.ids ?? [],
    isFetching: entry?.isFetching ?? true,
    isFetchingNext: entry?.isFetchingNext ?? true,
    error: entry?.error ?? false,
    hasNextPageFailed: entry?.hasNextPageFailed ?? false,
    paging: entry?.paging,
  };
}

function getLeaderboardById(state: RootState, key: string) {
  const { ids, ...status } = getOutline(state, key);
  // An id without a stored golfer yields an empty array, which flatMap removes, so players never
  // has a gap.
  return { ...status, players: ids.flatMap(id => getPlayer(state, key, id) ?? []) };
}

function getFirstMissedCutPlayerIndex(state: RootState, key: string) {
  const entry = getEntry(state, key);
  // The result is a position in ids, so 0 is a valid answer and callers must compare with
  // undefined. A missing entry gives undefined as well.
  const index = entry?.ids.findIndex(id => entry.data[id]?.status === GolfPlayerStatusType.CUT);
  return index === -1 ? undefined : index;
}

/** How many golfers rank above the last listed one, but are known only from messages. */
function getMissingCount(state: RootState, key: string) {
  const { data = {}, ids = [] } = getEntry(state, key) ?? {};
  const last = data[ids.at(-1) ?? ''];
  const listed = new Set(ids);
  // With a (rank 1) and b (rank 4) listed, an unlisted c of rank 3 counts, but one of rank 4 does
  // not. A golfer without a rank sorts behind all ranked ones and is not counted either.
  return Object.values(data).filter(
    player => last && getOrder(player) < getOrder(last) && !listed.has(player.playerRef.id),
  ).length;
}

export const GolfLeaderboardSelectors = {
  getState,
  getPlayer,
  getLeaderboardById,
  getFirstMissedCutPlayerIndex,

  // This hands out the same function every time, while the factories below build a new selector on
  // each call.
  makeGetState: () => getState,
  makeGetLeaderboardById: () => createSharingSelector(getEntry, getLeaderboardById),
  makeGetFirstMissedCutPlayerIndex: () =>
    createSharingSelector(getEntry, getFirstMissedCutPlayerIndex),
  makeGetOutline: () => createSharingSelector(getEntry, getOutline),
  makeGetMissingCount: () => createSharingSelector(getEntry, getMissingCount),
};
