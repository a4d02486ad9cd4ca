/*
 * Lays out one page of the cast menu: a title row, which becomes the back button when onBack is
 * given, and the children below it, in a scroll view if asked. The page slides into place when it
 * mounts. That happens once per mount, so showing the slide again takes a newly mounted page.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, ScrollView, View } from 'react-native';
import { useLayout } from '@/components/contexts/LayoutContext';
import { nativeDriver } from '@/components/ui/animation/nativeDriver';
import { isMotionReduced } from '@/components/ui/animation/reducedMotion';
import { DEVICE_WIDTH, StyleMetrics } from '@/components/ui/StyleMetrics';
import { getLabel } from '@/services/translations';
import type { ValueOf } from '@/utils/valueOf';
import { DeviceManagerButton, DeviceManagerIcon, DeviceManagerText } from '../controls';
import { styles } from './styles';

export const EMenuPositions = { RIGHT: 0, CENTER: 1, LEFT: 2 } as const;
export type EMenuPositions = ValueOf<typeof EMenuPositions>;

/**
 * RIGHT and LEFT start a whole device width away, so the page begins off screen; CENTER begins in
 * place and shows no slide.
 */
const START_OFFSETS = {
  [EMenuPositions.RIGHT]: DEVICE_WIDTH,
  [EMenuPositions.CENTER]: 0,
  [EMenuPositions.LEFT]: -DEVICE_WIDTH,
};

interface Props {
  title: string;
  onBack?: () => void;
  /** Where the page slides in from; mirrored in right-to-left languages, like its arrows. */
  from?: EMenuPositions;
  scrollable?: boolean;
  children: ReactNode;
}

/** One page of the menu. */
export function AnimatedMenu({
  title,
  onBack,
  from = EMenuPositions.RIGHT,
  scrollable,
  children,
}: Props) {
  // The sign flips the offset in a right-to-left layout: RIGHT then starts at -DEVICE_WIDTH, on
  // the left.
  const direction = useLayout().isRTL ? -1 : 1;
  // The initialiser runs only for the first render, so the value survives later ones, and a change
  // of from afterwards does not move the page. With reduced motion it starts at 0, and the timing
  // below then moves nothing.
  const [translateX] = useState(
    () => new Animated.Value(isMotionReduced() ? 0 : direction * START_OFFSETS[from]),
  );
  // The value keeps its identity, so a render does not restart the slide. The clean-up stops one
  // that is still running when the page is removed.
  useEffect(() => {
    const entrance = Animated.timing(translateX, {
      toValue: 0,
      duration: 300,
      easing: Easing.inOut(Easing.cubic),
      useNativeDriver: nativeDriver,
    });
    entrance.start();
    return () => entrance.stop();
  }, [translateX]);

  const heading = <DeviceManagerText role="heading">{title}</DeviceManagerText>;
  return (
    <Animated.View style={{ transform: [{ translateX }] }}>
      {onBack ? (
        <DeviceManagerButton
          activeOpacity={0.8}
          hitSlop={undefined}
          accessibilityLabel={`${getLabel('back')}, ${title}`}
          onPress={onBack}
          style={styles.titleRow}
        >
          <DeviceManagerIcon
            name="ArrowLeft"
            color={StyleMetrics.WHITE_COLOR}
            size={StyleMetrics.FONT_SIZE_SMALLER}
            style={styles.back}
          />
          {heading}
        </DeviceManagerButton>
      ) : (
        <View style={styles.titleRow}>{heading}</View>
      )}
      {scrollable ? <ScrollView style={styles.list}>{children}</ScrollView> : children}
    </Animated.View>
  );
}
