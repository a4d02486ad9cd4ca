/*
 * Connects a leaderboard view to its slice of the store: it selects the order, paging and cut
 * position under one key, and returns callbacks that request more. A refresh asks for the first
 * page, fetchNext continues after the last golfer seen, and reload asks again for everything
 * already listed. Reloads are skipped while another panel covers the view.
 */
import { useState } from 'react';
import { PAGE_SIZES } from '@/api/pageSizes';
import { useLookUp } from '@/components/hooks/useLookUp';
import { useOnFinished } from '@/components/hooks/useOnFinished';
import { useOnReturn } from '@/components/hooks/useOnReturn';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import { useIsConcealed } from '@/components/ui/Concealable';
import { GolfLeaderboardActions } from '@/store/golfLeaderboard/actions';
import { GolfLeaderboardSelectors } from '@/store/golfLeaderboard/selectors';
import { DEFAULT_GOLF_LEADERBOARD_EXID } from '@/store/golfLeaderboard/types';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

export const getFetchAction = (
  id: string | undefined,
  winProbabilities: boolean,
  emptyExistingPlayers = false,
  rpp: number = PAGE_SIZES.golfers,
) => {
  // Both actions carry the same request; only the one for a known tournament adds an id.
  const request = { emptyExistingPlayers, rpp, winProbabilities };
  return id
    ? GolfLeaderboardActions.fetchById({ ...request, id })
    : GolfLeaderboardActions.fetch(request);
};

/** The order and the paging of a tournament's leaderboard, or of the current one without an id. */
export function useLeaderboard(id: string | undefined, winProbabilities: boolean) {
  const dispatch = useAppDispatch();
  const key = id || DEFAULT_GOLF_LEADERBOARD_EXID;
  // The initializer runs once per mounted component, so each view keeps its own selector instances
  // across renders.
  const [getOutline] = useState(GolfLeaderboardSelectors.makeGetOutline);
  const [getCutIndex] = useState(GolfLeaderboardSelectors.makeGetFirstMissedCutPlayerIndex);
  const outline = useAppSelector(state => getOutline(state, key));
  const firstMissedCutIndex = useAppSelector(state => getCutIndex(state, key));
  const [countMissing] = useState(GolfLeaderboardSelectors.makeGetMissingCount);
  const missingCount = useAppSelector(state => countMissing(state, key));

  // The panel beside the full-screen video covers this view, and can replace its golfers in the store.
  const isCovered = useIsConcealed();
  const refresh = useStableCallback(() => dispatch(getFetchAction(id, winProbabilities)));
  /** In one page, because the next pages are requested only at the end of the list. */
  function reload() {
    if (isCovered) return;
    // Covers the listed golfers and those still missing, but never less than a page. If a page
    // were 50, then 120 listed and 3 missing would ask for 123, while 20 listed would ask for 50.
    const size = Math.max(PAGE_SIZES.golfers, outline.ids.length + missingCount);
    dispatch(getFetchAction(id, winProbabilities, false, size));
  }
  useOnReturn(reload);
  useLookUp(missingCount > 0, reload);
  useOnFinished(isCovered, reload);
  const fetchNext = useStableCallback(() => {
    // The cursor comes from the latest outline, so the next page starts where the stored list
    // ends.
    const request = {
      rpp: PAGE_SIZES.golfers,
      lastSeen: outline.paging?.lastSeen,
      winProbabilities,
    };
    dispatch(
      id
        ? GolfLeaderboardActions.fetchNextById({ ...request, id })
        : GolfLeaderboardActions.fetchNext(request),
    );
  });

  return { ...outline, key, firstMissedCutIndex, refresh, fetchNext };
}
