/*
 * Frames the golf leaderboard as a screen below the top bar. It requests no data itself and passes
 * the tab props on to `GolfLeaderboard`.
 */
import { StyleSheet, View } from 'react-native';
import { GolfLeaderboard } from '@/components/golf/GolfLeaderboard';
import { BelowTopBar } from '@/components/shell/BelowTopBar';
import { withScreenWrapper } from '@/components/shell/ScreenWrapper';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import type { Screens } from '@/config/screens';
import type { ScreenComponentProps } from '@/navigation';

/** The leaderboard of the current tournament. */
export const GolfLeaderboardScreen = withScreenWrapper(
  ({ isBottomTab, tabIndex }: ScreenComponentProps<typeof Screens.GOLF_LEADERBOARD>) => (
    <BelowTopBar>
      <View style={styles.content}>
        <GolfLeaderboard isBottomTab={isBottomTab} tabIndex={tabIndex} />
      </View>
    </BelowTopBar>
  ),
);

/**
 * `flex: 1` gives the leaderboard the height that is left, and the gap at the top is taken from
 * inside it.
 */
const styles = StyleSheet.create({ content: { flex: 1, paddingTop: StyleMetrics.GUTTER_SMALL } });
