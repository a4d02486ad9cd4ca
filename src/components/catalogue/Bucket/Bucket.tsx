/*
 * Renders one bucket as a heading above a horizontal recycling list of cards, optionally over a
 * background image. The layout chosen at mount fixes the kind and size of the cards and the kind
 * of heading, while titles, items and paging follow the current bucket. Nearing the end of the
 * list calls the section's fetchNext with the bucket's id, and the longer list comes back through
 * the bucket prop. The measured height of the row is the only state that changes, and it serves
 * the background alone.
 */
import { memo, useMemo, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import type { ContentBucket, RowTypeData } from '@/api/contentModel';
import { withOpacity } from '@/assets/colours';
import { useLayout } from '@/components/contexts/LayoutContext';
import { useRealm } from '@/components/contexts/RealmContext';
import { useBucketTitle, useSectionContext } from '@/components/contexts/SectionContext';
import { useItemBoundaries } from '@/components/hooks/useItemBoundaries';
import { ImageBackground } from '@/components/ui/Image';
import { ImageGradient } from '@/components/ui/ImageGradient';
import { RecyclingList } from '@/components/ui/RecyclingList';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { isScrollOffsetFromLeft } from '@/components/ui/scroll/isScrollOffsetFromLeft';
import { VLKText } from '@/components/ui/VLKText';
import { getDeviceWidth } from '@/services/utilities';
import { useTitleScale } from '../Card';
import { FeaturedBanner } from '../FeaturedBanner';
import { getRowLayout } from './getRowLayout';

/** Smaller changes of the row's height do not resize its background. */
const HEIGHT_TOLERANCE = 5;

interface Props {
  bucket: ContentBucket;
  /**
   * Handed on to the list unchanged.
   */
  defersCells?: boolean;
}

/** One bucket of a section as a horizontal row of cards. */
export const Bucket = memo(function Bucket({ bucket, defersCells }: Props) {
  const { bucketId, paging, rowTypeData } = bucket;
  const { adConfig, componentId, fetchNext } = useSectionContext();
  const { isRTL } = useLayout();
  const title = useBucketTitle(bucket);
  const [items, withBoundary] = useItemBoundaries(bucket.contentList, 'Card');
  // The recycling list has one cell size for its lifetime, so the layout is fixed at mount.
  const [layout] = useState(() => getRowLayout(bucket));
  // Stays 0 until the first layout event, and for good in a row without a background image, which
  // is not measured.
  const [rowHeight, setRowHeight] = useState(0);

  // The heading flags are part of the layout from mount too, so a later change of rowType does not
  // swap a title for a banner. Only a remount, for instance under a new key, picks it up.
  const { isDouble, isInline, hasBanner, cell, renderCard, cardLayout } = layout;
  const hideMetadata = rowTypeData?.hideMetadata ?? false;
  // Memoised so that the nested adConfig and relatedVideoPayload keep their identity when the row
  // renders again for its height alone. A card that compares its props then sees no change.
  // cardLayout is stable already, as it lives in state.
  const sharedCardProps = useMemo(
    () => ({
      ...cardLayout,
      adConfig: { ...adConfig, row: title },
      componentId,
      hideMetadata,
      relatedVideoPayload: { type: 'BUCKET', id: bucketId },
    }),
    [cardLayout, adConfig, title, componentId, hideMetadata, bucketId],
  );

  // Without items the whole row disappears, including its banner and background. The return has to
  // come after the hooks above.
  if (items.length === 0) return null;

  function handleLayout({ nativeEvent }: LayoutChangeEvent) {
    const { height } = nativeEvent.layout;
    // The comparison is with the stored height, not the last reported one, so small changes cannot
    // add up unnoticed. From 0, a height of 300 is stored; 304 is then ignored, and 306 is stored
    // because it differs from 300 by 6.
    if (Math.abs(height - rowHeight) > HEIGHT_TOLERANCE) setRowHeight(height);
  }
  const background = rowTypeData?.background;

  // The row passes its paging state to the list and does not check it again in onEndReached. Two
  // lines need twice the cell height plus 5, so cells of 100 give a list of 205.
  return (
    <View
      style={[styles.row, hasBanner && styles.largeRow]}
      onLayout={background?.imageUrl ? handleLayout : undefined}
    >
      {background?.imageUrl && <RowBackground background={background} height={rowHeight} />}
      {hasBanner ? (
        <View style={[styles.banner, isInline && styles.inlineBanner]}>
          <FeaturedBanner
            bucketId={bucketId}
            componentId={componentId}
            title={title}
            description={rowTypeData?.description}
            primaryCta={rowTypeData?.primaryCta}
            secondaryCta={rowTypeData?.secondaryCta}
            textAlign={rowTypeData?.textAlignment}
            inline={isInline}
          />
        </View>
      ) : (
        <RowTitle title={title} />
      )}
      <RecyclingList
        data={items}
        renderItem={item => withBoundary(item, renderCard(item, sharedCardProps))}
        width={cell.width}
        height={cell.height}
        lines={isDouble ? 2 : 1}
        isRTL={isRTL && isScrollOffsetFromLeft}
        defersCells={defersCells}
        hasMoreResults={paging?.moreDataAvailable}
        isFetching={bucket.isFetching || bucket.isFetchingNext}
        hasNextPageFailed={bucket.hasNextPageFailed}
        onEndReached={() => fetchNext({ bucketId })}
        style={{ height: isDouble ? 2 * cell.height + 5 : cell.height }}
        contentContainerStyle={styles.cards}
      />
    </View>
  );
});

interface RowBackgroundProps {
  background: NonNullable<RowTypeData['background']>;
  /** The height of the row, or 0 until it is measured. */
  height: number;
}

/** The image behind a row, dimmed so that its title and cards are readable. */
const RowBackground = memo(function RowBackground({ background, height }: RowBackgroundProps) {
  const { colors } = useRealm().theme;
  // Waiting for a measured height means that the image is never laid out at 0. The view is
  // positioned absolutely and adds nothing to the row's height, so showing it does not set off
  // another measurement.
  if (height === 0) return null;
  // The image's address is split off so that only the remaining fields reach the gradient.
  const { imageUrl, ...gradients } = background;
  return (
    <View style={styles.background}>
      <ImageBackground source={{ uri: imageUrl }} width={getDeviceWidth()} height={height}>
        <ImageGradient {...gradients} height={height} />
        <View style={[styles.dimming, { backgroundColor: withOpacity(colors.background, 0.4) }]} />
      </ImageBackground>
    </View>
  );
});

function RowTitle({ title }: { title: string }) {
  const { fonts } = useRealm().theme;
  const fontSize = useTitleScale() * StyleMetrics.FONT_SIZE_TITLE;
  // An empty title renders no view at all, so no heading margin is left above the cards. The hooks
  // still run first.
  if (!title) return null;
  return (
    <View style={styles.title}>
      <VLKText
        accessibilityRole="header"
        style={[styles.titleText, { fontFamily: fonts.secondaryName, fontSize }]}
      >
        {title.toUpperCase()}
      </VLKText>
    </View>
  );
}

const { CARD_GAP, CONTENT_PADDING, GUTTER, GUTTER_SMALL, PADDING } = StyleMetrics;

/**
 * Shared by title and banner, so both kinds of heading sit at the same distance from the cards.
 * Each cell already has CARD_GAP above its card; taking it off here leaves a visible gap of
 * GUTTER_SMALL. With values of 10 and 4, the margin is 6 and the cell adds the other 4.
 */
const heading = { paddingHorizontal: CONTENT_PADDING, marginBottom: GUTTER_SMALL - CARD_GAP };

const styles = StyleSheet.create({
  row: { marginVertical: PADDING / 2 },
  largeRow: { paddingVertical: 2 * PADDING },
  title: heading,
  titleText: { paddingTop: GUTTER, color: StyleMetrics.WHITE_COLOR },
  banner: heading,
  // The banner's own padding is subtracted so that its text lines up with the cards.
  inlineBanner: { paddingHorizontal: CONTENT_PADDING - GUTTER_SMALL },
  background: { position: 'absolute', top: 0, start: 0 },
  dimming: StyleSheet.absoluteFill,
  // The card's own margin is subtracted so that it lines up with the title.
  cards: { paddingHorizontal: CONTENT_PADDING - CARD_GAP },
});
