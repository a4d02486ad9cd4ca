import type { MenuState } from './types';

export const menuInitialState: MenuState = { isFetching: false, error: false };

export const menuReducer = (state = menuInitialState) => state;
