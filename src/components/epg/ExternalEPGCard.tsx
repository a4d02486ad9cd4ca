import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ContentId } from '@/api/contentModel';
import { tint, white } from '@/assets/colours';
import { CardImage, getCardPlaceholder } from '@/components/catalogue/Card';
import { useRealm } from '@/components/contexts/RealmContext';
import { Icon } from '@/components/ui/Icon';
import { perTheme } from '@/components/ui/perTheme';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { VLKText } from '@/components/ui/VLKText';
import { deviceFacts } from '@/platform/deviceFacts';
import { getDate, getDateTimeFormatted, getTime, isToday } from '@/services/dates';
import { getLabel } from '@/services/translations';

/** A programme of a vertical list, below its heading if it has one. */
export const ExternalEPGCard = memo(function ExternalEPGCard({
  isLive,
  sectionTitle,
  showDate = false,
  startTime,
  thumbnailImage,
  title,
}: Omit<ProgrammeRow, 'id'>) {
  const styles = buildStyles(useRealm().theme);
  return (
    <>
      {!!sectionTitle && (
        <VLKText accessibilityRole="header" style={styles.heading}>
          {sectionTitle.toUpperCase()}
        </VLKText>
      )}
      <View style={styles.card}>
        <CardImage
          width={StyleMetrics.EVENT_CARD_WIDTH}
          height={(StyleMetrics.EVENT_CARD_WIDTH * 9) / 16}
          thumbnailUrl={thumbnailImage}
          placeholder={getCardPlaceholder({ isPoster: false, isPlaylist: false })}
          hasGradient
        />
        <View style={styles.texts}>
          {isLive && <Icon icon="Live" style={styles.live} />}
          <VLKText style={styles.time}>
            {showDate ? getDateTimeFormatted(startTime) : getTime(startTime)}
          </VLKText>
          <VLKText numberOfLines={2} style={styles.title}>
            {title}
          </VLKText>
        </View>
      </View>
    </>
  );
});

interface Programme {
  id?: ContentId;
  startTime: number;
  /** Seconds. */
  duration?: number;
  thumbnailImage?: string;
  title?: string;
}

export interface ProgrammeRow extends Pick<Programme, 'startTime' | 'thumbnailImage' | 'title'> {
  id: string;
  isLive: boolean;
  sectionTitle?: string;
  showDate?: boolean;
}

/**
 * Gives each programme its heading in one pass, since a virtualised list renders rows in any order.
 * With `withDates`, programmes of other days are headed by their date.
 */
export function toRows(programmes: readonly Programme[], now: number, withDates: boolean) {
  const nowPlaying = getLabel('nowPlaying');
  let lastHeading: string | undefined;

  function getHeading(startTime: number, isLive: boolean) {
    if (withDates && !isToday(startTime)) {
      const date = getDate(startTime);
      return date === lastHeading ? undefined : date;
    }
    if (isLive) return nowPlaying;
    return lastHeading === nowPlaying ? getLabel('upNext') : undefined;
  }

  return programmes.map(({ id, startTime, duration = 0, thumbnailImage, title }): ProgrammeRow => {
    const isLive = startTime <= now && now < startTime + 1000 * duration;
    const sectionTitle = getHeading(startTime, isLive);
    lastHeading = sectionTitle ?? lastHeading;
    const showDate = !isToday(startTime);
    return {
      id: `${id}.${startTime}`,
      isLive,
      sectionTitle,
      showDate,
      startTime,
      thumbnailImage,
      title,
    };
  });
}

const { FONT_SIZE, GREY_COLOR, GUTTER_SMALL, GUTTER_X_SMALL, GUTTER_XX_SMALL } = StyleMetrics;

const buildStyles = perTheme(({ colors, fonts }) =>
  StyleSheet.create({
    heading: {
      alignSelf: 'flex-start',
      marginTop: StyleMetrics.GUTTER,
      color: GREY_COLOR,
      fontFamily: fonts.secondaryBoldName,
      fontSize: FONT_SIZE,
    },
    card: {
      flexDirection: 'row',
      marginTop: GUTTER_SMALL,
      overflow: 'hidden',
      backgroundColor: tint(colors.background),
      ...(deviceFacts.facts.isTablet && {
        borderWidth: 1,
        borderColor: white(0.4),
        borderRadius: 3,
      }),
    },
    texts: {
      flex: 1,
      alignItems: 'flex-start',
      justifyContent: 'center',
      gap: GUTTER_XX_SMALL,
      paddingHorizontal: GUTTER_SMALL,
    },
    live: { position: 'absolute', top: GUTTER_X_SMALL, end: 0, transform: [{ scale: 0.75 }] },
    time: {
      color: GREY_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: StyleMetrics.FONT_SIZE_SMALLER,
    },
    title: {
      color: StyleMetrics.WHITE_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: FONT_SIZE,
    },
  }),
);
