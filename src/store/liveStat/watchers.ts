import { call, put } from 'typed-redux-saga';
import { LiveStatApi } from '@/api/liveStat';
import { onEvery } from '@/store/effects';
import { LiveStatActions, LiveStatActionTypes } from './actions';

export function* liveStatSagas() {
  yield onEvery(LiveStatActionTypes.FETCH_EVENTS_REQUEST, fetchEvents);
  yield onEvery(
    [LiveStatActionTypes.FETCH_EVENT_REQUEST, LiveStatActionTypes.REFRESH_EVENT_REQUEST],
    fetchEvent,
  );
  yield onEvery(LiveStatActionTypes.FETCH_FIGHT_REQUEST, fetchFight);
}

function* fetchEvents() {
  try {
    yield* put(LiveStatActions.fetchEventsSuccess(yield* call(LiveStatApi.getAllEvents)));
  } catch {
    yield* put(LiveStatActions.fetchEventsFailure());
  }
}

function* fetchEvent({
  payload,
}: ReturnType<
  typeof LiveStatActions.fetchEventRequest | typeof LiveStatActions.refreshEventRequest
>) {
  try {
    const event = yield* call(LiveStatApi.getEventById, payload.eventId);
    yield* put(LiveStatActions.fetchEventSuccess(event));
  } catch {
    yield* put(LiveStatActions.fetchEventFailure());
  }
}

/** A fight has no endpoint of its own, so this refreshes its event as well. */
function* fetchFight({ payload }: ReturnType<typeof LiveStatActions.fetchFightRequest>) {
  try {
    const event = yield* call(LiveStatApi.getEventById, payload.eventId);
    yield* put(LiveStatActions.fetchEventSuccess(event));
    const fight = event.fights.find(({ fightId }) => fightId === payload.fightId);
    yield* put(
      fight ? LiveStatActions.fetchFightSuccess(fight) : LiveStatActions.fetchFightFailure(),
    );
  } catch {
    yield* put(LiveStatActions.fetchFightFailure());
  }
}
