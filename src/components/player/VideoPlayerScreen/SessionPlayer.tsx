import { useCallback, useMemo, useRef, useState } from 'react';
import { isContentVod, isOnAir, isWatchable } from '@/api/contentModel';
import { useRealm } from '@/components/contexts/RealmContext';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import { AnalyticsEvents } from '@/services/analytics';
import { SupportedFeatures } from '@/services/features';
import { defaultPlayerButtons, type PlayerSource } from '@/services/player';
import type { RealmTheme } from '@/services/realm';
import { useAppSelector, useAppStore } from '@/store/hooks';
import { getTranslations } from '@/store/language/selectors';
import { LiveAnnotationSelectors } from '@/store/liveAnnotation/selectors';
import { getIMAConfigWithAdTagParams } from '@/store/video/ads';
import type { VideoSession } from '@/store/video/types';
import type { PlayerCommands, PlayNextRequest } from '../PlayerView';
import { VideoPlayer } from '../VideoPlayer';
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

/**
 * Connects the player to the session and the store. The player's inputs keep their identity, so that
 * it renders only for what it shows.
 */
export function SessionPlayer(props: Props) {
  const { screen, session, video, source, analytics, favourite, openVideo } = props;
  const { tryNextSource, playNext } = props;
  const { componentId, sessionId, eventInfo, buttons = defaultPlayerButtons } = screen;
  const { shouldPlayOffline } = eventInfo;
  const store = useAppStore();
  const realmTheme = useRealm().theme;
  const theme = useMemo(() => getPlayerTheme(realmTheme), [realmTheme]);
  const lab = useAppSelector(state => state.lab);
  const isAndroidPipActive = useAppSelector(state => state.misc.isAndroidPipActive);
  const language = useAppSelector(state => state.services.language.setLanguage);
  const translations = useAppSelector(getTranslations);
  const liveAnnotation = useAppSelector(state => LiveAnnotationSelectors.getData(state, sessionId));
  const player = useRef<PlayerCommands>(null);
  const [isStatsOpen, setIsStatsOpen] = useState(false);
  usePauseWhileCovered(componentId, player, source?.id);

  const getSource = useStableCallback(() => source);
  const [events] = useState(() =>
    getPlayerEvents({
      componentId,
      sessionId,
      store,
      analytics,
      getSource,
      tryNextSource,
      playNext,
    }),
  );
  const handleStatsButton = useStableCallback(() => {
    setIsStatsOpen(!isStatsOpen);
    analytics.track(AnalyticsEvents.VideoEvents.SIDEBAR_TAB_STATS);
  });
  /** A channel's ad targeting changes with its programme. */
  const handleRequireAdParameters = useStableCallback(() => {
    if (!source?.uri || !video?.programmingInfo?.channelId) return;
    player.current?.replaceAdTagParameters(
      getIMAConfigWithAdTagParams(source.uri, video, screen.adConfig, language),
    );
  });

  const { enableLUMOOverlay, enablePipPlayer } = SupportedFeatures.config;
  const isLive = isOnAir(video);
  const hasLumo = isLive && enableLUMOOverlay;
  const { qiroMatchDay: matchDay, qiroStaging: isStaging } = lab;
  const lumoConfig = useMemo(
    () => (hasLumo ? { matchDay, isStaging } : null),
    [hasLumo, matchDay, isStaging],
  );

  const favouriteButton = !shouldPlayOffline && isContentVod(video);
  const fullScreenButton = !screen.fullScreenOnly;
  const playerButtons = useMemo(
    () => ({ ...buttons, favourite: favouriteButton, fullscreen: fullScreenButton }),
    [buttons, favouriteButton, fullScreenButton],
  );

  const adjacent = session?.upNext;
  const sourceId = source?.id;
  const upNext = useMemo(() => {
    // A locked video would end the playlist with a notice. Not every list has the access levels.
    const items = adjacent?.filter(item => !item.accessLevel || isWatchable(item));
    return items && { items, headIndex: items.findIndex(({ id }) => String(id) === sourceId) };
  }, [adjacent, sourceId]);
  const { title, imageUri, titleInfo } = source ?? {};
  // A live event has no programme that `titleInfo` could describe.
  const description = titleInfo?.description || video?.description;
  const partialVideoInformation = useMemo(
    () => ({ title, imageUri, description }),
    [title, imageUri, description],
  );
  const renderSideBarComponent = useCallback(
    () => video && getSidePanel({ componentId, video, openVideo }),
    [componentId, video, openVideo],
  );

  return (
    <VideoPlayer
      {...events}
      ref={player}
      id={video?.id}
      type={video?.type}
      source={source}
      annotations={session?.annotations}
      upNext={upNext}
      partialVideoInformation={partialVideoInformation}
      buttons={playerButtons}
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
      lumoConfig={lumoConfig}
      matchId={props.matchId}
      selectedLanguage={language}
      translations={translations}
      theme={theme}
      renderSideBarComponent={renderSideBarComponent}
      onBackButton={props.goBack}
      onFavouriteButton={favourite.toggle}
      onRequireAdParameters={handleRequireAdParameters}
      onStatsButton={handleStatsButton}
    />
  );
}
