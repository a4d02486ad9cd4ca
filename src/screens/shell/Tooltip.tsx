/*
 * Renders the given content over a dimmed backdrop and fades it in on mount. A tap on the backdrop
 * or the content, the back handler and the orientation listener lead to the same `close`, which
 * fades out once and then dismisses the overlay. Missing content or a missing anchor skips the
 * fade-out and dismisses directly.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { useBackHandler } from '@/components/hooks/useBackHandler';
import { nativeDriver } from '@/components/ui/animation/nativeDriver';
import { Touchable } from '@/components/ui/Touchable';
import type { Screens } from '@/config/screens';
import { dismissOverlay, OrientationManager, type ScreenComponentProps } from '@/navigation';
import { getLabel } from '@/services/translations';

type Props = ScreenComponentProps<typeof Screens.TOOLTIP>;

/** Shows content above an anchor until the next tap. */
export function Tooltip({ componentId, Component, x, y, width, height, onPress }: Props) {
  const { opacity, close } = useFade(componentId);
  const [tooltipWidth, setTooltipWidth] = useState(0);
  // Zero is a valid `x` or `y`, but a width or height of zero counts as no anchor.
  const hasAnchor = x !== undefined && y !== undefined && width && height;
  const isEmpty = !Component || !hasAnchor;

  // An empty tooltip would invisibly block all touches.
  useEffect(() => {
    if (isEmpty) dismissOverlay(componentId);
  }, [isEmpty, componentId]);
  // The return has to follow the hooks above, because React needs the same hooks in each render.
  if (isEmpty) return null;

  // `onPress` runs when the fade-out starts, not after it. A second tap gets false from `close`
  // and does nothing.
  const press = () => {
    if (close()) onPress?.();
  };
  // The box around the tooltip is as high as `y`, so the tooltip's bottom edge rests on the
  // anchor's top edge. It stays transparent until its width is measured, since centring needs that
  // width.
  return (
    <Animated.View style={[styles.layer, { opacity }]}>
      <Pressable
        style={styles.backdrop}
        onPress={close}
        accessibilityRole="button"
        accessibilityLabel={getLabel('close')}
      />
      <View style={[styles.aboveAnchor, { height: y }]}>
        <View
          testID="tooltip"
          onLayout={({ nativeEvent }) => setTooltipWidth(nativeEvent.layout.width)}
          style={[
            styles.tooltip,
            {
              opacity: tooltipWidth ? 1 : 0,
              transform: [{ translateX: x + width / 2 - tooltipWidth / 2 }],
            },
          ]}
        >
          <Touchable onPress={press} accessibilityRole="button">
            {Component}
          </Touchable>
        </View>
      </View>
    </Animated.View>
  );
}

function useFade(componentId: string) {
  const [opacity] = useState(() => new Animated.Value(0));
  // A ref changes at once, so a second call before the next render already sees it.
  const isClosing = useRef(false);

  /** Returns false if the tooltip is already closing. */
  const close = useCallback(() => {
    if (isClosing.current) return false;
    isClosing.current = true;
    // Starting this animation stops the opening one on the same value, so an early close fades
    // from the current opacity.
    Animated.timing(opacity, { toValue: 0, duration: 300, useNativeDriver: nativeDriver }).start(
      () => dismissOverlay(componentId),
    );
    return true;
  }, [componentId, opacity]);

  // `close` keeps its identity while `componentId` stays the same, so a new render does not
  // restart the fade-in.
  useEffect(() => {
    Animated.timing(opacity, { toValue: 1, duration: 400, useNativeDriver: nativeDriver }).start();
    return OrientationManager.startListener(close);
  }, [close, opacity]);
  useBackHandler(componentId, () => void close());

  return { opacity, close };
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 10 },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.3)' },
  aboveAnchor: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none' },
  tooltip: { position: 'absolute', left: 0, bottom: 0 },
});
