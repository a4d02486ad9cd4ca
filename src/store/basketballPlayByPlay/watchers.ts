import { call, put } from 'typed-redux-saga';
import { BasketballPlayByPlayApi } from '@/api/basketball';
import {
  BasketballGameInformationActions,
  BasketballGameInformationActionTypes,
} from '@/store/basketballGameInfo/slice';
import { onEvery, onLatest, until } from '@/store/effects';
import { withLiveUpdates } from '@/store/withLiveUpdates';
import {
  BasketballPlayByPlayActions as Actions,
  BasketballPlayByPlayActionTypes as Types,
} from './actions';

export function* basketballPlayByPlaySagas() {
  // Choosing a period cancels the pending requests for the plays of another one.
  yield onLatest(
    Types.FETCH_BY_ID_REQUEST,
    withLiveUpdates(
      [Types.UPDATE_LIVE_STAT, BasketballGameInformationActionTypes.UPDATE_LIVE_STAT],
      handleFetchBasketballPlayByPlayById,
    ),
  );
  yield onEvery(
    Types.FETCH_NEXT_BY_ID_REQUEST,
    until(Types.FETCH_BY_ID_REQUEST, handleFetchNextBasketballPlayByPlayById),
  );
}

function* handleFetchBasketballPlayByPlayById({ payload }: ReturnType<typeof Actions.fetchById>) {
  const { id } = payload;
  try {
    const page = yield* call(BasketballPlayByPlayApi.getById, payload);
    yield* put(
      Actions.fetchByIdSuccess({ id, data: page.playByPlayActions, paging: page.pagingResponse }),
    );
    yield* put(BasketballGameInformationActions.fetchGameInfoSuccess({ id, data: page.gameInfo }));
  } catch {
    yield* put(Actions.fetchByIdFailure({ id }));
  }
}

function* handleFetchNextBasketballPlayByPlayById({
  payload,
}: ReturnType<typeof Actions.fetchNextById>) {
  const { id } = payload;
  try {
    const page = yield* call(BasketballPlayByPlayApi.getById, payload);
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
