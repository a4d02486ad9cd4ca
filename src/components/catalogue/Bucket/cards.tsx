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

interface Props {
  item: ContentItem;
  /** What all cards of a row have in common. */
  row: {
    adConfig?: AdConfig;
    cardHeight: number;
    cardWidth: number;
    componentId: string;
    half: boolean;
    hideMetadata: boolean;
    isPoster: boolean;
    placeholder: ImageSource;
    playlistImageType?: PlaylistImageTypes;
    relatedVideoPayload: RelatedVideoPayload;
  };
}

const videoOf = ({ item, row: { playlistImageType, ...row } }: Props) => ({
  ...row,
  accessLevel: item.accessLevel,
  id: item.id,
  maxHeight: item.maxHeight,
  posterUrl: item.posterUrl,
  thumbnailUrl: item.thumbnailUrl,
  title: item.title,
  type: item.type,
});

const VodCard = ({ item, row }: Props) => (
  <VideoCardVod
    {...videoOf({ item, row })}
    duration={item.duration}
    watchProgress={item.watchProgress}
  />
);

const cards: Partial<Record<ContentBucket['type'], (props: Props) => ReactElement>> = {
  [BucketType.LIVE]: ({ item, row }) => (
    <VideoCardLive
      {...videoOf({ item, row })}
      isAudioOnly={item.audioOnly}
      live={item.live}
      localBroadcasters={item.localBroadcasters}
      startDate={item.startDate}
    />
  ),
  [BucketType.SECTION_LINK]: ({ item, row }) => (
    <SectionCard
      componentId={row.componentId}
      sectionName={item.sectionName}
      thumbnailUrl={item.thumbnailUrl}
      title={item.title}
      withMetadata={!row.hideMetadata}
    />
  ),
  [BucketType.VOD_PLAYLIST]: ({ item, row }) => (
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
  [BucketType.DATA_FEED]: ({ item, row }) => (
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

export const cardOf = (type: ContentBucket['type']) => cards[type] ?? VodCard;
