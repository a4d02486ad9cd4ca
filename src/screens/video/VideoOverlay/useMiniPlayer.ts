import { useEffect, useLayoutEffect, useState } from 'react';
import { Animated, Easing, PanResponder } from 'react-native';
import { useLayout } from '@/components/contexts/LayoutContext';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import type { MinimiseRequest } from '@/components/player/VideoPlayerScreen';
import { nativeDriver } from '@/components/ui/animation/nativeDriver';
import { isMotionReduced } from '@/components/ui/animation/reducedMotion';
import { DEVICE_HEIGHT, DEVICE_WIDTH } from '@/components/ui/StyleMetrics';
import { appState } from '@/platform/appState';
import { isAndroid } from '@/services/utilities';
import { useAppDispatch } from '@/store/hooks';
import { VideoActions } from '@/store/video/actions';
import type { CurrentVideo } from '@/store/video/types';
import {
  Corners,
  type Gesture,
  GestureTypes,
  getCornerPosition,
  getGestureType,
  getTargetCorner,
} from './gestures';
import { MINI_PLAYER_PADDING } from './miniPlayerSize';

const TRANSITION_DURATION = 250;
/** The snap to a corner after a drag, in milliseconds. */
const MINI_PLAYER_ANIMATION_DURATION = 200;
const MINI_PLAYER_CLOSE_DURATION = 250;
const ORIGIN = { x: 0, y: 0 };
const BELOW_SCREEN = { x: 0, y: DEVICE_HEIGHT };

const linear = (duration: number, useNativeDriver = nativeDriver) => ({
  // Animations do not run in the background.
  duration: isMotionReduced() || appState.current() === 'background' ? 0 : duration,
  easing: Easing.linear,
  useNativeDriver,
});

/** Moves the player between full size, the four corners and off screen. */
export function useMiniPlayer(video: CurrentVideo | undefined, isLoading: boolean) {
  const dispatch = useAppDispatch();
  const { isRTL } = useLayout();
  const direction = isRTL ? -1 : 1;
  /** Null at full size. */
  const [currentCorner, setCurrentCorner] = useState<Corners | null>(null);
  const [position] = useState(() => new Animated.ValueXY(BELOW_SCREEN));
  /** From 0 at full size to 1 as the mini player. */
  const [shrink] = useState(() => new Animated.Value(0));

  const moveTo = useStableCallback(
    (target: Corners | null, duration: number = TRANSITION_DURATION) => {
      setCurrentCorner(target);
      const toValue = target ? getCornerPosition(target, isRTL) : ORIGIN;
      Animated.timing(position, { toValue, ...linear(duration) }).start();
      // The native driver cannot animate a size.
      Animated.timing(shrink, { toValue: target ? 1 : 0, ...linear(duration, false) }).start();
    },
  );
  const maximise = useStableCallback(() => moveTo(null));

  /** Leaves by the nearer side. A new request interrupts the animation, and so the close. */
  function flyOut(dragX: number) {
    const x = (currentCorner ? getCornerPosition(currentCorner, isRTL).x : ORIGIN.x) + dragX;
    const toValue = x > MINI_PLAYER_PADDING ? 2 * DEVICE_WIDTH : -DEVICE_WIDTH;
    Animated.timing(position.x, { toValue, ...linear(MINI_PLAYER_CLOSE_DURATION) }).start(
      ({ finished }) => finished && dispatch(VideoActions.resetCurrentVideo()),
    );
  }
  const close = useStableCallback(() => flyOut(0));
  const minimise = useStableCallback(({ canPlay }: MinimiseRequest) =>
    canPlay ? moveTo(Corners.BOTTOM_RIGHT) : close(),
  );

  const drag = useStableCallback(({ dx, dy }: Gesture) =>
    position.setValue({ x: dx * direction, y: dy }),
  );
  const release = useStableCallback((gesture: Gesture) => {
    position.flattenOffset();
    if (!currentCorner || getGestureType(gesture) === GestureTypes.TAP) return maximise();
    const target = getTargetCorner(gesture, currentCorner);
    if (target) moveTo(target, MINI_PLAYER_ANIMATION_DURATION);
    else flyOut(gesture.dx * direction);
  });
  const cancelDrag = useStableCallback(() => {
    position.flattenOffset();
    moveTo(currentCorner, MINI_PLAYER_ANIMATION_DURATION);
  });
  const [{ panHandlers }] = useState(() =>
    PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onMoveShouldSetPanResponder: () => true,
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant() {
        position.stopAnimation();
        position.extractOffset();
      },
      onPanResponderMove: (_event, gesture) => drag(gesture),
      onPanResponderRelease: (_event, gesture) => release(gesture),
      onPanResponderTerminate: cancelDrag,
    }),
  );

  // Every request is a new `video` object. Another video waits below the screen and then slides up.
  useLayoutEffect(() => {
    // A request can arrive in the middle of a drag.
    position.flattenOffset();
    if (video && !isLoading) return maximise();
    setCurrentCorner(null);
    position.setValue(BELOW_SCREEN);
    shrink.setValue(0);
  }, [video, isLoading, maximise, position, shrink]);

  const isMinimised = currentCorner !== null;
  useEffect(() => {
    if (!isAndroid() || !isMinimised) return;
    // A picture-in-picture window shows the whole app, so the player must fill it.
    return appState.onChange(state => state === 'background' && maximise());
  }, [isMinimised, maximise]);

  return { isMinimised, position, shrink, direction, panHandlers, minimise, maximise, close };
}
