/*
 * Draws one screen of a stack: a strip behind the status bar where needed, the top bar, and the
 * component below or behind it. Visibility is worked out first from the options and flags, then
 * turned into padding, so the bars and the content agree on the same heights. If the component
 * fails, `FailedScreen` takes its place inside the same bars.
 */
import { memo } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TOP_BAR_HEIGHT } from '../dimensions';
import { closeScreen } from '../goBack';
import type { ComponentNode } from '../tree';
import type { Options } from '../types';
import { ComponentView } from './ComponentView';
import { FailedScreen } from './FailedScreen';
import { useTabBarHeight } from './TabBar';
import { TopBar } from './TopBar';

interface Props {
  node: ComponentNode;
  options: Options;
  hasTopBar: boolean;
  hasTabs: boolean;
  /** The stack has another screen below this one. */
  hasBackButton: boolean;
  /**
   * When false, the failure screen receives no `onBack`, because there is nothing to go back to.
   */
  canClose: boolean;
}

/** A screen with the bars around it. */
export const ScreenView = memo(function ScreenView({ node, options, ...props }: Props) {
  const { hasTopBar, hasTabs, hasBackButton, canClose } = props;
  // The empty defaults let the code below read each group without checking whether it was set.
  const { topBar = {}, bottomTabs = {}, statusBar = {}, layout = {} } = options;
  const insets = useSafeAreaInsets();
  const tabsHeight = useTabBarHeight();
  // The tab bar lies over the scenes, so without this padding it would cover the end of the
  // content.
  const reservesTabBarSpace = hasTabs && bottomTabs.visible !== false;
  // Screens extend under the status bar always on iOS, and elsewhere only with `drawBehind`.
  const isIos = Platform.OS === 'ios';
  // An unset `visible` counts as visible here and for the bars; only `false` hides.
  const isBelowStatusBar = !isIos && !statusBar.drawBehind && statusBar.visible !== false;
  const isBarVisible = hasTopBar && topBar.visible !== false;
  // With a top inset of 47, the bar on iOS is `TOP_BAR_HEIGHT` + 47 high and fills the area behind
  // the status bar. Elsewhere the strip takes those 47, and the bar below it keeps the plain
  // height.
  const barHeight = TOP_BAR_HEIGHT + (isIos ? insets.top : 0);

  return (
    <View
      style={[
        styles.screen,
        { backgroundColor: layout.backgroundColor },
        reservesTabBarSpace && { paddingBottom: tabsHeight },
      ]}
    >
      {isBelowStatusBar && (
        <View style={{ height: insets.top, backgroundColor: statusBar.backgroundColor }} />
      )}
      <View style={styles.screen}>
        {isBarVisible && (
          <TopBar
            owner={node}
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
            isBarVisible && !topBar.drawBehind && { paddingTop: barHeight },
          ]}
        >
          <ComponentView
            node={node}
            renderFallback={retry => (
              <FailedScreen
                options={options}
                onBack={canClose ? () => closeScreen(node.id) : undefined}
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
  screen: { flex: 1 },
  // The stacking context keeps the content below the bars.
  content: { flex: 1, zIndex: 0 },
});
