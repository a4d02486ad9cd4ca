import { memo } from 'react';
import { View } from 'react-native';
import { type ContentId, type ContentItem, isContentLive } from '@/api/contentModel';
import type { VideoContext } from '@/components/catalogue/Card';
import { useRealm } from '@/components/contexts/RealmContext';
import { buildTabStyle, TabItem, Tabs } from '@/components/ui/Tabs';
import { TestIDs } from '@/config/testIDs';
import { isLoadedItem } from '@/store/video/isLoadedItem';
import { getBasketballGameId, getGolfTournamentId } from '../externalData';
import {
  BasketballTabs,
  EPGVertical,
  ExternalEPG,
  FightCard,
  GolfLeaderboard,
  MatchCentre,
} from '../lazyPanes';
import { CompanionChat } from './CompanionChat';
import { RelatedVideos } from './RelatedVideos';
import { styles } from './styles';
import { VideoEventInfo } from './VideoEventInfo';
import { VideoInformation } from './VideoInformation';

interface Props extends VideoContext {
  /** Absent or empty while the item loads. */
  content?: Partial<ContentItem>;
  /** The other items of the list that the video was opened from. */
  relatedVideos?: ContentItem[];
  /** The external programme guide of the item. */
  epgId?: ContentId;
  /** The football match that the item shows. */
  matchId?: ContentId;
  xeoToken?: string | null;
  /** The item is an event that is over. */
  hasEnded?: boolean;
  setFavourite: () => void;
  navigateToLiveVideo: (eventId: ContentId) => void;
}

/** The pane below the player: the item's header, and tabs. */
export const VideoDetails = memo(function VideoDetails({
  content,
  relatedVideos = [],
  epgId,
  matchId,
  xeoToken,
  hasEnded,
  setFavourite,
  navigateToLiveVideo,
  shouldPlayOffline,
  ...context
}: Props) {
  const { theme } = useRealm();
  const item = isLoadedItem(content) ? content : undefined;
  const gameId = getBasketballGameId(item);
  const tournamentExid = getGolfTournamentId(item);
  const hasChat = !item || (isContentLive(item) && item.live);

  const guide =
    isContentLive(item) && item?.programmingInfo ? (
      <EPGVertical
        initialChannelId={item.programmingInfo.channelId}
        navigateToLiveVideo={navigateToLiveVideo}
      />
    ) : (
      !!epgId && <ExternalEPG epgId={epgId} />
    );

  const videosTab = relatedVideos.length > 0 && (
    <TabItem label="videosTab" testID={TestIDs.VIDEOS_TAB}>
      <RelatedVideos {...context} videos={relatedVideos} />
    </TabItem>
  );

  return (
    <View style={styles.fill}>
      {item && (
        <VideoEventInfo
          content={item}
          hasEnded={hasEnded}
          shouldPlayOffline={shouldPlayOffline}
          setFavourite={setFavourite}
        />
      )}
      {matchId ? (
        <MatchCentre
          componentId={context.componentId}
          matchId={matchId}
          additionalTabs={videosTab}
        />
      ) : tournamentExid ? (
        <GolfLeaderboard tournamentExid={tournamentExid} />
      ) : gameId ? (
        <BasketballTabs componentId={context.componentId} gameId={gameId} />
      ) : (
        <Tabs styles={buildTabStyle(theme)}>
          {!!item?.subEvents?.length && (
            <TabItem label="fightCardsTab" testID={TestIDs.FIGHTCARD_TAB}>
              <FightCard
                key={item.id}
                componentId={context.componentId}
                subEvents={item.subEvents}
                grid
                shouldOpenInNewScreen={false}
              />
            </TabItem>
          )}
          {guide && (
            <TabItem label="programmeGuideTab" testID={TestIDs.EPG_TAB}>
              {guide}
            </TabItem>
          )}
          {videosTab}
          {xeoToken && hasChat && (
            <TabItem label="xeoTab" testID={TestIDs.XEO_TAB}>
              <CompanionChat token={xeoToken} />
            </TabItem>
          )}
          {item && (
            <TabItem label="infoTab" testID={TestIDs.INFO_TAB}>
              <VideoInformation content={item} />
            </TabItem>
          )}
        </Tabs>
      )}
    </View>
  );
});
