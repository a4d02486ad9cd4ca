import type { TabIconName } from '@/assets/images';
import { type BottomTabItem, bottomTabs } from '@/config/bottomTabs';
import { getRealmConfig } from '@/config/build';
import { Screens } from '@/config/screens';
import { SupportedFeatures } from '@/services/features';
import type { WithPassProps } from './screenProps';

/** Checks each tab's icons, and its props against its screen, which the config layer cannot do. */
type Tab = BottomTabItem & { icon: TabIconName; iconActive: TabIconName } & {
    [Name in Screens]: { name: Name } & WithPassProps<Name>;
  }[Screens];

const { realm, startsGuestsOnEvents } = getRealmConfig();

/** The tabs of this build's realm. */
export function getTabs(): Tab[] {
  const { enableTabEPG, enableTabSchedule } = SupportedFeatures.config;
  return (bottomTabs[realm] ?? bottomTabs.default).filter(
    ({ name }) =>
      (enableTabEPG || name !== Screens.EPG) && (enableTabSchedule || name !== Screens.SCHEDULE),
  );
}

/** The index of the tab that shows the screen, or -1. A tab for one section shows no other. */
export const getTabIndex = (screen: Screens, { section }: { section?: unknown } = {}) =>
  getTabs().findIndex(
    ({ name, passProps: { section: own } = {} }: BottomTabItem) =>
      name === screen && (!section || !own || section === own),
  );

/** The initial tab. */
export function getDefaultTab(notGuest: boolean) {
  const screen = !notGuest && startsGuestsOnEvents ? Screens.EVENTS : Screens.HOME;
  const index = getTabs().findIndex(({ name }) => name === screen);
  return { screen, index: Math.max(index, 0) };
}
