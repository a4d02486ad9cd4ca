import { navigation } from '@/platform/navigation';
import { NavigationState } from './NavigationState';
import { navigationBar } from './navigationBar';
import { SIDE_MENU_ID } from './rootLayout';

/** `componentId` is the screen from which the menu items navigate. */
export function toggleSideMenu(visible: boolean, componentId?: string) {
  if (!navigationBar.getSideMenuPosition()) return;
  if (componentId) NavigationState.menuComponentId = componentId;
  navigation.mergeOptions(SIDE_MENU_ID, { sideMenu: { visible } });
}
