import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppImage } from '@/components/ui/Image';
import { getLabel } from '@/services/translations';
import { Fade } from '../Fade';
import { usePlaybackState, usePlayer } from '../PlayerContext';
import { PlayerText } from '../PlayerText';
import type { PlaybackState } from '../playback/createPlayback';

/** The label that says where the video plays while it is not in the view. */
function getAbsenceLabel({ isAirPlaying, isPictureInPicture }: PlaybackState) {
  if (isAirPlaying) return 'airPlayPlaying';
  return isPictureInPicture ? 'playingInPictureInPicture' : undefined;
}

/** Keeps its size after a rotation: requesting another would leave the view black meanwhile. */
function PosterImage({ uri }: { uri: string }) {
  const [requestedSize] = useState(usePlayer().size);
  return <AppImage source={{ uri }} {...requestedSize} style={StyleSheet.absoluteFill} />;
}

/** Covers the video until the first frame, and while it plays elsewhere. */
export function Poster() {
  const { partialVideoInformation, isMiniature } = usePlayer();
  const isWaiting = usePlaybackState(state => !(state.hasStarted || state.ad) || !!state.refusal);
  const absenceLabel = usePlaybackState(getAbsenceLabel);
  // Android's picture-in-picture window shows the view itself.
  const notice = isMiniature ? undefined : absenceLabel;
  const uri = partialVideoInformation.imageUri;

  return (
    <Fade visible={isWaiting || notice !== undefined}>
      {!!uri && <PosterImage uri={uri} />}
      <View style={styles.shade}>{notice && <PlayerText>{getLabel(notice)}</PlayerText>}</View>
    </Fade>
  );
}

const styles = StyleSheet.create({
  shade: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingBottom: 52,
    backgroundColor: 'rgba(0,0,0,0.5)',
  },
});
