import { useEffect, useRef } from 'react';
import { useScreenEvents } from '@/components/hooks/useScreenEvents';
import { NavigationOrientations } from '@/config/screens';
import { OrientationManager } from '@/navigation';
import { orientation as device } from '@/platform/orientation';
import type { Orientations } from '@/platform/orientation/types';
import type { VideoPlayerScreenProps } from './types';

/** Offers rotation and full screen while the full-size player is shown. */
export function useOrientationSession(
  { componentId, fullScreenOnly = false, minimised, embed }: VideoPlayerScreenProps,
  isPlayerShown: boolean,
) {
  const orientation = fullScreenOnly
    ? NavigationOrientations.LANDSCAPE
    : OrientationManager.defaultOrientation;
  const isEnabled = isPlayerShown && !minimised;

  // A message can replace the player for a moment, which must not end full screen for good.
  const heldAs = useRef<Orientations>(undefined);
  useEffect(() => {
    // A channel that is chosen in a page's guide starts inline, however the window is held.
    if (!embed) heldAs.current = device.heldAs?.();
    return device.onDeviceOrientationChange(value => {
      heldAs.current = value;
    });
  }, [embed]);

  useEffect(() => {
    if (!isEnabled) return;
    OrientationManager.startSession({
      componentId,
      orientation,
      heldAs: heldAs.current,
      isFullScreen: fullScreenOnly,
      enableRotation: !fullScreenOnly,
    });
    return () => OrientationManager.endSession(componentId);
  }, [componentId, fullScreenOnly, orientation, isEnabled]);

  useScreenEvents(componentId, {
    didAppear: () =>
      OrientationManager.lock({ componentId, orientation, isFullScreen: fullScreenOnly }),
  });
  // The lock above also applies without a session.
  useEffect(() => () => OrientationManager.endSession(componentId), [componentId]);
}
