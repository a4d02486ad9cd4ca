import {
  EContentType,
  isContentEPGLive,
  isContentSectionLink,
  isContentTypeEPG,
} from '@/api/contentModel';
import { SupportedFeatures } from '@/services/features';
import type { Video } from '@/store/video/types';
import { getBasketballGameId, getGolfTournamentId } from '../accompanyingGame';
import {
  BasketballTabs,
  DaySheet,
  EPGVertical,
  ExternalEPG,
  FightCard,
  GolfLeaderboard,
} from '../lazyPanes';
import type { OpenVideo } from './useOpenVideo';

interface SidePanelOptions {
  componentId: string;
  video: Video;
  openVideo: OpenVideo;
}

/**
 * The content of the panel that the info button opens in full screen. The first condition that holds
 * decides; without one, the player shows the video's description.
 */
export function getSidePanel({ componentId, video, openVideo }: SidePanelOptions) {
  const { id, epgId, eventSchedule, initialRoundAndSection, subEvents } = video;
  const gameId = getBasketballGameId(video);
  const tournamentExid = getGolfTournamentId(video);

  if (gameId) return <BasketballTabs componentId={componentId} gameId={gameId} withBackground />;
  if (tournamentExid) return <GolfLeaderboard tournamentExid={tournamentExid} />;
  if (eventSchedule) {
    return (
      <DaySheet
        key={id}
        eventSchedule={eventSchedule}
        initialRoundAndSection={initialRoundAndSection}
      />
    );
  }
  if (SupportedFeatures.config.showSubEvents && subEvents?.length) {
    return (
      <FightCard
        key={id}
        componentId={componentId}
        subEvents={subEvents}
        shouldOpenInNewScreen={false}
      />
    );
  }
  if (epgId) return <ExternalEPG epgId={epgId} />;
  if (!isContentEPGLive(video)) return undefined;
  return (
    <EPGVertical
      initialChannelId={video.programmingInfo?.channelId}
      navigateToLiveVideo={eventId => openVideo(eventId, EContentType.LIVE)}
    />
  );
}

/** Unlike `getSidePanel`, this has no golf case and ignores the sub-events switch. */
export function hasExternalSideBar(video: Video) {
  const canHaveSubEvents = !isContentSectionLink(video) && !isContentTypeEPG(video.type);
  return Boolean(
    video.epgId ||
      video.eventSchedule ||
      getBasketballGameId(video) ||
      (canHaveSubEvents && video.subEvents?.length) ||
      isContentEPGLive(video),
  );
}
