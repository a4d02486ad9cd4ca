/*
 * Stores the menus and the progress of their fetch. Both success actions end in the same state
 * shape, as the legacy list is converted before it is stored.
 */
import { type MenuAction, MenuActionTypes } from './actions';
import { MenuTransformer } from './transformers';
import type { MenuState } from './types';

const initialState: MenuState = { isFetching: false, error: false };

export function menuReducer(state = initialState, action: MenuAction): MenuState {
  switch (action.type) {
    case MenuActionTypes.FETCH_REQUEST:
      return { ...state, isFetching: true, error: false };
    case MenuActionTypes.FETCH_SUCCESS:
      // The state is built anew without a spread, so a field added to MenuState would be lost here
      // unless it is copied.
      return { menus: action.payload.menus, isFetching: false, error: false };
    case MenuActionTypes.LEGACY_FETCH_SUCCESS: {
      const menus = MenuTransformer.normalizeLegacyData(action.payload);
      return { menus, isFetching: false, error: false };
    }
    case MenuActionTypes.FETCH_FAILURE:
      // Menus from an earlier response stay available after a failure.
      return { ...state, isFetching: false, error: true };
    default:
      return state;
  }
}
