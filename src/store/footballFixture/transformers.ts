/*
 * Flattens a fixture response into one page of matches and adds it to the stored ones through
 * addMatchPage.
 */
import type { FootballFixturesResponse } from '@/api/football';
import { addMatchPage } from '@/store/pagedMatches/transformers';
import type { FootballFixtureState } from './types';

function normalizeData(
  state: FootballFixtureState,
  page: FootballFixturesResponse | undefined,
  append: boolean,
) {
  if (!page) return state;
  const { upNextMatches, upcomingMatches } = page;
  // Matches that are up next come first, and the flag keeps the two groups distinguishable after
  // the merge.
  const matches = [
    ...upNextMatches.map(match => ({ ...match, upNext: true })),
    ...upcomingMatches.matches.map(match => ({ ...match, upNext: false })),
  ];
  return addMatchPage(state, { matches, pagingResponse: upcomingMatches.pagingResponse }, append);
}

export const FootballFixtureTransformers = { normalizeData };
