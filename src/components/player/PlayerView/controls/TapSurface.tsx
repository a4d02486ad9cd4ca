import { useEffect, useRef, useState } from 'react';
import { type GestureResponderEvent, Pressable, StyleSheet, View } from 'react-native';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import { getLabel } from '@/services/translations';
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

/** A press from the keyboard has no place, and counts as one in the middle. */
function getSide(x: number | undefined, width: number) {
  if (x === undefined) return 0;
  if (x < width / 3) return -1;
  return x > (2 * width) / 3 ? 1 : 0;
}

/** The picture as a touch target: a tap toggles the controls, and a double tap on a side skips. */
export function TapSurface({ onTap, onFocus }: Props) {
  const { playback, size } = usePlayer();
  const [skipped, setSkipped] = useState(0);
  /** The side of a tap that may still become a double tap: -1 left, 1 right, 0 none. */
  const [pendingSide, setPendingSide] = useState(0);
  const pressedAt = useRef<number>(undefined);
  const tap = useStableCallback(onTap);

  // Controls that appeared at once would take the second tap.
  useEffect(() => {
    if (!pendingSide) return;
    const timer = setTimeout(() => {
      setPendingSide(0);
      tap();
    }, DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, [pendingSide, tap]);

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
    const side = getSide(pressedAt.current, size.width);
    pressedAt.current = undefined;
    if (!side || !canSeek(playback.getState())) return onTap();
    const isRepeat = side === Math.sign(skipped);
    if (!isRepeat && side !== pendingSide) return setPendingSide(side);
    setPendingSide(0);
    setSkipped((isRepeat ? skipped : 0) + side * SKIP_SECONDS);
    playback.skip(side * SKIP_SECONDS);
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
    backgroundColor: 'rgba(0,0,0,0.35)',
    pointerEvents: 'none',
  },
  back: { left: 0, borderTopRightRadius: '50%', borderBottomRightRadius: '50%' },
  forward: { right: 0, borderTopLeftRadius: '50%', borderBottomLeftRadius: '50%' },
});
