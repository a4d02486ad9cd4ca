/*
 * Shows a golf tournament in two tabs, one with scores and one with win probabilities. Mounting
 * requests the scores and subscribes to live updates, and a tab change requests the variant of the
 * tab that opens. The lists themselves get just the tournament and display options, as the loaded
 * golfers and the selected one live in the store.
 */
import { memo } from 'react';
import { useRealm } from '@/components/contexts/RealmContext';
import { useOnMount } from '@/components/hooks/useOnMount';
import { useScrollToTop } from '@/components/hooks/useScrollToTop';
import { useSharedChannels } from '@/components/hooks/useSharedChannels';
import { buildTabStyle, TabItem, Tabs } from '@/components/ui/Tabs';
import { Screens } from '@/config/screens';
import { TestIDs } from '@/config/testIDs';
import { GolfScorecardActions } from '@/store/golfScorecard/slice';
import { useAppDispatch } from '@/store/hooks';
import { pubnubChannels } from '@/store/realtime';
import { LeaderboardList } from './LeaderboardList';
import { getFetchAction } from './useLeaderboard';

/**
 * The position of the second `TabItem` below, counted from 0. Reordering the tabs means changing
 * it too, or each tab would request the other's data.
 */
const WIN_PROBABILITY_TAB = 1;

interface Props {
  /** Without it, the feed's current tournament is shown, and no channel is subscribed to. */
  tournamentExid?: string;
  isBottomTab?: boolean;
  tabIndex?: number;
}

export function GolfLeaderboardPure({ tournamentExid, isBottomTab, tabIndex }: Props) {
  const dispatch = useAppDispatch();
  const { theme } = useRealm();
  const listRef = useScrollToTop({ tabIndex, componentName: Screens.GOLF_LEADERBOARD });
  // Runs once per mount and asks for the scores, because the first tab is the one that opens.
  useOnMount(() => dispatch(getFetchAction(tournamentExid, false)));
  useSharedChannels(pubnubChannels.golfLeaderboardWithHandlers, tournamentExid);

  function handleTabChange(index: number) {
    // The selection is shared through the store, so without this the scorecard opened in one tab
    // would also be open in the other.
    dispatch(GolfScorecardActions.setSelectedPlayerExid(null));
    dispatch(getFetchAction(tournamentExid, index === WIN_PROBABILITY_TAB, true));
  }

  // Both lists get the same `listRef` and options, and differ just in `winProbabilities`.
  const list = { tournamentExid, isBottomTab, listRef };
  return (
    <Tabs styles={buildTabStyle(theme)} onTabChange={handleTabChange}>
      <TabItem label="golfLeaderboardTab" testID={TestIDs.GOLF_LEADERBOARD_TAB}>
        <LeaderboardList {...list} />
      </TabItem>
      <TabItem label="golfWinTab" testID={TestIDs.GOLF_WIN_PROBABILITY_TAB}>
        <LeaderboardList {...list} winProbabilities />
      </TabItem>
    </Tabs>
  );
}

/** Scores and win probabilities. Another tournament starts afresh, on the first tab. */
export const GolfLeaderboard = memo(function GolfLeaderboard(props: Props) {
  // The key remounts everything when the tournament changes. The request on mount relies on this,
  // since it would not run again for a new ID, and the tab would otherwise stay where it was.
  return <GolfLeaderboardPure key={props.tournamentExid} {...props} />;
});
