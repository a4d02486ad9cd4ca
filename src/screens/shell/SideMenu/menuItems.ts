import { type MenuItem, MenuItemType } from '@/api/menu';
import { buildConfig } from '@/config/build';
import { SupportedFeatures } from '@/services/features';
import { getLabel } from '@/services/translations';

/** The app has entries of its own beside the realm's. */
export type EntryType = MenuItemType | 'UNITY';

export type Entry = Omit<MenuItem, 'type' | 'data'> & {
  type: EntryType;
  data: Omit<MenuItem['data'], 'type'> & { type?: EntryType };
};

const NOT_FOR_GUESTS = ['account', 'watchlists'];
if (buildConfig.VELK_REALM === 'vlk.brae') NOT_FOR_GUESTS.push('favourites', 'history');

interface User {
  isGuest: boolean;
  /** The hidden options have been unlocked. */
  enableLabs: boolean;
}

export function getMenuItems(realmItems: MenuItem[], { isGuest, enableLabs }: User): Entry[] {
  const items: Entry[] = [...realmItems];
  if (SupportedFeatures.config.enableUnityScorefold) {
    items.unshift({
      title: getLabel('unityScorefold'),
      style: { featured: true },
      type: 'UNITY',
      data: { title: 'Scorefold', view: 'Scorefold' },
    });
  }
  if (enableLabs) {
    items.push({
      title: getLabel('velkLabs'),
      type: MenuItemType.VIEW,
      data: { title: 'Lab', view: 'Lab' },
    });
  }
  return items.filter(
    ({ title, data }) =>
      title && !(isGuest && NOT_FOR_GUESTS.includes(data.view?.toLowerCase() ?? '')),
  );
}
