/*
 * Builds the watcher shared by slices that fetch a whole game. One response feeds two slices: the
 * part picked by `getGame` goes to the caller's slice, and `gameInfo` goes to the header slice.
 */
import { call, put } from 'typed-redux-saga';
import type { BasketballGameInformation, BasketballGameParams } from '@/api/basketball';
import { isNotFound } from '@/services/http';
import type { createGamesActions, createGamesActionTypes } from '@/store/basketballGames';
import { onEvery } from '@/store/effects';
import { withLiveUpdates } from '@/store/withLiveUpdates';
import { BasketballGameInformationActions, BasketballGameInformationActionTypes } from './slice';

/** Fetches the match-up or the box score of a game. Both responses also have the game's header. */
export const onGameRequests = <Game, Live, Body extends { gameInfo: BasketballGameInformation }>(
  types: ReturnType<typeof createGamesActionTypes>,
  actions: ReturnType<typeof createGamesActions<Game, Live>>,
  getById: (game: BasketballGameParams) => Promise<Body>,
  getGame: (body: Body) => Partial<Game>,
) => {
  // A failed request puts just the failure action, so the header already stored stays as it is.
  function* fetchGame({ payload }: ReturnType<typeof actions.fetchById>) {
    const { id } = payload;
    try {
      const body = yield* call(getById, payload);
      yield* put(actions.fetchByIdSuccess({ id, data: getGame(body) }));
      const header = { id, data: body.gameInfo };
      yield* put(BasketballGameInformationActions.fetchGameInfoSuccess(header));
    } catch (error) {
      // The failure records whether the game was not found, which sets that case apart from other
      // errors.
      yield* put(actions.fetchByIdFailure({ id, isNotFound: isNotFound(error) }));
    }
  }
  // Both live types are listed, because the response writes to both slices that these messages
  // change.
  const updates = [types.UPDATE_LIVE_STAT, BasketballGameInformationActionTypes.UPDATE_LIVE_STAT];
  return onEvery(types.FETCH_BY_ID_REQUEST, withLiveUpdates(updates, fetchGame));
};
