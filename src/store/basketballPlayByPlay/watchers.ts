import { call, put } from 'typed-redux-saga';
import { BasketballPlayByPlayApi } from '@/api/basketball';
import { BasketballGameInformationActions } from '@/store/basketballGameInfo/actions';
import { onLatest } from '@/store/effects';
import {
  BasketballPlayByPlayActions as Actions,
  BasketballPlayByPlayActionTypes as Types,
} from './actions';

type Request = ReturnType<typeof Actions.fetchById> | ReturnType<typeof Actions.fetchNextById>;

export function* basketballPlayByPlaySagas() {
  // Choosing a period cancels the pending request for the plays of another one.
  yield onLatest<Request>(
    [Types.FETCH_BY_ID_REQUEST, Types.FETCH_NEXT_BY_ID_REQUEST],
    function* handleLatest(request) {
      if (request.type === Types.FETCH_BY_ID_REQUEST)
        yield* call(handleFetchBasketballPlayByPlayById, request);
      else yield* call(handleFetchNextBasketballPlayByPlayById, request);
    },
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
