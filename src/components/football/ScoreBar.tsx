/*
 * Shows a match as a bar with a team on each side and the clock in the middle. ScoreBar turns the
 * match into plain values and drops the scores when they must stay hidden; the memoised Bar draws
 * them. Because the scores are removed before Bar, neither the visible text nor the accessible
 * name it builds can contain them.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FootballTeam } from '@/api/football';
import { white } from '@/assets/colours';
import { useRealm } from '@/components/contexts/RealmContext';
import { AnimatedText } from '@/components/ui/AnimatedText';
import { perTheme } from '@/components/ui/perTheme';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import type { PopulatedMatch } from '@/store/footballLiveStat/types';
import { LogoImage } from './LogoImage';
import { getScoreBarClock } from './matchClock';
import { describeTeam, getTeamColour } from './team';

interface Props {
  /**
   * Nothing is rendered while this is absent.
   */
  data?: PopulatedMatch;
  shouldHideScore: boolean;
}

/** Both teams, the score and the match clock. */
export const ScoreBar = ({ data, shouldHideScore }: Props) =>
  data && (
    <Bar
      homeTeam={data.homeTeam}
      awayTeam={data.awayTeam}
      homeScore={shouldHideScore ? undefined : data.homeTeamScore}
      awayScore={shouldHideScore ? undefined : data.awayTeamScore}
      clock={getScoreBarClock(data.matchData)}
    />
  );

/**
 * The teams, scores and clock are passed separately instead of the whole match, so a change
 * elsewhere in the match doesn't redraw the bar as long as these values stay the same.
 */
interface BarProps {
  homeTeam: FootballTeam;
  awayTeam: FootballTeam;
  /**
   * Undefined leaves the score out. A score of 0 is still drawn, because the check compares with
   * undefined and not by truthiness.
   */
  homeScore?: number;
  awayScore?: number;
  clock: string;
}

const Bar = memo(function Bar({ homeTeam, awayTeam, homeScore, awayScore, clock }: BarProps) {
  const styles = buildStyles(useRealm().theme);
  // Joined with commas for screen readers once empty parts are filtered out, so an empty clock
  // leaves no trailing comma.
  const label = [describeTeam(homeTeam, homeScore), describeTeam(awayTeam, awayScore), clock];

  // Lists the parts from the outer edge inwards: colour strip, logo, flexible gap, score. The away
  // side reverses the row direction, so the same order serves both teams and each score ends up
  // next to the clock.
  const renderSide = (team: FootballTeam, score?: number) => (
    <>
      <View style={[styles.strip, { backgroundColor: getTeamColour(team) }]} />
      <LogoImage logoUrl={team.logoImage} size={32} />
      <View style={styles.gap} />
      {score !== undefined && <AnimatedText style={styles.score}>{score}</AnimatedText>}
    </>
  );

  return (
    <View style={styles.bar} accessible role="img" aria-label={label.filter(Boolean).join(', ')}>
      <View style={styles.side}>{renderSide(homeTeam, homeScore)}</View>
      <View style={styles.clockBox}>
        <AnimatedText style={styles.clock}>{clock}</AnimatedText>
      </View>
      <View style={[styles.side, styles.mirrored]}>{renderSide(awayTeam, awayScore)}</View>
    </View>
  );
});

const { GUTTER_SMALL, GUTTER_X_SMALL, WHITE_COLOR } = StyleMetrics;

/**
 * Both sides have flex 1 and share the width left by the clock box equally. The minimum widths of
 * score and clock keep the layout steady when a value gains a digit.
 */
const buildStyles = perTheme(({ fonts }) =>
  StyleSheet.create({
    bar: { flexDirection: 'row', height: 40, backgroundColor: white(0.1) },
    side: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: GUTTER_SMALL },
    mirrored: { flexDirection: 'row-reverse' },
    strip: { alignSelf: 'stretch', width: GUTTER_X_SMALL },
    gap: { flex: 1 },
    score: {
      minWidth: 52,
      color: WHITE_COLOR,
      fontFamily: fonts.secondaryBoldName,
      fontSize: StyleMetrics.FONT_SIZE_BIGGER,
      textAlign: 'center',
    },
    clockBox: {
      minWidth: 60,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: GUTTER_SMALL,
      backgroundColor: white(0.1),
    },
    clock: {
      color: WHITE_COLOR,
      fontFamily: fonts.secondaryBoldName,
      fontSize: StyleMetrics.FONT_SIZE_SMALL,
    },
  }),
);
