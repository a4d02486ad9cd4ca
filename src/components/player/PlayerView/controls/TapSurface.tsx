import { useEffect, useRef, useState } from 'react';
import { type GestureResponderEvent, Pressable, StyleSheet, View } from 'react-native';
import { getLabel } from '@/services/translations';
import { colors } from '../design';
import { usePlayer } from '../PlayerContext';
import { PlayerText } from '../PlayerText';
import { canSeek, SKIP_SECONDS } from './seeking';

const DOUBLE_TAP_MS = 300;
/** Further taps keep skipping for as long as the total is shown. */
const FEEDBACK_MS = 700;

interface Props {
  onTap(): void;
  onFocus(): void;
}

/** The picture as a touch target: a tap toggles the controls, and a double tap on a side skips. */
export function TapSurface({ onTap, onFocus }: Props) {
  const { playback, size } = usePlayer();
  const [skipped, setSkipped] = useState(0);
  const lastTap = useRef({ time: 0, direction: 0 });
  const pressedAt = useRef<number>(undefined);

  useEffect(() => {
    if (!skipped) return;
    const timer = setTimeout(() => setSkipped(0), FEEDBACK_MS);
    return () => clearTimeout(timer);
  }, [skipped]);

  function rememberPress({ nativeEvent }: GestureResponderEvent) {
    pressedAt.current = nativeEvent.locationX;
    return false;
  }

  function handlePress() {
    // A press from the keyboard has no place, and counts as one in the middle.
    const third = Math.floor((3 * (pressedAt.current ?? size.width / 2)) / size.width);
    const direction = Math.sign(third - 1) || 0;
    const previous = lastTap.current;
    pressedAt.current = undefined;
    lastTap.current = { time: Date.now(), direction };

    const isRepeat =
      direction === previous.direction && (skipped || Date.now() - previous.time < DOUBLE_TAP_MS);
    if (!direction || !isRepeat || !canSeek(playback.getState())) return onTap();
    playback.skip(direction * SKIP_SECONDS);
    setSkipped(total => (Math.sign(total) === direction ? total : 0) + direction * SKIP_SECONDS);
  }

  return (
    <View style={StyleSheet.absoluteFill} onStartShouldSetResponderCapture={rememberPress}>
      <Pressable
        accessibilityRole="button"
        aria-label={getLabel('playerControls')}
        style={styles.surface}
        onPress={handlePress}
        // A mouse press also moves the focus, and must not show the controls before it toggles them.
        onFocus={() => pressedAt.current === undefined && onFocus()}
      />
      {skipped !== 0 && (
        <View style={[styles.feedback, skipped < 0 ? styles.back : styles.forward]}>
          <PlayerText variant="title">{`\u200E${skipped > 0 ? '+' : ''}${skipped}`}</PlayerText>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  surface: { flex: 1, cursor: 'auto' },
  feedback: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    width: '18%',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.outline,
    pointerEvents: 'none',
  },
  back: { left: 0, borderTopRightRadius: '50%', borderBottomRightRadius: '50%' },
  forward: { right: 0, borderTopLeftRadius: '50%', borderBottomLeftRadius: '50%' },
});
