import { useMemo, useRef, useState } from 'react';
import { isContentVod, isOnAir } from '@/api/contentModel';
import { useRealm } from '@/components/contexts/RealmContext';
import { AnalyticsEvents } from '@/services/analytics';
import { SupportedFeatures } from '@/services/features';
import { defaultPlayerButtons, type PlayerSource } from '@/services/player';
import type { RealmTheme } from '@/services/realm';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getTranslations } from '@/store/language/selectors';
import { LiveAnnotationSelectors } from '@/store/liveAnnotation/selectors';
import { getIMAConfigWithAdTagParams } from '@/store/video/imaConfig';
import type { VideoSession } from '@/store/video/types';
import type { PlayNextRequest, VideoInterruption } from '../PlayerView';
import { VideoPlayer, type VideoPlayerHandle } from '../VideoPlayer';
import { getMatchId } from './getMatchId';
import type { Size } from './getPlayerDimensions';
import { getPlayerEvents } from './getPlayerEvents';
import { getSidePanel } from './sidePanel';
import type { PaneProps } from './types';
import type { Favourite } from './useFavourite';
import type { OpenVideo } from './useOpenVideo';
import { usePauseWhileCovered } from './usePauseWhileCovered';
import type { VideoAnalytics } from './useVideoAnalytics';

interface Props extends PaneProps, Size {
  session?: VideoSession;
  source?: PlayerSource;
  tryNextSource: () => boolean;
  playNext: (request: PlayNextRequest) => void;
  onVideoInterrupted: (interruption: VideoInterruption) => void;
  analytics: VideoAnalytics;
  favourite: Favourite;
  openVideo: OpenVideo;
  goBack: () => void;
}

const getPlayerTheme = ({ colors, fonts }: RealmTheme) => ({
  colors: { accentColor: colors.primary },
  fonts: {
    primaryFontName: fonts.primaryName,
    secondaryFontName: fonts.secondaryName,
    tertiaryFontName: fonts.tertiaryName,
  },
});

/** Connects the player to the session and the store. */
export function SessionPlayer(props: Props) {
  const { screen, session, video, source, analytics, favourite, openVideo } = props;
  const { componentId, eventInfo, buttons = defaultPlayerButtons } = screen;
  const { shouldPlayOffline } = eventInfo;
  const dispatch = useAppDispatch();
  const realmTheme = useRealm().theme;
  const theme = useMemo(() => getPlayerTheme(realmTheme), [realmTheme]);
  const lab = useAppSelector(state => state.lab);
  const isAndroidPipActive = useAppSelector(state => state.misc.isAndroidPipActive);
  const language = useAppSelector(state => state.services.language.setLanguage);
  const translations = useAppSelector(getTranslations);
  const liveAnnotation = useAppSelector(state =>
    LiveAnnotationSelectors.getData(state, screen.sessionId),
  );
  const player = useRef<VideoPlayerHandle>(null);
  const [isStatsOpen, setIsStatsOpen] = useState(false);
  usePauseWhileCovered(componentId, player);
  const { enableLUMOOverlay, enablePipPlayer } = SupportedFeatures.config;
  const isLive = isOnAir(video);
  const hasLumo = isLive && enableLUMOOverlay;
  const items = session?.upNext;

  function handleStatsButton() {
    setIsStatsOpen(!isStatsOpen);
    analytics.track(AnalyticsEvents.VideoEvents.SIDEBAR_TAB_STATS);
  }

  /** A channel's ad targeting changes with its programme. */
  function handleRequireAdParameters() {
    if (!source?.uri || !video?.programmingInfo?.channelId) return;
    player.current?.replaceAdTagParameters(
      getIMAConfigWithAdTagParams(source.uri, video, screen.adConfig, language),
    );
  }

  return (
    <VideoPlayer
      ref={player}
      id={video?.id}
      type={video?.type}
      source={source}
      annotations={session?.annotations}
      upNext={{ items, headIndex: items?.findIndex(({ id }) => String(id) === source?.id) }}
      partialVideoInformation={{ title: source?.title, imageUri: source?.imageUri }}
      buttons={{
        ...buttons,
        favourite: !shouldPlayOffline && isContentVod(video),
        fullscreen: !screen.fullScreenOnly,
      }}
      width={props.width}
      height={props.height}
      embed={screen.embed}
      minimised={screen.minimised}
      shouldPlayOffline={shouldPlayOffline}
      isAndroidPipActive={isAndroidPipActive}
      isFavourite={favourite.isFavourite}
      isFullScreen={props.isFullScreen}
      isLive={isLive}
      isMiniPlayerEnabled={lab.enableMiniPlayer}
      isPipEnabled={enablePipPlayer}
      isShareplayEnabled={lab.enableShareplay}
      isStatsOpen={isStatsOpen}
      liveAnnotation={liveAnnotation}
      lumoConfig={hasLumo ? { matchDay: lab.qiroMatchDay, isStaging: lab.qiroStaging } : null}
      matchId={getMatchId(screen)}
      selectedLanguage={language}
      translations={translations}
      theme={theme}
      renderSideBarComponent={() => video && getSidePanel({ componentId, video, openVideo })}
      {...getPlayerEvents({ ...props, dispatch })}
      onBackButton={props.goBack}
      onFavouriteButton={favourite.toggle}
      onRequireAdParameters={handleRequireAdParameters}
      onStatsButton={handleStatsButton}
      onVideoInterrupted={props.onVideoInterrupted}
    />
  );
}
