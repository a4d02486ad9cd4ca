import { useCallback, useState } from 'react';
import { shallowEqual } from 'react-redux';
import { type ContentId, EContentType } from '@/api/contentModel';
import { Concealable } from '@/components/ui/Concealable';
import { useAppSelector } from '@/store/hooks';
import { VideoSelectors } from '@/store/video/selectors';
import { VideoDetails } from '../VideoDetails';
import { styles } from './styles';
import type { PaneProps } from './types';
import type { OpenVideo } from './useOpenVideo';

interface Props extends PaneProps {
  /** The video is an event that is over. */
  hasEnded: boolean;
  setFavourite: () => void;
  openVideo: OpenVideo;
}

/** The details stay mounted while the player covers them, so that they keep their tab and scroll. */
export function DetailsPane({ screen, video, isFullScreen, openVideo, ...props }: Props) {
  const { eventInfo, relatedVideoPayload: origin } = screen;
  const [getRelatedVideos] = useState(VideoSelectors.makeGetRelatedVideos);
  // The playing item is refreshed on open, which rebuilds its list with the same other items.
  const relatedVideos = useAppSelector(
    state => getRelatedVideos(state, origin?.type, origin?.id, video?.id ?? eventInfo.id),
    shallowEqual,
  );
  const xeoToken = useAppSelector(state => state.services.xeo.xeoToken);
  const navigateToLiveVideo = useCallback(
    (id: ContentId) => openVideo(id, EContentType.LIVE),
    [openVideo],
  );

  return (
    <Concealable isConcealed={isFullScreen} style={[styles.details, isFullScreen && styles.hidden]}>
      <VideoDetails
        componentId={screen.componentId}
        content={video}
        adConfig={screen.adConfig}
        playlistId={eventInfo.playlistId}
        seasonId={eventInfo.seasonId}
        watchlistId={eventInfo.watchlistId}
        watchlistOwnerId={eventInfo.watchlistOwnerId}
        shouldPlayOffline={eventInfo.shouldPlayOffline}
        relatedVideoPayload={origin}
        relatedVideos={relatedVideos}
        epgId={video?.epgId}
        matchId={props.matchId}
        navigateToLiveVideo={navigateToLiveVideo}
        xeoToken={xeoToken}
        hasEnded={props.hasEnded}
        setFavourite={props.setFavourite}
      />
    </Concealable>
  );
}
