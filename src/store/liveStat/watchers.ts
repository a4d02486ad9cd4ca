/*
 * Loads the event list, an event or a fight from the backend and reports each outcome as a success
 * or failure action. Opening and refreshing share the same handlers; they differ in what the
 * reducer does with the request and in which later actions end the work. Errors are caught inside
 * each handler and become failure actions.
 */
import { call, put } from 'typed-redux-saga';
import { LiveStatApi } from '@/api/liveStat';
import { onEvery, onLatest, until } from '@/store/effects';
import { withLiveUpdates } from '@/store/withLiveUpdates';
import { LiveStatActions, LiveStatActionTypes as Types } from './actions';
import { isSameId } from './selectors';

export function* liveStatSagas() {
  yield onEvery(Types.FETCH_EVENTS_REQUEST, fetchEvents);

  // The slice holds one event and one fight, which a late response for others would replace.
  const fetchLiveFight = withLiveUpdates(Types.UPDATE_LIVE_STAT, fetchFight);
  yield onLatest(Types.FETCH_EVENT_REQUEST, fetchEvent);
  // Opening another event also ends the work for the current fight, so request the event before
  // its fight.
  yield onLatest(Types.FETCH_FIGHT_REQUEST, until(Types.FETCH_EVENT_REQUEST, fetchLiveFight));
  // A refresh belongs to what is open now, so opening either an event or a fight ends it.
  const openings = [Types.FETCH_EVENT_REQUEST, Types.FETCH_FIGHT_REQUEST];
  yield onEvery(Types.REFRESH_EVENT_REQUEST, until(openings, fetchEvent));
  yield onEvery(Types.REFRESH_FIGHT_REQUEST, until(openings, fetchLiveFight));
}

function* fetchEvents() {
  try {
    // The inner call finishes before the success action is created, so a failed call goes straight
    // to the catch block.
    yield* put(LiveStatActions.fetchEventsSuccess(yield* call(LiveStatApi.getAllEvents)));
  } catch {
    yield* put(LiveStatActions.fetchEventsFailure());
  }
}

function* fetchEvent({
  payload,
}: ReturnType<(typeof LiveStatActions)['fetchEventRequest' | 'refreshEventRequest']>) {
  try {
    const event = yield* call(LiveStatApi.getEventById, payload.eventId);
    yield* put(LiveStatActions.fetchEventSuccess(event));
  } catch {
    yield* put(LiveStatActions.fetchEventFailure());
  }
}

/** A fight has no endpoint of its own, so this refreshes its event as well. */
function* fetchFight({
  payload,
}: ReturnType<(typeof LiveStatActions)['fetchFightRequest' | 'refreshFightRequest']>) {
  try {
    const event = yield* call(LiveStatApi.getEventById, payload.eventId);
    // The event is stored before the fight is looked up, so it is up to date even if the fight
    // turns out to be missing.
    yield* put(LiveStatActions.fetchEventSuccess(event));
    // The ids can differ in type: 12 in the response has to match '12' in the request.
    const fight = event.fights.find(({ fightId }) => isSameId(fightId, payload.fightId));
    yield* put(
      fight ? LiveStatActions.fetchFightSuccess(fight) : LiveStatActions.fetchFightFailure(),
    );
  } catch {
    // This marks only the fight as failed and leaves currentEvent as it was.
    yield* put(LiveStatActions.fetchFightFailure());
  }
}
