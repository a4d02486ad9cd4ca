import { useEffect, useRef, useState } from 'react';
import type { View } from 'react-native';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import { hasKeyboardFocus } from './hasKeyboardFocus';
import { useMouse } from './useMouse';
import { useScreenReader } from './useScreenReader';

const HIDE_DELAY = 3500;

/**
 * Controls fade a while after the last interaction, unless something pins them. Time that the user
 * spends waiting for the video does not count.
 */
export function useControlsVisibility(isPinned: boolean, isWaiting: boolean) {
  const hasScreenReader = useScreenReader();
  const [isShown, setIsShown] = useState(true);
  const [layer, controls] = [useRef<View>(null), useRef<View>(null)];
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const stays = isPinned || hasScreenReader === true;

  function hide() {
    // Controls that faded would take the keyboard's focus with them.
    const isInUse = isOnControls.current || hasKeyboardFocus(controls.current);
    return isInUse ? show() : setIsShown(false);
  }

  const show = useStableCallback(() => {
    setIsShown(true);
    clearTimeout(timer.current);
    if (!stays && !isWaiting) timer.current = setTimeout(hide, HIDE_DELAY);
  });

  const isOnControls = useMouse({ layer, controls }, show);

  // biome-ignore lint/correctness/useExhaustiveDependencies: pinning and unpinning restart the timer
  useEffect(() => {
    show();
    return () => clearTimeout(timer.current);
  }, [stays, show]);

  const restart = useStableCallback(() => isShown && show());
  // biome-ignore lint/correctness/useExhaustiveDependencies: a wait stops the timer, and its end starts it
  useEffect(() => void restart(), [isWaiting, restart]);

  return {
    layer,
    controls,
    isVisible: isShown || stays,
    /** Faded controls stay within reach of a screen reader that the app cannot see. */
    staysReachable: hasScreenReader === undefined,
    show,
    toggle: () => (isShown && !stays ? setIsShown(false) : show()),
  };
}
