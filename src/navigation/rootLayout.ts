/*
 * Builds the app's root: one stack per realm tab, wrapped in a side menu if the navigation bar has
 * a menu button. The fixed ids let other code address the tab bar and the menu, while each tab's
 * root screen gets a generated id.
 */
import { images } from '@/assets/images';
import type { BottomTabItem } from '@/config/bottomTabs';
import { AppScreenState, Screens } from '@/config/screens';
import { navigation } from '@/platform/navigation';
import type { RootLayout, StackLayout } from '@/platform/navigation/types';
import { getLabel, hasLabel } from '@/services/translations';
import { generateId } from '@/services/utilities';
import { navigationBar } from './navigationBar';
import { getDefaultTab, getTabs } from './tabs';

export const BOTTOM_TABS_ID = 'BottomTabs';
export const SIDE_MENU_ID = 'SideMenu';

/** The realm's tabs inside the side menu. */
export function buildRootLayout(state: AppScreenState, currentTabIndex?: number): RootLayout {
  const bottomTabs = {
    id: BOTTOM_TABS_ID,
    children: getTabs().map(buildTab),
    defaultTabIndex: getDefaultTab(state !== AppScreenState.GUEST).index,
    currentTabIndex,
  };
  const side = navigationBar.getSideMenuPosition();
  // Without a menu button there is no side menu at all, and the tabs themselves become the root.
  if (!side) return { bottomTabs };
  const menu = { component: { name: Screens.MENU, id: SIDE_MENU_ID } };
  return { sideMenu: { side, menu, center: { bottomTabs } } };
}

/** Applies labels that arrive late to the tab bar, without a new root. */
export function updateTabLabels() {
  // Rebuilding also generates new ids, but only the stack options are used, so the mounted screens
  // keep theirs. The `text` prop they were given is not updated either.
  const tabs = getTabs().map(buildTab);
  // Tabs are matched by position, so the mounted roots must be in the order of `getTabs`.
  for (const [index, id] of navigation.getTabRootIds().entries()) {
    navigation.mergeOptions(id, tabs[index]?.stack.options ?? {});
  }
}

function buildTab(
  { name, label, icon, iconActive, passProps }: BottomTabItem,
  tabIndex: number,
): StackLayout {
  // The same id goes to the component and to its bar buttons, which lets the live button know its
  // parent screen.
  const id = `${name}_${generateId(3)}`;
  // Until the label has loaded, the tab shows an empty text, which `updateTabLabels` can fill in
  // later.
  const text = hasLabel(label) ? getLabel(label) : undefined;
  return {
    stack: {
      children: [
        {
          component: {
            name,
            id,
            passProps: { ...passProps, isBottomTab: true, tabIconName: icon, tabIndex, text },
            options: {
              sideMenu: { enabled: true },
              topBar: {
                title: { component: navigationBar.getTitle() },
                leftButtons: navigationBar.getLeftButtons(id),
                rightButtons: navigationBar.getRightButtons(id),
              },
            },
          },
        },
      ],
      options: {
        bottomTab: {
          testID: `${text ?? ''} Tab`,
          text: text?.toUpperCase() ?? '',
          icon: images.tabIcons[icon],
          selectedIcon: images.tabIcons[iconActive],
        },
      },
    },
  };
}
