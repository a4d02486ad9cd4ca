/*
 * Renders a match as a box of goals and dismissals above grouped statistics. The populated match
 * comes in as a prop; its two event lists go to the memoised event box, while the statistics are
 * grouped elsewhere and drawn through a render callback that adds team colours. Each event passes
 * a filter, gets a mark, and becomes one row that a screen reader reads as a single label. Because
 * the event box compares its props by reference, a changed event list has to be a new array to be
 * drawn again.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { FootballGoalType, FootballPenaltyCardType } from '@/api/football';
import { white } from '@/assets/colours';
import { useRealm } from '@/components/contexts/RealmContext';
import { LiveStatRow } from '@/components/stats/LiveStatRow';
import { Icon } from '@/components/ui/Icon';
import { perTheme } from '@/components/ui/perTheme';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { Text } from '@/components/ui/Text';
import { VLKText } from '@/components/ui/VLKText';
import { getLabel } from '@/services/translations';
import type {
  FootballBooking,
  FootballGoal,
  FootballMatchEvent,
  PopulatedMatch,
} from '@/store/footballLiveStat/types';
import { GOAL_MARK, getCardMark, OWN_GOAL_MARK } from './EventMarks';
import { formatMinute } from './matchClock';
import { StatGroups } from './StatGroups';
import { getTeamColour } from './team';

interface Props {
  data?: PopulatedMatch;
  hideSpoilers: boolean;
}

/** The goals and dismissals, then the statistics of both teams. */
export function LiveStat({ data, hideSpoilers }: Props) {
  // The realm is read before the early return, because hooks must run in the same order with and
  // without a match.
  const styles = buildStyles(useRealm().theme);
  if (!data) return null;
  const { homeTeam, awayTeam, homeTeamStats, awayTeamStats } = data;

  // The events are left out entirely when spoilers are hidden, since the scorers would give the
  // score away. The statistic rows stay and get the flag themselves.
  return (
    <>
      {!hideSpoilers && <MatchEvents home={homeTeamStats.events} away={awayTeamStats.events} />}
      <StatGroups
        match={data}
        headingStyle={styles.heading}
        renderStat={({ label, home, away, isPercentage }) => (
          <LiveStatRow
            label={label}
            leftValue={home}
            rightValue={away}
            homeTeamColour={getTeamColour(homeTeam)}
            awayTeamColour={getTeamColour(awayTeam)}
            isPercentage={isPercentage}
            hideSpoilers={hideSpoilers}
          />
        )}
      />
    </>
  );
}

const { FONT_SIZE_SMALL } = StyleMetrics;

/**
 * A goal of whatever kind passes, and so does a booking with a card other than yellow. As a type
 * guard it also narrows the filtered list to what the mark lookup accepts.
 */
const isListed = (event: FootballMatchEvent): event is FootballBooking | FootballGoal =>
  event.type === 'GOAL' ||
  (event.type === 'BOOKING' && event.cardType !== FootballPenaltyCardType.YELLOW);

/**
 * Bookings are handled first, which leaves only goals below, so the goal type can be read. The
 * callers allow for a card without a mark.
 */
function getMark(event: FootballBooking | FootballGoal) {
  if (event.type === 'BOOKING') return getCardMark(event.cardType);
  return event.goalType === FootballGoalType.OWN ? OWN_GOAL_MARK : GOAL_MARK;
}

/** The goals and dismissals of both teams, on either side of the middle. */
const MatchEvents = memo(function MatchEvents({
  home,
  away,
}: Record<'home' | 'away', FootballMatchEvent[]>) {
  const styles = buildStyles(useRealm().theme);
  // If just one side has events, both columns are still drawn, so that side keeps to its own half.
  if (home.length === 0 && away.length === 0) return null;

  // Both sides lean towards the middle. A home row is packed to its end, with the mark last; an
  // away row is reversed, which also flips where its end lies, so its mark is nearest the middle
  // too.
  const renderSide = (events: FootballMatchEvent[], isAway: boolean) => (
    <View style={styles.side}>
      {events.filter(isListed).map(event => {
        const mark = getMark(event);
        const minute = formatMinute(event.matchTime);
        // Read out as mark, player and minute, such as "Goal, Maren, 12'". A missing mark or name
        // is filtered out before joining, so no stray comma is left.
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

const { GUTTER, GUTTER_SMALL, GUTTER_X_SMALL, PADDING, WHITE_COLOR } = StyleMetrics;

/**
 * The components above can use this constant although it is declared below them, because they call
 * it only when they render, after the module has been evaluated.
 */
const buildStyles = perTheme(({ fonts }) => {
  // Minute and player share this font and size and differ in colour. The mirrored style has to
  // come after the event style, whose direction it replaces.
  const text = { fontFamily: fonts.secondaryName, fontSize: StyleMetrics.FONT_SIZE_SMALL };
  return StyleSheet.create({
    heading: {
      marginTop: GUTTER,
      marginBottom: GUTTER_X_SMALL,
      color: WHITE_COLOR,
      fontFamily: fonts.primaryName,
      fontSize: StyleMetrics.FONT_SIZE,
      textAlign: 'center',
    },
    events: {
      flexDirection: 'row',
      gap: GUTTER,
      marginTop: GUTTER_SMALL,
      marginHorizontal: PADDING,
      padding: GUTTER_X_SMALL,
      borderRadius: StyleMetrics.BORDER_RADIUS,
      backgroundColor: white(0.05),
    },
    side: { flex: 1 },
    event: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'flex-end',
      gap: GUTTER_X_SMALL,
    },
    mirrored: { flexDirection: 'row-reverse' },
    minute: { ...text, color: white(0.6) },
    player: { ...text, flexShrink: 1, color: WHITE_COLOR },
  });
});
