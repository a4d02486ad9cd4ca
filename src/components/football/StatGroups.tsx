import { Fragment, type ReactElement } from 'react';
import { type StyleProp, type TextStyle, View } from 'react-native';
import { FootballMatchStat } from '@/api/football';
import { VLKText } from '@/components/ui/VLKText';
import { getLabel, type LabelKey } from '@/services/translations';
import type { PopulatedMatch } from '@/store/footballLiveStat/types';
import { keyLabelMap, STAT_GROUPS } from './vocabulary';

interface Stat {
  label: LabelKey;
  home: number;
  away: number;
  isPercentage: boolean;
}

interface Props {
  match: PopulatedMatch;
  headingStyle: StyleProp<TextStyle>;
  renderStat: (stat: Stat) => ReactElement;
}

const GROUP_KEYS = Object.keys(STAT_GROUPS) as (keyof typeof STAT_GROUPS)[];

/** The statistics of both teams, under a heading per group. */
export const StatGroups = ({ match, headingStyle, renderStat }: Props) =>
  GROUP_KEYS.map(group => (
    <View key={group}>
      <VLKText style={headingStyle} accessibilityRole="header">
        {getLabel(group)}
      </VLKText>
      {STAT_GROUPS[group].map(key => (
        <Fragment key={key}>
          {renderStat({
            label: keyLabelMap[key],
            home: Number(match.homeTeamStats.matchTeamData[key] ?? 0),
            away: Number(match.awayTeamStats.matchTeamData[key] ?? 0),
            isPercentage: key === FootballMatchStat.POSSESSION_PERCENTAGE,
          })}
        </Fragment>
      ))}
    </View>
  ));
