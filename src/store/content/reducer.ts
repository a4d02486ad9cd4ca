import type { ProgrammesResponse } from '@/api/content';
import {
  ContentSection,
  EContentType,
  getContentKey,
  getLiveKey,
  isContentVod,
  type RawBucket,
} from '@/api/contentModel';
import { isNotFound } from '@/services/http';
import { union } from '@/store/lists';
import { failPage, idleList, requestNextPage } from '@/store/paging';
import { type ContentAction, ContentActionTypes, type FailedFetch } from './actions';
import { getFavouriteChannels, normalizeEPGProgrammeResponse } from './channels';
import { getIncomingItems, type IncomingItemsAction } from './incomingItems';
import { contentInitialState, eventsInitialState, tagInitialState } from './initialState';
import { getListBucketId } from './listBuckets';
import { getLocalisedProgrammes } from './liveProgrammes';
import { normalizeContent, normalizeContentList, normalizeData } from './normalize';
import {
  emptySection,
  requestSection,
  storeSection,
  storeShortcuts,
  withShortcuts,
} from './sections';
import { getNextFetchCount, withBucket, withItems, withList, withSection } from './stateUpdates';
import type { ContentState } from './types';
import { withWatchProgress } from './watchProgress';

const FETCHED = { isFetchingNext: false, isFetchingNextProgrammes: false };

/**
 * Sets the error flag on everything that the failed request was for. Something that does not exist is
 * empty instead. A missing next page stays an error, or its list would request it over and over.
 */
function markFailed(state: ContentState, failure: FailedFetch) {
  const { section, bucketId, eventId, id, isNextPage = false } = failure;
  const error = isNextPage || !isNotFound(failure);
  const status = { ...idleList, error, hasNextPageFailed: isNextPage };
  let failed = state;
  // A row's page says nothing about the section's own pages, nor programmes about a guide's channels.
  if (section !== undefined) {
    failed = withSection(failed, section, bucketId === undefined ? status : { error: true });
  }
  if (bucketId !== undefined) {
    const change = section === undefined ? { error: true } : status;
    failed = withBucket(failed, bucketId, { ...change, ...FETCHED });
  }
  if (eventId !== undefined) failed = withList(failed, 'events', eventId, status);
  return id === undefined ? failed : withList(failed, 'tags', id, status);
}

function storeProgrammes(
  state: ContentState,
  { bucketId, channels, ...window }: ProgrammesResponse & { bucketId: string },
) {
  const bucket = state.buckets[bucketId];
  if (!bucket) return state;
  const { maxProgrammeWindow, maxProgrammeWindowSecs } = bucket;
  const stored = withBucket(state, bucketId, {
    maxProgrammeWindow: window.maxProgrammeWindow ?? maxProgrammeWindow,
    maxProgrammeWindowSecs: window.maxProgrammeWindowSecs ?? maxProgrammeWindowSecs,
    ...FETCHED,
  });
  return withItems(stored, normalizeEPGProgrammeResponse(state, channels, bucketId));
}

function storeChannels(state: ContentState, response: RawBucket) {
  const bucketId = String(response.exid);
  const bucket = state.buckets[bucketId];
  if (!bucket) return state;
  const { contents } = normalizeData([response]);
  const contentList = union(bucket.contentList, contents.allIds);
  const change = { contentList, fetchCount: getNextFetchCount(bucket), ...FETCHED };
  return withItems(withBucket(state, bucketId, change), contents.byId);
}

const FAVOURITES = getListBucketId(ContentSection.FAVOURITE);

/** The page of favourites can be open below the player, which has the star. */
function listFavourite(state: ContentState, key: string, favourite: boolean) {
  const list = state.buckets[FAVOURITES];
  if (!list) return state;
  const others = list.contentList.filter(other => other !== key);
  return withBucket(state, FAVOURITES, {
    contentList: favourite ? [key, ...others] : others,
    // The backend's list has moved under the cursor, so paging starts over and adds what is missing.
    paging: list.paging && { ...list.paging, lastSeen: null },
  });
}

export function contentReducer(
  state = contentInitialState,
  action: ContentAction | IncomingItemsAction,
): ContentState {
  switch (action.type) {
    case ContentActionTypes.EMPTY:
      return contentInitialState;
    case ContentActionTypes.EMPTY_SECTION:
      return emptySection(state, action.payload.section);

    case ContentActionTypes.FETCH_CONTENT_REQUEST:
      return requestSection(state, action.payload);
    case ContentActionTypes.FETCH_CONTENT_NEXT_PAGE_REQUEST:
    case ContentActionTypes.FETCH_EPG_BY_CHANNEL_ID_REQUEST: {
      const { section, bucketId } = action.payload;
      return bucketId
        ? withBucket(state, bucketId, requestNextPage)
        : withSection(state, section, requestNextPage);
    }
    case ContentActionTypes.FETCH_CONTENT_SUCCESS:
      return storeSection(state, action.payload);
    case ContentActionTypes.FETCH_CONTENT_FAILURE:
      return markFailed(state, action.payload);

    case ContentActionTypes.FETCH_SHORTCUTS_REQUEST:
      return withShortcuts(state, action.payload.section, requestNextPage);
    case ContentActionTypes.FETCH_SHORTCUTS_FAILURE:
      return withShortcuts(state, action.payload.section, failPage);
    case ContentActionTypes.FETCH_SHORTCUTS_SUCCESS:
      return storeShortcuts(state, action.payload.section, action.payload.bucketShortcuts);

    case ContentActionTypes.FETCH_CONTENT_BY_ID_SUCCESS: {
      const item = normalizeContent(action.payload);
      return withItems(state, { [getContentKey(item)]: item });
    }

    case ContentActionTypes.FETCH_CONTENTS_BY_EVENT_ID_REQUEST:
      return withList(state, 'events', action.payload.eventId, {
        ...eventsInitialState,
        isFetching: true,
      });
    case ContentActionTypes.FETCH_CONTENTS_BY_EVENT_ID_SUCCESS: {
      const { eventId, contentList, paging } = action.payload;
      const { ids, entities } = normalizeContentList(contentList);
      const list = { ...eventsInitialState, contentList: ids, paging };
      return withItems(withList(state, 'events', eventId, list), entities);
    }

    case ContentActionTypes.FETCH_CONTENTS_BY_TAG_REQUEST:
      return withList(state, 'tags', action.payload.id, tagInitialState);
    case ContentActionTypes.FETCH_NEXT_CONTENTS_BY_TAG_REQUEST:
      return withList(state, 'tags', action.payload.id, requestNextPage);
    case ContentActionTypes.FETCH_CONTENTS_BY_TAG_SUCCESS:
    case ContentActionTypes.FETCH_NEXT_CONTENTS_BY_TAG_SUCCESS: {
      const { id, contentList, paging } = action.payload;
      const { ids, entities } = normalizeContentList(contentList);
      const isFirst = action.type === ContentActionTypes.FETCH_CONTENTS_BY_TAG_SUCCESS;
      const stored = isFirst ? [] : (state.tags[id]?.contentList ?? []);
      const list = {
        ...tagInitialState,
        contentList: [...stored, ...ids],
        paging,
        isFetching: false,
      };
      return withItems(withList(state, 'tags', id, list), entities);
    }

    case ContentActionTypes.FETCH_EPG_NEXT_PROGRAMME_REQUEST:
      return withBucket(state, action.payload.bucketId, {
        isFetchingNext: true,
        isFetchingNextProgrammes: true,
        error: false,
      });
    case ContentActionTypes.FETCH_EPG_NEXT_PROGRAMME_SUCCESS:
      return storeProgrammes(state, action.payload);
    case ContentActionTypes.FETCH_EPG_BY_CHANNEL_ID_SUCCESS:
      return storeChannels(state, action.payload);

    case ContentActionTypes.FAVOURITE_CONTENT_SUCCESS: {
      const { favourite } = action.payload;
      const key = getContentKey(action.payload);
      const item = state.contents[key];
      if (!item || !isContentVod(item)) return state;
      return listFavourite(withItems(state, { [key]: { ...item, favourite } }), key, favourite);
    }
    case ContentActionTypes.FAVOURITE_EPG_CHANNEL_SUCCESS: {
      const { channelIds, shouldFavourite } = action.payload;
      return withItems(state, getFavouriteChannels(state.contents, channelIds, shouldFavourite));
    }

    case ContentActionTypes.UPDATE_LOCALIZED_LIVE_PROGRAMME: {
      const { programmingInfo, preferredLocale } = action.payload;
      return withItems(
        state,
        getLocalisedProgrammes(state.contents, programmingInfo, preferredLocale),
      );
    }
    case ContentActionTypes.UPDATE_LIVE_PROGRAMME: {
      const { id, programme } = action.payload;
      const key = getLiveKey(id);
      const item = state.contents[key] ?? { id, type: EContentType.LIVE };
      const programmingInfo = { ...item.programmingInfo, ...programme };
      return withItems(state, { [key]: { ...item, programmingInfo } });
    }
    case ContentActionTypes.UPDATE_WATCH_PROGRESS: {
      const key = getContentKey(action.payload);
      const item = state.contents[key];
      return item ? withItems(state, { [key]: withWatchProgress(item, action.payload) }) : state;
    }

    default:
      return withItems(state, getIncomingItems(state.contents, action));
  }
}
