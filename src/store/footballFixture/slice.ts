/*
 * Specialises the shared paged-match slice for football fixtures. The factories supply actions,
 * reducer and selectors, while normalizeData reshapes the response, with its two groups of
 * matches, into the single page that addMatchPage expects.
 */
import type { FootballFixture, FootballFixturesResponse } from '@/api/football';
import {
  addMatchPage,
  createActions,
  createActionTypes,
  createReducer,
  createSelectors,
  type PagedMatches,
} from '@/store/pagedMatches/slice';

export { initialState as fixturesInitialState } from '@/store/pagedMatches/slice';

export const FootballFixtureActionTypes = createActionTypes('[FootballFixture]');
export const FootballFixtureActions = createActions<FootballFixturesResponse>(
  FootballFixtureActionTypes,
);

function normalizeData(
  state: PagedMatches<FootballFixture>,
  page: FootballFixturesResponse | undefined,
  append: boolean,
) {
  // Without a page the same state object is returned, so nothing counts as changed.
  if (!page) return state;
  const { upNextMatches, upcomingMatches } = page;
  // One match up next and two upcoming ones become a list of three, flagged true, false, false.
  const matches = [
    ...upNextMatches.map(match => ({ ...match, upNext: true })),
    ...upcomingMatches.matches.map(match => ({ ...match, upNext: false })),
  ];
  // matches must follow the spread, or the unflagged upcoming list would replace the combined one.
  return addMatchPage(state, { ...upcomingMatches, matches }, append);
}

export const FootballFixtureTransformers = { normalizeData };

export const footballFixtureReducer = createReducer(
  FootballFixtureActionTypes,
  FootballFixtureTransformers.normalizeData,
);

export const FootballFixtureSelectors = createSelectors(state => state.footballFixture);
