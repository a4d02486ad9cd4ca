/*
 * Moves a bottom sheet through the states hidden, opening, shown and closing. The first layout
 * event starts the opening slide, while the back handler, a tap, a long drag or a ready stack can
 * start the closing one, which ends with the dismissal of the overlay. The state, height and
 * animated values live in the closure made by createSheet, so a drag changes them without a
 * render. Only the measured height is kept as React state as well.
 */
import { useEffect, useRef, useState } from 'react';
import {
  Animated,
  Keyboard,
  type LayoutChangeEvent,
  PanResponder,
  type PanResponderGestureState,
} from 'react-native';
import { useBackHandler } from '@/components/hooks/useBackHandler';
import { beginInteraction } from '@/components/ui/animation/interactions';
import { DEVICE_HEIGHT } from '@/components/ui/StyleMetrics';
import { NavigationState, NavigationStateListeners, NavigationWrapper } from '@/navigation';

/** The callback runs after the sheet has been dismissed. */
export type Close = (callback?: () => void) => void;

const DURATION = 200;

/** Slides the sheet in and out, and moves it with a drag. */
export function useSheetMotion(componentId: string) {
  // The lazy initialiser keeps one closure for the life of the component, so a re-render does not
  // restart the motion.
  const [sheet] = useState(() => createSheet(componentId));
  const [componentHeight, setComponentHeight] = useState(DEVICE_HEIGHT);

  useBackHandler(componentId, sheet.close);

  // Overlays outlive the root, but a sheet belongs to a screen, which a log-out removes.
  useEffect(
    () =>
      NavigationState.addEventListener(NavigationStateListeners.STACK_READY, sheet.close).remove,
    [sheet],
  );

  // A text field in the sheet waits for this interaction before it takes the focus.
  const endOpening = useRef(() => {});
  // The interaction starts on mount and is ended by the opening slide, or by the cleanup if the
  // sheet unmounts.
  useEffect(() => {
    endOpening.current = beginInteraction();
    return endOpening.current;
  }, []);

  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    setComponentHeight(nativeEvent.layout.height);
    sheet.measure(nativeEvent.layout.height, endOpening.current);
  };
  return { ...sheet, componentHeight, onLayout };
}

function createSheet(componentId: string) {
  /** Runs from 0 (hidden) to 1 (open). */
  const level = new Animated.Value(0);
  const offset = new Animated.Value(DEVICE_HEIGHT);
  const indicatorOffset = new Animated.Value(0);
  let height = DEVICE_HEIGHT;
  let state: 'hidden' | 'opening' | 'shown' | 'closing' = 'hidden';

  const slide = (toLevel: number, toOffset: number) =>
    Animated.parallel([
      Animated.timing(level, { toValue: toLevel, duration: DURATION, useNativeDriver: false }),
      Animated.timing(offset, { toValue: toOffset, duration: DURATION, useNativeDriver: false }),
    ]);

  // Later layouts only update the height. The callback of start also fires when a close or a drag
  // interrupts the slide, so onShown still runs, and the check keeps 'closing' from being
  // overwritten.
  const measure = (measured: number, onShown: () => void) => {
    height = measured;
    if (state !== 'hidden') return;
    state = 'opening';
    slide(1, 0).start(() => {
      if (state === 'opening') state = 'shown';
      onShown();
    });
  };

  // The state changes first, so a second call returns at once and its callback is dropped.
  const close: Close = callback => {
    if (state === 'closing') return;
    state = 'closing';
    Keyboard.dismiss();
    slide(0, height).start(async () => {
      await NavigationWrapper.dismissOverlay(componentId);
      callback?.();
    });
  };

  const springBack = () => {
    if (state === 'closing') return;
    const rest: [Animated.Value, number][] = [
      [offset, 0],
      [indicatorOffset, 0],
      [level, 1],
    ];
    Animated.parallel(
      rest.map(([value, toValue]) => Animated.spring(value, { toValue, useNativeDriver: false })),
    ).start();
  };

  // With a height of 300, a drag of 90 down gives an offset of 90 and a level of 0.7. An upward
  // drag leaves the sheet in place and lifts the indicator by 1 for each 80.
  const drag = (onTap?: () => unknown) => {
    const move = (_: unknown, { dy }: PanResponderGestureState) => {
      if (state === 'closing') return;
      const down = Math.max(0, dy);
      offset.setValue(down);
      level.setValue(Math.max(0, 1 - down / height));
      indicatorOffset.setValue(Math.min(0, dy) / 80);
    };
    // Movement below 1 on both axes counts as a tap. Without onTap it ends in springBack, and a
    // sheet 300 high closes once it is released more than 100 down.
    const release = (_: unknown, { dx, dy }: PanResponderGestureState) => {
      if (state === 'closing') return;
      const isTap = Math.abs(dx) < 1 && Math.abs(dy) < 1;
      if (isTap && onTap) onTap();
      else if (dy > height / 3) close();
      else springBack();
    };
    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onPanResponderMove: move,
      onPanResponderRelease: release,
      onPanResponderTerminate: springBack,
    }).panHandlers;
  };

  return {
    level,
    offset,
    indicatorOffset,
    measure,
    close,
    // The second tap of a double tap on the sheet's button lands here while the sheet opens.
    background: drag(() => state === 'shown' && close()),
    topEdge: drag(),
  };
}
