import type { ThemeState } from './types';

export const themeInitialState: ThemeState = { setupInProgress: false };

export const themeReducer = (state = themeInitialState) => state;
