/*
 * Renders a horizontal bar of icon tiles, each of which asks the page to scroll to its section.
 * The anchors are paired with their positions, blank ones are dropped, and the rest pass through
 * the item boundaries into a recycling list. A press goes back up through scrollTo, and the end of
 * the list through onEndReached. The bar holds no state of its own: further anchors arrive as a
 * new anchors prop.
 */
import { memo, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ContentId, PagingInfo } from '@/api/contentModel';
import { white } from '@/assets/colours';
import { useLayout } from '@/components/contexts/LayoutContext';
import { useRealm } from '@/components/contexts/RealmContext';
import { useItemBoundaries } from '@/components/hooks/useItemBoundaries';
import { ProgressiveImage } from '@/components/ui/Image';
import { RecyclingList } from '@/components/ui/RecyclingList';
import { getStatusBarHeight, StyleMetrics } from '@/components/ui/StyleMetrics';
import { isScrollOffsetFromLeft } from '@/components/ui/scroll/isScrollOffsetFromLeft';
import { Touchable } from '@/components/ui/Touchable';
import { VLKText } from '@/components/ui/VLKText';

/**
 * Either a title or an icon is enough for a tile; an anchor with neither is left out of the bar.
 */
interface Anchor {
  id: ContentId;
  title: string;
  iconUrl?: string;
}

interface Props {
  anchors?: Anchor[];
  /**
   * The index is the position in the anchors prop, not the position among the visible tiles.
   */
  scrollTo: (id: ContentId, index: number) => void;
  /**
   * Receives paging.lastSeen, so it is not called as long as paging is undefined.
   */
  onEndReached?: (lastSeen: PagingInfo['lastSeen']) => void;
  paging?: PagingInfo;
  isFetchingNext?: boolean;
  hasNextPageFailed?: boolean;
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
  hasNextPageFailed,
  withSpacing = true,
}: Props) {
  const { isRTL } = useLayout();
  // The index is attached before filtering, so it still points into the full list. Of three
  // anchors with a blank second one, two tiles remain, and the last of them reports index 2, not
  // 1.
  const labelled = useMemo(
    () =>
      anchors
        .map((anchor, index) => ({ anchor, index }))
        .filter(({ anchor }) => anchor.title || anchor.iconUrl),
    [anchors],
  );
  const [tiles, withBoundary] = useItemBoundaries(labelled, 'Anchor');
  // This return has to stay below the hooks, which must run in the same order on every render. It
  // tests anchors, not labelled, so a page of only blank anchors still mounts the list together
  // with its paging props.
  if (anchors.length === 0) return null;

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
        isFetching={isFetchingNext}
        hasNextPageFailed={hasNextPageFailed}
        onEndReached={() => paging && onEndReached?.(paging.lastSeen)}
        contentContainerStyle={styles.content}
      />
    </View>
  );
});

interface AnchorTileProps {
  title: string;
  iconUrl?: string;
  onPress: () => void;
}

/** Icons are requested larger than they are shown, to be sharp on dense screens. */
const REQUESTED_ICON_SIZE = 60;

/**
 * The label takes the whole title, even where the visible text is cut to one line.
 */
function AnchorTile({ title, iconUrl = '', onPress }: AnchorTileProps) {
  const { fonts } = useRealm().theme;
  return (
    <Touchable
      style={styles.tile}
      onPress={onPress}
      accessibilityRole="button"
      accessibilityLabel={title}
    >
      <ProgressiveImage
        source={{ uri: iconUrl }}
        width={REQUESTED_ICON_SIZE}
        height={REQUESTED_ICON_SIZE}
        style={styles.icon}
        resizeMode="contain"
        tintColor={ANCHOR_COLOUR}
      />
      <VLKText numberOfLines={1} style={[styles.title, { fontFamily: fonts.secondaryName }]}>
        {title}
      </VLKText>
    </Touchable>
  );
}

const ANCHOR_COLOUR = white(0.6);

/**
 * One object sizes both the list's cells and the tiles in them, so the two cannot drift apart. It
 * has to be declared above the styles, which read it as the module loads.
 */
const TILE = { width: 85, height: 75 };

const styles = StyleSheet.create({
  content: { paddingHorizontal: StyleMetrics.GUTTER_X_SMALL },
  tile: {
    ...TILE,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: StyleMetrics.GUTTER_SMALL,
    paddingHorizontal: StyleMetrics.GUTTER_XX_SMALL,
    // The scroll view would clip a focus outline outside the tile.
    outlineOffset: -2,
  },
  icon: { width: 22, height: 22 },
  title: {
    maxWidth: '100%',
    color: ANCHOR_COLOUR,
    fontSize: StyleMetrics.FONT_SIZE_SMALLER,
    lineHeight: 1.3 * StyleMetrics.FONT_SIZE_SMALLER,
    textAlign: 'center',
  },
});
