import { BucketType, type OriginalBucketType } from '@/api/contentModel';
import { images } from '@/assets/images';
import { DEVICE_WIDTH, StyleMetrics } from '@/components/ui/StyleMetrics';
import { isTablet } from '@/services/utilities';

/** The columns of a grid of cards. */
export const GRID_COLUMNS = isTablet ? 3 : 1;

interface CardOptions {
  /** Set for the smaller cards of a double row. */
  isDouble?: boolean;
  /** Set in a horizontal row, and unset in a grid. */
  isHorizontal?: boolean;
  /** A playlist that is shown by its cover. */
  isPlaylist?: boolean;
  isPoster?: boolean;
  /** The type of the bucket. */
  type?: BucketType | OriginalBucketType;
  /** A tablet's grid follows the window, which the system may turn or split. */
  windowWidth?: number;
}

function getFullWidth({
  isDouble,
  isHorizontal,
  isPlaylist,
  isPoster,
  type,
  windowWidth = DEVICE_WIDTH,
}: CardOptions) {
  const { CARD_GAP, CONTENT_PADDING, PADDING } = StyleMetrics;
  if (!isTablet) return isHorizontal ? (85 * DEVICE_WIDTH) / 100 : DEVICE_WIDTH - 2 * PADDING;
  if (!isHorizontal) return (windowWidth - 2 * CONTENT_PADDING) / GRID_COLUMNS - 2 * CARD_GAP;
  const isWide = isDouble && type === BucketType.VOD && !isPlaylist && !isPoster;
  return DEVICE_WIDTH / (isWide ? 4 : 5);
}

function getHeight(width: number, { isPlaylist, isPoster }: CardOptions) {
  if (isPoster) return 1.4 * width;
  return isPlaylist ? (11 * width) / 10 : (width * 9) / 16;
}

/** The size of all cards of a row or grid. */
export function getCardDimension(options: CardOptions) {
  if (options.type === BucketType.SECTION_LINK) {
    const { SECTION_CARD_WIDTH } = StyleMetrics;
    return { width: SECTION_CARD_WIDTH, height: SECTION_CARD_WIDTH };
  }
  const isSmall = options.isDouble || options.isPoster;
  const width = (getFullWidth(options) * (isSmall ? 2 : 3)) / 3;
  return { width: Math.floor(width), height: Math.floor(getHeight(width, options)) };
}

export function getCardPlaceholder({
  isPoster,
  isPlaylist,
}: Pick<CardOptions, 'isPoster' | 'isPlaylist'> = {}) {
  if (isPoster) return images.posterPlaceholder;
  return isPlaylist ? images.playlistPlaceholder : images.videoPlaceholder;
}
