import { buffers } from 'redux-saga';
import { actionChannel, call, flush, put } from 'typed-redux-saga';
import { BasketballPlayByPlayApi } from '@/api/basketball';
import { BasketballGameInformationActions } from '@/store/basketballGameInfo/slice';
import { onEvery, onLatest, until } from '@/store/effects';
import {
  BasketballPlayByPlayActions as Actions,
  BasketballPlayByPlayActionTypes as Types,
} from './actions';

type LivePlay = ReturnType<typeof Actions.updateLiveStat>;

export function* basketballPlayByPlaySagas() {
  // Choosing a period cancels the pending requests for the plays of another one.
  yield onLatest(Types.FETCH_BY_ID_REQUEST, handleFetchBasketballPlayByPlayById);
  yield onEvery(
    Types.FETCH_NEXT_BY_ID_REQUEST,
    until(Types.FETCH_BY_ID_REQUEST, handleFetchNextBasketballPlayByPlayById),
  );
}

function* handleFetchBasketballPlayByPlayById({ payload }: ReturnType<typeof Actions.fetchById>) {
  const { id } = payload;
  const livePlays = yield* actionChannel(Types.UPDATE_LIVE_STAT, buffers.expanding<LivePlay>());
  try {
    const page = yield* call(BasketballPlayByPlayApi.getById, payload);
    yield* put(
      Actions.fetchByIdSuccess({ id, data: page.playByPlayActions, paging: page.pagingResponse }),
    );
    yield* put(BasketballGameInformationActions.fetchGameInfoSuccess({ id, data: page.gameInfo }));
    // The page replaces the list, but may be older than the plays that arrived meanwhile.
    for (const livePlay of yield* flush(livePlays)) yield* put(livePlay);
  } catch {
    yield* put(Actions.fetchByIdFailure({ id }));
  } finally {
    livePlays.close();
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
