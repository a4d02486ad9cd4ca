/*
 * Builds the football result reducer from the shared paged-matches one, its action types and its
 * page merger.
 */
import { createReducer } from '@/store/pagedMatches/reducer';
import { FootballResultActionTypes } from './actions';
import { FootballResultTransformers } from './transformers';

export const footballResultReducer = createReducer(
  FootballResultActionTypes,
  FootballResultTransformers.normalizeData,
);
