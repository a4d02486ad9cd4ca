/*
 * Holds the whole menu slice: state, legacy conversion, reducer and selectors. Responses of both
 * endpoints are stored as a list of menus, and the side menu shows the items of the first one with
 * the TOP_LEFT layout. While a later fetch runs or after it fails, the previous menus remain.
 */
import { createSelector } from 'reselect';
import {
  type LegacyMenuItem,
  type MenuItem,
  MenuLayoutType,
  MenuType,
  type NavigationMenu,
} from '@/api/menu';
import type { RootState } from '@/store/slices';
import { type MenuAction, MenuActionTypes } from './actions';

export interface MenuState {
  /** Undefined until the first response. */
  menus?: NavigationMenu[];
  /**
   * False before the first request, so false alone doesn't mean that menus are present.
   */
  isFetching: boolean;
  /**
   * Cleared by the next request, not only by a success.
   */
  error: boolean;
}

/**
 * The layout must stay TOP_LEFT, because getSidebarMenus filters on it and would otherwise drop
 * the legacy menu.
 */
export const MenuTransformer = {
  /** Wraps the legacy endpoint's plain list in a single menu. */
  normalizeLegacyData: (items: LegacyMenuItem[]): NavigationMenu[] => [
    {
      type: MenuType.PRIMARY,
      layout: MenuLayoutType.TOP_LEFT,
      items: items.map(item => ({
        ...item,
        data: { ...item.externalDataTable, view: item.externalDataTable?.title },
        style: { featured: item.featured },
      })),
    },
  ],
};

const initialState: MenuState = { isFetching: false, error: false };

export function menuReducer(state = initialState, action: MenuAction): MenuState {
  switch (action.type) {
    case MenuActionTypes.FETCH_REQUEST:
      return { ...state, isFetching: true, error: false };
    case MenuActionTypes.FETCH_SUCCESS:
      return { menus: action.payload.menus, isFetching: false, error: false };
    case MenuActionTypes.LEGACY_FETCH_SUCCESS: {
      // An item with featured true and externalDataTable { title: 'Favorites' } gets data { title:
      // 'Favorites', view: 'Favorites' } and style { featured: true }. Without a table, data holds
      // just an undefined view.
      const menus = MenuTransformer.normalizeLegacyData(action.payload);
      return { menus, isFetching: false, error: false };
    }
    case MenuActionTypes.FETCH_FAILURE:
      return { ...state, isFetching: false, error: true };
    default:
      return state;
  }
}

const getState = (state: RootState) => state.menu;

const getSidebarMenus = createSelector([(state: RootState) => getState(state).menus], menus =>
  menus?.filter(({ layout }) => layout === MenuLayoutType.TOP_LEFT),
);

const NO_ITEMS: MenuItem[] = [];

/**
 * Recomputed when a flag changes, but data keeps its reference as long as the menus do.
 */
const getSidebarMenuState = createSelector(
  [getState, getSidebarMenus],
  ({ error, isFetching }, menus) => ({ data: menus?.[0]?.items ?? NO_ITEMS, error, isFetching }),
);

export const MenuSelectors = {
  getState,
  getSidebarMenus,
  getSidebarMenuState,

  // These selectors take only the state, so all callers can share one instance and its cache.
  makeGetState: () => getState,
  makeGetSidebarMenus: () => getSidebarMenus,
  makeGetSidebarMenuState: () => getSidebarMenuState,
};
