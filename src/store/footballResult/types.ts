/*
 * Fixes the shared paged-matches state to football results.
 */
import type { FootballResult } from '@/api/football';
import type { PagedMatches } from '@/store/pagedMatches/types';

export type FootballResultState = PagedMatches<FootballResult>;
