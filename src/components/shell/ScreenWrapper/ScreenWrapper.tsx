import { memo, type ReactNode, useEffect } from 'react';
import { View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { VisibilityProvider } from '@/components/contexts/VisibilityContext';
import { useIsFullScreen } from '@/components/hooks/useIsFullScreen';
import { useScreenEvents } from '@/components/hooks/useScreenEvents';
import { lazyComponent } from '@/components/ui/Lazy';
import { customisation, NavigationState, toggleSideMenu } from '@/navigation';
import { useIsPreparing } from '@/platform/navigation/views/PreparingContext';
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
  /** Allows the cast banner. */
  showDeviceManager?: boolean;
  /** Allows the offline banner, which the root of a tab always allows. */
  showOfflineBar?: boolean;
  /** Reserves touches at the leading edge for the side menu, as the root of a tab does. */
  enableEdgeSwipe?: boolean;
  /** Covers content that scrolls under the status bar and, with the gradient, the top bar. */
  topbarOverlay?: boolean;
  topbarGradient?: boolean;
  children?: ReactNode;
}

// A menu at the other edge needs no touches here, where an inline player has buttons.
const isMenuAtLeadingEdge = customisation.left === 'SIDE_MENU_BUTTON';

/** Wraps every full screen with the top cover and the bottom banners. */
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
  const isPreparing = useIsPreparing();
  useEffect(() => {
    if (!isPreparing) PerformanceMonitor.measureStartupTime();
  }, [isPreparing]);

  return (
    <View style={styles.screen} testID={testID}>
      {topbarOverlay && !isFullScreen && <TopCover hasGradient={topbarGradient} />}
      <View style={styles.content}>
        {isMenuAtLeadingEdge && (isBottomTab || enableEdgeSwipe) && <View style={styles.edge} />}
        <VisibilityProvider componentId={componentId}>{children}</VisibilityProvider>
        {SupportedFeatures.config.enableCookiePolicy && settings.withCookieBanner && (
          <CookieNotification
            componentId={componentId}
            style={!isBottomTab && styles.aboveHomeIndicator}
          />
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

/** Opens the menu from the top bar, and records the last visible tab for it to navigate from. */
function useSideMenu(componentId: string, isBottomTab: boolean) {
  useScreenEvents(componentId, {
    didAppear() {
      if (isBottomTab) NavigationState.menuComponentId = componentId;
    },
    buttonPressed({ buttonId }) {
      if (buttonId === 'sideMenuButton') toggleSideMenu(true, componentId);
    },
  });
}
