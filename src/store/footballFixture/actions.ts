/*
 * Creates the fixture actions from the shared paged-match factories, under a prefix of their own.
 */
import type { FootballFixturesResponse } from '@/api/football';
import { createActions, createActionTypes } from '@/store/pagedMatches/actions';

export const FootballFixtureActionTypes = createActionTypes('[FootballFixture]');
export const FootballFixtureActions = createActions<FootballFixturesResponse>(
  FootballFixtureActionTypes,
);
