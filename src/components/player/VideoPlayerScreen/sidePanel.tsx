import type { ReactNode } from 'react';
import {
  EContentType,
  isContentEPGLive,
  isContentSectionLink,
  isContentTypeEPG,
} from '@/api/contentModel';
import { SupportedFeatures } from '@/services/features';
import type { Video } from '@/store/video/types';
import { getBasketballGameId, getGolfTournamentId } from '../externalData';
import {
  BasketballTabs,
  DaySheet,
  EPGVertical,
  ExternalEPG,
  FightCard,
  GolfLeaderboard,
} from '../lazyPanes';
import type { OpenVideo } from './useOpenVideo';

type SidePanelName =
  'basketball' | 'golf' | 'daySheet' | 'fightCard' | 'externalGuide' | 'channelGuide';

interface SidePanelProps {
  componentId: string;
  video: Video;
  openVideo: OpenVideo;
}

/** The first condition that holds decides. */
export function getSidePanelName(video: Video): SidePanelName | undefined {
  const { showSubEvents } = SupportedFeatures.config;
  if (getBasketballGameId(video)) return 'basketball';
  if (getGolfTournamentId(video)) return 'golf';
  if (video.eventSchedule) return 'daySheet';
  if (showSubEvents && video.subEvents?.length) return 'fightCard';
  if (video.epgId) return 'externalGuide';
  return isContentEPGLive(video) ? 'channelGuide' : undefined;
}

/** Without an entry, the player shows the video's description instead. */
const SIDE_PANELS: Partial<Record<SidePanelName, (props: SidePanelProps) => ReactNode>> = {
  basketball({ componentId, video }) {
    const gameId = getBasketballGameId(video);
    return gameId && <BasketballTabs componentId={componentId} gameId={gameId} withBackground />;
  },
  golf: ({ video }) => <GolfLeaderboard tournamentExid={getGolfTournamentId(video)} />,
  daySheet: ({ video }) => (
    <DaySheet
      key={video.id}
      eventSchedule={video.eventSchedule}
      initialRoundAndSection={video.initialRoundAndSection}
    />
  ),
  fightCard: ({ componentId, video }) => (
    <FightCard
      key={video.id}
      componentId={componentId}
      subEvents={video.subEvents}
      shouldOpenInNewScreen={false}
    />
  ),
  externalGuide: ({ video }) => video.epgId && <ExternalEPG epgId={video.epgId} />,
  channelGuide: ({ video, openVideo }) => (
    <EPGVertical
      initialChannelId={video.programmingInfo?.channelId}
      navigateToLiveVideo={id => openVideo(id, EContentType.LIVE)}
    />
  ),
};

/** The content of the panel that the info button opens in full screen. */
export function renderSidePanel(props: SidePanelProps) {
  const name = getSidePanelName(props.video);
  const Panel = name && SIDE_PANELS[name];
  return Panel ? <Panel {...props} /> : null;
}

/** Unlike `getSidePanelName`, this has no golf case and ignores the sub-events switch. */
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
