import { useEffect } from 'react';
import { NavigationOrientations } from '@/config/screens';
import { OrientationManager } from '@/navigation';
import { navigation } from '@/platform/navigation';
import type { VideoPlayerScreenProps } from './types';

/** Offers rotation and full screen while the full-size player is shown. */
export function useOrientationSession(
  { componentId, fullScreenOnly = false, minimised }: VideoPlayerScreenProps,
  isPlayerShown: boolean,
) {
  const orientation = fullScreenOnly
    ? NavigationOrientations.LANDSCAPE
    : OrientationManager.defaultOrientation;
  const isEnabled = isPlayerShown && !minimised;

  useEffect(() => {
    if (!isEnabled) return;
    OrientationManager.startSession({
      componentId,
      orientation,
      isFullScreen: fullScreenOnly,
      enableRotation: !fullScreenOnly,
    });
    return () => OrientationManager.endSession(componentId);
  }, [componentId, fullScreenOnly, orientation, isEnabled]);

  useEffect(() => {
    const events = navigation.bind(componentId, {
      didAppear: () =>
        OrientationManager.lock({ componentId, orientation, isFullScreen: fullScreenOnly }),
    });
    return () => {
      events.remove();
      // The lock above also applies without a session.
      OrientationManager.endSession(componentId);
    };
  }, [componentId, fullScreenOnly, orientation]);
}
