import { http } from '@/services/dependencyManager';
import * as s from '@/utils/schema';
import type { ValueOf } from '@/utils/valueOf';
import { list, optionalObject } from './contentModel/schemas';
import { path } from './endPoints';
import { parseBody } from './responseBody';

export const MenuType = { PRIMARY: 'PRIMARY', SECONDARY: 'SECONDARY' } as const;
export type MenuType = ValueOf<typeof MenuType>;

export const MenuLayoutType = {
  TOP: 'TOP',
  BOTTOM: 'BOTTOM',
  LEFT: 'LEFT',
  SIDEBAR: 'SIDEBAR',
  TOP_LEFT: 'TOP_LEFT',
  TOP_RIGHT: 'TOP_RIGHT',
  TOP_RIGHT_UTILITIES: 'TOP_RIGHT_UTILITIES',
  HAMBURGER: 'HAMBURGER',
  FOLDER: 'FOLDER',
  STANDALONE_PAGE: 'STANDALONE_PAGE',
} as const;
export type MenuLayoutType = ValueOf<typeof MenuLayoutType>;

/** What a menu item opens. */
export const MenuItemType = {
  LIST_DATA: 'LIST_DATA',
  OUTBOUND_LINK: 'OUTBOUND_LINK',
  LINK_IN_CONTAINER: 'LINK_IN_CONTAINER',
  SECTION: 'SECTION',
  VIEW: 'VIEW',
} as const;
export type MenuItemType = ValueOf<typeof MenuItemType>;

interface MenuTarget {
  /** Overrides the type of the menu item. */
  type?: MenuItemType;
  title?: string;
  section?: string;
  outboundLink?: string;
}

export interface MenuItem {
  title: string;
  /** Absent if only the target has a type. */
  type?: MenuItemType;
  /** Featured items are shown as main entries. */
  style?: { featured?: boolean };
  data: MenuTarget & { view?: string };
}

export interface NavigationMenu {
  type?: MenuType;
  layout: MenuLayoutType;
  items: MenuItem[];
}

/** A menu item of the legacy endpoint, where the target's title names the view to open. */
export interface LegacyMenuItem {
  title: string;
  type?: MenuItemType;
  featured?: boolean;
  externalDataTable?: MenuTarget;
}

const itemFields = { title: s.string, type: s.optionalEnum<MenuItemType>() };

const targetFields = {
  type: s.optionalEnum<MenuItemType>(),
  title: s.optionalString,
  section: s.optionalString,
  outboundLink: s.optionalString,
};

const menuSchema: s.Schema<NavigationMenu> = s.object({
  type: s.optionalEnum<MenuType>(),
  layout: s.openEnum<MenuLayoutType>(),
  items: list(
    s.object({
      ...itemFields,
      style: optionalObject({ featured: s.optionalBoolean }),
      data: s.withDefault(s.object({ ...targetFields, view: s.optionalString }), {}),
    }),
  ),
});

const menusSchema = s.object({ menus: s.array(menuSchema) });

const legacyItemsSchema: s.Schema<LegacyMenuItem[]> = s.array(
  s.object({
    ...itemFields,
    featured: s.optionalBoolean,
    externalDataTable: optionalObject(targetFields),
  }),
);

export const MenuApi = {
  get: (deviceType: string) =>
    parseBody(menusSchema, http().get(path('/navigation/menu', deviceType)), 'menu'),

  getLegacy: () => parseBody(legacyItemsSchema, http().get('/menu-items'), 'legacy menu'),
};
