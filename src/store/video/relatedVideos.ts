import { createSelector, weakMapMemoize } from 'reselect';
import {
  type ContentId,
  type ContentItem,
  EContentType,
  getContentKey,
  isContentEPG,
} from '@/api/contentModel';
import { AthleteSelectors } from '@/store/athlete/selectors';
import { getContent, getDenormalizedBucket } from '@/store/content/baseSelectors';
import { transformEPGContentToVods } from '@/store/content/channels';
import { getPlaylistBucketId } from '@/store/content/listBuckets';
import { getAnyBucket } from '@/store/content/selectors';
import { LiveEventSelectors } from '@/store/liveEvent/selectors';
import { SeasonSelectors } from '@/store/season/slice';
import type { RootState } from '@/store/slices';
import { WatchlistSelectors } from '@/store/watchlist/selectors';
import { isDetailedWatchlist } from '@/store/watchlist/typeGuards';

const NO_ITEMS: ContentItem[] = [];

const getChannelVods = weakMapMemoize(transformEPGContentToVods);

function getOriginList(state: RootState, type: string, id: ContentId): ContentItem[] | undefined {
  switch (type) {
    case 'BUCKET':
      return getAnyBucket(state, String(id))?.contentList;
    case 'PLAYLIST':
      return getDenormalizedBucket(state, getPlaylistBucketId(id))?.contentList;
    case 'SEASON':
      return SeasonSelectors.getSeasonById(state, id)?.episodes;
    case 'ATHLETE':
      return AthleteSelectors.getSelectedAthleteState(state).videos?.contentItems;
    case 'EPG': {
      const channel = getContent(state, getContentKey({ type: EContentType.EPG, id }));
      return isContentEPG(channel) ? getChannelVods(channel) : undefined;
    }
    case 'WATCHLIST': {
      const watchlist = WatchlistSelectors.getWatchlistById(state, id);
      return isDetailedWatchlist(watchlist) ? watchlist.content : undefined;
    }
    default:
      return undefined;
  }
}

function getCandidates(state: RootState, type?: string, id: ContentId = '') {
  if (!type) return NO_ITEMS;
  const list = getOriginList(state, type, id);
  return list?.length ? list : LiveEventSelectors.getData(state);
}

/** Selects the other items of the list that a video was opened from, or else the live events. */
export const makeGetRelatedVideos = () =>
  createSelector(
    [
      getCandidates,
      (_state: RootState, _type?: string, _id?: ContentId, videoId?: ContentId) => videoId,
    ],
    (items, videoId) => items.filter(({ id }) => String(id) !== String(videoId)),
  );
