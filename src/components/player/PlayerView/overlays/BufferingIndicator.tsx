/*
 * Shows a spinner over the video, at once while a source is loading or requested, but only after a
 * delay when playback stalls later. It ignores touches, so controls beneath it stay usable.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Loader } from '@/components/ui/Loader';
import { usePlaybackState, usePlayer } from '../PlayerContext';

/** Most seeks finish sooner, and a spinner would only flash. */
const BUFFERING_DELAY = 400;

export function BufferingIndicator({ size }: { size: number }) {
  const { accentColor } = usePlayer().theme.colors;
  // A requested item shows the spinner regardless of the rest. Otherwise an ad or blocked autoplay
  // hides it.
  const isLoading = usePlaybackState(
    ({ requestedId, status, isBuffering, hasStarted, ad, isAutoplayBlocked }) =>
      requestedId !== null ||
      // The first buffering continues the loading, without a gap.
      ((status === 'loading' || (isBuffering && !hasStarted)) && !ad && !isAutoplayBlocked),
  );
  const isBuffering = usePlaybackState(state => state.isBuffering && !state.isAutoplayBlocked);
  const [isSlow, setIsSlow] = useState(false);

  useEffect(() => {
    if (!isBuffering) return;
    const timer = setTimeout(() => setIsSlow(true), BUFFERING_DELAY);
    return () => {
      clearTimeout(timer);
      // Resetting here makes the next stall wait the full delay again; without it, the spinner
      // would also remain after buffering ends.
      setIsSlow(false);
    };
  }, [isBuffering]);

  if (!isLoading && !isSlow) return null;
  return (
    <View style={styles.layer}>
      <Loader size={size} color={accentColor} />
    </View>
  );
}

const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
