import { memo, useMemo } from 'react';
import { View } from 'react-native';
import type { ContentId, PagingInfo } from '@/api/contentModel';
import { useLayout } from '@/components/contexts/LayoutContext';
import { RecyclingList } from '@/components/ui/RecyclingList';
import { getStatusBarHeight, StyleMetrics } from '@/components/ui/StyleMetrics';
import { countsFromLeft } from '@/components/ui/scroll/countsFromLeft';
import { AnchorTile } from './AnchorTile';
import { styles, TILE } from './styles';

export interface Anchor {
  id: ContentId;
  title: string;
  iconUrl?: string;
}

interface Props {
  anchors?: Anchor[];
  /** Given the place in the bar, counted from 0, too. */
  scrollTo: (id: ContentId, place: number) => void;
  onEndReached?: (lastSeen: PagingInfo['lastSeen']) => void;
  paging?: PagingInfo;
  /** The bar opens the page and begins below the top bar. */
  withSpacing?: boolean;
}

/** A bar of shortcuts to places further down the page. */
export const Anchors = memo(function Anchors({
  anchors = [],
  scrollTo,
  onEndReached,
  paging,
  withSpacing = true,
}: Props) {
  const { isRTL } = useLayout();
  const tiles = useMemo(
    () =>
      anchors
        .map((anchor, place) => ({ anchor, place }))
        .filter(({ anchor }) => anchor.title || anchor.iconUrl),
    [anchors],
  );
  if (anchors.length === 0) return null;

  return (
    <View style={withSpacing && { paddingTop: getStatusBarHeight() + StyleMetrics.TOP_BAR_HEIGHT }}>
      <RecyclingList
        {...TILE}
        data={tiles}
        renderItem={({ anchor, place }) => (
          <AnchorTile {...anchor} onPress={() => scrollTo(anchor.id, place)} />
        )}
        isRTL={isRTL && countsFromLeft}
        hasMoreResults={paging?.moreDataAvailable}
        onEndReached={() => {
          if (paging?.moreDataAvailable) onEndReached?.(paging.lastSeen);
        }}
        contentContainerStyle={styles.content}
      />
    </View>
  );
});
