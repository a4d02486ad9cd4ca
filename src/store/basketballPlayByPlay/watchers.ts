import { call, put } from 'typed-redux-saga';
import { BasketballPlayByPlayApi } from '@/api/basketball';
import { BasketballGameInformationActions } from '@/store/basketballGameInfo/actions';
import { onLatest } from '@/store/effects';
import {
  BasketballPlayByPlayActions as Actions,
  BasketballPlayByPlayActionTypes as Types,
} from './actions';

export function* basketballPlayByPlaySagas() {
  // Choosing a period cancels the pending request for the plays of another one.
  yield onLatest(
    [Types.FETCH_BY_ID_REQUEST, Types.FETCH_NEXT_BY_ID_REQUEST],
    handleFetchBasketballPlayByPlay,
  );
}

function* handleFetchBasketballPlayByPlay({
  type,
  payload,
}: ReturnType<(typeof Actions)['fetchById' | 'fetchNextById']>) {
  const { id } = payload;
  const isFirst = type === Types.FETCH_BY_ID_REQUEST;
  try {
    const page = yield* call(BasketballPlayByPlayApi.getById, payload);
    const plays = { id, data: page.playByPlayActions, paging: page.pagingResponse };
    yield* put(isFirst ? Actions.fetchByIdSuccess(plays) : Actions.fetchNextByIdSuccess(plays));
    if (isFirst) {
      yield* put(
        BasketballGameInformationActions.fetchGameInfoSuccess({ id, data: page.gameInfo }),
      );
    }
  } catch {
    yield* put(isFirst ? Actions.fetchByIdFailure({ id }) : Actions.fetchNextByIdFailure({ id }));
  }
}
