import { View } from 'react-native';
import type { BasketballScheduleGame, BasketballTeamInfo } from '@/api/basketball';
import { useRealm } from '@/components/contexts/RealmContext';
import { ScoreBannerTeam } from '@/components/stats/ScoreBanner';
import { VLKText } from '@/components/ui/VLKText';
import { buildStyles, layout } from './styles';

const describe = ({ tricode, score }: BasketballTeamInfo) => `${tricode ?? ''} ${score ?? ''}`;

export function BasketballScheduleItem({ homeTeam, awayTeam, status }: BasketballScheduleGame) {
  const { theme } = useRealm();
  const styles = buildStyles(theme);
  // The slot stays without its team, which keeps the score centred.
  const renderTeam = ({ tricode, logo }: BasketballTeamInfo, reverse: boolean) => (
    <View style={layout.team}>
      {!!tricode && !!logo && (
        <ScoreBannerTeam
          team={tricode}
          logo={logo}
          reverse={reverse}
          font={theme.fonts.secondaryName}
          imageSize={36}
          fontSizeMultiplier={1.25}
        />
      )}
    </View>
  );

  return (
    <View
      accessible
      aria-label={`${describe(homeTeam)}, ${describe(awayTeam)}, ${status}`}
      style={layout.card}
    >
      {renderTeam(homeTeam, true)}
      <View style={layout.middle}>
        <View style={layout.score}>
          <VLKText style={styles.score}>{homeTeam.score}</VLKText>
          <VLKText style={styles.score}>{' - '}</VLKText>
          <VLKText style={styles.score}>{awayTeam.score}</VLKText>
        </View>
        <VLKText numberOfLines={1} style={styles.status}>
          {status}
        </VLKText>
      </View>
      {renderTeam(awayTeam, false)}
    </View>
  );
}
