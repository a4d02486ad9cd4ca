/*
 * Loads two fighters by id and shows their comparison, or a loading or empty state in its place.
 * The same content serves as a full screen inside the wrapper or, when inline, as a view with its
 * own back arrow. The arrow and the back action share one close function, which fades the view out
 * before the owner is told. The owner should therefore remove the view in `onClose` and not
 * earlier, or the fade is cut short.
 */
import { Animated, ScrollView } from 'react-native';
import type { ContentId } from '@/api/contentModel';
import { useRealm } from '@/components/contexts/RealmContext';
import { useCloseOnBack } from '@/components/hooks/useCloseOnBack';
import { ContentLoader } from '@/components/shell/ContentLoader';
import { ScreenWrapper } from '@/components/shell/ScreenWrapper';
import { Icon } from '@/components/ui/Icon';
import { getStatusBarHeight, StyleMetrics } from '@/components/ui/StyleMetrics';
import { Touchable } from '@/components/ui/Touchable';
import { getLabel } from '@/services/translations';
import { Comparison } from './Comparison';
import { buildStyles } from './styles';
import { useFade } from './useFade';
import { useFighters } from './useFighters';

interface Props {
  componentId: string;
  /** The fighter in the red corner. */
  id1: ContentId;
  /** The fighter in the blue corner. */
  id2: ContentId;
  /** The ids are those of the statistics feed. */
  withExternalIds?: boolean;
  /** Renders a back arrow instead of the screen wrapper. */
  displayInline?: boolean;
  show?: boolean;
  /** Called once the view has faded out. */
  onClose?: () => void;
}

/**
 * The fixed part of the empty state. The retry action is added during render and only after an
 * error, since a successful but empty answer offers nothing to retry.
 */
const NO_RESULTS = { title: 'noStats', description: 'noStatsDescription', icon: 'Stats' } as const;

/** Two fighters side by side, as a screen or inside another view. */
export function FighterStats({
  componentId,
  id1,
  id2,
  withExternalIds,
  displayInline = false,
  show = true,
  onClose,
}: Props) {
  const styles = buildStyles(useRealm().theme);
  // The order of the ids matters: the first result is drawn as the red corner and the second as
  // the blue.
  const { fighters, isFetching, error, fetch } = useFighters(id1, id2, withExternalIds);
  const { opacity, fadeOut } = useFade(show);
  // Does nothing without `onClose`, so the view cannot fade out and leave an empty space that
  // nobody removes.
  const close = () => onClose && fadeOut(onClose);
  // The hook runs on every render, as hooks must, and the flag turns it on only for an inline view
  // that can be closed.
  useCloseOnBack(displayInline && onClose !== undefined, close);

  // As a screen, the content starts below the status bar and the top bar. The scroll view's
  // automatic insets are off, so this space is not added twice.
  const paddingTop = displayInline ? 0 : getStatusBarHeight() + StyleMetrics.TOP_BAR_HEIGHT;
  const content = (
    <Animated.View style={[styles.container, { opacity }]}>
      {displayInline && (
        <Touchable
          onPress={close}
          accessibilityRole="button"
          accessibilityLabel={getLabel('back')}
          style={styles.back}
        >
          <Icon icon="ArrowLeft" fill={StyleMetrics.WHITE_COLOR} width={24} height={24} />
        </Touchable>
      )}
      <ScrollView
        tabIndex={0}
        nestedScrollEnabled
        contentInsetAdjustmentBehavior="never"
        contentContainerStyle={[styles.scrollContent, { paddingTop }]}
      >
        <ContentLoader
          data={fighters}
          isLoading={isFetching}
          noResults={{ ...NO_RESULTS, action: error ? fetch : undefined, isSmall: displayInline }}
        >
          {fighters && <Comparison fighters={fighters} />}
        </ContentLoader>
      </ScrollView>
    </Animated.View>
  );
  return displayInline ? (
    content
  ) : (
    <ScreenWrapper componentId={componentId}>{content}</ScreenWrapper>
  );
}
