import { memo } from 'react';
import { View } from 'react-native';
import { CardImage, getCardPlaceholder } from '@/components/catalogue/Card';
import { useRealm } from '@/components/contexts/RealmContext';
import { Icon } from '@/components/ui/Icon';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { VLKText } from '@/components/ui/VLKText';
import { getDateTimeFormatted, getTime } from '@/services/dates';
import type { ProgrammeRow } from './rows';
import { buildStyles } from './styles';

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
