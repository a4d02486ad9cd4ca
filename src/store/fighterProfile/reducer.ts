import type { FighterProfileState } from './types';

export const fighterProfileInitialState: FighterProfileState = {
  data: null,
  isFetching: true,
  error: false,
};

export const fighterProfileReducers = (state = fighterProfileInitialState) => state;
