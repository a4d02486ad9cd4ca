/*
 * Drives a side menu from one animated position, which both the timed animation and the finger
 * write. A change of `isOpen` from outside runs `settle` in an effect; a drag sets the position
 * directly, then settles and reports the outcome through `onChange`. `isFullyClosed` turns true
 * again only after a closing animation has run to its end.
 */
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { Animated, PanResponder, type PanResponderGestureState, Platform } from 'react-native';
import { clamp } from '@/utils/clamp';
import { SIDE_MENU_WIDTH } from '../dimensions';
import type { Side } from '../types';

interface Menu {
  side: Side;
  isOpen: boolean;
  onChange: (isOpen: boolean) => void;
}

/** Animates the side menu and lets the user drag it. */
export function useDrawerAnimation({ side, isOpen, onChange }: Menu) {
  // 0 is closed, 1 is open.
  const [position] = useState(() => new Animated.Value(0));
  const [isFullyClosed, setIsFullyClosed] = useState(true);
  // Set during render, so React renders again before anything shows an opening menu as fully
  // closed.
  if (isOpen && isFullyClosed) setIsFullyClosed(false);

  // Where the menu was last sent. After a drag it already equals the new `isOpen`, so the effect
  // starts no second animation.
  const target = useRef(false);
  const settle = useCallback(
    (open: boolean) => {
      target.current = open;
      const useNativeDriver = Platform.OS !== 'web';
      // An interrupted animation reports `finished` as false, so reopening halfway through closing
      // doesn't mark the menu as closed.
      Animated.timing(position, { toValue: open ? 1 : 0, duration: 220, useNativeDriver }).start(
        ({ finished }) => finished && !open && setIsFullyClosed(true),
      );
    },
    [position],
  );
  useEffect(() => {
    if (isOpen !== target.current) settle(isOpen);
  }, [isOpen, settle]);

  const inwards = side === 'left' ? 1 : -1;
  const { panHandlers } = useMemo(() => {
    const start = isOpen ? 1 : 0;
    // Dragging an open left menu outwards by half its width gives 1 - 0.5 = 0.5.
    const getPosition = ({ dx }: PanResponderGestureState) =>
      clamp(start + (dx * inwards) / SIDE_MENU_WIDTH, 0, 1);
    const end = (_: unknown, gesture: PanResponderGestureState) => {
      const speed = gesture.vx * inwards;
      // A flick decides by its direction, a slow release by position: exactly 0.5 closes.
      const open = Math.abs(speed) > 0.5 ? speed > 0 : getPosition(gesture) > 0.5;
      // Settles even if nothing changed: a tap on the closed edge cleared `isFullyClosed`, and
      // only this animation sets it again.
      settle(open);
      if (open !== isOpen) onChange(open);
    };
    return PanResponder.create({
      // The edge claims a touch at once; the open menu claims only drags, so its items get taps.
      onStartShouldSetPanResponder: () => !isOpen,
      // A move of 10 across and 4 down is taken; 10 across and 12 down is left to scrolling.
      onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dx) > Math.max(8, Math.abs(dy)),
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => setIsFullyClosed(false),
      onPanResponderMove: (_, gesture) => position.setValue(getPosition(gesture)),
      onPanResponderRelease: end,
      onPanResponderTerminate: end,
    });
  }, [isOpen, inwards, position, settle, onChange]);

  /** A style that translates towards the screen's centre as the menu opens. */
  const shift = (from: number, to: number) => {
    // For a left menu `shift(-300, 0)` moves from -300 to 0, for a right one from 300 to 0.
    const outputRange = [from * inwards, to * inwards];
    return {
      transform: [{ translateX: position.interpolate({ inputRange: [0, 1], outputRange }) }],
    };
  };
  return { position, shift, isFullyClosed, panHandlers };
}
