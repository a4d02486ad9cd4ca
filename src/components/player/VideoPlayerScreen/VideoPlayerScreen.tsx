import { memo, useDeferredValue } from 'react';
import { View } from 'react-native';
import { isOnAir } from '@/api/contentModel';
import { useDimensions } from '@/components/contexts/DimensionContext';
import { useIsFullScreen } from '@/components/hooks/useIsFullScreen';
import { useNowPlaying } from '@/components/hooks/useNowPlaying';
import { isLoadedItem } from '@/store/video/isLoadedItem';
import { VideoError } from '@/store/video/types';
import { DetailsPane } from './DetailsPane';
import { getPlayerDimensions } from './getPlayerDimensions';
import { SessionPlayer } from './SessionPlayer';
import { StatusPoster } from './StatusPoster';
import { useLinkedVideoFallback, useScreenState, VideoScreenState } from './screenState';
import { styles } from './styles';
import type { VideoPlayerScreenProps } from './types';
import { useAndroidPip } from './useAndroidPip';
import { useAnnotationChannel } from './useAnnotationChannel';
import { useCastHandOff } from './useCastHandOff';
import { useFavourite } from './useFavourite';
import { useGoBack } from './useGoBack';
import { useOpenVideo } from './useOpenVideo';
import { useOrientationSession } from './useOrientationSession';
import { usePlayerSource } from './usePlayerSource';
import { useVideoAnalytics } from './useVideoAnalytics';
import { useVideoSession } from './useVideoSession';

/** Plays one video session, inside the video overlay or inline in a section page. */
export const VideoPlayerScreen = memo(function VideoPlayerScreen(props: VideoPlayerScreenProps) {
  const { componentId, sessionId, eventInfo, fullScreenOnly, withVideoDetails = true } = props;
  const { session, matchId, playNext, reloadVideo, retry } = useVideoSession(props);
  const video = isLoadedItem(session?.video) ? session.video : undefined;
  const { shouldPlayOffline } = eventInfo;
  const { state, handleUpcomingExpiry } = useScreenState({
    session,
    video,
    shouldPlayOffline,
    reloadVideo,
  });
  const canPlay = state === VideoScreenState.PLAYER;

  const { source, tryNextSource } = usePlayerSource(props, session);
  const analytics = useVideoAnalytics(video);
  const favourite = useFavourite(video, analytics);
  const openVideo = useOpenVideo(props);
  const goBack = useGoBack(props, { canPlay, isAudioOnly: Boolean(video?.audioOnly) });
  useOrientationSession(props, canPlay);
  useAndroidPip(componentId, canPlay);
  useAnnotationChannel(sessionId, isOnAir(video) && Boolean(matchId));
  useNowPlaying(isOnAir(video) ? video?.programmingInfo?.channelId : undefined);
  useCastHandOff(props, video);
  useLinkedVideoFallback(componentId, session, openVideo);

  const isFullScreen = useIsFullScreen() || Boolean(fullScreenOnly);
  const size = getPlayerDimensions(isFullScreen, useDimensions());
  // The details render in the background, so that the session is requested first.
  const hasDetails = useDeferredValue(withVideoDetails, false);
  const shared = { screen: props, video, matchId, isFullScreen };

  return (
    <View style={styles.fill}>
      {canPlay ? (
        <SessionPlayer
          {...shared}
          {...size}
          session={session}
          source={source}
          tryNextSource={tryNextSource}
          playNext={playNext}
          analytics={analytics}
          favourite={favourite}
          openVideo={openVideo}
          goBack={goBack}
        />
      ) : (
        <StatusPoster
          {...shared}
          {...size}
          state={state}
          title={source?.title}
          reloadVideo={reloadVideo}
          handleUpcomingExpiry={handleUpcomingExpiry}
          onRetry={session?.error === VideoError.NO_ACCESS ? undefined : retry}
          openVideo={openVideo}
          goBack={goBack}
        />
      )}
      {hasDetails && (
        <DetailsPane
          {...shared}
          hasEnded={state === VideoScreenState.LIVE_ENDED}
          setFavourite={favourite.toggleWithToast}
          openVideo={openVideo}
        />
      )}
    </View>
  );
});
