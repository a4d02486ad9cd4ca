/*
 * Connects the EPG grid of one bucket to the rest of the app. A press on a programme goes through
 * getVideo, which chooses between the live stream and a recording, and then to the access gate; a
 * press on a logo plays the channel in the page's inline player. Both can change activeChannelId,
 * which is highlighted in the grid and drives useNowPlaying. Favourites and the loading of more
 * programmes go to the store, more channels to the section.
 */
import { memo, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type ContentBucket, type ContentId, EContentType, isContentEPG } from '@/api/contentModel';
import { useBucketTitle, useSectionContext } from '@/components/contexts/SectionContext';
import { useNowPlaying } from '@/components/hooks/useNowPlaying';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { showToast } from '@/navigation';
import { navigateToVideoIfHasAccess } from '@/routing/accessGate';
import { getLabel } from '@/services/translations';
import { ContentActions } from '@/store/content/actions';
import { useAppDispatch } from '@/store/hooks';
import { canCatchUp } from './canCatchUp';
import { EPG, type VerticalScroll } from './EPG';
import type { EPGProgrammePress } from './EPGProgramme';

interface Props {
  bucket: ContentBucket;
  verticalScroll?: VerticalScroll;
}

/** The channel's live stream if it can play the programme, else the programme's recording. */
function getVideo({ id, eventId, vodId, isLive, startDate }: EPGProgrammePress) {
  // A programme that is not live needs canCatchUp to accept its start. The live one starts without
  // a resume position, an earlier one at its own startDate.
  if (eventId && (isLive || canCatchUp(startDate))) {
    const resumePosition = isLive ? undefined : startDate;
    return { id: eventId, type: EContentType.LIVE, programmeId: id, resumePosition };
  }
  // A vodId on a live programme is ignored, so a live programme on a channel without an eventId
  // opens nothing. The same goes for one that is not live and has neither catch-up nor a
  // recording.
  return !isLive && vodId ? { id: vodId, type: EContentType.VOD } : undefined;
}

/** Binds the guide of a section page to the store, to navigation and to the inline player. */
export const EPGPlayer = memo(function EPGPlayer({ bucket, verticalScroll }: Props) {
  const { bucketId, contentList, isFetchingNext, maxProgrammeWindowSecs } = bucket;
  const { adConfig, componentId, fetchNext, playerRef } = useSectionContext();
  const dispatch = useAppDispatch();
  const bucketTitle = useBucketTitle(bucket);
  // Keeps the same array until contentList changes, so other renders do not hand the grid a new
  // list.
  const channels = useMemo(() => contentList.filter(isContentEPG), [contentList]);
  // Read on the first render only; after that, presses alone change it. It is undefined for an
  // empty list.
  const [activeChannelId, setActiveChannelId] = useState(channels[0]?.channelId);
  useNowPlaying(activeChannelId);

  const openProgramme = useStableCallback((programme: EPGProgrammePress) => {
    const video = getVideo(programme);
    if (!video) return;
    const { categoryId, channelId } = programme;
    navigateToVideoIfHasAccess(componentId, {
      ...video,
      adConfig,
      relatedVideoPayload: { type: 'EPG', id: `${categoryId}.${channelId}` },
    });
    // A recording is not the channel's stream, so it leaves the active channel as it was.
    if (video.type === EContentType.LIVE) setActiveChannelId(channelId);
  });

  // Needs both a mounted inline player and a stream id; otherwise the active channel stays
  // unchanged too. The category title goes along as the neighbourhood of the ad configuration.
  const playChannel = useStableCallback((channelId: number, id?: ContentId, category?: string) => {
    if (!playerRef.current || !id) return;
    playerRef.current.play({ id, type: EContentType.LIVE, adConfig: { neighbourhood: category } });
    setActiveChannelId(channelId);
  });

  const favouriteChannel = useStableCallback((channelId: number, shouldFavourite: boolean) => {
    dispatch(
      ContentActions.favouriteEPGChannelRequest({ channelIds: [channelId], shouldFavourite }),
    );
    // Shown right after the dispatch, without waiting for the result of the request.
    showToast(getLabel(shouldFavourite ? 'addedToFavourites' : 'removedFromFavourites'));
  });

  const fetchNextChannels = useStableCallback(() => {
    // Calls that arrive while a page is loading are dropped, so the same page is not requested
    // twice.
    if (!isFetchingNext) fetchNext({ bucketId });
  });

  // The bucket gives its programme window in seconds and the grid takes milliseconds: 3600 becomes
  // 3600000. A missing window stays undefined.
  return (
    <View style={styles.container}>
      <EPG
        isBucketEPG
        componentId={componentId}
        bucketTitle={bucketTitle}
        bucketType={bucket.type}
        categories={bucket.categories}
        fetchCount={bucket.fetchCount}
        channels={channels}
        activeChannelId={activeChannelId}
        maxProgrammeWindow={maxProgrammeWindowSecs && maxProgrammeWindowSecs * 1000}
        isFetching={bucket.isFetching}
        hasFailed={bucket.error}
        isFetchingNext={isFetchingNext}
        moreDataAvailable={bucket.paging?.moreDataAvailable}
        verticalScroll={verticalScroll}
        fetch={(from, to) =>
          dispatch(ContentActions.fetchEPGNextProgrammesRequest({ bucketId, from, to }))
        }
        fetchNext={fetchNextChannels}
        onProgrammePress={openProgramme}
        onChannelPress={playChannel}
        onChannelLongPress={favouriteChannel}
      />
    </View>
  );
});

const styles = StyleSheet.create({ container: { paddingBottom: StyleMetrics.PADDING } });
