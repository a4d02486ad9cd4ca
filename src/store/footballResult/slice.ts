import type { FootballResult, FootballResultsResponse } from '@/api/football';
import {
  addMatchPage,
  createActions,
  createActionTypes,
  createReducer,
  createSelectors,
  type PagedMatches,
} from '@/store/pagedMatches/slice';

export type FootballResultState = PagedMatches<FootballResult>;

export const FootballResultActionTypes = createActionTypes('[FootballResult]');
export const FootballResultActions =
  createActions<FootballResultsResponse>(FootballResultActionTypes);

function normalizeData(
  state: FootballResultState,
  page: FootballResultsResponse | undefined,
  append: boolean,
) {
  if (!page) return state;
  return addMatchPage(state, page, append);
}

export const FootballResultTransformers = { normalizeData };

export const footballResultReducer = createReducer(
  FootballResultActionTypes,
  FootballResultTransformers.normalizeData,
);

export const FootballResultSelectors = createSelectors(state => state.footballResult);
