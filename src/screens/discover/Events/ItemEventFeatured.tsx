import { memo } from 'react';
import { View } from 'react-native';
import type { ContentItem } from '@/api/contentModel';
import { withOpacity } from '@/assets/colours';
import { images } from '@/assets/images';
import { useDimensions } from '@/components/contexts/DimensionContext';
import { useLayout } from '@/components/contexts/LayoutContext';
import { useRealm } from '@/components/contexts/RealmContext';
import { EventCountdown } from '@/components/player/EventCountdown';
import { Gradient } from '@/components/ui/Gradient';
import { ProgressiveImage } from '@/components/ui/Image';
import { getStatusBarHeight, StyleMetrics } from '@/components/ui/StyleMetrics';
import { Touchable } from '@/components/ui/Touchable';
import { getImageHeight } from '@/services/utilities';
import { EventSummary } from './EventSummary';
import { buildStyles } from './styles';

interface Props {
  event: ContentItem;
  onPress: (event: ContentItem) => void;
}

const SHADE = [withOpacity(StyleMetrics.BLACK_COLOR, 0.35), StyleMetrics.BLACK_COLOR] as const;

/** The next event, over its image and under the transparent top bar. */
export const ItemEventFeatured = memo(function ItemEventFeatured({ event, onPress }: Props) {
  const styles = buildStyles(useRealm().theme);
  const { isRTL } = useLayout();
  const { width } = useDimensions();
  return (
    <Touchable
      onPress={() => onPress(event)}
      activeOpacity={0.85}
      accessibilityRole="button"
      style={[styles.featured, { paddingTop: StyleMetrics.TOP_BAR_HEIGHT + getStatusBarHeight() }]}
    >
      <View style={styles.backdrop}>
        <ProgressiveImage
          source={{ uri: event.thumbnailUrl ?? '' }}
          placeholder={images.videoPlaceholder}
          width={width}
          height={getImageHeight(width)}
          resizeMode="cover"
          style={styles.backdropImage}
        />
        <Gradient colors={SHADE} />
      </View>
      <View style={styles.featuredTexts}>
        <EventSummary
          event={event}
          titleStyle={[styles.featuredTitle, isRTL && styles.featuredTitleRTL]}
          dateStyle={styles.featuredDate}
        />
        <EventCountdown key={event.id} startDate={event.startDate} />
      </View>
    </Touchable>
  );
});
