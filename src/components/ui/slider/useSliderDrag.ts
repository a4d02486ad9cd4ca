import { useRef, useState } from 'react';
import type { GestureResponderEvent, LayoutChangeEvent } from 'react-native';
import { clamp } from '@/utils/clamp';

/**
 * Follows a finger along a track; a tap is a drag of no length. `dragged` is its position as a
 * fraction of the width. The track's children must not take touches, because `locationX` is
 * relative to a touch's target.
 */
export function useSliderDrag(onRelease: (fraction: number) => void) {
  const [dragged, setDragged] = useState<number>();
  const [width, setWidth] = useState(0);
  const trackLeft = useRef(0);

  const getFraction = ({ nativeEvent }: GestureResponderEvent) =>
    clamp((nativeEvent.pageX - trackLeft.current) / Math.max(width, 1), 0, 1);

  const handlers = {
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => setWidth(nativeEvent.layout.width),
    onStartShouldSetResponder: () => true,
    onResponderTerminationRequest: () => false,
    onResponderGrant(event: GestureResponderEvent) {
      trackLeft.current = event.nativeEvent.pageX - event.nativeEvent.locationX;
      setDragged(getFraction(event));
      // On Android this keeps a scroll view around the slider from taking the touch.
      return true;
    },
    onResponderMove: (event: GestureResponderEvent) => setDragged(getFraction(event)),
    onResponderRelease(event: GestureResponderEvent) {
      onRelease(getFraction(event));
      setDragged(undefined);
    },
    onResponderTerminate: () => setDragged(undefined),
  };
  return { dragged, width, handlers };
}
