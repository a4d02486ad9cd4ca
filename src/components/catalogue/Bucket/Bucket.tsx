import { memo, useCallback, useMemo, useState } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';
import {
  BucketType,
  type CallToAction,
  type ContentBucket,
  type ContentItem,
  type HorizontalAlignment,
  PlaylistImageTypes,
  RowTypes,
} from '@/api/contentModel';
import { useLayout } from '@/components/contexts/LayoutContext';
import { RecyclingList } from '@/components/ui/RecyclingList';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { countsFromLeft } from '@/components/ui/scroll/countsFromLeft';
import type { AdConfig } from '@/store/video/types';
import { getCardDimension, getCardPlaceholder } from '../Card';
import { FeaturedBanner } from '../FeaturedBanner';
import { cardOf } from './cards';
import { RowBackground } from './RowBackground';
import { RowTitle } from './RowTitle';
import { styles } from './styles';

interface Kind {
  type: ContentBucket['type'];
  rowType?: RowTypes;
  /** Two make a row of two lines. */
  rowCount?: number;
  isPoster?: boolean;
  playlistImageType?: PlaylistImageTypes;
}

interface Props extends Kind {
  bucketId: string;
  hideMetadata?: boolean;
  banner: {
    /** Of the row, also where it has no banner. */
    title: string;
    description?: string;
    primaryCta?: CallToAction;
    secondaryCta?: CallToAction;
    textAlignment?: HorizontalAlignment;
  };
  background?: NonNullable<ContentBucket['rowTypeData']>['background'];
  contentList: ContentItem[];
  canFetchMore: boolean;
  isFetchingNext?: boolean;
  fetchNext: () => void;
  adConfig?: AdConfig;
  componentId: string;
}

function shapeOf({ type, rowType, rowCount, isPoster = false, playlistImageType }: Kind) {
  const isDouble = rowCount === 2;
  const isPlaylist =
    type === BucketType.VOD_PLAYLIST &&
    (playlistImageType ?? PlaylistImageTypes.NONE) === PlaylistImageTypes.NONE;
  const { width, height } = getCardDimension({
    isDouble,
    isHorizontal: true,
    isPlaylist,
    isPoster,
    type,
  });
  const { CARD_GAP } = StyleMetrics;
  return {
    isDouble,
    isInline: rowType === RowTypes.INLINE,
    isFeatured: rowType === RowTypes.FEATURED,
    cell: { width: width + 2 * CARD_GAP, height: height + 2 * CARD_GAP },
    Card: cardOf(type),
    look: {
      cardWidth: width,
      cardHeight: height,
      half: isDouble,
      isPoster,
      placeholder: getCardPlaceholder({ isPlaylist, isPoster }),
      playlistImageType,
    },
  };
}

/** Measured heights that differ by less leave the background as it is. */
const TOLERANCE = 5;

/** One bucket of a section as cards side by side. */
export const Bucket = memo(function Bucket({
  bucketId,
  hideMetadata = false,
  banner,
  background,
  contentList,
  canFetchMore,
  isFetchingNext = false,
  fetchNext,
  adConfig,
  componentId,
  ...kind
}: Props) {
  // Neither what a row is nor its size changes while it stands.
  const [{ isDouble, isInline, isFeatured, cell, Card, look }] = useState(() => shapeOf(kind));
  const [rowHeight, setRowHeight] = useState(0);
  const { isRTL } = useLayout();

  const row = useMemo(
    () => ({
      ...look,
      adConfig,
      componentId,
      hideMetadata,
      relatedVideoPayload: { type: 'BUCKET', id: bucketId },
    }),
    [look, adConfig, componentId, hideMetadata, bucketId],
  );
  const renderCard = useCallback(
    (item: ContentItem) => <Card item={item} row={row} />,
    [Card, row],
  );

  if (contentList.length === 0) return null;

  function measure({ nativeEvent }: LayoutChangeEvent) {
    const { height } = nativeEvent.layout;
    if (Math.abs(height - rowHeight) > TOLERANCE) setRowHeight(height);
  }
  const hasBanner = isFeatured || isInline;
  const { title, description, primaryCta, secondaryCta, textAlignment } = banner;

  return (
    <View style={[styles.row, hasBanner && styles.largeRow]} onLayout={measure}>
      {background?.imageUrl && <RowBackground background={background} height={rowHeight} />}
      {hasBanner ? (
        <View style={[styles.banner, isInline && styles.inlineBanner]}>
          <FeaturedBanner
            bucketId={bucketId}
            componentId={componentId}
            title={title}
            description={description}
            primaryCta={primaryCta}
            secondaryCta={secondaryCta}
            textAlign={textAlignment}
            inline={isInline}
          />
        </View>
      ) : (
        <RowTitle title={title} />
      )}
      <RecyclingList
        data={contentList}
        renderItem={renderCard}
        width={cell.width}
        height={cell.height}
        lines={isDouble ? 2 : 1}
        isRTL={isRTL && countsFromLeft}
        hasMoreResults={canFetchMore}
        onEndReached={() => {
          if (canFetchMore && !isFetchingNext) fetchNext();
        }}
        style={{ height: isDouble ? 2 * cell.height + 5 : cell.height }}
        contentContainerStyle={styles.cards}
      />
    </View>
  );
});
