/*
 * Turns the guide's request actions into calls to EPGApi.get. The handler for a first page passes
 * the action's payload on as it is, while the two handlers for further pages complete it from the
 * paging data in the guide state. They all end in fetchGuide, which dispatches one success action
 * or one failure action. When the content is emptied, a reload is dispatched, which is also the
 * action that the request handlers are bound to through until.
 */
import type { Action } from 'redux';
import { call, put, select } from 'typed-redux-saga';
import { EPGApi, type EPGRequest, type EPGResponse } from '@/api/epg';
import { ONE_DAY } from '@/services/dates';
import { ContentActionTypes } from '@/store/content/actions';
import { onEvery, onPages, until } from '@/store/effects';
import { EPGActions, EPGActionTypes } from './actions';
import { EPGSelectors } from './selectors';

type Request<Name extends keyof typeof EPGActions> = ReturnType<(typeof EPGActions)[Name]>;

/**
 * Applies only when the action has no rpp, since an rpp of 0 passes the ?? as it is.
 */
const CHANNELS_PER_NEXT_PAGE = 5;

export function* epgSagas() {
  const { RELOAD, FETCH_REQUEST, FETCH_NEXT_CHANNEL_REQUEST, FETCH_NEXT_PROGRAMME_REQUEST } =
    EPGActionTypes;
  yield onPages(
    [FETCH_REQUEST, until(RELOAD, handleFetchEPGRequest)],
    [FETCH_NEXT_CHANNEL_REQUEST, until(RELOAD, handleFetchNextChannelRequest)],
  );
  yield onEvery(FETCH_NEXT_PROGRAMME_REQUEST, until(RELOAD, handleFetchNextProgrammeRequest));
  yield onEvery(ContentActionTypes.EMPTY, startOver);
}

/** The programmes are in the language that the user has just changed. */
function* startOver() {
  yield* put(EPGActions.reload());
}

/**
 * The player's guide saga shares this with its own pair of actions. An error from the request or
 * from succeed ends in the fail action and does not leave the saga.
 */
export function* fetchGuide(
  request: EPGRequest,
  succeed: (response: EPGResponse) => Action,
  fail: () => Action = EPGActions.fetchFailure,
) {
  try {
    yield* put(succeed(yield* call(EPGApi.get, request)));
  } catch {
    yield* put(fail());
  }
}

const handleFetchEPGRequest = ({ payload }: Request<'fetchRequest'>) =>
  fetchGuide(payload, EPGActions.fetchSuccess);

function* handleFetchNextChannelRequest({ payload }: Request<'fetchNextChannels'>) {
  const { channelMetadata, programmeMetadata } = yield* select(EPGSelectors.getState);
  // The window is the one already loaded, so that the new channels cover the same hours as those
  // above them.
  const request = {
    from: programmeMetadata.from,
    to: programmeMetadata.to,
    rpp: payload?.rpp ?? CHANNELS_PER_NEXT_PAGE,
    lastSeen: channelMetadata.lastSeen,
  };
  yield* fetchGuide(request, EPGActions.fetchNextChannelSuccess);
}

function* handleFetchNextProgrammeRequest({ payload }: Request<'fetchNextProgrammes'>) {
  const { channelMetadata, programmeMetadata } = yield* select(EPGSelectors.getState);
  // Without a payload, the request starts now and ends one day after the loaded window. The &&
  // keeps a missing end undefined, where adding to it would give NaN.
  const request = {
    from: payload?.from ?? Date.now(),
    to: payload?.to ?? (programmeMetadata.to && programmeMetadata.to + ONE_DAY),
    channel: payload?.channel,
    lastSeen: channelMetadata.lastSeen,
  };
  yield* fetchGuide(request, EPGActions.fetchNextProgrammeSuccess);
}
