/*
 * Lists the goals and non-yellow cards of both teams in two columns that meet in the middle. Each
 * side's events are filtered, given a mark and turned into labelled rows. The component is
 * memoised on its two arrays, so an event added to an existing array in place would not trigger a
 * render.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { FootballGoalType, FootballPenaltyCardType } from '@/api/football';
import { useRealm } from '@/components/contexts/RealmContext';
import { Icon } from '@/components/ui/Icon';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { Text } from '@/components/ui/Text';
import { VLKText } from '@/components/ui/VLKText';
import { getLabel } from '@/services/translations';
import type {
  FootballBooking,
  FootballGoal,
  FootballMatchEvent,
} from '@/store/footballLiveStat/types';
import { GOAL_MARK, getCardMark, type Mark } from '../PlayerMarks';
import { buildStyles } from './styles';

const { ERROR_COLOR, FONT_SIZE_SMALL } = StyleMetrics;

/**
 * Narrows the type as well as filtering, so that the mark lookup receives only bookings and goals.
 */
const isListed = (event: FootballMatchEvent): event is FootballBooking | FootballGoal =>
  event.type === 'GOAL' ||
  (event.type === 'BOOKING' && event.cardType !== FootballPenaltyCardType.YELLOW);

/**
 * Keeps the icon of a normal goal; the fill and label come after the spread so that they win.
 */
const OWN_GOAL_MARK: Mark = { ...GOAL_MARK, fill: ERROR_COLOR, label: 'footballOwnGoal' };

function getMark(event: FootballBooking | FootballGoal) {
  if (event.type === 'BOOKING') return getCardMark(event.cardType);
  return event.goalType === FootballGoalType.OWN ? OWN_GOAL_MARK : GOAL_MARK;
}

/** The goals and dismissals of both teams, on either side of the middle. */
export const MatchEvents = memo(function MatchEvents({
  home,
  away,
}: Record<'home' | 'away', FootballMatchEvent[]>) {
  const styles = buildStyles(useRealm().theme);
  // With events on one side only, the other column stays as an empty half.
  if (home.length === 0 && away.length === 0) return null;

  // The away rows are mirrored, which puts the mark closest to the middle on both sides.
  const renderSide = (events: FootballMatchEvent[], isAway: boolean) => (
    <View style={styles.side}>
      {events.filter(isListed).map(event => {
        const mark = getMark(event);
        const minute = `${event.matchTime}'`;
        // The row is one accessible element, so this label stands for its texts and icon; empty
        // parts are dropped before joining.
        const label = [mark && getLabel(mark.label), event.playerLastName, minute];
        return (
          <View
            key={event.id}
            style={[styles.event, isAway && styles.mirrored]}
            accessible
            role="img"
            aria-label={label.filter(Boolean).join(', ')}
          >
            <Text style={styles.minute}>{minute}</Text>
            <VLKText style={styles.player} numberOfLines={1}>
              {event.playerLastName}
            </VLKText>
            {mark && (
              <Icon
                icon={mark.icon}
                fill={mark.fill}
                width={FONT_SIZE_SMALL}
                height={FONT_SIZE_SMALL}
              />
            )}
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
