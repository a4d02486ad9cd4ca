/*
 * Draws one placed screen together with the space its bars need. The resolved options and the
 * `has…` flags decide which bars exist, and the measured heights become padding around the
 * content. The component itself is rendered by `PlacedView`, which swaps in `FailedScreen` when it
 * breaks. The tab bar is not drawn here; only room for it is kept.
 */
import { memo } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { leave } from '../goBack';
import type { Placed } from '../tree';
import type { Options } from '../types';
import { FailedScreen } from './FailedScreen';
import { PlacedView } from './PlacedView';
import { useTabBarHeight } from './TabBar';
import { TopBar, useTopBarHeight } from './TopBar';

/**
 * Stands in for the options of a page without a top bar, so that the height hook still runs on
 * every render.
 */
const noBar = { visible: false };

interface Props {
  placed: Placed;
  options: Options;
  hasTopBar: boolean;
  hasTabs: boolean;
  /** Another page of the same stack lies below. */
  hasBackButton: boolean;
  /**
   * When false, the failure screen gets no `onLeave` and can offer only a retry.
   */
  canLeave: boolean;
}

/** A screen with the bars around it. */
export const PageView = memo(function PageView({ placed, options, ...props }: Props) {
  const { hasTopBar, hasTabs, hasBackButton, canLeave } = props;
  const { topBar = {}, bottomTabs = {}, statusBar = {}, layout = {} } = options;
  const insets = useSafeAreaInsets();
  // This height alone decides about the bar: at 0 no `TopBar` is rendered and the content gets no
  // top padding.
  const barHeight = useTopBarHeight(hasTopBar ? topBar : noBar);
  const tabsHeight = useTabBarHeight();
  // An unset `visible` counts as visible; only an explicit `false` gives the space to the content.
  const makesRoomForTabs = hasTabs && bottomTabs.visible !== false && !bottomTabs.drawBehind;
  // On iOS screens reach beneath the status bar, elsewhere only those that ask for it.
  const isBelowStatusBar =
    Platform.OS !== 'ios' && !statusBar.drawBehind && statusBar.visible !== false;

  // The status bar strip is in the normal flow, so the inner view starts below it and the top bar,
  // placed at the inner view's top, does too.
  return (
    <View
      style={[
        styles.page,
        { backgroundColor: layout.backgroundColor },
        makesRoomForTabs && { paddingBottom: tabsHeight },
      ]}
    >
      {isBelowStatusBar && (
        <View style={{ height: insets.top, backgroundColor: statusBar.backgroundColor }} />
      )}
      <View style={styles.page}>
        {barHeight > 0 && (
          <TopBar
            owner={placed}
            options={topBar}
            height={barHeight}
            hasBackButton={hasBackButton}
            isRtl={layout.direction === 'rtl'}
          />
        )}
        <View
          style={[
            styles.content,
            { backgroundColor: layout.componentBackgroundColor },
            !topBar.drawBehind && { paddingTop: barHeight },
          ]}
        >
          <PlacedView
            placed={placed}
            renderFallback={retry => (
              <FailedScreen
                options={options}
                onLeave={canLeave ? () => leave(placed.id) : undefined}
                onRetry={retry}
              />
            )}
          />
        </View>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1 },
  // Nothing in the content can come to lie over the bars.
  content: { flex: 1, zIndex: 0 },
});
