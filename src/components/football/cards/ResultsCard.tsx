/*
 * Shows two teams with their score and clock inside a MatchCard. The edge of a full-size card is
 * coloured by how the match stands for the user's club. Hiding spoilers acts in three places: the
 * score is replaced by a label, the edge turns transparent and the accessible name gets no scores.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { type FootballLiveScoreMatch, FootballSide } from '@/api/football';
import { useRealm } from '@/components/contexts/RealmContext';
import { Text } from '@/components/ui/Text';
import { getLabel } from '@/services/translations';
import { getCardClock } from '../matchClock';
import { describeTeam } from '../team';
import { MatchCard, type MatchCardOptions } from './MatchCard';
import { buildStyles, FootballMatchResultColor, layout } from './styles';
import { TeamSide } from './TeamSide';

interface Props extends FootballLiveScoreMatch, MatchCardOptions {
  hideSpoilers?: boolean;
  /** The side of the user's club. */
  partitionClubSide?: FootballSide;
  /**
   * Wrapped to pass the match id. When absent, MatchCard receives undefined too and renders a card
   * that can't be pressed.
   */
  onPress?: (matchId: string) => void;
}

/**
 * Gives no colour unless the club's side and both scores are known. The scores are compared with
 * undefined, so a 0 counts as a real score.
 */
function getResultColour({
  homeTeamScore: home,
  awayTeamScore: away,
  partitionClubSide,
  hideSpoilers,
}: Props) {
  if (hideSpoilers || !partitionClubSide || home === undefined || away === undefined) {
    return 'transparent';
  }
  // The lead as seen by the club: at 1-2 it is 2 - 1 = 1 for the away side, a win, and 1 - 2 = -1
  // for the home side, a loss.
  const lead = partitionClubSide === FootballSide.HOME ? home - away : away - home;
  if (lead === 0) return FootballMatchResultColor.DRAW;
  return lead > 0 ? FootballMatchResultColor.WIN : FootballMatchResultColor.LOSE;
}

/** The score of a match, final or live. */
export const ResultsCard = memo(function ResultsCard(props: Props) {
  // All props are also spread into MatchCard, which picks up the shared options that way.
  // Description, onPress and style must follow the spread, as later props win.
  const { matchId, homeTeam, awayTeam, hideSpoilers, isSmall, onPress } = props;
  const styles = buildStyles(useRealm().theme);
  const clock = getCardClock(props);
  const score = [styles.score, isSmall && styles.smallScore];
  // Destructuring the empty array leaves both values undefined, which keeps hidden scores out of
  // the description.
  const [home, away] = hideSpoilers ? [] : [props.homeTeamScore, props.awayTeamScore];

  return (
    <MatchCard
      {...props}
      description={[describeTeam(homeTeam, home), describeTeam(awayTeam, away), clock]}
      onPress={onPress && (() => onPress(matchId))}
      style={!isSmall && [layout.result, { borderEndColor: getResultColour(props) }]}
    >
      <View style={layout.side}>
        <TeamSide team={homeTeam} isLeftSide showName={!isSmall} />
      </View>
      <View style={layout.centre}>
        <View style={layout.scoreBox}>
          {hideSpoilers ? (
            <Text style={score}>{getLabel('hiddenScore')}</Text>
          ) : (
            <>
              <Text style={score}>{home}</Text>
              <Text style={score}>-</Text>
              <Text style={score}>{away}</Text>
            </>
          )}
        </View>
        {!!clock && <Text style={styles.clock}>{clock}</Text>}
      </View>
      <View style={layout.side}>
        <TeamSide team={awayTeam} showName={!isSmall} />
      </View>
    </MatchCard>
  );
});
