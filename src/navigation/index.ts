export { trackCarouselPagination } from './cardAnalytics';
export { setDefaultNavigationOptions } from './defaultOptions';
export {
  NavigationState,
  NavigationStateListeners,
} from './NavigationState';
export { NavigationWrapper } from './NavigationWrapper';
export * from './navigate';
export {
  getPlayerModalId,
  navigateToPlaylist,
  navigateToSeries,
  navigateToVideo,
} from './navigateToContent';
export { customisation, navigationBar } from './navigationBar';
export { OrientationManager, realLockToPortrait, setAppOrientation } from './OrientationManager';
export { openLink } from './openLink';
export * from './overlays';
export * from './presets';
export { buildRootLayout, SIDE_MENU_ID, updateTabLabels } from './rootLayout';
export * from './screenProps';
export { getDefaultTab, getTabIndex, getTabs } from './tabs';
export { toggleSideMenu } from './toggleSideMenu';
