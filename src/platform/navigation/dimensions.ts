/*
 * Fixes the bar heights, menu width and touch size, choosing the bar heights by operating system
 * once, when the module loads.
 */
import { startupConfig } from '@/config/device';

export const TOP_BAR_HEIGHTS = { android: 56, ios: 44 };
export const TAB_BAR_HEIGHTS = { android: 56, ios: 49 };
export const TOP_BAR_HEIGHT = TOP_BAR_HEIGHTS[startupConfig.os];
export const TAB_BAR_HEIGHT = TAB_BAR_HEIGHTS[startupConfig.os];
export const SIDE_MENU_WIDTH = 280;
export const TOUCH_SIZE = 44;
