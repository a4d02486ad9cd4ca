/*
 * Decides whether playback has failed and covers the player with the matching message. getFailure
 * turns the playback state and the source into a title key and a retry flag, and ErrorView
 * translates, announces and draws the result. Where retrying makes sense, a button calls the
 * playback's retry. The mini player shows only an icon, with the message as its accessible label.
 */
import { StyleSheet, View } from 'react-native';
import { useAnnouncement } from '@/components/ui/Announcement';
import { Icon } from '@/components/ui/Icon';
import { type PlayerTranslations, VideoPlayerError } from '@/services/player';
import { TextButton } from '../buttons';
import { BackButton, FullScreenButton } from '../controls/frameButtons';
import { getEdgeMargin, toPadding } from '../design';
import { type Player, usePlaybackState, usePlayer } from '../PlayerContext';
import { PlayerText } from '../PlayerText';
import type { PlaybackState } from '../playback/createPlayback';

interface Failure {
  title: keyof PlayerTranslations;
  /**
   * Left out where the view should offer no retry button.
   */
  canRetry?: boolean;
}

const NO_STREAM: Failure = { title: 'player_error_message' };
const NOT_LOADED: Failure = { title: 'player_error_message', canRetry: true };

/**
 * The Record type requires an entry for each VideoPlayerError, so a new error does not compile
 * until it has a message here.
 */
const FAILURES: Record<VideoPlayerError, Failure> = {
  [VideoPlayerError.VIDEO_FORBIDDEN_ACCESS]: { title: 'player_error_forbidden_access' },
  [VideoPlayerError.VIDEO_FORBIDDEN_TERRITORY]: { title: 'player_error_forbidden_territory' },
  [VideoPlayerError.REFRESH_TOKEN_EXPIRED]: { title: 'player_error_general' },
  [VideoPlayerError.CONFLICT]: { title: 'player_error_conflict', canRetry: true },
  [VideoPlayerError.VIDEO_ERROR]: { title: 'player_error_general', canRetry: true },
};

/**
 * The order decides which cause wins: a source without a uri comes first, then a refusal, and only
 * then a failed status. A failure before the start gives NOT_LOADED, and one during playback gives
 * the general error; both can be retried. Undefined means that there is nothing to show.
 */
export function getFailure(
  { hasStarted, refusal, status }: PlaybackState,
  source: Player['source'],
) {
  if (!source?.uri) return NO_STREAM;
  if (refusal) return FAILURES[refusal];
  if (status !== 'failed') return undefined;
  return hasStarted ? FAILURES[VideoPlayerError.VIDEO_ERROR] : NOT_LOADED;
}

export function ErrorView() {
  const { source, playback, translations, safeArea, isCompact, isMiniature } = usePlayer();
  const failure = usePlaybackState(state => getFailure(state, source));
  const title = failure && translations[failure.title];
  // Called before the early return, as a hook must be, and therefore also with undefined while
  // there is no failure.
  useAnnouncement(title);
  if (!failure) return null;

  if (isMiniature) {
    return (
      <View style={styles.view} accessible role="alert" aria-label={title}>
        <Icon icon="Error" />
      </View>
    );
  }
  // The back and full screen buttons are drawn here again because this view covers the whole
  // player.
  return (
    <View style={styles.view}>
      <View style={styles.message} role="alert">
        <Icon icon="Error" width={isCompact ? 24 : 36} height={isCompact ? 24 : 36} />
        <PlayerText style={[styles.text, !isCompact && styles.large]}>{title}</PlayerText>
      </View>
      {failure.canRetry && (
        <TextButton
          icon="Retry"
          label={translations.player_error_retry}
          isPrimary
          onPress={playback.retry}
        />
      )}
      <View style={[styles.corners, toPadding(safeArea, getEdgeMargin(isCompact))]}>
        <BackButton />
        <View style={styles.endCorner}>
          <FullScreenButton />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  view: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    backgroundColor: 'rgba(0,0,0,0.85)',
  },
  message: { alignItems: 'center', gap: 6, maxWidth: 520, paddingHorizontal: 32 },
  text: { textAlign: 'center' },
  large: { fontSize: 18 },
  corners: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  endCorner: { marginTop: 'auto', alignSelf: 'flex-end' },
});
