/*
 * Shows one video as a card that slides aside for a checkbox in the delete mode. The parent owns
 * the selection and the set of open descriptions, and the row reports changes to both.
 * `deleteProgress` drives the slide and the checkbox's fade, so the two stay in step.
 */
import { memo, useCallback } from 'react';
import { Animated } from 'react-native';
import type { ContentId, ContentItem } from '@/api/contentModel';
import { useLayout } from '@/components/contexts/LayoutContext';
import { Checkbox } from '@/components/ui/Checkbox';
import { ContentAnimation } from '@/components/ui/ContentAnimation';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { DetailedCard } from '../DetailedCard';
import { styles } from './styles';

interface Props {
  item: ContentItem;
  /** The row keeps its own entry up to date. */
  expandedIds: Set<ContentId>;
  /** Runs from 0 to 1 as the delete mode starts. */
  deleteProgress: Animated.Value;
  hasCheckbox: boolean;
  isSelected: boolean;
  /**
   * Called without an id to clear the selection.
   */
  onSelect: (id?: ContentId) => void;
  onOpen: (item: ContentItem) => void;
}

export const VideoRow = memo(function VideoRow({
  item,
  expandedIds,
  deleteProgress,
  hasCheckbox,
  isSelected,
  onSelect,
  onOpen,
}: Props) {
  const { id } = item;
  const { isRTL } = useLayout();
  const open = useCallback(() => onOpen(item), [onOpen, item]);
  // The set is changed in place, so a toggle renders nothing here. Its entry is read through
  // `isInitiallyExpanded` the next time the row renders.
  const rememberToggle = useCallback(
    (isExpanded: boolean) => (isExpanded ? expandedIds.add(id) : expandedIds.delete(id)),
    [expandedIds, id],
  );
  // Transforms are not mirrored in right-to-left layouts, unlike `start` and `marginEnd`, so the
  // sign is flipped by hand. A padding of 16 slides the card by 32, or by -32.
  const translateX = deleteProgress.interpolate({
    inputRange: [0, 1],
    outputRange: [0, (isRTL ? -2 : 2) * StyleMetrics.PADDING],
  });

  return (
    <ContentAnimation style={styles.row}>
      <Animated.View style={[hasCheckbox && styles.shiftedCard, { transform: [{ translateX }] }]}>
        <DetailedCard
          id={id}
          title={item.title}
          description={item.description}
          duration={item.duration}
          thumbnailUrl={item.thumbnailUrl}
          watchProgress={item.watchProgress}
          accessLevel={item.accessLevel}
          isDownloadable={item.isDownloadable}
          onPress={open}
          isInitiallyExpanded={expandedIds.has(id)}
          onToggle={rememberToggle}
        />
      </Animated.View>
      {hasCheckbox && (
        <Animated.View style={[styles.checkbox, { opacity: deleteProgress }]}>
          <Checkbox
            isChecked={isSelected}
            label={item.title}
            onPress={isChecked => onSelect(isChecked ? id : undefined)}
          />
        </Animated.View>
      )}
    </ContentAnimation>
  );
});
