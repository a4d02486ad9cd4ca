import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { tint, white } from '@/assets/colours';
import { CardImage, getCardPlaceholder } from '@/components/catalogue/Card';
import { useRealm } from '@/components/contexts/RealmContext';
import { Icon } from '@/components/ui/Icon';
import { perTheme } from '@/components/ui/perTheme';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { VLKText } from '@/components/ui/VLKText';
import { deviceFacts } from '@/platform/deviceFacts';
import { getDateTimeFormatted, getTime } from '@/services/dates';
import type { ProgrammeRow } from './rows';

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
