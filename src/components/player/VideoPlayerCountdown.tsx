import { StyleSheet, View } from 'react-native';
import type { ContentItem } from '@/api/contentModel';
import { useRealm } from '@/components/contexts/RealmContext';
import { Button } from '@/components/ui/Button';
import { getStatusBarHeight, StyleMetrics } from '@/components/ui/StyleMetrics';
import { VLKText } from '@/components/ui/VLKText';
import { TestIDs } from '@/config/testIDs';
import { getEventStartDateTime } from '@/services/dates';
import type { RealmTheme } from '@/services/realm';
import { getLabel } from '@/services/translations';
import { isTablet } from '@/services/utilities';
import { AddToCalendarButton } from './AddToCalendarButton';
import { EventCountdown } from './EventCountdown';
import { FightCard } from './lazyPanes';
import { Notice } from './Notice';

interface Props {
  componentId: string;
  eventInfo: ContentItem;
  /** Called once, when the start time is reached. */
  onExpiry: () => void;
  /** Called by a tablet's button, which replaces the countdown while the event is late. */
  onPlay: () => void;
}

/** Rendered on the poster of an event that has not started. */
export function VideoPlayerCountdown({ componentId, eventInfo, onExpiry, onPlay }: Props) {
  const styles = buildStyles(useRealm().theme);
  const { title = '', startDate, subEvents } = eventInfo;

  if (!isTablet) {
    if (!startDate) return <Notice text="upcoming" />;
    return (
      <EventCountdown startDate={startDate} onExpiry={onExpiry} headerStyle={styles.centered} />
    );
  }
  const started = startDate !== undefined && Date.now() > startDate;
  return (
    <View style={styles.row}>
      <View style={styles.event}>
        <VLKText role="heading" numberOfLines={2} style={styles.title}>
          {title.toUpperCase()}
        </VLKText>
        {started ? (
          <Button
            primary
            text={getLabel('play')}
            testID={TestIDs.PLAY_BUTTON}
            style={styles.button}
            onPress={onPlay}
          />
        ) : (
          <>
            <VLKText style={styles.date}>
              {(startDate ? getEventStartDateTime(startDate) : getLabel('upcoming')).toUpperCase()}
            </VLKText>
            <EventCountdown startDate={startDate} onExpiry={onExpiry} />
            <AddToCalendarButton showText currentEvent={eventInfo} style={styles.button} />
          </>
        )}
      </View>
      {!!subEvents?.length && (
        <View style={styles.fightCard}>
          <FightCard componentId={componentId} subEvents={subEvents} />
        </View>
      )}
    </View>
  );
}

const buildStyles = ({ fonts }: RealmTheme) =>
  StyleSheet.create({
    centered: { textAlign: 'center' },
    row: { flex: 1, flexDirection: 'row', alignSelf: 'stretch' },
    event: {
      flex: 3,
      alignItems: 'flex-start',
      justifyContent: 'center',
      paddingTop: getStatusBarHeight(),
      paddingHorizontal: 3 * StyleMetrics.PADDING,
    },
    fightCard: { flex: 2, backgroundColor: 'rgba(0, 0, 0, 0.6)' },
    title: {
      color: StyleMetrics.WHITE_COLOR,
      fontFamily: fonts.primaryName,
      fontSize: 1.5 * StyleMetrics.FONT_SIZE_TITLE,
    },
    date: {
      marginBottom: StyleMetrics.GUTTER_BIG,
      color: StyleMetrics.WHITE_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: StyleMetrics.FONT_SIZE_SMALL,
      opacity: 0.8,
    },
    button: { marginTop: StyleMetrics.GUTTER_BIG, marginBottom: 0, marginHorizontal: 0 },
  });
