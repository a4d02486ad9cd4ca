import { StatusBar } from 'react-native';
import { DEVICE_WIDTH, StyleMetrics } from '@/components/ui/StyleMetrics';
import { getImageHeight, isTablet } from '@/services/utilities';

export interface Size {
  width: number;
  height: number;
}

/** In full screen the area follows the window, which a browser may be unable to rotate. */
export function getPlayerDimensions(isFullScreen: boolean, window: Size): Size {
  if (!isFullScreen) {
    const width = isTablet ? DEVICE_WIDTH / 2 : DEVICE_WIDTH;
    return { width, height: Math.ceil(getImageHeight(width)) };
  }
  const { width, height } = window;
  if (!isTablet) return { width, height };
  const statusBar = StatusBar.currentHeight ?? 0;
  const hasNavigationBar = StyleMetrics.ANDROID_NAVBAR_HEIGHT !== 0;
  return { width, height: hasNavigationBar ? height + statusBar : height - statusBar };
}
