/*
 * Fills a MatchCard with an opponent, the side, the kick-off time and the competition. The same
 * values go into the card's description, from which MatchCard builds the accessible name and drops
 * absent parts. The competition appears as its stacked image if there is one, otherwise as its
 * name, and not at all if both are missing.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { type FootballFixture, FootballSideShort } from '@/api/football';
import { useRealm } from '@/components/contexts/RealmContext';
import { ProgressiveImage } from '@/components/ui/Image';
import { Text } from '@/components/ui/Text';
import { VLKText } from '@/components/ui/VLKText';
import { getKickOffText } from '../matchClock';
import { MatchCard } from './MatchCard';
import { buildStyles, layout } from './styles';
import { TeamSide } from './TeamSide';

interface Props {
  fixture: FootballFixture;
  /**
   * Receives the match id, so one handler can serve a whole list. Keeping that handler stable lets
   * memo skip cards whose fixture hasn't changed.
   */
  onPress: (matchId: string) => void;
}

/** A later fixture of the user's club, which names only the opponent. */
export const FixtureCard = memo(function FixtureCard({ fixture, onPress }: Props) {
  const { matchId, againstTeam, competition, kickOffDate } = fixture;
  const styles = buildStyles(useRealm().theme);
  // Stays undefined without a side, so no empty brackets appear on the card or in its accessible
  // name.
  const side = fixture.side && `(${FootballSideShort[fixture.side]})`;
  const time = getKickOffText(fixture);

  return (
    <MatchCard
      kickOffDate={kickOffDate}
      description={[againstTeam?.name, side, time, competition?.name]}
      onPress={() => onPress(matchId)}
    >
      <View style={layout.side}>
        <TeamSide team={againstTeam} />
      </View>
      <Text style={styles.secondary}>{side}</Text>
      <Text style={[styles.secondary, styles.fixtureTime]}>{time}</Text>
      {competition?.stackedImage ? (
        <ProgressiveImage
          source={{ uri: competition.stackedImage }}
          resizeMode="contain"
          height={2 * layout.stackedLogo.height}
          style={layout.stackedLogo}
        />
      ) : (
        !!competition?.name && (
          <VLKText style={[styles.competition, styles.stackedName]} numberOfLines={3}>
            {competition.name}
          </VLKText>
        )
      )}
    </MatchCard>
  );
});
