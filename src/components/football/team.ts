import type { FootballTeam } from '@/api/football';
import { StyleMetrics } from '@/components/ui/StyleMetrics';

export const getTeamColour = (team: FootballTeam) =>
  team.primaryColor || StyleMetrics.DEFAULT_FOOTBALL_TEAM_COLOR;

/** A team and its score, for screen readers. */
export const describeTeam = (team?: FootballTeam, score?: number) =>
  `${team?.name ?? ''} ${score ?? ''}`.trim();
