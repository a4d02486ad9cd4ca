/*
 * Sets up one video player and lays out its layers: the video first, then the poster, the controls
 * and the error view above it. A single playback object lives as long as the component; it opens
 * after mounting and closes on unmounting. Children get the inputs, choices and size through the
 * context, and read playback state by subscribing to that object.
 */
import { type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import { appState } from '@/platform/appState';
import { Controls } from './controls/Controls';
import { AudioOnlyOverlay } from './overlays/AudioOnlyOverlay';
import { ErrorView } from './overlays/ErrorView';
import { Poster } from './overlays/Poster';
import { PlayerContext } from './PlayerContext';
import { createPlayback } from './playback/createPlayback';
import type { EmitEvent, PlayerCommands, PlayerViewInputs } from './types';
import { useSpeedAndZoom } from './useSpeedAndZoom';
import { VideoSurface } from './VideoSurface';

const COMPACT_WIDTH = 500;

interface Props extends PlayerViewInputs {
  ref?: Ref<PlayerCommands>;
  /** Must keep its identity. */
  emit: EmitEvent;
}

/** Plays one video, with the same controls on every platform. */
export function PlayerView({ ref, ...props }: Props) {
  const choices = useSpeedAndZoom(props.source?.choices);
  // The playback object is created once, so it gets a getter for the latest source instead of the
  // one from the first render.
  const getSource = useStableCallback(() => props.source);
  // Lets the cleanup below read the choices as they are on closing, without making them a
  // dependency that would close and reopen playback with each change.
  const getChoices = useStableCallback(() => choices);
  // The initializer runs once per mount, so later renders keep the same playback object.
  const [playback] = useState(() => createPlayback(getSource, props.emit));
  // The props serve until the first layout event brings the measured size.
  const [size, setSize] = useState({ width: props.width, height: props.height });

  useImperativeHandle(ref, () => playback.commands, [playback]);
  useEffect(() => {
    playback.open();
    return () => playback.close(getChoices());
  }, [playback, getChoices]);
  // The system may end an app in the background without notice.
  useEffect(
    () => appState.onChange(state => state === 'background' && playback.sendBeacon()),
    [playback],
  );

  // Uses the measured width, so a narrow column counts as compact on a wide screen too: 499 is
  // compact, 500 is not.
  const isCompact = size.width < COMPACT_WIDTH;
  return (
    <PlayerContext value={{ ...props, playback, choices, size, isCompact }}>
      <View
        style={styles.view}
        onLayout={({ nativeEvent: { layout } }) =>
          setSize({ width: layout.width, height: layout.height })
        }
        testID="playerView"
      >
        <VideoSurface />
        <Poster />
        {props.source?.isAudioOnly && <AudioOnlyOverlay />}
        <Controls />
        <ErrorView />
      </View>
    </PlayerContext>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1, overflow: 'hidden', backgroundColor: '#000000' },
});
