/*
 * Names the shared paged-match state as it is used for football fixtures.
 */
import type { FootballFixture } from '@/api/football';
import type { PagedMatches } from '@/store/pagedMatches/types';

export type FootballFixtureState = PagedMatches<FootballFixture>;
