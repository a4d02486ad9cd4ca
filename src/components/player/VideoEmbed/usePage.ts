import { useEffect, useState } from 'react';
import { useCloseOnBack } from '@/components/hooks/useCloseOnBack';
import { useScreenEvents } from '@/components/hooks/useScreenEvents';
import { OrientationManager } from '@/navigation';
import { appState } from '@/platform/appState';
import { navigation } from '@/platform/navigation';
import { useIsPreparing } from '@/platform/navigation/views/PreparingContext';

/** True while the splash, a screen or a tab hides the page. Going to the background does not count. */
export function useIsPageHidden(componentId: string) {
  const [isHidden, setIsHidden] = useState(false);
  useScreenEvents(componentId, {
    didAppear: () => setIsHidden(false),
    didDisappear() {
      if (appState.current() !== 'background') setIsHidden(true);
    },
  });
  return useIsPreparing() || isHidden;
}

/**
 * Hides the page's bars and disables its side menu while the player is in full screen, which a back
 * press leaves.
 */
export function useFullScreenPage(componentId: string, isFullScreen: boolean) {
  useCloseOnBack(isFullScreen, () => OrientationManager.setFullScreen(false, componentId));
  useEffect(() => {
    if (!isFullScreen) return;
    setBarsVisible(componentId, false);
    return () => setBarsVisible(componentId, true);
  }, [componentId, isFullScreen]);
}

function setBarsVisible(componentId: string, visible: boolean) {
  navigation.mergeOptions(componentId, {
    topBar: { visible },
    bottomTabs: { visible },
    sideMenu: { enabled: visible },
  });
}
