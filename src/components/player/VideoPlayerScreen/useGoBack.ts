import { useEffect, useLayoutEffect, useRef } from 'react';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import { OrientationManager } from '@/navigation';
import { back } from '@/platform/back';
import { navigation } from '@/platform/navigation';
import { isIos } from '@/services/utilities';
import { useAppSelector } from '@/store/hooks';
import type { MinimiseRequest, VideoPlayerScreenProps } from './types';

const IOS_ROTATION_DURATION = 400;

/** Returns the handler that leaves the full-size player, after rotating back if necessary. */
export function useGoBack(
  { componentId, onMinimise, minimised, embed }: VideoPlayerScreenProps,
  request: MinimiseRequest,
) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const goBack = useStableCallback(() => {
    clearTimeout(timer.current);
    const { orientation, defaultOrientation } = OrientationManager;
    if (orientation === defaultOrientation) return onMinimise?.(request);
    OrientationManager.lock({ componentId, orientation: defaultOrientation });
    timer.current = setTimeout(() => onMinimise?.(request), isIos() ? IOS_ROTATION_DURATION : 0);
  });

  // The mini player's host is an overlay: it has no back handling, and it covers pushed screens.
  const coversApp = useAppSelector(state => state.lab.enableMiniPlayer) && !embed && !minimised;
  // A layout effect, so that what is open inside the player registers later and closes first.
  useLayoutEffect(() => {
    if (!coversApp) return;
    const removeBackHandler = back.onBack(() => {
      goBack();
      return true;
    });
    const commands = navigation.onCommandCompleted(({ commandName }) => {
      // A link to a tab's screen pops that tab to its root instead of pushing.
      if (commandName === 'push' || commandName === 'popToRoot') goBack();
    });
    return () => {
      removeBackHandler();
      commands.remove();
    };
  }, [coversApp, goBack]);

  return goBack;
}
