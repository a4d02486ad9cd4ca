import { type MenuItem, MenuItemType } from '@/api/menu';
import { getRealmConfig } from '@/config/build';
import { ConsentManager } from '@/services/consent';
import { SupportedFeatures } from '@/services/features';
import { getLabel } from '@/services/translations';

/** The app adds entry types to those of the backend. */
export type EntryType = MenuItemType | 'UNITY' | 'PRIVACY_SETTINGS';

export type Entry = Omit<MenuItem, 'type' | 'data'> & {
  type?: EntryType;
  data: Omit<MenuItem['data'], 'type'> & { type?: EntryType };
};

const HIDDEN_FROM_GUESTS = [
  'account',
  'watchlists',
  ...(getRealmConfig().menuHiddenFromGuests ?? []),
];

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
  if (ConsentManager.hasPrivacySettingsMenuItem) {
    items.push({ title: getLabel('privacySettings'), type: 'PRIVACY_SETTINGS', data: {} });
  }
  // This filter runs outside the entries' error boundaries, so it must tolerate a malformed item.
  return items.filter(
    item =>
      item?.title &&
      item.data &&
      !(isGuest && HIDDEN_FROM_GUESTS.includes(String(item.data.view).toLowerCase())),
  );
}
