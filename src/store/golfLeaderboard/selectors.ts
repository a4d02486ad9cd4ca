import { GolfPlayerStatusType } from '@/api/golf';
import { createSharingSelector } from '@/store/createSharingSelector';
import type { RootState } from '@/store/slices';
import { getOwn } from '@/utils/merge';

const getState = (state: RootState) => state.golfLeaderboard;
const getEntry = (state: RootState, key: string) => getOwn(getState(state), key);

function getPlayer(state: RootState, key: string, playerExid: string) {
  const entry = getEntry(state, key);
  return entry && getOwn(entry.data, playerExid);
}

function getLeaderboardById(state: RootState, key: string) {
  const entry = getEntry(state, key);
  return {
    players: entry?.ids.flatMap(id => entry.data[id] ?? []) ?? [],
    isFetching: entry?.isFetching ?? true,
    isFetchingNext: entry?.isFetchingNext ?? true,
    error: entry?.error ?? false,
    paging: entry?.paging,
  };
}

function getFirstMissedCutPlayerIndex(state: RootState, key: string) {
  const { players } = getLeaderboardById(state, key);
  const index = players.findIndex(({ status }) => status === GolfPlayerStatusType.CUT);
  return index < 0 ? undefined : index;
}

/** The leaderboard with ids in place of golfers, so that a new score alone does not change it. */
function getOutline(state: RootState, key: string) {
  const { players, ...status } = getLeaderboardById(state, key);
  return { ...status, ids: players.map(({ playerRef }) => playerRef.id) };
}

export const GolfLeaderboardSelectors = {
  getState,
  getPlayer,
  getLeaderboardById,
  getFirstMissedCutPlayerIndex,

  makeGetState: () => getState,
  makeGetLeaderboardById: () => createSharingSelector(getEntry, getLeaderboardById),
  makeGetFirstMissedCutPlayerIndex: () =>
    createSharingSelector(getEntry, getFirstMissedCutPlayerIndex),
  makeGetOutline: () => createSharingSelector(getEntry, getOutline),
};
