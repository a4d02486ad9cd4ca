import { memo } from 'react';
import { View } from 'react-native';
import { type MinimiseRequest, VideoPlayerScreen } from '@/components/player/VideoPlayerScreen';
import { VideoPlayerThumbnail } from '@/components/player/VideoPlayerThumbnail';
import { Loader } from '@/components/ui/Loader';
import { DEVICE_WIDTH } from '@/components/ui/StyleMetrics';
import { getImageHeight, isTablet } from '@/services/utilities';
import type { CurrentVideo } from '@/store/video/types';
import { styles } from './styles';

export interface HostProps {
  componentId: string;
  video?: CurrentVideo;
  isLoading: boolean;
}

interface Props extends Required<HostProps> {
  isMinimised?: boolean;
  onMinimise: (request: MinimiseRequest) => void;
  onClose: () => void;
}

/** The video screen, or an empty poster during the loading step. */
export const HostedVideo = memo(function HostedVideo({
  componentId,
  video,
  isLoading,
  isMinimised,
  onMinimise,
  onClose,
}: Props) {
  if (isLoading) {
    return (
      <>
        <VideoPlayerThumbnail
          width={DEVICE_WIDTH}
          height={getImageHeight(DEVICE_WIDTH)}
          onBackPress={onClose}
        >
          <Loader />
        </VideoPlayerThumbnail>
        <View style={styles.fill}>
          <Loader />
        </View>
      </>
    );
  }
  return (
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
  );
});
