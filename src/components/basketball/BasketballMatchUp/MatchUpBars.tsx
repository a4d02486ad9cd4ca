/*
 * Draws a bar for each of three kinds of shot, comparing the home team with the away team. A
 * static list drives the rows, and getStat turns one team's numbers for a kind of shot into a fill
 * and two labels.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { BasketballMatchUpData, BasketballMatchUpTeam } from '@/api/basketball';
import { useRealm } from '@/components/contexts/RealmContext';
import { type BarStatData, MatchupBar } from '@/components/stats';
import { getLabel } from '@/services/translations';
import { formatRatio, MISSING, toPercent } from '../formats';
import { styles } from './styles';

interface Props {
  data?: BasketballMatchUpData;
  style?: StyleProp<ViewStyle>;
}

/**
 * The prefix is joined to 'Percentage', 'Made' and 'Attempted' to name team fields, so it must
 * match their spelling exactly.
 */
const matchUpBarStats = [
  { prefix: 'fieldGoals', label: 'basketballFieldGoalsAbbreviation' },
  { prefix: 'threePoints', label: 'basketballThreePointsAbbreviation' },
  { prefix: 'freeThrows', label: 'basketballFreeThrowsAbbreviation' },
] as const;

type Prefix = (typeof matchUpBarStats)[number]['prefix'];

/**
 * A missing count does not hide the other: with 12 attempts and no made count, the label is
 * MISSING followed by '/12'.
 */
const getStat = (team: BasketballMatchUpTeam, prefix: Prefix): BarStatData => ({
  percentFill: toPercent(team[`${prefix}Percentage`]) ?? 0,
  primaryLabel: formatRatio(team[`${prefix}Percentage`]),
  secondaryLabel: `${team[`${prefix}Made`] ?? MISSING}/${team[`${prefix}Attempted`] ?? MISSING}`,
});

export function MatchUpBars({ data, style }: Props) {
  const { colors, fonts } = useRealm().theme;
  // Must stay below the hook, which has to run on every render.
  if (!data) return null;

  return (
    <View style={[styles.bars, style]}>
      {matchUpBarStats.map(({ prefix, label }) => (
        <MatchupBar
          key={prefix}
          label={getLabel(label)}
          stat1={getStat(data.homeTeam, prefix)}
          stat2={getStat(data.awayTeam, prefix)}
          primaryFill={colors.secondary}
          secondaryFill={colors.primary}
          primaryFont={fonts.secondaryBoldName}
        />
      ))}
    </View>
  );
}
