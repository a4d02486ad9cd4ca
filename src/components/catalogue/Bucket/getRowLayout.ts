/*
 * Derives everything about a row that depends on its type and row settings: card renderer, card
 * and cell sizes, and heading flags.
 */
import {
  BucketType,
  type ContentBucket,
  isBucketPoster,
  PlaylistImageTypes,
  RowTypes,
} from '@/api/contentModel';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { getCardDimension, getCardPlaceholder } from '../Card';
import { getCardRenderer } from './cards';

/** The kind and size of a row's cards, and the kind of its heading. */
export function getRowLayout(bucket: ContentBucket) {
  const { type } = bucket;
  const { rowType, rowCount, playlistImageType } = bucket.rowTypeData ?? {};
  const isPoster = isBucketPoster(bucket);
  // Any other count, or none, gives a single line.
  const isDouble = rowCount === 2;
  // A missing image type counts as NONE. This affects size and placeholder only; the renderer
  // depends on the type alone.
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
  // A cell is its card plus CARD_GAP on both sides: a card of 200 with a gap of 5 needs a cell of
  // 210.
  return {
    isDouble,
    isInline: rowType === RowTypes.INLINE,
    hasBanner: rowType === RowTypes.INLINE || rowType === RowTypes.FEATURED,
    cell: { width: width + 2 * CARD_GAP, height: height + 2 * CARD_GAP },
    renderCard: getCardRenderer(type),
    cardLayout: {
      cardWidth: width,
      cardHeight: height,
      half: isDouble,
      isPoster,
      placeholder: getCardPlaceholder({ isPlaylist, isPoster }),
      playlistImageType,
    },
  };
}
