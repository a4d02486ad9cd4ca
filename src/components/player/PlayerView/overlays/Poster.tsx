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

/** Covers the video until the first frame, and while it plays elsewhere. */
export function Poster() {
  const { source, partialVideoInformation, isMiniature, size } = usePlayer();
  const isWaiting = usePlaybackState(state => !(state.hasStarted || state.ad) || !!state.refusal);
  const absenceLabel = usePlaybackState(getAbsenceLabel);
  // Android's picture-in-picture window shows the view itself.
  const notice = isMiniature ? undefined : absenceLabel;
  const uri = partialVideoInformation?.imageUri ?? source?.imageUri;
  // Requesting another size after a rotation would leave the view black until it has loaded.
  const [requestedSize] = useState(size);

  return (
    <Fade visible={isWaiting || notice !== undefined}>
      {!!uri && <AppImage source={{ uri }} {...requestedSize} style={StyleSheet.absoluteFill} />}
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
