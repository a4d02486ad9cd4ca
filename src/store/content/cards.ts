import {
  type ContentItem,
  getVideoPlaybackState,
  isContentEPG,
  isContentSectionLink,
  isContentVod,
  isPlaylist,
  type VideoStates,
} from '@/api/contentModel';

/** The data of a video card. */
export interface VideoInfo extends ContentItem {
  state: VideoStates;
  posterUrl: string;
}

export function transformBucketToVideoInfo(item: ContentItem): VideoInfo {
  const hasPoster = !isContentSectionLink(item) && !isContentEPG(item);
  return {
    ...item,
    ...(isContentVod(item) && { watchProgress: item.watchProgress ?? 0 }),
    state: getVideoPlaybackState(item),
    posterUrl: (hasPoster && item.posterUrl) || '',
  };
}

export const transformBucketToPlaylistInfo = (playlist: ContentItem) => ({
  id: playlist.id,
  title: playlist.title,
  description: playlist.description ?? '',
  coverUrl: playlist.smallCoverUrl,
  count: playlist.videosCount ?? playlist.vodCount,
});

/** The mean height of the cards in a list of buckets. */
export function calculateTranslateYDistance(
  buckets: { type: string }[],
  videoCardHeight: number,
  playlistCardHeight: number,
) {
  const heights = buckets.map(bucket =>
    isPlaylist(bucket) ? playlistCardHeight : videoCardHeight,
  );
  return heights.reduce((sum, height) => sum + height, 0) / buckets.length;
}
