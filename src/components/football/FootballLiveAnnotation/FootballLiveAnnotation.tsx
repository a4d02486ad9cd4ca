/*
 * Lays a press area and two buttons over the video, and adds the timeline below it when a live
 * match has annotation data. A press on the video toggles the buttons, whose opacity follows one
 * piece of state through `useAnimation`. The live button and the events of the timeline both end
 * in `seekTo`, the first without a timestamp and the others with one.
 */
import { memo, useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import type { ContentId } from '@/api/contentModel';
import { useRealm } from '@/components/contexts/RealmContext';
import { useAnimation } from '@/components/hooks/useAnimation';
import { Icon } from '@/components/ui/Icon';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { Touchable } from '@/components/ui/Touchable';
import { isFocusedByKey } from '@/platform/focus';
import { getLabel } from '@/services/translations';
import type { LiveAnnotationSession } from '@/store/liveAnnotation/types';
import { buildStyles } from './styles';
import { Timeline } from './Timeline';

interface Props {
  /** Closes the statistics view. */
  handleStatsButton: () => void;
  isLive?: boolean;
  liveAnnotation?: LiveAnnotationSession;
  matchId: ContentId;
  playerHeight: number;
  /** Whether the player shows the newest part of a live stream. */
  isAtLiveEdge: boolean;
  /** Seeks to a UTC timestamp or, without one, to the live edge. */
  seekTo: (timestamp?: string) => void;
}

const FADE = { duration: 400 };
/**
 * After a press on the live button, the fade starts only after this many milliseconds.
 */
const LIVE_PRESS_FADE_DELAY = 500;

/** Covers the video of the statistics view with two buttons, above the timeline of a live match. */
export const FootballLiveAnnotation = memo(function FootballLiveAnnotation(props: Props) {
  const { handleStatsButton, isLive, liveAnnotation, matchId, playerHeight } = props;
  const { isAtLiveEdge, seekTo } = props;
  const styles = buildStyles(useRealm().theme);
  // Visibility and delay are set together, so the delay of a live press does not linger into the
  // next toggle, which sets it back to 0.
  const [buttons, setButtons] = useState({ visible: false, delay: 0 });
  const { animatedValue: opacity } = useAnimation({ ...buttons, animationConfig: FADE });

  const toggleButtons = (delay = 0) => setButtons({ visible: !buttons.visible, delay });
  function handleLivePress() {
    seekTo();
    toggleButtons(LIVE_PRESS_FADE_DELAY);
  }

  // Annotations of a match that is no longer live are ignored. Without a session there is no
  // timeline, and the video area is centred in the column instead.
  const session = isLive ? liveAnnotation : undefined;
  // The Pressable comes first and so lies beneath the buttons. Their container lets presses
  // through between them (`box-none`), so the whole area still toggles. The buttons stay mounted
  // at opacity 0, which lets the keyboard reach them; focus by key then shows them at once,
  // whereas focus from a press must not interfere with the toggle.
  return (
    <View style={[styles.column, !session && styles.centred]} testID="footballTimeline">
      <View style={{ height: playerHeight }}>
        <Pressable
          onPress={() => toggleButtons()}
          accessibilityRole="button"
          aria-label={getLabel('playerControls')}
          style={[StyleSheet.absoluteFill, buttons.visible && styles.tint]}
        />
        <Animated.View
          style={[styles.buttons, { opacity }]}
          onFocus={({ target }) =>
            isFocusedByKey(target) && setButtons({ visible: true, delay: 0 })
          }
        >
          <Touchable
            onPress={() => handleStatsButton()}
            hitSlop={StyleMetrics.HIT_SLOP_BIG}
            accessibilityRole="button"
            aria-label={getLabel('footballCloseStats')}
          >
            <Icon icon="StatMax" style={styles.icon} />
          </Touchable>
          {isLive && (
            <Touchable
              onPress={handleLivePress}
              hitSlop={StyleMetrics.HIT_SLOP_BIG}
              accessibilityRole="button"
              aria-label={getLabel(isAtLiveEdge ? 'live' : 'goLive')}
            >
              <Icon icon="Live" style={!isAtLiveEdge && styles.behindLive} />
            </Touchable>
          )}
        </Animated.View>
      </View>
      {session && <Timeline session={session} matchId={matchId} onSeek={seekTo} />}
    </View>
  );
});
