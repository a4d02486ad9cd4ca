import { AccessTypes } from '@/api/contentModel';
import { DeviceManagerOverlay } from '@/components/cast/DeviceManagerOverlay';
import { Button } from '@/components/ui/Button';
import { Screens } from '@/config/screens';
import { navigate } from '@/navigation';
import { getLabel, type LabelKey } from '@/services/translations';
import { getChromecastState } from '@/store/chromecast/selectors';
import { useAppSelector } from '@/store/hooks';
import { Notice } from '../Notice';
import { VideoPlayerCountdown } from '../VideoPlayerCountdown';
import { FILLING, PosterLoader, VideoPlayerThumbnail } from '../VideoPlayerThumbnail';
import type { Size } from './getPlayerDimensions';
import { VideoScreenState } from './screenState';
import { styles } from './styles';
import type { PaneProps } from './types';
import type { OpenVideo } from './useOpenVideo';

interface Props extends PaneProps, Size {
  state: VideoScreenState;
  /** The title of the source, which for a channel is that of its programme. */
  title?: string;
  reloadVideo: () => void;
  handleUpcomingExpiry: () => void;
  /** Undefined when another attempt cannot help. */
  onRetry?: () => void;
  openVideo: OpenVideo;
  goBack: () => void;
}

/** Takes the player's place in every state in which the video cannot play. */
export function StatusPoster(props: Props) {
  const { embed, minimised, thumbnailUrl } = props.screen;
  return (
    <VideoPlayerThumbnail
      width={props.width}
      height={props.height}
      isFullScreen={props.isFullScreen}
      uri={thumbnailUrl || props.video?.thumbnailUrl}
      onBackPress={props.goBack}
      showCloseButton={!embed && !minimised}
      fadeDuration={embed ? 0 : undefined}
      style={(embed || minimised) && FILLING}
    >
      <Status {...props} />
    </VideoPlayerThumbnail>
  );
}

function Status({ state, video, title, isFullScreen, screen, onRetry, ...props }: Props) {
  const { componentId, minimised } = screen;
  const castVideoId = useAppSelector(root => getChromecastState(root).videoId);
  const openPreferences = () => navigate({ componentId, screen: Screens.PREFERENCES });

  switch (state) {
    case VideoScreenState.OFFLINE_LOADING:
    case VideoScreenState.ONLINE_LOADING:
      return <PosterLoader />;
    case VideoScreenState.LIVE_UPCOMING:
      return (
        video && (
          <VideoPlayerCountdown
            componentId={componentId}
            eventInfo={video}
            onExpiry={props.handleUpcomingExpiry}
            onPlay={props.reloadVideo}
          />
        )
      );
    case VideoScreenState.CHROMECASTING:
      // An inline player does not name its channel while the receiver plays something else.
      return (
        <DeviceManagerOverlay
          isFullScreen={isFullScreen}
          title={screen.embed && String(castVideoId) !== String(video?.id) ? undefined : title}
        />
      );
    case VideoScreenState.LIVE_ENDED:
      return <Notice text="thisEventHasEnded" />;
    case VideoScreenState.ERROR:
      return (
        <Notice text="contentNotAvailable">
          {!minimised && onRetry && <Action text="tapToRetry" onPress={onRetry} />}
        </Notice>
      );
    case VideoScreenState.NO_ACCESS:
      if (video?.accessLevel !== AccessTypes.GRANTED_ON_SIGN_IN) {
        return <Notice text="contentNotAvailable" />;
      }
      return (
        <Notice text="signInToWatch">
          {!minimised && (
            <Action text="signIn" onPress={() => props.openVideo(video.id, video.type)} />
          )}
        </Notice>
      );
    case VideoScreenState.OFFLINE:
      return (
        <Notice text="offline" description={minimised ? undefined : 'contentUnavailableOffline'} />
      );
    case VideoScreenState.WIFI_PLAYBACK_ONLY:
      if (minimised) return <Notice text="notConnectedToWifi" />;
      return (
        <Notice text="notConnectedToWifi" description="updatePreferences">
          <Action text="goToPreferences" onPress={openPreferences} />
        </Notice>
      );
    default:
      return null;
  }
}

const Action = ({ text, onPress }: { text: LabelKey; onPress: () => void }) => (
  <Button primary text={getLabel(text)} style={styles.button} onPress={onPress} />
);
