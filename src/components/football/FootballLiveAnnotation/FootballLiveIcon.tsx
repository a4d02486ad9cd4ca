/*
 * Shows one match event as a blinking icon at its place on the timeline. A press measures the
 * icon's box in the window and opens a tooltip there with the minute and the player's name;
 * pressing the tooltip passes the event's timestamp to `onSeek`. Annotations without a mark render
 * nothing. The blink runs once per mount, so a new event draws attention when its icon first
 * appears.
 */
import { memo, useEffect, useRef, useState } from 'react';
import { Animated, View } from 'react-native';
import type { LiveAnnotation } from '@/api/liveAnnotation';
import { useRealm } from '@/components/contexts/RealmContext';
import { nativeDriver } from '@/components/ui/animation/nativeDriver';
import { isMotionReduced } from '@/components/ui/animation/reducedMotion';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { Text } from '@/components/ui/Text';
import { Touchable } from '@/components/ui/Touchable';
import { showTooltip } from '@/navigation';
import { getLabel } from '@/services/translations';
import { FootballLiveAnnotationUtils } from '@/store/liveAnnotation/annotationTypes';
import { MarkIcon } from '../EventMarks';
import { formatMinute } from '../matchClock';
import { getAnnotationMark } from './annotationMark';
import { buildStyles } from './styles';

interface Props {
  annotation: LiveAnnotation;
  /** In percent of the half's width. */
  position: number;
  isHome: boolean;
  onSeek: (timestamp: string) => void;
}

/** An event on the timeline. A press opens its tooltip, and a press on that seeks to the event. */
export const FootballLiveIcon = memo(function FootballLiveIcon(props: Props) {
  const { annotation, position, isHome, onSeek } = props;
  const styles = buildStyles(useRealm().theme);
  const box = useRef<View>(null);
  // This hook has to stay above the early return below, since React needs the same hooks in each
  // render.
  const opacity = useBlink();
  const mark = getAnnotationMark(annotation);
  if (!mark) return null;

  const { matchTime, player } = annotation.metadata;
  // The trim removes the trailing space when the event names no player.
  const caption = `${formatMinute(matchTime)} ${player?.name ?? ''}`.trim();
  const size = FootballLiveAnnotationUtils.isCard(annotation)
    ? StyleMetrics.FONT_SIZE_SMALLER
    : StyleMetrics.FONT_SIZE_SMALL;

  // The box is measured at the time of the press, because its place in the window depends on the
  // current layout. If the view is gone by then, the ref is null and nothing opens.
  const openTooltip = () =>
    box.current?.measureInWindow((x, y, width, height) =>
      showTooltip({
        x,
        y,
        width,
        height,
        onPress: () => onSeek(annotation.utcTimestamp),
        Component: (
          <View style={styles.tooltip}>
            <Text style={styles.tooltipText}>{caption}</Text>
          </View>
        ),
      }),
    );

  // `collapsable={false}` keeps Android from flattening this layout-only view, which would leave
  // nothing to measure. The ref is on the outer box, so the tooltip is placed by the box and not
  // by the smaller icon.
  return (
    <View
      ref={box}
      collapsable={false}
      style={[styles.iconBox, isHome ? styles.home : styles.away, { left: `${position}%` }]}
    >
      <Touchable
        onPress={openTooltip}
        hitSlop={5}
        accessibilityRole="button"
        aria-label={`${getLabel(mark.label)}, ${caption}`}
        style={styles.iconButton}
      >
        <Animated.View style={{ opacity }}>
          <MarkIcon mark={mark} size={size} />
        </Animated.View>
      </Touchable>
    </View>
  );
});

/** Fades in, out and in again after mounting. */
function useBlink() {
  // The lazy initial state creates the value and its interpolation once, so rerenders do not
  // restart the blink. Progress runs from 0 to 3, and opacity goes 0, 1, 0, 1 at the whole steps;
  // at 1.5, for example, it is 0.5.
  const [{ progress, opacity }] = useState(() => {
    const progress = new Animated.Value(0);
    const opacity = progress.interpolate({ inputRange: [0, 1, 2, 3], outputRange: [0, 1, 0, 1] });
    return { progress, opacity };
  });
  useEffect(() => {
    // With a duration of 0 the progress jumps to 3, where the opacity is 1, so the icon is simply
    // visible.
    const duration = isMotionReduced() ? 0 : 3000;
    const blink = Animated.timing(progress, {
      toValue: 3,
      duration,
      useNativeDriver: nativeDriver,
    });
    blink.start();
    return () => blink.stop();
  }, [progress]);
  return opacity;
}
