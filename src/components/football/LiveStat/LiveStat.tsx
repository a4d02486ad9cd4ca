import { View } from 'react-native';
import { FootballMatchStat } from '@/api/football';
import { useRealm } from '@/components/contexts/RealmContext';
import { LiveStatRow } from '@/components/stats/LiveStatRow';
import { VLKText } from '@/components/ui/VLKText';
import { getLabel } from '@/services/translations';
import type { PopulatedMatch } from '@/store/footballLiveStat/types';
import { getTeamColour } from '../team';
import { keyLabelMap, STAT_GROUP_KEYS, STAT_GROUPS } from '../vocabulary';
import { MatchEvents } from './MatchEvents';
import { buildStyles } from './styles';

interface Props {
  data?: PopulatedMatch;
  hideSpoilers: boolean;
}

/** The goals and dismissals, then the statistics of both teams. */
export function LiveStat({ data, hideSpoilers }: Props) {
  const styles = buildStyles(useRealm().theme);
  if (!data) return null;
  const { homeTeam, awayTeam, homeTeamStats: home, awayTeamStats: away } = data;

  return (
    <>
      {!hideSpoilers && <MatchEvents home={home.events} away={away.events} />}
      {STAT_GROUP_KEYS.map(group => (
        <View key={group}>
          <VLKText style={styles.heading} accessibilityRole="header">
            {getLabel(group)}
          </VLKText>
          {STAT_GROUPS[group].map(key => (
            <LiveStatRow
              key={key}
              label={keyLabelMap[key]}
              leftValue={Number(home.matchTeamData[key] ?? 0)}
              rightValue={Number(away.matchTeamData[key] ?? 0)}
              homeTeamColour={getTeamColour(homeTeam)}
              awayTeamColour={getTeamColour(awayTeam)}
              isPercentage={key === FootballMatchStat.POSSESSION_PERCENTAGE}
              hideSpoilers={hideSpoilers}
            />
          ))}
        </View>
      ))}
    </>
  );
}
