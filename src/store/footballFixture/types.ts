import type { FootballFixture } from '@/api/football';
import type { PagedMatches } from '@/store/pagedMatches';

export type FootballFixtureState = PagedMatches<FootballFixture>;
