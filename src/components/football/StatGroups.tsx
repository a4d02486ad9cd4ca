/*
 * Walks the statistic groups in a fixed order and pairs the home and away value of each statistic.
 * The component draws the headings itself but leaves each row to the caller's renderStat, so
 * different layouts can share the same grouping and value handling. A group's key serves both as
 * its React key and as the label key of its heading.
 */
import { Fragment, type ReactElement } from 'react';
import { type StyleProp, type TextStyle, View } from 'react-native';
import { FootballMatchStat as Stat } from '@/api/football';
import { VLKText } from '@/components/ui/VLKText';
import { getLabel, type LabelKey } from '@/services/translations';
import type { PopulatedMatch } from '@/store/footballLiveStat/types';

/**
 * One row, ready to draw. A statistic missing from a team's data arrives as 0, and other values
 * are converted with Number, so "54" becomes 54.
 */
interface StatPair {
  label: LabelKey;
  home: number;
  away: number;
  /**
   * True for possession alone; the other statistics are plain counts.
   */
  isPercentage: boolean;
}

interface Props {
  match: PopulatedMatch;
  headingStyle: StyleProp<TextStyle>;
  /**
   * Called once per statistic. The key sits on the surrounding Fragment, so the returned element
   * needs none.
   */
  renderStat: (stat: StatPair) => ReactElement;
}

/** The statistics in display order, by the label key of their heading. */
export const STAT_GROUPS = {
  GENERAL: [
    Stat.POSSESSION_PERCENTAGE,
    Stat.OFFSIDES,
    Stat.CARDS,
    Stat.CORNER_TAKEN,
    Stat.FOULS,
    Stat.TOUCHES,
  ],
  ATTACKING: [
    Stat.SHOTS,
    Stat.SHOTS_ON_TARGET,
    Stat.COUNTERS,
    Stat.BIG_CHANCES_CREATED,
    Stat.TOTAL_CROSS,
    Stat.ACCURATE_CROSS,
  ],
  DEFENSIVE: [
    Stat.DUEL_WON,
    Stat.INTERCEPTION,
    Stat.SAVES,
    Stat.TOTAL_TACKLE,
    Stat.BLOCKS,
    Stat.RECOVERIES,
  ],
} as const satisfies Partial<Record<LabelKey, readonly Stat[]>>;

/**
 * Every statistic listed in STAT_GROUPS needs an entry here, since the lookup below has no
 * fallback. The reverse isn't required: the two pass statistics have labels but belong to no
 * group.
 */
export const keyLabelMap = {
  [Stat.POSSESSION_PERCENTAGE]: 'possession',
  [Stat.OFFSIDES]: 'offsides',
  [Stat.ACCURATE_PASSES]: 'accuratePasses',
  [Stat.TOTAL_PASSES]: 'totalPasses',
  [Stat.CORNER_TAKEN]: 'corners',
  [Stat.ACCURATE_CROSS]: 'accurateCross',
  [Stat.TOTAL_CROSS]: 'totalCross',
  [Stat.TOTAL_TACKLE]: 'totalTackle',
  [Stat.DUEL_WON]: 'duelWon',
  [Stat.FOULS]: 'fouls',
  [Stat.INTERCEPTION]: 'interception',
  [Stat.SAVES]: 'saves',
  [Stat.CARDS]: 'cards',
  [Stat.TOUCHES]: 'touches',
  [Stat.SHOTS]: 'shots',
  [Stat.SHOTS_ON_TARGET]: 'shotsOnTarget',
  [Stat.COUNTERS]: 'counters',
  [Stat.BIG_CHANCES_CREATED]: 'bigChancesCreated',
  [Stat.BLOCKS]: 'blocks',
  [Stat.RECOVERIES]: 'recoveries',
} as const satisfies Partial<Record<Stat, LabelKey>>;

/**
 * Object.keys returns names like these in the order they are written, so reordering STAT_GROUPS
 * reorders the screen. The cast is needed because its declared type is just string[].
 */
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
            isPercentage: key === Stat.POSSESSION_PERCENTAGE,
          })}
        </Fragment>
      ))}
    </View>
  ));
