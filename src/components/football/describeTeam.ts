import type { FootballTeam } from '@/api/football';

/** A team and its score, for screen readers. */
export const describeTeam = (team?: FootballTeam, score?: number) =>
  `${team?.name ?? ''} ${score ?? ''}`.trim();
