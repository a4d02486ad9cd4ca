/*
 * Defines the messages that drive the list of live events: page loading, realtime updates and the
 * changes that follow from them. ADD_EVENT and REMOVE_EVENT go to the sagas, which check them
 * against the list and then dispatch the count and list changes that the reducer applies.
 */
import type { ContentId, ContentItem } from '@/api/contentModel';
import type { LiveEventsPage, LiveEventsRequest } from '@/api/liveEvent';
import { type ActionOf, createAction } from '@/store/createAction';

export const LiveEventActionTypes = {
  FETCH_REQUEST: '[LiveEvent] FETCH_REQUEST',
  FETCH_SUCCESS: '[LiveEvent] FETCH_SUCCESS',
  FETCH_FAILURE: '[LiveEvent] FETCH_FAILURE',
  FETCH_NEXT_PAGE_REQUEST: '[LiveEvent] FETCH_NEXT_PAGE_REQUEST',
  FETCH_NEXT_PAGE_SUCCESS: '[LiveEvent] FETCH_NEXT_PAGE_SUCCESS',
  INCREMENT_COUNT: '[LiveEvent] INCREMENT_COUNT',
  DECREMENT_COUNT: '[LiveEvent] DECREMENT_COUNT',
  ADD_EVENT: '[LiveEvent] ADD_EVENT',
  ADDED_EVENT: '[LiveEvent] ADDED_EVENT',
  REMOVE_EVENT: '[LiveEvent] REMOVE_EVENT',
  REMOVED_EVENT: '[LiveEvent] REMOVED_EVENT',
} as const;

/** A realtime update about an event that went live or ended. */
interface LiveEventUpdate {
  /**
   * May lack an id, in which case the sagas ignore the update.
   */
  content: Partial<ContentItem>;
  /** True when the user is watching this event. */
  shouldUpdateContent: boolean;
}

export const LiveEventActions = {
  fetchRequest: (request?: LiveEventsRequest) =>
    createAction(LiveEventActionTypes.FETCH_REQUEST, request),
  fetchSuccess: (page: LiveEventsPage) => createAction(LiveEventActionTypes.FETCH_SUCCESS, page),
  fetchFailure: () => createAction(LiveEventActionTypes.FETCH_FAILURE),

  fetchNextPageRequest: (request: LiveEventsRequest) =>
    createAction(LiveEventActionTypes.FETCH_NEXT_PAGE_REQUEST, request),
  fetchNextPageSuccess: (page: LiveEventsPage) =>
    createAction(LiveEventActionTypes.FETCH_NEXT_PAGE_SUCCESS, page),

  // Adds one without a check, so dispatch it just for an event that is not counted yet.
  incrementCount: (eventId: ContentId) =>
    createAction(LiveEventActionTypes.INCREMENT_COUNT, eventId),
  decrementCount: (eventId: ContentId) =>
    createAction(LiveEventActionTypes.DECREMENT_COUNT, eventId),

  addEvent: (update: LiveEventUpdate) => createAction(LiveEventActionTypes.ADD_EVENT, update),
  // The id is required here because the reducer builds the item key from it.
  addedEvent: (content: Partial<ContentItem> & Pick<ContentItem, 'id'>) =>
    createAction(LiveEventActionTypes.ADDED_EVENT, content),
  removeEvent: (update: LiveEventUpdate) => createAction(LiveEventActionTypes.REMOVE_EVENT, update),
  // The sagas read the list before they dispatch this, since afterwards the event no longer looks
  // listed and its end might not be counted.
  removedEvent: (eventId: ContentId) => createAction(LiveEventActionTypes.REMOVED_EVENT, eventId),
};
export type LiveEventAction = ActionOf<typeof LiveEventActions>;
