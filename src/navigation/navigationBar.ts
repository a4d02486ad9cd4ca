/*
 * Describes the top bar of the tabs' root screens from the realm's configuration, or from a
 * default if the realm has none. `buildTab` in the root layout asks for the title and buttons of
 * each tab, and `buildRootLayout` asks for the side menu's position. Both answers come from the
 * same `customisation`, so the menu stays tied to its button.
 */
import { images } from '@/assets/images';
import { getRealmConfig } from '@/config/build';
import type { NavigationBarCustomisation, NavigationBarSlot } from '@/config/realm/realmConfig';
import { Screens } from '@/config/screens';
import { TestIDs } from '@/config/testIDs';
import type { BarButton, BarComponent } from '@/platform/navigation/types';
import { getLabel } from '@/services/translations';
import { getStore } from '@/store';
import { getIsRightToLeft } from '@/store/language/selectors';
import type { ScreenProps } from './screenProps';

/** The top bar layout of this build's realm. */
export const customisation: NavigationBarCustomisation = getRealmConfig().navigationBar ?? {
  left: 'SIDE_MENU_BUTTON',
  center: 'LOGO',
  right: 'LIVE_BUTTON',
  useAccountAsSideMenu: false,
};

/**
 * A function rather than a constant, so the label is looked up each time a tab is built.
 */
const sideMenuButton = (): BarButton => ({
  id: 'sideMenuButton',
  testID: TestIDs.SIDE_MENU_BUTTON,
  color: '#FFFFFF',
  icon: customisation.useAccountAsSideMenu ? images.account : images.menu,
  accessibilityLabel: getLabel('menu'),
});

const liveButton = (parentComponentId: string): BarButton => ({
  id: 'liveButton',
  testID: 'liveButton',
  component: {
    name: Screens.NAVBAR_LIVE_BUTTON,
    passProps: { parentComponentId } satisfies ScreenProps[typeof Screens.NAVBAR_LIVE_BUTTON],
  },
});

/**
 * An empty slot gives undefined, which leaves that side without buttons.
 */
function getButtons(slot: NavigationBarSlot | undefined, componentId: string) {
  if (slot === 'SIDE_MENU_BUTTON') return [sideMenuButton()];
  if (slot === 'LIVE_BUTTON') return [liveButton(componentId)];
  return undefined;
}

const opposite = { left: 'right', right: 'left' } as const;

/** The top bar of the tabs' root screens. */
export const navigationBar = {
  // Without a left slot the logo uses `fill` instead of `center`.
  getTitle: (): BarComponent | undefined =>
    customisation.center && {
      name: Screens.NAVBAR_CENTER_LOGO,
      alignment: customisation.left ? 'center' : 'fill',
    },
  getLeftButtons: (componentId: string) => getButtons(customisation.left, componentId),
  getRightButtons: (componentId: string) => getButtons(customisation.right, componentId),

  /** The side on which the menu opens, or undefined if the realm has no menu button. */
  getSideMenuPosition() {
    const side = (['left', 'right'] as const).find(
      place => customisation[place] === 'SIDE_MENU_BUTTON',
    );
    // The configured side is mirrored for right-to-left languages: a button in the `left` slot
    // gives `right`. With no button, `side` is undefined and is returned as it is.
    return side && getIsRightToLeft(getStore().getState()) ? opposite[side] : side;
  },
};
