/*
 * Sizes the mini player by device class, keeping its frame at 16:9.
 */
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { isTablet } from '@/services/utilities';

export const MINI_PLAYER_HEIGHT = isTablet ? 200 : 110;
/**
 * Rounds up to whole units: 110 gives 196 and 200 gives 356.
 */
export const MINI_PLAYER_WIDTH = Math.ceil((16 * MINI_PLAYER_HEIGHT) / 9);
export const MINI_PLAYER_PADDING = isTablet ? StyleMetrics.GUTTER : StyleMetrics.GUTTER_SMALL;
