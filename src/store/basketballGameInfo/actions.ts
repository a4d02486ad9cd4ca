/*
 * Declares the messages about the header of the game on screen. `showGame` names the game, and the
 * others request, deliver or update its header. The live payload has no wrapping `id`, unlike the
 * success payload, whose id lets the reducer drop a response about another game.
 */
import type { BasketballGameInformation, BasketballLiveGameInformation } from '@/api/basketball';
import type { ContentId } from '@/api/contentModel';
import { type ActionOf, createAction } from '@/store/createAction';

export const BasketballGameInformationActionTypes = {
  SHOW_GAME: '[BasketballGameInformation] SHOW_GAME',
  FETCH_REQUEST: '[BasketballGameInformation] FETCH_REQUEST',
  FETCH_SUCCESS: '[BasketballGameInformation] FETCH_SUCCESS',
  UPDATE_LIVE_STAT: '[BasketballGameInformation] UPDATE_LIVE_STAT',
} as const;

export const BasketballGameInformationActions = {
  showGame: (payload: { id: ContentId }) =>
    createAction(BasketballGameInformationActionTypes.SHOW_GAME, payload),
  fetchGameInfoRequest: () => createAction(BasketballGameInformationActionTypes.FETCH_REQUEST),
  fetchGameInfoSuccess: (payload: { id: ContentId; data: BasketballGameInformation }) =>
    createAction(BasketballGameInformationActionTypes.FETCH_SUCCESS, payload),
  updateLiveStat: (payload: BasketballLiveGameInformation) =>
    createAction(BasketballGameInformationActionTypes.UPDATE_LIVE_STAT, payload),
};
/**
 * Union of what the creators return, so a new creator extends the reducer's action type by itself.
 */
export type BasketballGameInformationAction = ActionOf<typeof BasketballGameInformationActions>;
