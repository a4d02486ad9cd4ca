/*
 * Derives the side menu's items from the menu slice, memoized so that unchanged state gives the
 * same objects.
 */
import { createSelector } from 'reselect';
import { type MenuItem, MenuLayoutType } from '@/api/menu';
import type { RootState } from '@/store/slices';

const getState = (state: RootState) => state.menu;

/**
 * The input is menus alone, so a change of the flags doesn't filter again.
 */
const getSidebarMenus = createSelector([(state: RootState) => getState(state).menus], menus =>
  menus?.filter(({ layout }) => layout === MenuLayoutType.TOP_LEFT),
);

/**
 * One shared array keeps data the same reference while there are no items; a new [] would differ
 * on each recomputation.
 */
const NO_ITEMS: MenuItem[] = [];

const getSidebarMenuState = createSelector(
  [getState, getSidebarMenus],
  ({ error, isFetching }, menus) => ({ data: menus?.[0]?.items ?? NO_ITEMS, error, isFetching }),
);

export const MenuSelectors = {
  getState,
  getSidebarMenus,
  getSidebarMenuState,

  makeGetState: () => getState,
  makeGetSidebarMenus: () => getSidebarMenus,
  makeGetSidebarMenuState: () => getSidebarMenuState,
};
