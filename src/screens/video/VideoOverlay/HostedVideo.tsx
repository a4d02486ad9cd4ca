/*
 * Lays a loading cover over the player screen. For a new session the cover is rendered first, and
 * the player mounts in the deferred render that follows, concealed until loading ends. The host
 * decides what minimising and closing mean and passes both in as callbacks.
 */
import { memo, useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { type MinimiseRequest, VideoPlayerScreen } from '@/components/player/VideoPlayerScreen';
import { PosterLoader, VideoPlayerThumbnail } from '@/components/player/VideoPlayerThumbnail';
import { Concealable } from '@/components/ui/Concealable';
import { Loader } from '@/components/ui/Loader';
import { DEVICE_WIDTH } from '@/components/ui/StyleMetrics';
import { getImageHeight, isTablet } from '@/services/utilities';
import type { CurrentVideo } from '@/store/video/types';
import { styles } from './styles';

/**
 * `video` may be missing, since a host also renders when there is no current video.
 */
export interface HostProps {
  componentId: string;
  video?: CurrentVideo;
  isLoading: boolean;
}

/**
 * `Required` makes `video` mandatory, so a host has to check for it before it renders the video.
 */
interface Props extends Required<HostProps> {
  isMinimised?: boolean;
  onMinimise: (request: MinimiseRequest) => void;
  onClose: () => void;
}

/**
 * The video screen, covered by an empty poster during the loading step. The screen uses that time to
 * load its session and its stream.
 */
export const HostedVideo = memo(function HostedVideo({
  componentId,
  video,
  isLoading,
  isMinimised,
  onMinimise,
  onClose,
}: Props) {
  const { background } = useRealm().theme.colors;
  // The poster is painted before the screen renders, so that a tap gets its response at once.
  const canMount = useDeferredValue(video.sessionId, '') === video.sessionId;
  // The key remounts the player for each session, so no state of the previous one carries over.
  // While the deferred id lags behind, the old player is already gone and the new one is not yet
  // mounted. The poster's back button calls `onClose`, so leaving during the loading step closes
  // the video instead of minimising it.
  return (
    <View style={styles.fill}>
      <Concealable isConcealed={isLoading || isMinimised} style={styles.video}>
        {canMount && (
          <VideoPlayerScreen
            key={video.sessionId}
            componentId={componentId}
            sessionId={video.sessionId}
            eventInfo={video}
            adConfig={video.adConfig}
            matchId={video.matchId}
            relatedVideoPayload={video.relatedVideoPayload}
            fullScreenOnly={video.shouldPlayOffline || isTablet}
            minimised={isMinimised}
            onMinimise={onMinimise}
          />
        )}
      </Concealable>
      {isLoading && (
        <View style={[StyleSheet.absoluteFill, { backgroundColor: background }]}>
          <VideoPlayerThumbnail
            width={DEVICE_WIDTH}
            height={getImageHeight(DEVICE_WIDTH)}
            onBackPress={onClose}
          >
            <PosterLoader />
          </VideoPlayerThumbnail>
          <View style={styles.fill}>
            <Loader />
          </View>
        </View>
      )}
    </View>
  );
});
