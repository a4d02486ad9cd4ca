import { GolfLeaderboard } from '@/components/golf/GolfLeaderboard';
import { BelowTopBar } from '@/components/shell/BelowTopBar';
import { withScreenWrapper } from '@/components/shell/ScreenWrapper';
import type { Screens } from '@/config/screens';
import type { ScreenComponentProps } from '@/navigation';

/** The leaderboard of the current tournament. */
export const GolfLeaderboardScreen = withScreenWrapper(
  ({ isBottomTab, tabIndex }: ScreenComponentProps<typeof Screens.GOLF_LEADERBOARD>) => (
    <BelowTopBar>
      <GolfLeaderboard isBottomTab={isBottomTab} tabIndex={tabIndex} />
    </BelowTopBar>
  ),
);
