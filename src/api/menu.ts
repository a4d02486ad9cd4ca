/*
 * Fetches the navigation menus, either for a device type or from a legacy endpoint that answers
 * with a flat array of items. Both kinds of item share the type validator and the basic target
 * fields. The target sits under `data` in one and under `externalDataTable` in the other, and its
 * type takes precedence over the item's.
 */
import { http } from '@/services/dependencyManager';
import * as s from '@/utils/schema';
import type { ValueOf } from '@/utils/valueOf';
import { list, optionalObject } from './contentModel/schemas';
import { path } from './endPoints';
import { parseBody } from './responseBody';

/**
 * The constant and the type share a name, so one import gives both the values and their union.
 */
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

/**
 * The union is only a type argument and no values are passed in, so an unknown type cannot be
 * recognised here at run time. Code that branches on it needs a fallback.
 */
const type = s.optionalEnum<MenuItemType>();

const targetFields = {
  /** Overrides the type of the menu item. */
  type,
  title: s.optionalString,
  section: s.optionalString,
  outboundLink: s.optionalString,
};

const itemSchema = s.object({
  title: s.string,
  /** Absent if only the target has a type. */
  type,
  /** Featured items are shown as main entries. */
  style: optionalObject({ featured: s.optionalBoolean }),
  data: s.orEmpty(s.object({ ...targetFields, view: s.optionalString })),
});
export type MenuItem = s.Infer<typeof itemSchema>;

const menuSchema = s.object({
  type: s.optionalEnum<MenuType>(),
  layout: s.openEnum<MenuLayoutType>(),
  items: list(itemSchema),
});
export type NavigationMenu = s.Infer<typeof menuSchema>;

/**
 * A body whose `menus` is not an array rejects the whole request.
 */
const menusSchema = s.object({ menus: s.array(menuSchema) });

/**
 * Only the title is required. An item with the title 7 is dropped, and the other items of the
 * array stay.
 */
const legacyItemSchema = s.object({
  title: s.string,
  type,
  featured: s.optionalBoolean,
  externalDataTable: optionalObject(targetFields),
});
/** A menu item of the legacy endpoint, where the target's title names the view to open. */
export type LegacyMenuItem = s.Infer<typeof legacyItemSchema>;

export const MenuApi = {
  get: (deviceType: string) =>
    parseBody(menusSchema, http().get(path('/navigation/menu', deviceType)), 'menu'),

  getLegacy: () => parseBody(s.array(legacyItemSchema), http().get('/menu-items'), 'legacy menu'),
};
