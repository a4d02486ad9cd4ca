/*
 * Defines the actions for fight statistics at three levels: the list of events, one event and one
 * fight. Each level has a request, a success and a failure, and single events and fights can also
 * be refreshed. Live updates arrive through an action of their own and are merged into the fight
 * instead of replacing it.
 */
import type { ContentId } from '@/api/contentModel';
import type {
  FightEventDetails,
  FightEventsResponse,
  FightPublication,
  FightStat,
} from '@/api/liveStat';
import { type ActionOf, createAction } from '@/store/createAction';

/**
 * The literal types let a switch on the type narrow the payload.
 */
export const LiveStatActionTypes = {
  FETCH_EVENTS_REQUEST: '[Live Stat] FETCH_EVENTS_REQUEST',
  FETCH_EVENTS_SUCCESS: '[Live Stat] FETCH_EVENTS_SUCCESS',
  FETCH_EVENTS_FAILURE: '[Live Stat] FETCH_EVENTS_FAILURE',
  FETCH_EVENT_REQUEST: '[Live Stat] FETCH_EVENT_REQUEST',
  FETCH_EVENT_SUCCESS: '[Live Stat] FETCH_EVENT_SUCCESS',
  FETCH_EVENT_FAILURE: '[Live Stat] FETCH_EVENT_FAILURE',
  REFRESH_EVENT_REQUEST: '[Live Stat] REFRESH_EVENT_REQUEST',
  FETCH_FIGHT_REQUEST: '[Live Stat] FETCH_FIGHT_REQUEST',
  FETCH_FIGHT_SUCCESS: '[Live Stat] FETCH_FIGHT_SUCCESS',
  FETCH_FIGHT_FAILURE: '[Live Stat] FETCH_FIGHT_FAILURE',
  REFRESH_FIGHT_REQUEST: '[Live Stat] REFRESH_FIGHT_REQUEST',
  UPDATE_LIVE_STAT: '[Live Stat] UPDATE_LIVE_STAT',
} as const;

const types = LiveStatActionTypes;

export const LiveStatActions = {
  fetchEventsRequest: () => createAction(types.FETCH_EVENTS_REQUEST),
  fetchEventsSuccess: (body: FightEventsResponse) => createAction(types.FETCH_EVENTS_SUCCESS, body),
  // Failures carry no payload, so they do not tell which event or fight was asked for.
  fetchEventsFailure: () => createAction(types.FETCH_EVENTS_FAILURE),
  // Wraps the id in an object, in the same shape as a refresh, so one worker can take either.
  fetchEventRequest: (eventId: ContentId) => createAction(types.FETCH_EVENT_REQUEST, { eventId }),
  fetchEventSuccess: (event: FightEventDetails) => createAction(types.FETCH_EVENT_SUCCESS, event),
  fetchEventFailure: () => createAction(types.FETCH_EVENT_FAILURE),
  /** Keeps the event on screen until the response arrives. */
  refreshEventRequest: (eventId: ContentId) =>
    createAction(types.REFRESH_EVENT_REQUEST, { eventId }),
  // Both ids are needed, because a fight is delivered within the document of its event.
  fetchFightRequest: (ids: { eventId: ContentId; fightId: ContentId }) =>
    createAction(types.FETCH_FIGHT_REQUEST, ids),
  fetchFightSuccess: (fight: FightStat) => createAction(types.FETCH_FIGHT_SUCCESS, fight),
  fetchFightFailure: () => createAction(types.FETCH_FIGHT_FAILURE),
  /** Keeps the fight on screen until the response arrives. */
  refreshFightRequest: (ids: { eventId: ContentId; fightId: ContentId }) =>
    createAction(types.REFRESH_FIGHT_REQUEST, ids),
  // The message may carry the feed's own ids, which differ from those used in requests, so it
  // cannot be matched to a fight by them.
  updateLiveStat: (publication: FightPublication) =>
    createAction(types.UPDATE_LIVE_STAT, publication),
};
export type LiveStatAction = ActionOf<typeof LiveStatActions>;
