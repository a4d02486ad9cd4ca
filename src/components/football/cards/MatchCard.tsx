/*
 * Frames the content of the football cards: an optional date heading above, then a competition
 * logo or name, the children in a row and a highlights note. It also composes a single accessible
 * name for the card from the caller's description, the date and the note. The frame is a button
 * when a press handler is given and a static image otherwise, with the same content in both.
 */
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { Icon } from '@/components/ui/Icon';
import { ProgressiveImage } from '@/components/ui/Image';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { VLKText } from '@/components/ui/VLKText';
import { convertISOToUnix, getUpcomingDate } from '@/services/dates';
import { getLabel } from '@/services/translations';
import { buildStyles, layout } from './styles';

export interface MatchCardOptions {
  /**
   * Takes precedence over competitionName, which is shown just when there is no logo.
   */
  competitionLogo?: string;
  competitionName?: string;
  highlights?: boolean;
  isSmall?: boolean;
  kickOffDate?: string;
  /**
   * Counts as true when omitted. Setting it to false removes the date from the accessible name as
   * well as the heading.
   */
  showDateHeading?: boolean;
}

interface Props extends MatchCardOptions {
  /** The parts of the card's accessible name. */
  description: (string | undefined)[];
  /**
   * Decides the role: without it the card isn't pressable and is announced as an image.
   */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The frame of a fixture, a result or a live score. */
export function MatchCard({
  competitionLogo,
  competitionName,
  highlights,
  isSmall,
  kickOffDate,
  showDateHeading = true,
  description,
  onPress,
  style,
  children,
}: Props) {
  const styles = buildStyles(useRealm().theme);
  // Falsy when the heading is off or there is no kick-off date, which both the heading and the
  // label below rely on.
  const date = showDateHeading && kickOffDate && getUpcomingDate(convertISOToUnix(kickOffDate));
  const note = highlights && getLabel('highlightsAvailable');
  // Filtering lets callers pass absent parts as they are: ['Hollin F.C.', undefined, '15:00'] with
  // no date or note becomes "Hollin F.C., 15:00".
  const label = [...description, date, note].filter(Boolean).join(', ');
  // The caller's style comes last, so it can override the card's own layout.
  const frame = [layout.card, isSmall && layout.smallCard, style];

  const content = (
    <>
      {competitionLogo ? (
        <ProgressiveImage
          source={{ uri: competitionLogo }}
          resizeMode="contain"
          height={2 * layout.competitionLogo.height}
          style={layout.competitionLogo}
        />
      ) : (
        !!competitionName && <VLKText style={styles.competition}>{competitionName}</VLKText>
      )}
      <View style={layout.row}>{children}</View>
      {note && (
        <View style={layout.highlights}>
          <Icon icon="Highlights" fill={StyleMetrics.WHITE_COLOR} width={12} height={12} />
          <VLKText style={styles.note}>{note}</VLKText>
        </View>
      )}
    </>
  );

  return (
    <View style={!isSmall && layout.separate}>
      {!!date && <VLKText style={styles.date}>{date}</VLKText>}
      {onPress ? (
        <Pressable
          onPress={onPress}
          role="button"
          aria-label={label}
          style={({ pressed }) => [frame, pressed && layout.pressed]}
        >
          {content}
        </Pressable>
      ) : (
        <View style={frame} accessible role="img" aria-label={label}>
          {content}
        </View>
      )}
    </View>
  );
}
