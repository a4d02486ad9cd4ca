import { BucketType, type OriginalBucketType } from '@/api/contentModel';
import { images } from '@/assets/images';
import { DEVICE_WIDTH, StyleMetrics } from '@/components/ui/StyleMetrics';
import { isTablet } from '@/services/utilities';

interface CardRequest {
  /** In a row of two lines. */
  isDouble?: boolean;
  /** In a row that scrolls sideways, not in a grid. */
  isHorizontal?: boolean;
  /** A playlist that is shown by its cover. */
  isPlaylist?: boolean;
  isPoster?: boolean;
  /** Of the row. */
  type?: BucketType | OriginalBucketType;
}

function getFullWidth({ isDouble, isHorizontal, isPlaylist, isPoster, type }: CardRequest) {
  const { CARD_GAP, CONTENT_PADDING, PADDING } = StyleMetrics;
  if (!isTablet) return isHorizontal ? (85 * DEVICE_WIDTH) / 100 : DEVICE_WIDTH - 2 * PADDING;
  if (!isHorizontal) return (DEVICE_WIDTH - 2 * CONTENT_PADDING) / 3 - 2 * CARD_GAP;
  const isWide = isDouble && type === BucketType.VOD && !isPlaylist && !isPoster;
  return DEVICE_WIDTH / (isWide ? 4 : 5);
}

function getHeight(width: number, { isPlaylist, isPoster }: CardRequest) {
  if (isPoster) return 1.4 * width;
  return isPlaylist ? (11 * width) / 10 : (width * 9) / 16;
}

/** The size of all cards of a row or grid. */
export function getCardDimension(request: CardRequest) {
  if (request.type === BucketType.SECTION_LINK) {
    const { SECTION_CARD_WIDTH } = StyleMetrics;
    return { width: SECTION_CARD_WIDTH, height: SECTION_CARD_WIDTH };
  }
  const isSmall = request.isDouble || request.isPoster;
  const width = (getFullWidth(request) * (isSmall ? 2 : 3)) / 3;
  return { width: Math.floor(width), height: Math.floor(getHeight(width, request)) };
}

export function getCardPlaceholder({
  isPoster,
  isPlaylist,
}: Pick<CardRequest, 'isPoster' | 'isPlaylist'>) {
  if (isPoster) return images.posterPlaceholder;
  return isPlaylist ? images.playlistPlaceholder : images.videoPlaceholder;
}
