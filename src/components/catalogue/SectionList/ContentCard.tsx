import { memo } from 'react';
import {
  AccessTypes,
  type ContentBucket,
  type ContentItem,
  isBucketPoster,
  isContentDataFeed,
  isContentLive,
  isContentPlaylist,
  isContentSectionLink,
  isContentVod,
} from '@/api/contentModel';
import { useDimensions } from '@/components/contexts/DimensionContext';
import {
  getCardDimension,
  getCardPlaceholder,
  NewsCard,
  PlaylistCard,
  VideoCardLive,
  VideoCardVod,
  type VideoContext,
} from '../Card';
import { SectionCard } from '../SectionCard';

interface Props extends VideoContext {
  item: ContentItem;
  index: number;
  rowTypeData: ContentBucket['rowTypeData'];
}

/** The card for one item of a grid, chosen by its type; guide channels have none. */
export const ContentCard = memo(function ContentCard({
  item,
  index,
  rowTypeData,
  ...context
}: Props) {
  const { componentId } = context;
  const isPlaylist = isContentPlaylist(item);
  const isPoster = isBucketPoster({ rowTypeData });
  const { width, height } = getCardDimension({
    isHorizontal: false,
    isPlaylist,
    isPoster,
    windowWidth: useDimensions().width,
  });
  const hideMetadata = rowTypeData?.hideMetadata;
  const placeholder = getCardPlaceholder({ isPlaylist, isPoster });
  const size = { cardWidth: width, cardHeight: height };
  const testID = `${item.type}-${index}`;
  const { id, type, title, thumbnailUrl } = item;

  if (isContentSectionLink(item)) {
    return (
      <SectionCard
        componentId={componentId}
        sectionName={item.sectionName}
        title={title}
        thumbnailUrl={thumbnailUrl}
        withMetadata={!hideMetadata}
        testID={testID}
      />
    );
  }
  if (isContentDataFeed(item)) {
    return (
      <NewsCard
        componentId={componentId}
        cardWidth={width}
        feedName={item.feedName}
        itemId={id}
        placeholder={placeholder}
        pubDate={item.pubDate}
        thumbnailUrl={thumbnailUrl}
        title={title}
        testID={testID}
      />
    );
  }
  if (isPlaylist) {
    return (
      <PlaylistCard
        {...size}
        componentId={componentId}
        hideMetadata={hideMetadata}
        placeholder={placeholder}
        playlist={item}
        testID={testID}
      />
    );
  }

  const video = {
    ...context,
    ...size,
    accessLevel: item.accessLevel ?? AccessTypes.GRANTED,
    hideMetadata,
    id,
    isPoster,
    localBroadcasters: item.localBroadcasters,
    maxHeight: item.maxHeight,
    placeholder,
    posterUrl: item.posterUrl,
    testID,
    thumbnailUrl,
    title,
    type,
  };
  if (isContentLive(item)) {
    return (
      <VideoCardLive
        {...video}
        isAudioOnly={item.audioOnly}
        live={item.live}
        startDate={item.startDate}
      />
    );
  }
  if (isContentVod(item)) {
    return (
      <VideoCardVod
        {...video}
        duration={item.duration}
        isDownloadable={item.isDownloadable}
        watchProgress={item.watchProgress}
      />
    );
  }
  return null;
});
