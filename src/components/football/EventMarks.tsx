/*
 * Turns a player's goals, bookings and substitutions into marks, each an icon with a colour and a
 * spoken label, and draws them. `getMarks` decides what may be shown, and both the icons and
 * `describePlayer` work from its result, so hiding spoilers there hides the events from sight and
 * from screen readers alike. The mark constants and `getCardMark` are exported, so that other
 * views can show the same event in the same way.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { FootballPenaltyCardType } from '@/api/football';
import { white } from '@/assets/colours';
import { useRealm } from '@/components/contexts/RealmContext';
import { Icon, type IconName } from '@/components/ui/Icon';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { Text } from '@/components/ui/Text';
import { getLabel, type LabelKey } from '@/services/translations';
import type { PopulatedPlayer } from '@/store/footballLiveStat/types';
import { getOwn } from '@/utils/merge';
import { formatMinute } from './matchClock';

/** The icon of a match event, and its name for screen readers. */
export interface Mark {
  icon: IconName;
  fill: string;
  label: LabelKey;
}

/**
 * The id is that of the substitution, not of the player, and serves as the React key of its line.
 */
interface SubstitutionMark extends Mark {
  id: string;
  matchTime: number;
}

/**
 * A missing goal or card means there is nothing to draw, whereas `substitutions` is always a list
 * and can be mapped without a check.
 */
interface Marks {
  goal?: Mark;
  card?: Mark;
  substitutions: SubstitutionMark[];
}

export const FootballLiveStatColors = {
  arrowDown: '#C31717',
  arrowUp: '#268C24',
  redCard: '#C60C0C',
  yellowCard: '#FCED1C',
} as const;

const { arrowDown, arrowUp, redCard, yellowCard } = FootballLiveStatColors;
const CAME_ON: Mark = { icon: 'ArrowUpFilled', fill: arrowUp, label: 'footballCameOn' };
const WENT_OFF: Mark = { icon: 'ArrowDownFilled', fill: arrowDown, label: 'footballWentOff' };

export const GOAL_MARK: Mark = {
  icon: 'Football',
  fill: StyleMetrics.WHITE_COLOR,
  label: 'footballGoal',
};

/**
 * The spread comes first, so that the colour and the label after it replace those of the goal
 * while the icon stays.
 */
export const OWN_GOAL_MARK: Mark = {
  ...GOAL_MARK,
  fill: StyleMetrics.ERROR_COLOR,
  label: 'footballOwnGoal',
};

/**
 * The labels are not kept here, as `getCardMark` adds them. The Record type forces an entry for
 * each card type the API type knows.
 */
export const bookingIconMap: Record<FootballPenaltyCardType, { icon: IconName; fill: string }> = {
  RED: { icon: 'FootballCard', fill: redCard },
  YELLOW: { icon: 'FootballCard', fill: yellowCard },
  SECOND_YELLOW: { icon: 'FootballDoubleCard', fill: redCard },
  STRAIGHT_RED: { icon: 'FootballCard', fill: redCard },
};

/** A card of an unknown type has no mark. */
export function getCardMark(cardType: FootballPenaltyCardType | undefined): Mark | undefined {
  const card = cardType && getOwn(bookingIconMap, cardType);
  // Everything but a plain yellow is announced as a red card, so SECOND_YELLOW has the double card
  // icon with the red card label. An unknown type gets this label too, but without a card the next
  // line returns undefined.
  const label = cardType === 'YELLOW' ? 'footballYellowCard' : 'footballRedCard';
  return card && { ...card, label };
}

/** One mark for any number of goals, the latest card, and every substitution. */
export function getMarks(player: PopulatedPlayer, hideSpoilers = false): Marks {
  // Without goal and card, `describePlayer` is left with the shirt number and the name.
  if (hideSpoilers) return { substitutions: [] };
  // The last booking counts as the latest, so the list has to be in order of time: YELLOW followed
  // by SECOND_YELLOW shows the double card alone. Each substitution is compared with this player's
  // own id, so someone who came on at 60 and went off at 80 gets an up arrow and then a down
  // arrow.
  return {
    goal: player.goals.length > 0 ? GOAL_MARK : undefined,
    card: getCardMark(player.bookings.at(-1)?.cardType),
    substitutions: player.substitutions.map(({ id, matchTime, subInId }) => ({
      ...(subInId === player.id ? CAME_ON : WENT_OFF),
      id,
      matchTime,
    })),
  };
}

/** What a screen reader says for a player. It tells no more than the marks show. */
export const describePlayer = (
  { shirtNumber, firstName, lastName }: PopulatedPlayer,
  { goal, card, substitutions }: Marks,
) =>
  [
    `${shirtNumber ?? ''} ${firstName} ${lastName}`.trim(),
    ...[goal, card].flatMap(mark => (mark ? getLabel(mark.label) : [])),
    ...substitutions.map(({ label, matchTime }) => `${getLabel(label)} ${formatMinute(matchTime)}`),
  ].join(', ');

interface MarkIconProps {
  mark: Mark;
  size: number;
  style?: StyleProp<ViewStyle>;
}

export const MarkIcon = ({ mark, size, style }: MarkIconProps) => (
  <Icon icon={mark.icon} fill={mark.fill} width={size} height={size} style={[styles.icon, style]} />
);

interface SubstitutionLinesProps {
  substitutions: SubstitutionMark[];
  arrowSize: number;
  fontSize: number;
}

/** An arrow and the minute for each substitution of a player. */
export function SubstitutionLines({ substitutions, arrowSize, fontSize }: SubstitutionLinesProps) {
  const fontFamily = useRealm().theme.fonts.secondaryName;
  return substitutions.map(mark => (
    <View key={mark.id} style={styles.line}>
      <MarkIcon mark={mark} size={arrowSize} />
      <Text style={[styles.minute, { fontFamily, fontSize }]}>{formatMinute(mark.matchTime)}</Text>
    </View>
  ));
}

const styles = StyleSheet.create({
  icon: { padding: 0 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  minute: { color: white(0.5) },
});
