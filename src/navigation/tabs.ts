import type { TabIconName } from '@/assets/images';
import { type BottomTabItem, bottomTabs, ITabItemStateKey } from '@/config/bottomTabs';
import { buildConfig } from '@/config/build';
import { Screens } from '@/config/screens';
import { SupportedFeatures } from '@/services/features';
import type { WithPassProps } from './screenProps';

/** Checks each tab's icons, and its props against its screen, which the config layer cannot do. */
type Tab = BottomTabItem & { icon: TabIconName; iconActive: TabIconName } & {
    [Name in Screens]: { name: Name } & WithPassProps<Name>;
  }[Screens];

const realm = buildConfig.VELK_REALM;
const key = Object.values(ITabItemStateKey).find(id => id === realm) ?? ITabItemStateKey.DEFAULT;

/** The tabs of this build's realm. */
export function getTabs(): Tab[] {
  const { enableTabEPG, enableTabSchedule } = SupportedFeatures.config;
  return bottomTabs[key].filter(
    ({ name }) =>
      (enableTabEPG || name !== Screens.EPG) && (enableTabSchedule || name !== Screens.SCHEDULE),
  );
}

/** The initial tab. Guests of a fight promotion start on the upcoming events. */
export function getDefaultTab(notGuest: boolean) {
  const isPromotion = realm === ITabItemStateKey.KEST || realm === ITabItemStateKey.KEST_SUL;
  const screen = !notGuest && isPromotion ? Screens.EVENTS : Screens.HOME;
  const index = getTabs().findIndex(({ name }) => name === screen);
  return { screen, index: Math.max(index, 0) };
}
