/*
 * Shows the match-up tab of a game: the live score, the points per period, shooting bars and a
 * head-to-head list. The screen component requests the match-up by game id, reads it back from the
 * store and hands the same object to the three panels. Team names come separately, from
 * useGameTeams. The panels accept missing data and then render nothing, so they are independent of
 * the loader around them.
 */
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import {
  type BasketballMatchUpData,
  type BasketballMatchUpTeam,
  PeriodInfo,
} from '@/api/basketball';
import { useRealm } from '@/components/contexts/RealmContext';
import { ContentLoader } from '@/components/shell/ContentLoader';
import { type BarStatData, HeadToHead, MatchupBar, StatGrid } from '@/components/stats';
import { STATS_UI_COLORS } from '@/components/stats/colors';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { getLabel } from '@/services/translations';
import {
  BasketballMatchUpActions,
  BasketballMatchUpSelectors,
} from '@/store/basketballMatchUp/slice';
import { useAppSelector } from '@/store/hooks';
import { toPercent } from '@/utils/toPercent';
import { LiveScoreBanner } from './BasketballScoreBanner';
import { formatRatio, MISSING, QUARTERS } from './formats';
import { type GameTabProps, useGameRequest, useTabStyle } from './gameTab';
import { type GameTeams, useGameTeams } from './useGameTeams';

export function BasketballMatchUp({ gameId, withBackground }: GameTabProps) {
  const { getBasketballMatchUpById, getState } = BasketballMatchUpSelectors;
  // Starts the request for this game and reports its progress; the match itself is read from the
  // store by the selector below.
  const { isLoading, failure } = useGameRequest(
    BasketballMatchUpActions.fetchById,
    getState,
    gameId,
  );
  const match = useAppSelector(state => getBasketballMatchUpById(state, gameId));
  const teams = useGameTeams();
  const tabStyle = useTabStyle(withBackground);

  // Loading counts only while there is no match, so a repeated request leaves the shown match in
  // place. The failure is spread last, so a title or description in it would replace the defaults.
  return (
    <View style={tabStyle}>
      <ContentLoader
        isLoading={isLoading && !match}
        data={match}
        noResults={{
          title: 'noResultsBasketballMatchUp',
          description: 'noResultsBasketballMatchUpDescription',
          ...failure,
        }}
      >
        <ScrollView
          tabIndex={0}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.content}
        >
          <LiveScoreBanner />
          <PeriodStatGrid gameInfo={teams} match={match} style={styles.panel} />
          <MatchUpBars data={match} />
          <MatchUpHeadToHead data={match} />
        </ScrollView>
      </ContentLoader>
    </View>
  );
}

interface MatchUpBarsProps {
  data?: BasketballMatchUpData;
  style?: StyleProp<ViewStyle>;
}

/**
 * A prefix is the common start of three team fields: 'fieldGoals' leads to fieldGoalsPercentage,
 * fieldGoalsMade and fieldGoalsAttempted. The const assertion keeps the prefixes literal, so that
 * the compiler can check those built names.
 */
const matchUpBarStats = [
  { prefix: 'fieldGoals', label: 'basketballFieldGoalsAbbreviation' },
  { prefix: 'threePoints', label: 'basketballThreePointsAbbreviation' },
  { prefix: 'freeThrows', label: 'basketballFreeThrowsAbbreviation' },
] as const;

type Prefix = (typeof matchUpBarStats)[number]['prefix'];

/**
 * Without a usable percentage the bar is filled to 0. Made and attempted fall back separately, so
 * 7 made with no attempts listed reads '7/' followed by MISSING, and a real 0 stays 0.
 */
const getStat = (team: BasketballMatchUpTeam, prefix: Prefix): BarStatData => ({
  percentFill: toPercent(team[`${prefix}Percentage`]) ?? 0,
  primaryLabel: formatRatio(team[`${prefix}Percentage`]),
  secondaryLabel: `${team[`${prefix}Made`] ?? MISSING}/${team[`${prefix}Attempted`] ?? MISSING}`,
});

function MatchUpBars({ data, style }: MatchUpBarsProps) {
  const { colors, fonts } = useRealm().theme;
  // Comes after useRealm, because hooks must run in the same order on every render, with or
  // without data.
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

interface MatchUpHeadToHeadProps {
  data?: BasketballMatchUpData;
  style?: StyleProp<ViewStyle>;
}

/**
 * The fields must exist under the same name on both teams; the order here is the order of the
 * rows.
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

function MatchUpHeadToHead({ data, style }: MatchUpHeadToHeadProps) {
  const { fonts } = useRealm().theme;
  if (!data) return null;

  // The home team is team1 and the away team team2, the same sides as stat1 and stat2 in the bars.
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

interface PeriodStatGridProps {
  gameInfo?: GameTeams;
  match?: BasketballMatchUpData;
  style?: StyleProp<ViewStyle>;
}

function PeriodStatGrid({ gameInfo, match, style }: PeriodStatGridProps) {
  const { fonts } = useRealm().theme;
  // Needs both sources: the names come from gameInfo and the scores from match.
  if (!gameInfo || !match) return null;

  // Overtimes are counted from the home team's periods and numbered by their place among the
  // overtimes, not among all periods. Four quarters and two overtimes give '1OT' and '2OT'.
  const overtimes = match.homeTeam.periods
    .filter(({ type }) => type === PeriodInfo.type.OVERTIME)
    .map((_, index) => `${index + 1}OT`);
  // The four quarters have columns from the start, even before they are played.
  const columns = [...QUARTERS, ...overtimes];
  const header = [getLabel('basketballBoxScoreRowHeader').toUpperCase(), ...columns, 'T'];
  // Scores are matched to columns by position, so periods must list the quarters first: index 4
  // falls under '1OT'. With scores of 25 and 30 so far, the row reads 25, 30, two blanks and a
  // total of 55. The total adds up the team's whole list, counting an undefined score as 0.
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

/**
 * The bars are spaced by their own gap of 25, inside the gap of 30 that separates the panels.
 */
const styles = StyleSheet.create({
  content: {
    gap: 30,
    paddingHorizontal: StyleMetrics.GUTTER,
    paddingTop: StyleMetrics.GUTTER_SMALL,
    paddingBottom: 40,
  },
  panel: { padding: 8, borderRadius: 8, backgroundColor: STATS_UI_COLORS.darkGrey },
  bars: { gap: 25 },
});
