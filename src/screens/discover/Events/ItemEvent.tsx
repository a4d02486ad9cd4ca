import { memo } from 'react';
import { View } from 'react-native';
import type { ContentItem } from '@/api/contentModel';
import { images } from '@/assets/images';
import { useRealm } from '@/components/contexts/RealmContext';
import { FightCard } from '@/components/player/lazyPanes';
import { Icons } from '@/components/ui/Icon';
import { ProgressiveImage } from '@/components/ui/Image';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { Touchable } from '@/components/ui/Touchable';
import { VLKText } from '@/components/ui/VLKText';
import { getLabel, type LabelKey } from '@/services/translations';
import { isTablet } from '@/services/utilities';
import { EventSummary } from './EventSummary';
import { buildStyles, listStyles } from './styles';

interface Props {
  componentId: string;
  event: ContentItem;
  /** Set on the first row of a group. */
  heading?: LabelKey;
  isUnfolded: boolean;
  onPress: (event: ContentItem) => void;
  onToggle: (event: ContentItem) => void;
}

const IMAGE_WIDTH = isTablet ? (170 * 16) / 9 : 150;
const IMAGE_HEIGHT = (IMAGE_WIDTH * 9) / 16;

export const ItemEvent = memo(function ItemEvent(props: Props) {
  const { componentId, event, heading, isUnfolded, onPress, onToggle } = props;
  const { subEvents = [], thumbnailUrl = '' } = event;
  const styles = buildStyles(useRealm().theme);
  const Arrow = isUnfolded ? Icons.ArrowUp : Icons.ArrowDown;

  return (
    <View>
      {heading && (
        <VLKText accessibilityRole="header" style={styles.heading}>
          {getLabel(heading).toUpperCase()}
        </VLKText>
      )}
      <View style={styles.item}>
        <Touchable onPress={() => onPress(event)} accessibilityRole="button" style={styles.row}>
          <ProgressiveImage
            source={{ uri: thumbnailUrl }}
            placeholder={images.videoPlaceholder}
            width={IMAGE_WIDTH}
            height={IMAGE_HEIGHT}
          />
          <View style={styles.texts}>
            <EventSummary event={event} titleStyle={styles.title} dateStyle={styles.date} />
          </View>
        </Touchable>
        {subEvents.length > 0 && (
          <Touchable
            onPress={() => onToggle(event)}
            hitSlop={2}
            accessibilityRole="button"
            aria-expanded={isUnfolded}
            style={styles.toggle}
          >
            <Arrow width={16} height={16} fill={StyleMetrics.WHITE_COLOR} />
            <VLKText style={styles.toggleText}>
              {getLabel(isUnfolded ? 'upcomingHideDetails' : 'upcomingViewDetails')}
            </VLKText>
          </Touchable>
        )}
        {isUnfolded && (
          <View style={listStyles.fights}>
            <FightCard componentId={componentId} subEvents={subEvents} grid />
          </View>
        )}
      </View>
    </View>
  );
});
