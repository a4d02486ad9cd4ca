/*
 * Loads pages of plays and reports each outcome as an action. First and further pages use the same
 * API function but have their own handlers and results. Only the first-page handler is wrapped in
 * withLiveUpdates.
 */
import { call, put } from 'typed-redux-saga';
import { BasketballPlayByPlayApi } from '@/api/basketball';
import { isNotFound } from '@/services/http';
import {
  BasketballGameInformationActions,
  BasketballGameInformationActionTypes,
} from '@/store/basketballGameInfo/slice';
import { onPages } from '@/store/effects';
import { withLiveUpdates } from '@/store/withLiveUpdates';
import {
  BasketballPlayByPlayActions as Actions,
  BasketballPlayByPlayActionTypes as Types,
} from './actions';

export function* basketballPlayByPlaySagas() {
  // A first page fills two stores, the plays and the game information, so the live updates of both
  // are named.
  const updates = [Types.UPDATE_LIVE_STAT, BasketballGameInformationActionTypes.UPDATE_LIVE_STAT];
  yield onPages(
    [Types.FETCH_BY_ID_REQUEST, withLiveUpdates(updates, handleFetchBasketballPlayByPlayById)],
    [Types.FETCH_NEXT_BY_ID_REQUEST, handleFetchNextBasketballPlayByPlayById],
  );
}

function* handleFetchBasketballPlayByPlayById({ payload }: ReturnType<typeof Actions.fetchById>) {
  const { id, period } = payload;
  try {
    const page = yield* call(BasketballPlayByPlayApi.getById, payload);
    const { playByPlayActions: data, pagingResponse: paging } = page;
    yield* put(Actions.fetchByIdSuccess({ id, period, data, paging }));
    // The response also holds the game information, so loading plays renews that store too.
    yield* put(BasketballGameInformationActions.fetchGameInfoSuccess({ id, data: page.gameInfo }));
  } catch (error) {
    // The error is reduced to a flag here, so the store need not keep or inspect it.
    yield* put(Actions.fetchByIdFailure({ id, isNotFound: isNotFound(error) }));
  }
}

function* handleFetchNextBasketballPlayByPlayById({
  payload,
}: ReturnType<typeof Actions.fetchNextById>) {
  const { id } = payload;
  try {
    const page = yield* call(BasketballPlayByPlayApi.getById, payload);
    // No period is passed on: the reducer keeps the id and period that the first page recorded.
    yield* put(
      Actions.fetchNextByIdSuccess({
        id,
        data: page.playByPlayActions,
        paging: page.pagingResponse,
      }),
    );
  } catch {
    yield* put(Actions.fetchNextByIdFailure({ id }));
  }
}
