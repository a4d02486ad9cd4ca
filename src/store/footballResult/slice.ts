/*
 * Sets up the types, creators, page merging, reducer and selectors of football results in one
 * module, all from shared paged-matches functions.
 */
import type { FootballResult, FootballResultsResponse } from '@/api/football';
import {
  addMatchPage,
  createActions,
  createActionTypes,
  createReducer,
  createSelectors,
} from '@/store/pagedMatches/slice';

export const FootballResultActionTypes = createActionTypes('[FootballResult]');
export const FootballResultActions =
  createActions<FootballResultsResponse>(FootballResultActionTypes);

/**
 * The type argument fixes addMatchPage to football results without calling it.
 */
export const FootballResultTransformers = { normalizeData: addMatchPage<FootballResult> };

export const footballResultReducer = createReducer(
  FootballResultActionTypes,
  FootballResultTransformers.normalizeData,
);

export const FootballResultSelectors = createSelectors(state => state.footballResult);
