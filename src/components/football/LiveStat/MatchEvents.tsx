import { memo } from 'react';
import { Text, View } from 'react-native';
import { FootballGoalType, FootballPenaltyCardType } from '@/api/football';
import { useRealm } from '@/components/contexts/RealmContext';
import { Icon } from '@/components/ui/Icon';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { VLKText } from '@/components/ui/VLKText';
import type {
  FootballBooking,
  FootballGoal,
  FootballMatchEvent,
} from '@/store/footballLiveStat/types';
import { bookingIconMap } from '../vocabulary';
import { buildStyles } from './styles';

const { ERROR_COLOR, FONT_SIZE_SMALL, WHITE_COLOR } = StyleMetrics;

const isListed = (event: FootballMatchEvent): event is FootballBooking | FootballGoal =>
  event.type === 'GOAL' ||
  (event.type === 'BOOKING' && event.cardType !== FootballPenaltyCardType.YELLOW);

function getIcon(event: FootballBooking | FootballGoal) {
  if (event.type === 'BOOKING') return event.cardType && bookingIconMap[event.cardType];
  const isOwnGoal = event.goalType === FootballGoalType.OWN;
  return { icon: 'Football', fill: isOwnGoal ? ERROR_COLOR : WHITE_COLOR };
}

/** The goals and dismissals of both teams, on either side of the middle. */
export const MatchEvents = memo(function MatchEvents({
  home,
  away,
}: Record<'home' | 'away', FootballMatchEvent[]>) {
  const styles = buildStyles(useRealm().theme);
  if (home.length === 0 && away.length === 0) return null;

  const renderSide = (events: FootballMatchEvent[], isAway: boolean) => (
    <View style={styles.side}>
      {events.filter(isListed).map(event => {
        const icon = getIcon(event);
        return (
          <View key={event.id} style={[styles.event, isAway && styles.mirrored]} accessible>
            <Text style={styles.minute}>{`${event.matchTime}'`}</Text>
            <VLKText style={styles.player} numberOfLines={1}>
              {event.playerLastName}
            </VLKText>
            {icon && <Icon {...icon} width={FONT_SIZE_SMALL} height={FONT_SIZE_SMALL} />}
          </View>
        );
      })}
    </View>
  );

  return (
    <View style={styles.events}>
      {renderSide(home, false)}
      {renderSide(away, true)}
    </View>
  );
});
