/*
 * Maps the type of a bucket to the function that renders its cards. A row looks its renderer up
 * once and then calls it for each item with the props that all its cards share. The renderers
 * translate the item's fields and those shared props into what each kind of card accepts.
 */
import type { ReactElement } from 'react';
import {
  BucketType,
  type ContentBucket,
  type ContentItem,
  type PlaylistImageTypes,
} from '@/api/contentModel';
import type { ImageSource } from '@/assets/images';
import type { AdConfig, RelatedVideoPayload } from '@/store/video/types';
import { NewsCard, PlaylistCard, VideoCardLive, VideoCardVod } from '../Card';
import { SectionCard } from '../SectionCard';

/** The props that all cards of a row share. */
interface RowProps {
  adConfig?: AdConfig;
  cardHeight: number;
  cardWidth: number;
  componentId: string;
  half: boolean;
  hideMetadata: boolean;
  isPoster: boolean;
  placeholder: ImageSource;
  /**
   * Used by playlist cards only.
   */
  playlistImageType?: PlaylistImageTypes;
  relatedVideoPayload: RelatedVideoPayload;
}

type CardRenderer = (item: ContentItem, row: RowProps) => ReactElement;

/**
 * Collects what live and on-demand cards have in common. playlistImageType is taken out so that it
 * is not spread into a video card, and the item's fields come last.
 */
const getVideoProps = (item: ContentItem, { playlistImageType, ...row }: RowProps) => ({
  ...row,
  accessLevel: item.accessLevel,
  id: item.id,
  maxHeight: item.maxHeight,
  posterUrl: item.posterUrl,
  thumbnailUrl: item.thumbnailUrl,
  title: item.title,
  type: item.type,
});

/**
 * Doubles as the fallback, so it must cope with items of bucket types that have no renderer of
 * their own.
 */
const renderVodCard: CardRenderer = (item, row) => (
  <VideoCardVod
    {...getVideoProps(item, row)}
    duration={item.duration}
    isDownloadable={item.isDownloadable}
    watchProgress={item.watchProgress}
  />
);

/**
 * Partial, because a type may be absent. The renderers below LIVE pick single props from the row
 * instead of spreading it, so a new shared prop does not reach their cards by itself.
 */
const renderers: Partial<Record<ContentBucket['type'], CardRenderer>> = {
  [BucketType.LIVE]: (item, row) => (
    <VideoCardLive
      {...getVideoProps(item, row)}
      isAudioOnly={item.audioOnly}
      live={item.live}
      localBroadcasters={item.localBroadcasters}
      startDate={item.startDate}
    />
  ),
  // The flag is inverted here: this card asks whether to show metadata, the row whether to hide
  // it.
  [BucketType.SECTION_LINK]: (item, row) => (
    <SectionCard
      componentId={row.componentId}
      sectionName={item.sectionName}
      thumbnailUrl={item.thumbnailUrl}
      title={item.title}
      withMetadata={!row.hideMetadata}
    />
  ),
  [BucketType.VOD_PLAYLIST]: (item, row) => (
    <PlaylistCard
      cardHeight={row.cardHeight}
      cardWidth={row.cardWidth}
      componentId={row.componentId}
      hideMetadata={row.hideMetadata}
      placeholder={row.placeholder}
      playlist={item}
      playlistImageType={row.playlistImageType}
    />
  ),
  [BucketType.DATA_FEED]: (item, row) => (
    <NewsCard
      cardWidth={row.cardWidth}
      componentId={row.componentId}
      feedName={item.feedName}
      itemId={item.id}
      placeholder={row.placeholder}
      pubDate={item.pubDate}
      thumbnailUrl={item.thumbnailUrl}
      title={item.title}
    />
  ),
};

export const getCardRenderer = (type: ContentBucket['type']) => renderers[type] ?? renderVodCard;
