import type { FootballResult } from '@/api/football';
import type { PagedMatches } from '@/store/pagedMatches';

export type FootballResultState = PagedMatches<FootballResult>;
