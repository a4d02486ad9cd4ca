import { StatusBar } from 'react-native';
import { DEVICE_WIDTH, StyleMetrics } from '@/components/ui/StyleMetrics';
import { getImageHeight, isTablet } from '@/services/utilities';

export interface Size {
  width: number;
  height: number;
}

const inlineWidth = isTablet ? DEVICE_WIDTH / 2 : DEVICE_WIDTH;
export const inlineSize: Size = {
  width: inlineWidth,
  height: Math.ceil(getImageHeight(inlineWidth)),
};

/** In full screen the area follows the window, which a browser may be unable to rotate. */
export function getPlayerDimensions(isFullScreen: boolean, window: Size): Size {
  if (!isFullScreen) return inlineSize;
  const { width, height } = window;
  if (!isTablet) return { width, height };
  const statusBar = StatusBar.currentHeight ?? 0;
  const hasNavigationBar = StyleMetrics.ANDROID_NAVBAR_HEIGHT !== 0;
  return { width, height: hasNavigationBar ? height + statusBar : height - statusBar };
}
