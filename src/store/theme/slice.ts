/*
 * Tracks whether a theme setup is running. The request action raises a flag, and success or
 * failure lowers it again.
 */
import { type ActionOf, createAction } from '@/store/createAction';

export interface ThemeState {
  /** The theme's files are being downloaded. */
  setupInProgress: boolean;
}

export const ThemeActionTypes = {
  THEME_SETUP_REQUEST: '[Theme] THEME_SETUP_REQUEST',
  THEME_SETUP_SUCCESS: '[Theme] THEME_SETUP_SUCCESS',
  THEME_SETUP_FAILURE: '[Theme] THEME_SETUP_FAILURE',
} as const;

export const ThemeActions = {
  setupRequest: () => createAction(ThemeActionTypes.THEME_SETUP_REQUEST),
  setupSuccess: () => createAction(ThemeActionTypes.THEME_SETUP_SUCCESS),
  setupFailure: () => createAction(ThemeActionTypes.THEME_SETUP_FAILURE),
};
export type ThemeAction = ActionOf<typeof ThemeActions>;

const themeInitialState: ThemeState = { setupInProgress: false };

export function themeReducer(state = themeInitialState, action: ThemeAction): ThemeState {
  switch (action.type) {
    case ThemeActionTypes.THEME_SETUP_REQUEST:
      // The flag is the whole state, so nothing is spread. A further field in `ThemeState` would
      // have to be carried over here.
      return { setupInProgress: true };
    // Failure shares this case, or the flag would stay true after a failed setup.
    case ThemeActionTypes.THEME_SETUP_SUCCESS:
    case ThemeActionTypes.THEME_SETUP_FAILURE:
      return { setupInProgress: false };
    default:
      return state;
  }
}
