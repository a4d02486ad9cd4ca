/*
 * Draws a poster with a close button and a play/pause button for a source that has no picture. It
 * keeps no playback state of its own: isPaused comes in through the props and decides the button's
 * label, icon and action, while play and pause go back out to the owner. The button therefore
 * changes only once the owner passes a new isPaused.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { Icon } from '@/components/ui/Icon';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { Touchable } from '@/components/ui/Touchable';
import { VLKText } from '@/components/ui/VLKText';
import { getLabel } from '@/services/translations';
import { VideoPlayerThumbnail } from '../VideoPlayerThumbnail';

const ICON_SIZE = 20;
/**
 * Widens the touch area without moving the icon. The button's offsets subtract it, so bottom is 18
 * - 12 = 6 and right is 22 - 12 = 10, and the icon still sits 18 and 22 from the edges. Around the
 * 20-point icon the button measures 20 + 2 × 12 = 44 points.
 */
const BUTTON_PADDING = 12;

interface Props {
  /** Without it there is no close button. */
  back?(): void;
  width: number;
  height: number;
  /** The mini player has room for the image only. */
  isMiniature: boolean;
  isPaused: boolean;
  play(): void;
  pause(): void;
  thumbnailUrl?: string;
  title: string;
}

/** Covers the view of a source that has no video track. */
export const AudioOnlyOverlay = memo(function AudioOnlyOverlay(props: Props) {
  const { back, width, height, isMiniature, isPaused, play, pause, thumbnailUrl, title } = props;
  const { colors, fonts } = useRealm().theme;
  const font = { fontFamily: fonts.secondaryName };

  // Pauses before calling back, so that stopping the sound does not depend on what the owner then
  // does with the player.
  function close() {
    pause();
    back?.();
  }

  return (
    <View style={[StyleSheet.absoluteFill, { backgroundColor: colors.background }]}>
      <VideoPlayerThumbnail
        width={width}
        height={height}
        uri={thumbnailUrl}
        showCloseButton={back !== undefined && !isMiniature}
        onBackPress={close}
        style={styles.poster}
      >
        <View style={styles.texts}>
          <VLKText style={[styles.live, font]}>{getLabel('liveNow').toUpperCase()}</VLKText>
          {!!title && !isMiniature && <VLKText style={[styles.title, font]}>{title}</VLKText>}
        </View>
      </VideoPlayerThumbnail>
      {!isMiniature && (
        <Touchable
          accessibilityRole="button"
          aria-label={getLabel(isPaused ? 'play' : 'pause')}
          style={styles.button}
          onPress={() => (isPaused ? play() : pause())}
        >
          <Icon
            icon={isPaused ? 'Play' : 'Stop'}
            width={ICON_SIZE}
            height={ICON_SIZE}
            style={styles.icon}
          />
        </Touchable>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  poster: { width: '100%', height: '100%', marginTop: 0 },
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
