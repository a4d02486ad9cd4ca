import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { Animated, PanResponder, type PanResponderGestureState, Platform } from 'react-native';
import type { Side } from '../tree';

interface Menu {
  side: Side;
  width: number;
  isOpen: boolean;
  onChange: (isOpen: boolean) => void;
}

/** Moves a side menu in and out, by itself or after the finger. */
export function useMenuMotion({ side, width, isOpen, onChange }: Menu) {
  // 0 is closed, 1 is open.
  const [position] = useState(() => new Animated.Value(0));
  const [isAway, setIsAway] = useState(true);
  if (isOpen && isAway) setIsAway(false);

  const aim = useRef(false);
  const settle = useCallback(
    (open: boolean) => {
      aim.current = open;
      const useNativeDriver = Platform.OS !== 'web';
      Animated.timing(position, { toValue: open ? 1 : 0, duration: 220, useNativeDriver }).start(
        ({ finished }) => finished && !open && setIsAway(true),
      );
    },
    [position],
  );
  useEffect(() => {
    if (isOpen !== aim.current) settle(isOpen);
  }, [isOpen, settle]);

  const inwards = side === 'left' ? 1 : -1;
  const { panHandlers } = useMemo(() => {
    const start = isOpen ? 1 : 0;
    const at = ({ dx }: PanResponderGestureState) =>
      Math.min(1, Math.max(0, start + (dx * inwards) / width));
    const end = (_: unknown, gesture: PanResponderGestureState) => {
      const speed = gesture.vx * inwards;
      const open = Math.abs(speed) > 0.5 ? speed > 0 : at(gesture) > 0.5;
      settle(open);
      if (open !== isOpen) onChange(open);
    };
    return PanResponder.create({
      // The edge takes a touch at once; in the open menu only a drag is taken from the entries.
      onStartShouldSetPanResponder: () => !isOpen,
      onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dx) > Math.max(8, Math.abs(dy)),
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => setIsAway(false),
      onPanResponderMove: (_, gesture) => position.setValue(at(gesture)),
      onPanResponderRelease: end,
      onPanResponderTerminate: end,
    });
  }, [isOpen, inwards, width, position, settle, onChange]);

  /** The style of what moves so many points towards the middle as the menu opens. */
  const shift = (from: number, to: number) => {
    const outputRange = [from * inwards, to * inwards];
    return {
      transform: [{ translateX: position.interpolate({ inputRange: [0, 1], outputRange }) }],
    };
  };
  return { position, shift, isAway, panHandlers };
}
