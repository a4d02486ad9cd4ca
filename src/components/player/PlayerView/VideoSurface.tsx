/*
 * Connects the video engine to the playback object, which supplies its ref, its event handlers and
 * its source. The engine is mounted only while there is a source address and no refusal.
 */
import { memo, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { VideoEngine } from '@/platform/videoEngine';
import type { PlayerSource } from '@/services/player';
import { usePlaybackState, usePlayer } from './PlayerContext';

/**
 * Skips re-rendering the engine while its props are unchanged, which relies on the memoized source
 * below.
 */
const Engine = memo(VideoEngine);

/** The engine is unmounted while the backend refuses playback, which also ends its downloads. */
export function VideoSurface() {
  const { source } = usePlayer();
  const isRefused = usePlaybackState(state => state.refusal !== null);
  return source?.uri && !isRefused ? <LoadedSurface source={source} /> : null;
}

/**
 * A source object rebuilt with the same address keeps the engine's source; only a new address or
 * playback object replaces it. Zooming fills the frame in full screen only, and elsewhere the
 * video is fitted whatever the choice.
 */
function LoadedSurface({ source }: { source: PlayerSource }) {
  const { playback, choices, allowAirplay, isPipEnabled, isFullScreen } = usePlayer();
  // biome-ignore lint/correctness/useExhaustiveDependencies: hosts rebuild the source at any time
  const engineSource = useMemo(() => playback.getEngineSource(source), [playback, source.uri]);

  return (
    <View style={StyleSheet.absoluteFill}>
      <Engine
        {...playback.engineHandlers}
        ref={playback.engine}
        source={engineSource}
        rate={choices.rate}
        resizeMode={choices.isZoomed && isFullScreen ? 'cover' : 'contain'}
        allowsAirPlay={allowAirplay}
        allowsPictureInPicture={isPipEnabled}
      />
    </View>
  );
}
