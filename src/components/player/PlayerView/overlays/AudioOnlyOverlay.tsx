/*
 * Covers the player with the source's image, a live label or title, and one button that plays or
 * pauses. It reads the playback state for the button and for ads, and takes its colors and fonts
 * from the realm's theme instead of the player's. While an ad is present it renders nothing, so
 * the ad stays visible. In the mini player, the texts and both buttons are left out.
 */
import { StyleSheet, View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { FILLING, VideoPlayerThumbnail } from '@/components/player/VideoPlayerThumbnail';
import { Icon } from '@/components/ui/Icon';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { Touchable } from '@/components/ui/Touchable';
import { VLKText } from '@/components/ui/VLKText';
import { getLabel } from '@/services/translations';
import { usePlaybackState, usePlayer } from '../PlayerContext';

const ICON_SIZE = 20;
/**
 * Enlarges the touch area without moving the icon: the button's offsets subtract it, so 18 - 12
 * puts the button 6 from the bottom and the icon still 18.
 */
const BUTTON_PADDING = 12;

/** Replaces the video and its controls for a source that has no video track; its ads may have one. */
export function AudioOnlyOverlay() {
  // The mini player has room for the image only.
  const { source, buttons, width, height, isMiniature, playback, emit } = usePlayer();
  const hasAd = usePlaybackState(({ ad }) => ad !== null);
  // An ended source counts as stopped even if it is not marked as paused, so that the button
  // offers to play.
  const isStopped = usePlaybackState(({ isPaused, status }) => isPaused || status === 'ended');
  const { play, pause } = playback.commands;
  const { colors, fonts } = useRealm().theme;
  const font = { fontFamily: fonts.secondaryName };
  // This return has to stay below the hooks, since React needs the same hooks on each render, with
  // or without an ad.
  if (hasAd) return null;

  // Pauses before telling the host, so playback is already asked to stop when the back event is
  // handled.
  function close() {
    pause();
    emit('onBackButton');
  }

  return (
    <View style={[StyleSheet.absoluteFill, { backgroundColor: colors.background }]}>
      <VideoPlayerThumbnail
        width={width}
        height={height}
        uri={source?.imageUri}
        showCloseButton={buttons.back && !isMiniature}
        onBackPress={close}
        style={FILLING}
      >
        <View style={styles.texts}>
          {source?.live && (
            <VLKText style={[styles.live, font]}>{getLabel('liveNow').toUpperCase()}</VLKText>
          )}
          {!!source?.title && !isMiniature && (
            <VLKText style={[styles.title, font]}>{source.title}</VLKText>
          )}
        </View>
      </VideoPlayerThumbnail>
      {!isMiniature && (
        <Touchable
          accessibilityRole="button"
          aria-label={getLabel(isStopped ? 'play' : 'pause')}
          style={styles.button}
          onPress={isStopped ? play : pause}
        >
          <Icon
            icon={isStopped ? 'Play' : 'Stop'}
            width={ICON_SIZE}
            height={ICON_SIZE}
            style={styles.icon}
          />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  texts: { alignSelf: 'stretch', alignItems: 'center', gap: 4, paddingHorizontal: 24 },
  live: { color: StyleMetrics.ERROR_COLOR, fontSize: StyleMetrics.FONT_SIZE },
  title: {
    color: StyleMetrics.WHITE_COLOR,
    fontSize: StyleMetrics.FONT_SIZE,
    lineHeight: 1.4 * StyleMetrics.FONT_SIZE,
    textAlign: 'center',
  },
  icon: { padding: 0 },
  button: {
    position: 'absolute',
    bottom: 18 - BUTTON_PADDING,
    right: 22 - BUTTON_PADDING,
    padding: BUTTON_PADDING,
  },
});
