export {
  DEVICE_HEIGHT,
  DEVICE_WIDTH,
  em,
  getBottomTabsHeight,
  getStatusBarHeight,
  IOS_BOTTOM_TABS_HEIGHT,
  StyleMetrics,
} from './StyleMetrics';
