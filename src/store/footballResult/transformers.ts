/*
 * Merges a page of football results into the state.
 */
import type { FootballResultsResponse } from '@/api/football';
import { addMatchPage } from '@/store/pagedMatches/transformers';
import type { FootballResultState } from './types';

function normalizeData(
  state: FootballResultState,
  page: FootballResultsResponse | undefined,
  append: boolean,
) {
  // A missing page gives back the same state object, so its reference does not change.
  if (!page) return state;
  return addMatchPage(state, page, append);
}

export const FootballResultTransformers = { normalizeData };
