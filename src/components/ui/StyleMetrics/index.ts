export {
  DEVICE_HEIGHT,
  DEVICE_WIDTH,
  em,
  getBottomTabsHeight,
  getStatusBarHeight,
  StyleMetrics,
} from './StyleMetrics';
