import type { FighterProfileState } from './types';

const initialState: FighterProfileState = {
  data: null,
  isFetching: true,
  error: false,
};

export const fighterProfileReducers = (state = initialState) => state;
