/*
 * Shows both teams of a fixture with the kick-off time between them, or a live icon once the match
 * is running. MatchCard supplies the frame, the date and the press handling, while TeamWithForm
 * adds a row of coloured markers under each team. The live state also replaces the time in the
 * accessible name, so what is read out matches what is drawn.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { type FootballFixture, FootballMatchResult, type FootballTeam } from '@/api/football';
import { useRealm } from '@/components/contexts/RealmContext';
import { Icon } from '@/components/ui/Icon';
import { Text } from '@/components/ui/Text';
import { getLabel } from '@/services/translations';
import { getKickOffText } from '../matchClock';
import { MatchCard } from './MatchCard';
import { buildStyles, FootballMatchResultColor, layout } from './styles';
import { TeamSide } from './TeamSide';

interface Props {
  fixture: FootballFixture;
  onPress: (matchId: string) => void;
}

/**
 * Anything that is neither a win nor a loss gets the draw colour, including a value the enum
 * doesn't know.
 */
function getFormColour(result: string) {
  if (result === FootballMatchResult.WIN) return FootballMatchResultColor.WIN;
  return FootballMatchResultColor[result === FootballMatchResult.LOSE ? 'LOSE' : 'DRAW'];
}

/** A next match, with both teams and their recent form. */
export const FixtureFeaturedCard = memo(function FixtureFeaturedCard({ fixture, onPress }: Props) {
  const { matchId, homeTeam, awayTeam, competition, kickOffDate, live } = fixture;
  const styles = buildStyles(useRealm().theme);
  // Computed in either case, but used just while the match isn't live.
  const time = getKickOffText(fixture);

  return (
    <MatchCard
      competitionLogo={competition?.horizontalImage}
      kickOffDate={kickOffDate}
      description={[homeTeam.name, awayTeam.name, live ? getLabel('live') : time]}
      onPress={() => onPress(matchId)}
    >
      <TeamWithForm team={homeTeam} isLeftSide />
      <View style={layout.featuredCentre}>
        {live ? (
          <Icon icon="Live" />
        ) : (
          <View style={layout.timeBox}>
            <Text style={styles.time}>{time}</Text>
          </View>
        )}
      </View>
      <TeamWithForm team={awayTeam} />
    </MatchCard>
  );
});

/**
 * Draws a marker per recent result in the order received. A team without performance data keeps an
 * empty form row, as the optional chain skips the whole map. Both teams go through this component;
 * isLeftSide selects the home layout here and in TeamSide.
 */
const TeamWithForm = ({ team, isLeftSide }: { team: FootballTeam; isLeftSide?: boolean }) => (
  <View style={[layout.side, layout.featuredSide, isLeftSide && layout.featuredLeftSide]}>
    <View style={layout.teamWithForm}>
      <TeamSide team={team} isLeftSide={isLeftSide} />
      <View style={layout.form}>
        {team.performance?.form.map((result, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a result has only its position
          <View key={index} style={[layout.formMarker, { borderColor: getFormColour(result) }]} />
        ))}
      </View>
    </View>
  </View>
);
