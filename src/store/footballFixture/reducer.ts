/*
 * Builds the fixture reducer from the shared paged-match reducer; only normalizeData, which
 * understands the fixture response, is specific to it.
 */
import { createReducer } from '@/store/pagedMatches/reducer';
import { FootballFixtureActionTypes } from './actions';
import { FootballFixtureTransformers } from './transformers';

export { initialState as fixturesInitialState } from '@/store/pagedMatches/reducer';

export const footballFixtureReducer = createReducer(
  FootballFixtureActionTypes,
  FootballFixtureTransformers.normalizeData,
);
