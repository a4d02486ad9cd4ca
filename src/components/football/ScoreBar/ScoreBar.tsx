/*
 * Renders the score bar in two steps: ScoreBar picks the values out of the match and withholds the
 * scores if asked, and the memoised Bar lays them out around the clock. The styles come from
 * buildStyles, called with the theme of the current realm.
 */
import { memo } from 'react';
import { View } from 'react-native';
import type { FootballTeam } from '@/api/football';
import { useRealm } from '@/components/contexts/RealmContext';
import { AnimatedText } from '@/components/ui/AnimatedText';
import type { PopulatedMatch } from '@/store/footballLiveStat/types';
import { LogoImage } from '../LogoImage';
import { getScoreBarClock } from '../matchClock';
import { describeTeam, getTeamColour } from '../team';
import { buildStyles } from './styles';

interface Props {
  /**
   * Optional, so a caller can render the bar before it has a match; it then stays empty.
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

interface BarProps {
  homeTeam: FootballTeam;
  awayTeam: FootballTeam;
  /**
   * Left undefined when the score is withheld, which removes the number while a real 0 remains
   * visible.
   */
  homeScore?: number;
  awayScore?: number;
  clock: string;
}

const Bar = memo(function Bar({ homeTeam, awayTeam, homeScore, awayScore, clock }: BarProps) {
  const styles = buildStyles(useRealm().theme);
  const label = [describeTeam(homeTeam, homeScore), describeTeam(awayTeam, awayScore), clock];

  // Called for both teams with the same child order. The mirrored style flips the away side, so
  // its strip also sits on the outer edge.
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
