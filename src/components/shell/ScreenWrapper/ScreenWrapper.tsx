import { memo, type ReactNode, useEffect, useLayoutEffect, useState } from 'react';
import { View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { lazyComponent } from '@/components/ui/Lazy';
import { NavigationState, OrientationManager, toggleSideMenu } from '@/navigation';
import { navigation } from '@/platform/navigation';
import { SupportedFeatures } from '@/services/features';
import { PerformanceMonitor } from '@/services/performance';
import { lazyModule } from '@/utils/lazyModule';
import { BottomBars } from './BottomBars';
import { buildStyles } from './styles';
import { TopCover } from './TopCover';

// Few realms show the cookie notice.
const CookieNotification = lazyComponent(
  lazyModule(() => import('./CookieNotification')),
  module => module.CookieNotification,
);

export interface ScreenWrapperProps {
  componentId: string;
  testID?: string;
  /** The screen is the root of a tab. */
  isBottomTab?: boolean;
  /** The cast banner may show. */
  showDeviceManager?: boolean;
  /** The offline banner may show. On the root of a tab it always may. */
  showOfflineBar?: boolean;
  /** Leaves touches that begin at the left edge to the side menu, as the root of a tab does. */
  enableEdgeSwipe?: boolean;
  /** Covers what scrolls beneath the status bar and, with the gradient, beneath the top bar. */
  topbarOverlay?: boolean;
  topbarGradient?: boolean;
  children?: ReactNode;
}

/** The frame around every full screen: its bars above and below. */
export const ScreenWrapper = memo(function ScreenWrapper({
  componentId,
  testID,
  isBottomTab = false,
  showDeviceManager = false,
  showOfflineBar = true,
  enableEdgeSwipe = false,
  topbarOverlay = true,
  topbarGradient = true,
  children,
}: ScreenWrapperProps) {
  const { theme, settings } = useRealm();
  const styles = buildStyles(theme);
  const isFullScreen = useIsFullScreen();
  useSideMenu(componentId, isBottomTab);
  useEffect(PerformanceMonitor.measureStartupTime, []);

  return (
    <View style={styles.screen} testID={testID}>
      {topbarOverlay && !isFullScreen && <TopCover hasGradient={topbarGradient} />}
      <View style={styles.content}>
        {(isBottomTab || enableEdgeSwipe) && <View style={styles.edge} />}
        {children}
        {SupportedFeatures.config.enableCookiePolicy && settings.withCookieBanner && (
          <CookieNotification componentId={componentId} />
        )}
      </View>
      <BottomBars
        isBottomTab={isBottomTab}
        canShowOffline={isBottomTab || showOfflineBar}
        canShowCast={showDeviceManager && !isFullScreen}
      />
    </View>
  );
});

function useIsFullScreen() {
  const [isFullScreen, setIsFullScreen] = useState(false);
  useEffect(
    () => OrientationManager.startListener(change => setIsFullScreen(change.isFullScreen)),
    [],
  );
  return isFullScreen;
}

/** The menu opens by the button in the top bar, and navigates from the tab that was seen last. */
function useSideMenu(componentId: string, isBottomTab: boolean) {
  useLayoutEffect(() => {
    navigation.mergeOptions(componentId, {
      topBar: { drawBehind: true, background: { color: 'transparent' } },
    });
    const events = navigation.bind(componentId, {
      didAppear() {
        if (isBottomTab) NavigationState.menuComponentId = componentId;
      },
      buttonPressed({ buttonId }) {
        if (buttonId === 'sideMenuButton') toggleSideMenu(true, componentId);
      },
    });
    return () => events.remove();
  }, [componentId, isBottomTab]);
}
