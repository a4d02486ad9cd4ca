/*
 * Slides a panel with a title, a close button and the caller's content over the full-screen video,
 * and supplies a plain description as default content. One animated value runs from 0, off screen,
 * to 1, in place. The owner's show flag starts the slide in, but closing runs the other way round:
 * the slide out comes first, and only its end tells the owner to clear the flag. Until then the
 * content stays mounted, so it does not vanish while still in view.
 */
import { memo, type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, Easing, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import type { EdgeInsets } from 'react-native-safe-area-context';
import { useDimensions } from '@/components/contexts/DimensionContext';
import { useLayout } from '@/components/contexts/LayoutContext';
import { useRealm } from '@/components/contexts/RealmContext';
import { useCloseOnBack } from '@/components/hooks/useCloseOnBack';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import { nativeDriver } from '@/components/ui/animation/nativeDriver';
import { Icon } from '@/components/ui/Icon';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { Touchable } from '@/components/ui/Touchable';
import { VLKText } from '@/components/ui/VLKText';
import { moveFocus } from '@/platform/focus';
import { getLabel } from '@/services/translations';
import { getSidebarWidth } from '../PlayerView/design';

/**
 * Shared by both directions, which add only their toValue. Just the transform is animated, which
 * the native driver can handle, unlike a layout property such as width.
 */
const SLIDE = { duration: 300, easing: Easing.linear, useNativeDriver: nativeDriver };

interface Props {
  show: boolean;
  title: string;
  safeArea: EdgeInsets;
  /** Called once the panel has slid out. */
  onClose(): void;
  children?: ReactNode;
}

/** The panel beside the full-screen video. */
export const VideoSidebar = memo(function VideoSidebar({
  show,
  title,
  safeArea,
  onClose,
  children,
}: Props) {
  const { fonts } = useRealm().theme;
  const { isRTL } = useLayout();
  const window = useDimensions();
  // Right-to-left layouts have the panel on the left, so it leaves on that side. A window 800 wide
  // gives 1600, or -1600 there.
  const offScreen = 2 * window.width * (isRTL ? -1 : 1);
  // The insets are physical sides while paddingEnd follows the writing direction, so the end is
  // the left inset in a right-to-left layout.
  const size = {
    width: getSidebarWidth(window),
    paddingTop: safeArea.top,
    paddingEnd: isRTL ? safeArea.left : safeArea.right,
  };
  const [shown] = useState(() => new Animated.Value(0));
  const panel = useRef<View>(null);

  useEffect(() => {
    if (!show) return;
    // If the panel is closed while still sliding in, the new animation interrupts this one,
    // finished is false and the focus stays where it was.
    Animated.timing(shown, { ...SLIDE, toValue: 1 }).start(({ finished }) => {
      // Not earlier, because a device's screen reader skips what is off screen.
      if (finished) moveFocus(panel.current);
    });
    // On an unmount this also cuts short a slide out. Its callback runs even then, and since close
    // passes onClose without checking finished, the owner's flag is still cleared.
    return () => shown.stopAnimation();
  }, [show, shown]);

  // A turn of the phone can unmount the panel before it has slid out.
  const close = useStableCallback(() =>
    Animated.timing(shown, { ...SLIDE, toValue: 0 }).start(onClose),
  );

  // Back takes the same path as the close button and the area beside the panel, so the slide and
  // onClose happen in each case.
  useCloseOnBack(show, close);

  // Half way, at 0.5, an offset of 1600 has shrunk to 800.
  const translateX = shown.interpolate({ inputRange: [0, 1], outputRange: [offScreen, 0] });
  return (
    <Animated.View
      style={[styles.layer, show ? styles.shown : styles.hidden, { transform: [{ translateX }] }]}
      testID="videoSidebar"
    >
      <Pressable style={styles.outside} onPress={close} aria-hidden tabIndex={-1} />
      <View ref={panel} tabIndex={-1} role="dialog" aria-label={title} style={[styles.panel, size]}>
        <View style={styles.header}>
          <Touchable
            accessibilityRole="button"
            aria-label={getLabel('close')}
            style={styles.close}
            onPress={close}
          >
            <Icon icon="Close" width={StyleMetrics.FONT_SIZE} height={StyleMetrics.FONT_SIZE} />
          </Touchable>
          <VLKText numberOfLines={1} style={[styles.title, { fontFamily: fonts.primaryName }]}>
            {title}
          </VLKText>
        </View>
        <View style={styles.content}>{show && children}</View>
      </View>
    </Animated.View>
  );
});

/** The panel's content for a video that has no guide, schedule or statistics. */
export function VideoDescription({ description }: { description?: string }) {
  const { fonts } = useRealm().theme;
  // An empty description gets the fallback label too, not only a missing one. The tabIndex lets a
  // keyboard reach the text and scroll it.
  return (
    <ScrollView tabIndex={0} contentContainerStyle={styles.description}>
      <VLKText style={[styles.descriptionText, { fontFamily: fonts.secondaryName }]}>
        {description || getLabel('infoNotAvailable')}
      </VLKText>
    </ScrollView>
  );
}

/**
 * The hidden style takes a closed panel out of layout and touch handling, so the layer does not
 * block the video's controls.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, flexDirection: 'row' },
  shown: { zIndex: 1 },
  hidden: { display: 'none' },
  outside: { flex: 1, cursor: 'auto' },
  // The safe-area padding adds to the width, so that a notch does not squeeze the tables.
  panel: { flexShrink: 1, boxSizing: 'content-box', backgroundColor: 'rgba(1, 1, 1, 0.5)' },
  header: { flexDirection: 'row', alignItems: 'center', paddingTop: 6, paddingEnd: 16 },
  close: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  title: { flexShrink: 1, color: StyleMetrics.WHITE_COLOR, fontSize: StyleMetrics.FONT_SIZE_TITLE },
  content: { flex: 1 },
  description: { paddingStart: 16, paddingEnd: 48, paddingBottom: 24, alignItems: 'flex-start' },
  descriptionText: {
    color: StyleMetrics.WHITE_COLOR,
    fontSize: StyleMetrics.FONT_SIZE,
    lineHeight: 1.4 * StyleMetrics.FONT_SIZE,
  },
});
