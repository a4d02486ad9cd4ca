import type { FavouritesAnswer, HistoryAnswer, PlaylistAnswer } from '@/api/content';
import { type ContentId, ContentSection, type SentBucket } from '@/api/contentModel';
import { pagingInitialState } from '@/store/paging';

/** Lists that are pages of their own show as a section of one bucket, as the backend would send it. */
const listBucket = (section: string, { contentList = [], paging }: Partial<SentBucket>) => ({
  bucketId: `VOD.${section}`,
  exid: null,
  name: section,
  section,
  type: 'VOD_VIDEO' as const,
  contentList,
  paging,
});

export const transformFavouritesToBuckets = ({
  content,
  paging,
}: FavouritesAnswer): SentBucket[] => [
  listBucket(ContentSection.FAVOURITE, { contentList: content, paging }),
];

export const transformHistoryToBuckets = ({ vods, paging }: HistoryAnswer): SentBucket[] => [
  listBucket(ContentSection.HISTORY, { contentList: vods, paging }),
];

export const getPlaylistBucketId = (id: ContentId) => `PLAYLIST.${id}`;

export const transformPlaylistInfoToBuckets = (playlist: PlaylistAnswer): SentBucket[] => [
  {
    id: playlist.id,
    title: playlist.title,
    description: playlist.description,
    coverUrl: playlist.coverUrl,
    smallCoverUrl: playlist.smallCoverUrl,
    tags: playlist.tags,
    metaFields: playlist.metaFields,
    bucketId: getPlaylistBucketId(playlist.id),
    exid: null,
    name: playlist.title,
    section: ContentSection.PLAYLIST,
    type: 'VOD_PLAYLIST',
    contentList: playlist.vods ?? [],
    paging: playlist.vods ? playlist.paging : pagingInitialState,
  },
];
