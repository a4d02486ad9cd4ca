/*
 * Shows the anchors of a page as a horizontal recycling list and turns a press into a scrollTo
 * call. Blank anchors are filtered out first, while the others keep their original index. Paging
 * is decided here: the end of the list leads to a request only if more data exists and no fetch is
 * running.
 */
import { memo, useMemo } from 'react';
import { View } from 'react-native';
import type { ContentId, PagingInfo } from '@/api/contentModel';
import { useLayout } from '@/components/contexts/LayoutContext';
import { useHasNextPageFailed } from '@/components/hooks/useHasNextPageFailed';
import { useItemBoundaries } from '@/components/hooks/useItemBoundaries';
import { RecyclingList } from '@/components/ui/RecyclingList';
import { getStatusBarHeight, StyleMetrics } from '@/components/ui/StyleMetrics';
import { isScrollOffsetFromLeft } from '@/components/ui/scroll/isScrollOffsetFromLeft';
import { AnchorTile } from './AnchorTile';
import { styles, TILE } from './styles';

interface Anchor {
  id: ContentId;
  title: string;
  iconUrl?: string;
}

interface Props {
  anchors?: Anchor[];
  scrollTo: (id: ContentId, index: number) => void;
  onEndReached?: (lastSeen: PagingInfo['lastSeen']) => void;
  paging?: PagingInfo;
  isFetchingNext?: boolean;
  /** Set when the bar is first on the page and has to clear the top bar. */
  withSpacing?: boolean;
}

/** A horizontal bar of shortcuts that scroll the page. */
export const Anchors = memo(function Anchors({
  anchors = [],
  scrollTo,
  onEndReached,
  paging,
  isFetchingNext,
  withSpacing = true,
}: Props) {
  const { isRTL } = useLayout();
  // Numbering comes before filtering, so scrollTo gets the position in anchors. If the first
  // anchor is blank, the first visible tile reports index 1.
  const labelled = useMemo(
    () =>
      anchors
        .map((anchor, index) => ({ anchor, index }))
        .filter(({ anchor }) => anchor.title || anchor.iconUrl),
    [anchors],
  );
  const [tiles, withBoundary] = useItemBoundaries(labelled, 'Anchor');
  // A failed page is worked out from the fetching flag and the paging, so the parent does not pass
  // it in. As a hook it must stay above the early return.
  const hasNextPageFailed = useHasNextPageFailed(isFetchingNext, paging);
  if (anchors.length === 0) return null;

  // The list may report its end again while a page is loading; the isFetchingNext check keeps that
  // from requesting the same lastSeen twice.
  function handleEndReached() {
    if (paging?.moreDataAvailable && !isFetchingNext) onEndReached?.(paging.lastSeen);
  }

  return (
    <View style={withSpacing && { paddingTop: getStatusBarHeight() + StyleMetrics.TOP_BAR_HEIGHT }}>
      <RecyclingList
        {...TILE}
        data={tiles}
        renderItem={tile =>
          withBoundary(
            tile,
            <AnchorTile {...tile.anchor} onPress={() => scrollTo(tile.anchor.id, tile.index)} />,
          )
        }
        isRTL={isRTL && isScrollOffsetFromLeft}
        hasMoreResults={paging?.moreDataAvailable}
        hasNextPageFailed={hasNextPageFailed}
        onEndReached={handleEndReached}
        contentContainerStyle={styles.content}
      />
    </View>
  );
});
