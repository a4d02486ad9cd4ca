import { useEffect, useRef, useState } from 'react';
import type { View } from 'react-native';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import { usePointerAndKeys } from './usePointerAndKeys';
import { useScreenReader } from './useScreenReader';

const HIDE_DELAY = 3500;

/**
 * Controls fade a while after the last interaction, unless something pins them. Time that the user
 * spends waiting for the video does not count.
 */
export function useControlsVisibility(isPinned: boolean, isWaiting: boolean) {
  const hasScreenReader = useScreenReader();
  const [isShown, setIsShown] = useState(true);
  const refs = {
    layer: useRef<View>(null),
    controls: useRef<View>(null),
    transport: useRef<View>(null),
  };
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const stays = isPinned || hasScreenReader === true;
  const isVisible = isShown || stays;

  /** Returns whether they were visible. */
  const show = useStableCallback(() => {
    setIsShown(true);
    clearTimeout(timer.current);
    if (!stays && !isWaiting) timer.current = setTimeout(hide, HIDE_DELAY);
    return isVisible;
  });

  const isInUse = usePointerAndKeys(refs, show);
  // Controls that faded would take the keyboard's focus with them.
  const hide = () => (isInUse() ? show() : setIsShown(false));

  // biome-ignore lint/correctness/useExhaustiveDependencies: pinning and unpinning restart the timer
  useEffect(() => {
    show();
    return () => clearTimeout(timer.current);
  }, [stays, show]);

  const restart = useStableCallback(() => isShown && show());
  // biome-ignore lint/correctness/useExhaustiveDependencies: a wait stops the timer, and its end starts it
  useEffect(() => void restart(), [isWaiting, restart]);

  return {
    ...refs,
    isVisible,
    /** Faded controls stay within reach of a screen reader that the app cannot see. */
    staysReachable: hasScreenReader === undefined,
    show,
    toggle: () => (isShown && !stays ? setIsShown(false) : show()),
  };
}
