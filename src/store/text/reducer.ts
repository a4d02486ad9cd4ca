/*
 * Keeps the texts and the progress of their fetch.
 */
import { type TextAction, TextActionTypes } from './actions';
import { mergeTranslations } from './transformers';
import type { TextState } from './types';

const initialState: TextState = { translations: {}, isFetching: false, error: false };

export function textReducer(state = initialState, action: TextAction): TextState {
  switch (action.type) {
    case TextActionTypes.FETCH_REQUEST:
      return { ...state, isFetching: true, error: false };
    case TextActionTypes.FETCH_SUCCESS:
      // `defaultLocale` is taken from the response as it is, while the translations are merged, so
      // texts from earlier fetches stay.
      return {
        defaultLocale: action.payload.defaultLocale,
        translations: mergeTranslations(state.translations, action.payload.translations),
        isFetching: false,
        error: false,
      };
    case TextActionTypes.FETCH_FAILURE:
      // Stored texts remain readable after a failed fetch.
      return { ...state, isFetching: false, error: true };
    default:
      return state;
  }
}
