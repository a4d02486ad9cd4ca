/*
 * Composes the pane under the player from the item's header and one body. The body is a
 * sport-specific pane when the item or the props name a match, golf tournament or basketball game;
 * otherwise it is a set of tabs whose members depend on the data at hand. The item may arrive
 * after the first render, so the header and the info tab wait for it while the other parts work
 * without it. The remaining props, gathered as the context, go on to the list of related videos.
 */
import { memo, useMemo } from 'react';
import { ScrollView, View } from 'react-native';
import { type ContentId, type ContentItem, isContentLive } from '@/api/contentModel';
import type { VideoContext } from '@/components/catalogue/Card';
import { SectionListPure } from '@/components/catalogue/SectionList';
import { useRealm } from '@/components/contexts/RealmContext';
import { buildTabStyle, TabItem, Tabs } from '@/components/ui/Tabs';
import { VideoInfoLine } from '@/components/ui/VideoInfoLine';
import { WebView } from '@/components/ui/WebView';
import { settings } from '@/config/settings';
import { TestIDs } from '@/config/testIDs';
import { getDateTime, getDuration } from '@/services/dates';
import { isIos } from '@/services/utilities';
import { getBasketballGameId, getGolfTournamentId } from '../accompanyingGame';
import {
  BasketballTabs,
  EPGVertical,
  ExternalEPG,
  FightCard,
  GolfLeaderboard,
  MatchCentre,
} from '../lazyPanes';
import { styles } from './styles';
import { VideoEventInfo } from './VideoEventInfo';

interface Props extends VideoContext {
  shouldPlayOffline?: boolean;
  /** Absent while the item loads. */
  content?: ContentItem;
  /** The other items of the list that the video was opened from. */
  relatedVideos?: ContentItem[];
  /** The external programme guide of the item. */
  epgId?: ContentId;
  /** The football match that the item shows. */
  matchId?: ContentId;
  /**
   * Without a token the chat tab is left out.
   */
  xeoToken?: string | null;
  /** The item is an event that is over. */
  hasEnded?: boolean;
  setFavourite: () => void;
  /**
   * Handed to the channel guide, which gets it only when the item carries programme information.
   */
  navigateToLiveVideo: (eventId: ContentId) => void;
}

/** The pane below the player: the item's header, and tabs. */
export const VideoDetails = memo(function VideoDetails({
  content: item,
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
  const gameId = getBasketballGameId(item);
  const tournamentExid = getGolfTournamentId(item);
  // The chat is offered while the item is still loading; after that only a live item that is on
  // air keeps it. An event with live false has no chat tab, and neither has a film.
  const hasChat = !item || (isContentLive(item) && item.live);

  // The item's own programme information wins over epgId. With neither, the value is false, and
  // the guide's tab is left out below.
  const guide =
    isContentLive(item) && item?.programmingInfo ? (
      <EPGVertical
        initialChannelId={item.programmingInfo.channelId}
        navigateToLiveVideo={navigateToLiveVideo}
      />
    ) : (
      !!epgId && <ExternalEPG epgId={epgId} />
    );

  // Built ahead because two places can show it: the match centre as an additional tab, and the
  // ordinary tabs. For an empty list it is false, for which React renders nothing.
  const videosTab = relatedVideos.length > 0 && (
    <TabItem label="videosTab" testID={TestIDs.VIDEOS_TAB}>
      <RelatedVideos {...context} videos={relatedVideos} />
    </TabItem>
  );

  // The first id that is set picks the body, in the order match, golf tournament, basketball game:
  // with both a matchId and a gameId, MatchCentre is shown. The ordinary tabs appear only when
  // none is set. FightCard is keyed by the item's id, so another item mounts a new card and no
  // state carries over from the last one.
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

/**
 * A live item shows its start and any other item its duration, so 125 seconds reads '02m 05s'. A
 * missing or zero value is passed on as null. Scrolling is enabled only when there is a
 * description, as the one remaining line is short.
 */
function VideoInformation({ content }: { content: ContentItem }) {
  const { startDate, duration, description } = content;
  return (
    <ScrollView
      tabIndex={0}
      scrollEnabled={Boolean(description)}
      contentContainerStyle={styles.information}
    >
      {isContentLive(content) ? (
        <VideoInfoLine label="startDate" value={startDate ? getDateTime(startDate) : null} />
      ) : (
        <VideoInfoLine label="duration" value={duration ? getDuration(duration, true) : null} />
      )}
      <VideoInfoLine label="description" value={description} />
    </ScrollView>
  );
}

function RelatedVideos({ videos, ...context }: VideoContext & { videos: ContentItem[] }) {
  // A new array on each render would look like new data to the list, so it is rebuilt only when
  // the videos change.
  const buckets = useMemo(() => [{ contentList: videos }], [videos]);
  return (
    <SectionListPure
      {...context}
      buckets={buckets}
      drawBehindTopBar={false}
      shouldFetchMore={false}
      removeClippedSubviews={isIos()}
      contentContainerStyle={styles.videos}
    />
  );
}

/**
 * Read once, when the module loads.
 */
const { url, channel } = settings.companionChat;

/**
 * The channel is percent-encoded, so a '&' or '#' in its name cannot cut the query short.
 */
const CompanionChat = ({ token }: { token: string }) => (
  <View style={styles.chat}>
    <WebView link={`${url}/xeo/?channel=${encodeURIComponent(channel)}&jwt=${token}`} />
  </View>
);
