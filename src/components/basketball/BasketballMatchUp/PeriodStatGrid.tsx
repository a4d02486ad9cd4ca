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

  const overtimes = match.homeTeam.periods
    .filter(({ type }) => type === PeriodInfo.type.OVERTIME)
    .map((_, index) => `${index + 1}OT`);
  const header = [
    getLabel('basketballBoxScoreRowHeader').toUpperCase(),
    ...QUARTERS,
    ...overtimes,
    'T',
  ];
  const getRow = (side: keyof GameTeams) => {
    const { periods } = match[side];
    return [
      gameInfo[side].name ?? '',
      ...periods.map(({ score }) => String(score ?? '')),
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
