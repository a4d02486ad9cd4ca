/*
 * Keeps one flag, true from a setup request until the setup succeeds or fails. The outcome is not
 * stored, so both end the same way.
 */
import { type ThemeAction, ThemeActionTypes } from './actions';
import type { ThemeState } from './types';

const themeInitialState: ThemeState = { setupInProgress: false };

export function themeReducer(state = themeInitialState, action: ThemeAction): ThemeState {
  switch (action.type) {
    case ThemeActionTypes.THEME_SETUP_REQUEST:
      return { setupInProgress: true };
    case ThemeActionTypes.THEME_SETUP_SUCCESS:
    case ThemeActionTypes.THEME_SETUP_FAILURE:
      return { setupInProgress: false };
    default:
      return state;
  }
}
