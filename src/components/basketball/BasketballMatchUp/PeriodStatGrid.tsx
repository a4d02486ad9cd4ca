/*
 * Builds a score table with a header and one row per team, as plain strings for StatGrid. The
 * columns are four quarters, then any overtimes, then the total.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { type BasketballMatchUpData, PeriodInfo } from '@/api/basketball';
import { useRealm } from '@/components/contexts/RealmContext';
import { StatGrid } from '@/components/stats';
import { getLabel } from '@/services/translations';
import type { GameTeams } from '../useGameTeams';

interface Props {
  gameInfo?: GameTeams;
  match?: BasketballMatchUpData;
  style?: StyleProp<ViewStyle>;
}

const QUARTERS = ['1', '2', '3', '4'];

export function PeriodStatGrid({ gameInfo, match, style }: Props) {
  const { fonts } = useRealm().theme;
  if (!gameInfo || !match) return null;

  // Only the home team's list decides how many overtime columns both rows get.
  const overtimes = match.homeTeam.periods
    .filter(({ type }) => type === PeriodInfo.type.OVERTIME)
    .map((_, index) => `${index + 1}OT`);
  const columns = [...QUARTERS, ...overtimes];
  const header = [getLabel('basketballBoxScoreRowHeader').toUpperCase(), ...columns, 'T'];
  // All rows must have as many cells as the header. With one overtime that is seven: the name,
  // five periods and the total. A missing period gives a blank cell and adds nothing.
  const getRow = (side: keyof GameTeams) => {
    const { periods } = match[side];
    return [
      gameInfo[side].name ?? '',
      // During a game, the feed may list only the periods that have begun.
      ...columns.map((_, index) => String(periods[index]?.score ?? '')),
      String(periods.reduce((total, { score = 0 }) => total + score, 0)),
    ];
  };

  return (
    <View style={style}>
      <StatGrid
        rows={[header, getRow('homeTeam'), getRow('awayTeam')]}
        font={fonts.secondaryBoldName}
      />
    </View>
  );
}
