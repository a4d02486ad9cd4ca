/*
 * Defines the actions of a menu fetch: one request, two kinds of success and one failure.
 */
import type { LegacyMenuItem, NavigationMenu } from '@/api/menu';
import { type ActionOf, createAction } from '@/store/createAction';

/**
 * The literal types kept by "as const" let the reducer narrow the payload by action type.
 */
export const MenuActionTypes = {
  FETCH_REQUEST: '[Menu] FETCH_REQUEST',
  FETCH_SUCCESS: '[Menu] FETCH_SUCCESS',
  FETCH_FAILURE: '[Menu] FETCH_FAILURE',
  LEGACY_FETCH_SUCCESS: '[Menu] LEGACY_FETCH_SUCCESS',
} as const;

export const MenuActions = {
  // The legacy flag selects the endpoint, and deviceType is used only when it is false.
  fetchRequest: (request: { deviceType: string; legacy: boolean }) =>
    createAction(MenuActionTypes.FETCH_REQUEST, request),
  fetchSuccess: (response: { menus: NavigationMenu[] }) =>
    createAction(MenuActionTypes.FETCH_SUCCESS, response),
  fetchFailure: () => createAction(MenuActionTypes.FETCH_FAILURE),
  // It has its own type because the payload is a bare array that the reducer must first convert.
  legacyFetchSuccess: (items: LegacyMenuItem[]) =>
    createAction(MenuActionTypes.LEGACY_FETCH_SUCCESS, items),
};
export type MenuAction = ActionOf<typeof MenuActions>;
