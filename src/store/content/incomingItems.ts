/*
 * Turns the actions of other slices into a record of content items by key. The stored contents are
 * only read, never changed, and an empty record means that the action brings nothing. Most
 * responses are simply normalised, but video sessions, live changes and search hits also depend on
 * what is already stored. The order of the items is dropped here.
 */
import {
  type ContentId,
  type ContentItem,
  EContentType,
  getContentKey,
  getLiveKeys,
} from '@/api/contentModel';
import { hasPopularEvents } from '@/api/popular';
import { type LiveEventAction, LiveEventActionTypes } from '@/store/liveEvent/actions';
import { type PopularAction, PopularActionTypes } from '@/store/popular/actions';
import { type SearchAction, SearchActionTypes } from '@/store/search/actions';
import type { SearchItems } from '@/store/search/types';
import { type UpcomingAction, UpcomingActionTypes } from '@/store/upcoming/slice';
import { type UpNextAction, UpNextActionTypes } from '@/store/upNext/actions';
import { type VideoAction, VideoActionTypes } from '@/store/video/actions';
import { type WatchlistAction, WatchlistActionTypes } from '@/store/watchlist/actions';
import { WatchlistTransformers } from '@/store/watchlist/transformers';
import { isDetailedWatchlist } from '@/store/watchlist/typeGuards';
import type { ContentAction } from './actions';
import { normalizeContent, normalizeContentList } from './normalize';

export type IncomingItemsAction =
  | LiveEventAction
  | PopularAction
  | SearchAction
  | UpcomingAction
  | UpNextAction
  | VideoAction
  | WatchlistAction;

type Contents = Record<string, ContentItem>;

/** Marks an event as started or ended. */
const getLiveChange = (contents: Contents, id: ContentId, live: boolean): Contents =>
  Object.fromEntries(
    getLiveKeys(id).flatMap(key => {
      // An event can have several keys. Those not stored are skipped, since otherwise an item with
      // nothing but a `live` flag would appear.
      const item = contents[key];
      return item ? [[key, { ...item, live }]] : [];
    }),
  );

/** The search index does not know the user, so a hit keeps the stored progress and favourite flag. */
const addHits = (contents: Contents, hits: SearchItems): Contents =>
  Object.fromEntries(
    Object.entries(hits).map(([key, hit]) => {
      // The hit's fields win, and fields it lacks, such as progress, stay. `favourite` is taken
      // from the stored item even when undefined: a hit with `true` does not mark a stored item
      // that has no flag.
      const stored = contents[key];
      return [key, stored ? { ...stored, ...hit, favourite: stored.favourite } : hit];
    }),
  );

/** Extracts the items from other slices' actions, because those slices store only item keys. */
export function getIncomingItems(
  contents: Contents,
  action: IncomingItemsAction | ContentAction,
): Contents {
  switch (action.type) {
    case VideoActionTypes.CREATE_VIDEO_SESSION_SUCCESS: {
      const video = normalizeContent(action.payload.video);
      const key = getContentKey(video);
      // A video that is already stored is left alone, so the session's copy cannot overwrite its
      // fields.
      return contents[key] ? {} : { [key]: video };
    }
    case PopularActionTypes.FETCH_SUCCESS: {
      const { popularEvents, popularVods } = action.payload;
      return normalizeContentList([...popularEvents.events, ...popularVods.vods]).entities;
    }
    case PopularActionTypes.FETCH_NEXT_PAGE_SUCCESS: {
      // A page holds either events or videos, so the list has to be chosen before it is read.
      const page = action.payload;
      return normalizeContentList(hasPopularEvents(page) ? page.events : page.vods).entities;
    }
    case LiveEventActionTypes.FETCH_SUCCESS:
    case LiveEventActionTypes.FETCH_NEXT_PAGE_SUCCESS:
    case UpcomingActionTypes.FETCH_SUCCESS:
    case UpcomingActionTypes.FETCH_NEXT_PAGE_SUCCESS:
      return normalizeContentList(action.payload.events).entities;
    case LiveEventActionTypes.ADDED_EVENT: {
      // The type and live flag are added before normalising, so that the event is keyed and stored
      // as a running live event.
      const event = { ...action.payload, type: EContentType.LIVE, live: true };
      // The order matters: an event that is already stored keeps its own fields and only changes
      // its `live` flag. The payload's version remains only under a key that is not stored yet.
      return {
        ...normalizeContentList([event]).entities,
        ...getLiveChange(contents, action.payload.id, true),
      };
    }
    // The payload is the event id itself, and an event that is not stored gives an empty record.
    case LiveEventActionTypes.REMOVED_EVENT:
      return getLiveChange(contents, action.payload, false);
    case SearchActionTypes.FETCH_SEARCH_SUCCESS:
    case SearchActionTypes.FETCH_SEARCH_NEXT_PAGE_SUCCESS:
      return addHits(contents, action.payload.data);
    case UpNextActionTypes.FETCH_SUCCESS: {
      const { precedingVods, followingVods } = action.payload;
      return normalizeContentList([...precedingVods, ...followingVods]).entities;
    }
    case WatchlistActionTypes.FETCH_BY_ID_SUCCESS:
      return WatchlistTransformers.normalizeDetailedWatchlist(action.payload).contentEntities;
    case WatchlistActionTypes.FETCH_NEXT_VODS_SUCCESS:
      // Only a detailed watchlist can be normalised into items here; other payloads add nothing.
      return isDetailedWatchlist(action.payload)
        ? WatchlistTransformers.normalizeDetailedWatchlist(action.payload).contentEntities
        : {};
    default:
      return {};
  }
}
