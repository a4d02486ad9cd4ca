/*
 * Lists the two teams' totals side by side, one row per entry of a static list. The component
 * looks up each field on both teams and leaves the drawing to HeadToHead.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { BasketballMatchUpData } from '@/api/basketball';
import { useRealm } from '@/components/contexts/RealmContext';
import { HeadToHead } from '@/components/stats';
import { getLabel } from '@/services/translations';
import { MISSING } from '../formats';

interface Props {
  data?: BasketballMatchUpData;
  style?: StyleProp<ViewStyle>;
}

/**
 * Kept literal by the const assertion, so a field that the team type lacks fails to compile.
 */
const headToHeadStats = [
  { field: 'totalRebounds', label: 'basketballTotalRebounds' },
  { field: 'offensiveRebounds', label: 'basketballOffensiveRebounds' },
  { field: 'assists', label: 'basketballAssists' },
  { field: 'blocks', label: 'basketballBlocks' },
  { field: 'steals', label: 'basketballSteals' },
  { field: 'turnovers', label: 'basketballTurnovers' },
  { field: 'personalFouls', label: 'basketballPersonalFouls' },
] as const;

export function MatchUpHeadToHead({ data, style }: Props) {
  const { fonts } = useRealm().theme;
  if (!data) return null;

  // Only null and undefined become MISSING; a team with 0 blocks still shows 0.
  const stats = headToHeadStats.map(({ field, label }) => ({
    name: getLabel(label).toUpperCase(),
    team1: data.homeTeam[field] ?? MISSING,
    team2: data.awayTeam[field] ?? MISSING,
  }));
  return (
    <View style={style}>
      <HeadToHead stats={stats} primaryFont={fonts.secondaryBoldName} />
    </View>
  );
}
