import { useLayoutEffect } from 'react';
import { Animated, ScrollView } from 'react-native';
import type { ContentId } from '@/api/contentModel';
import { useRealm } from '@/components/contexts/RealmContext';
import { ContentLoader } from '@/components/shell/ContentLoader';
import { ScreenWrapper } from '@/components/shell/ScreenWrapper';
import { Icon } from '@/components/ui/Icon';
import { getStatusBarHeight, StyleMetrics } from '@/components/ui/StyleMetrics';
import { Touchable } from '@/components/ui/Touchable';
import { getLabel } from '@/services/translations';
import { FighterProfileActions } from '@/store/fighterProfile/actions';
import { FighterProfileSelectors } from '@/store/fighterProfile/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { Comparison } from './Comparison';
import { buildStyles } from './styles';
import { useFade } from './useFade';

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
  const dispatch = useAppDispatch();
  const { data: fighters, isFetching } = useAppSelector(FighterProfileSelectors.getData);
  const { opacity, fadeOut } = useFade(show);

  // A layout effect, so that the previous comparison is never painted.
  useLayoutEffect(() => {
    dispatch(FighterProfileActions.fetch({ fighterId1: id1, fighterId2: id2, withExternalIds }));
  }, [dispatch, id1, id2, withExternalIds]);

  const paddingTop = displayInline ? 0 : getStatusBarHeight() + StyleMetrics.TOP_BAR_HEIGHT;
  const content = (
    <Animated.View style={[styles.container, { opacity }]}>
      {displayInline && (
        <Touchable
          onPress={() => onClose && fadeOut(onClose)}
          accessibilityRole="button"
          accessibilityLabel={getLabel('back')}
          style={styles.back}
        >
          <Icon icon="ArrowLeft" fill={StyleMetrics.WHITE_COLOR} width={24} height={24} />
        </Touchable>
      )}
      <ScrollView
        nestedScrollEnabled
        contentInsetAdjustmentBehavior="never"
        contentContainerStyle={[styles.scrollContent, { paddingTop }]}
      >
        <ContentLoader data={fighters} isLoading={isFetching} noResults={NO_RESULTS}>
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
