/*
 * Makes the action types and creators of football results with the shared paged-matches factories,
 * under one prefix.
 */
import type { FootballResultsResponse } from '@/api/football';
import { createActions, createActionTypes } from '@/store/pagedMatches/actions';

export const FootballResultActionTypes = createActionTypes('[FootballResult]');
export const FootballResultActions =
  createActions<FootballResultsResponse>(FootballResultActionTypes);
